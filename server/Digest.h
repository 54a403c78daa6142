#pragma once
#include <string>
#include <string_view>

namespace server {

std::string md5File(const std::string& path);  // lower-case hexadecimal, as all digests here
std::string sha256(std::string_view text);
std::string hmac(std::string_view key, std::string_view text);  // by SHA-256
std::string randomToken();                                      // 32 digits that nobody can guess

}  // namespace server
