#pragma once

// What most files of the game read, compiled once for all of them. Nothing includes this file: each file still names
// what it uses.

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
