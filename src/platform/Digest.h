#pragma once
#include <string>
#include <string_view>

namespace platform {

// MD5 as 32 lower-case hexadecimal digits. It names and compares; it protects nothing.
std::string md5(std::string_view data);

}  // namespace platform
