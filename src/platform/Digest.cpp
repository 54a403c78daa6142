/*
 * Hashes bytes with OpenSSL and writes the digest as lowercase hex.
 */
#include "platform/Digest.h"

#include <openssl/evp.h>

#include <array>

namespace platform {

std::string md5(std::string_view data) {
    std::array<unsigned char, EVP_MAX_MD_SIZE> digest;
    unsigned size = 0;
    EVP_Digest(data.data(), data.size(), digest.data(), &size, EVP_md5(), nullptr);
    constexpr std::string_view DIGITS = "0123456789abcdef";
    std::string text;
    // The high half of each byte comes first: 0xAF gives "af", and 16 bytes make 32 digits.
    for (unsigned i = 0; i < size; ++i) text += {DIGITS[digest[i] >> 4], DIGITS[digest[i] & 15]};
    return text;
}

}  // namespace platform
