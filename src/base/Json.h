#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "base/Value.h"

// Standard JSON, strictly. Deeply nested or damaged text from outside reads as no value.
namespace base::json {

std::optional<Value> parse(std::string_view text);

// Members that hold nothing or a function are left out; in a list they are null.
std::string write(const Value& value);

// Whether a value holds itself, or nests as deep as if it did. It has no whole JSON: write() puts null where it gives
// up.
bool isCircular(const Value& value);

}  // namespace base::json
