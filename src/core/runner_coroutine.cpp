#include "core/runner_coroutine.h"

#include "platform/view.h"

static const Component_Class<Runner_Coroutine> registered;
