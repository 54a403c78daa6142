/*
 * Builds random sources whose bits are the key stream of AES-256 in counter mode. Both public
 * functions only differ in the key: one takes it from OpenSSL's random generator, the other from a
 * seed, so that the same seed repeats the same draws.
 */
#include "server/SecretChance.h"

#include <openssl/evp.h>
#include <openssl/rand.h>

#include <cstring>
#include <memory>
#include <stdexcept>

namespace server {

namespace {

using Key = std::array<unsigned char, 32>;

// The key stream of a cipher.
Chance keyStream(const Key& key) {
    // Shared with the lambda below, which keeps the context alive for as long as bits are drawn
    // from it.
    const std::shared_ptr<EVP_CIPHER_CTX> cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
    constexpr unsigned char START[16] = {};
    if (!cipher || EVP_EncryptInit_ex(cipher.get(), EVP_aes_256_ctr(), nullptr, key.data(), START) != 1) {
        throw std::runtime_error("No random numbers");
    }
    return Chance([cipher](Chance::Bits& bits) {
        // Encrypting zeros yields the bare key stream. The context keeps its counter between
        // calls, so each call goes on where the last one stopped.
        constexpr Chance::Bits NOTHING{};
        int size = 0;
        if (EVP_EncryptUpdate(cipher.get(), reinterpret_cast<unsigned char*>(bits.data()), &size,
                              reinterpret_cast<const unsigned char*>(NOTHING.data()), sizeof NOTHING) != 1) {
            throw std::runtime_error("No random numbers");
        }
    });
}

}  // namespace

Chance secretChance() {
    Key key;
    if (RAND_bytes(key.data(), int(key.size())) != 1) throw std::runtime_error("No random numbers");
    return keyStream(key);
}

Chance secretChance(std::uint64_t seed) {
    Key key{};
    std::memcpy(key.data(), &seed, sizeof seed);
    return keyStream(key);
}

}  // namespace server
