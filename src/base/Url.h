#pragma once
#include <string>
#include <string_view>

#include "base/Value.h"

// The coding of URLs, and of the forms and query strings that go with them.
namespace base::url {

std::string encode(std::string_view text);
std::string decode(std::string_view text);

// "a=1&b=two%20words" of an object's members, in their order, and back into texts.
std::string encodeVariables(const Value& variables);
Value decodeVariables(std::string_view text);

}  // namespace base::url
