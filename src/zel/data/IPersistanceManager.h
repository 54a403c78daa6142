#pragma once
#include <string_view>

#include "base/Value.h"

namespace zel::data {

// The settings store as a plain service: features keep their own entries at its root.
class IPersistanceManager {
public:
    virtual ~IPersistanceManager() = default;
    // A value that is missing or null gives the default, where there is one.
    virtual base::Value getData(std::string_view key, const base::Value& defaultValue = {}) = 0;
    virtual void setData(std::string_view key, base::Value value) = 0;
    virtual void update() = 0;  // writes at once what has changed
    virtual void clear(std::string_view key) = 0;
};

}  // namespace zel::data
