#pragma once

// The headers that most files of the game include, compiled once for all of them. No file includes this one: each still
// includes what it uses.

#include "core/facade.h"
#include "core/storage/storage_file.h"
#include "platform/app/async.h"
#include "platform/data/json.h"
#include "platform/net/bundle.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"
#include "ui/window/window.h"

#include <algorithm>
#include <any>
#include <chrono>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <ranges>
#include <stack>
#include <string>
#include <unordered_map>
#include <variant>
#include <vector>
