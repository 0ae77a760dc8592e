#pragma once

#include "platform/async.h"
#include "platform/bundle_file.h"

// The content bundles that the device keeps. Several versions of one bundle lie side by side, told apart by their hash.
namespace bundle_cache
{
using Bundle = std::shared_ptr<const Bundle_File>;

// Null when this version isn't there.
Bundle Find(std::string_view name, std::string_view hash);
// Keeps a downloaded bundle and opens it. Bytes that don't have this hash, or that are no bundle, give null.
Task<Bundle> Store(std::string_view name, std::string_view hash, std::string bytes);
}
