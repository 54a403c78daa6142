/*
 * Turns files, texts and random bytes into hexadecimal through OpenSSL. Plain hashes pass through
 * a Digest: built for one algorithm, fed by add(), closed by end(). The keyed hash and the token
 * call OpenSSL directly and share only hex().
 */
#include "server/Digest.h"

#include <openssl/evp.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <array>
#include <fstream>
#include <memory>
#include <stdexcept>

namespace server {

namespace {

std::string hex(const unsigned char* bytes, std::size_t count) {
    constexpr char DIGITS[] = "0123456789abcdef";
    std::string text;
    for (std::size_t i = 0; i < count; ++i) {
        // The high half comes first: 0x3f gives "3f".
        text += DIGITS[bytes[i] >> 4];
        text += DIGITS[bytes[i] & 15];
    }
    return text;
}

class Digest {
public:
    explicit Digest(const EVP_MD* kind) { EVP_DigestInit_ex(_context.get(), kind, nullptr); }

    void add(std::string_view bytes) { EVP_DigestUpdate(_context.get(), bytes.data(), bytes.size()); }

    // Finalizes the context, so nothing can be added afterwards. `size` is what the algorithm
    // filled: 16 bytes for MD5, 32 for SHA-256.
    std::string end() {
        std::array<unsigned char, EVP_MAX_MD_SIZE> bytes;
        unsigned int size = 0;
        EVP_DigestFinal_ex(_context.get(), bytes.data(), &size);
        return hex(bytes.data(), size);
    }

private:
    std::unique_ptr<EVP_MD_CTX, decltype(&EVP_MD_CTX_free)> _context{EVP_MD_CTX_new(), EVP_MD_CTX_free};
};

}  // namespace

std::string md5File(const std::string& path) {
    Digest digest(EVP_md5());
    std::ifstream in(path, std::ios::binary);
    std::array<char, 65536> part;
    // The last, short read fails but still delivers bytes, so the count decides: 70000 bytes come
    // as 65536, 4464, then 0.
    while (in.read(part.data(), part.size()), in.gcount() > 0) {
        digest.add(std::string_view(part.data(), std::size_t(in.gcount())));
    }
    return digest.end();
}

std::string sha256(std::string_view text) {
    Digest digest(EVP_sha256());
    digest.add(text);
    return digest.end();
}

std::string hmac(std::string_view key, std::string_view text) {
    std::array<unsigned char, EVP_MAX_MD_SIZE> bytes;
    unsigned int size = 0;
    HMAC(EVP_sha256(), key.data(), int(key.size()), reinterpret_cast<const unsigned char*>(text.data()), text.size(),
         bytes.data(), &size);
    return hex(bytes.data(), size);
}

std::string randomToken() {
    std::array<unsigned char, 16> bytes;
    // On failure the array may be unfilled, and must not become a token.
    if (RAND_bytes(bytes.data(), int(bytes.size())) != 1) throw std::runtime_error("No random numbers");
    return hex(bytes.data(), bytes.size());
}

}  // namespace server
