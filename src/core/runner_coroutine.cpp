#include "core/runner_coroutine.h"

#include "platform/scene/view.h"

static const Component_Class<Runner_Coroutine> registered;
