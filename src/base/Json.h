#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "base/Value.h"

// Standard JSON, strictly. Deeply nested or damaged text from outside reads as no value.
namespace base::json {

std::optional<Value> parse(std::string_view text);

// Members that hold nothing or a function are left out, as are they in lists written as null.
std::string write(const Value& value);

// Whether a value holds itself. It has no JSON: write() gives up at some depth.
bool isCircular(const Value& value);

}  // namespace base::json
