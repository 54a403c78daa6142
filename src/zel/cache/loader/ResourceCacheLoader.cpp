#include "zel/cache/loader/ResourceCacheLoader.h"

#include <algorithm>

#include "Log.h"
#include "base/ByteReader.h"
#include "base/Error.h"
#include "platform/Clock.h"

namespace zel::cache::loader {

namespace {

constexpr std::size_t WORD = 4;
constexpr auto STEP_TIME = 4ms;                               // so that frames go on
constexpr std::int64_t LONGEST_HEADER = 2 * (2 + 65535) + 8;  // two texts and two numbers

// Sounds go by another name than the one they were packed with.
std::string unpackedName(std::string name) {
    if (name.size() >= 3 && name.find(".mp3") != std::string::npos) name.replace(name.size() - 3, 3, "somesfx");
    return name;
}

}  // namespace

ResourceCacheLoader::ResourceCacheLoader(std::string url, unsigned maxFails)
    : StreamCacheLoader(std::move(url), maxFails, 10ms) {}

std::string ResourceCacheLoader::packName(std::string_view url) {
    const std::string_view name = url.substr(url.rfind('/') + 1);
    return std::string(name.substr(0, name.rfind('.')));
}

double ResourceCacheLoader::getProgress() const {
    return _total < 0 ? 0 : static_cast<double>(processed()) / static_cast<double>(_total);
}

void ResourceCacheLoader::restart() {
    _total = -1;
    _headerSize = -1;
    _remaining = -1;
}

void ResourceCacheLoader::process() {
    const std::int64_t before = processed();
    const platform::Milliseconds end = platform::Clock::now() + STEP_TIME;
    while (takeSome() && platform::Clock::now() < end) {
    }
    completeIfWhole();
    // It ends inside of a header.
    if (hasArrived() && available() > 0 && processed() == before && !isBlockOpen()) giveUpDamaged();
}

// False once it has to wait for more, or has given up.
bool ResourceCacheLoader::takeSome() {
    if (_total < 0 && available() >= WORD) {
        _total = std::int64_t{base::ByteReader(take(WORD)).u32()} + std::int64_t{WORD};
    }
    while (_total >= 0 && _remaining < 0 && available() > 0) {
        if (!readHeader()) break;
    }
    if (_remaining <= 0 || available() == 0) return false;
    const std::size_t bytes = std::min({MAX_WRITE, static_cast<std::size_t>(_remaining), available()});
    if (!writeBlock(bytes)) return false;
    _remaining -= static_cast<std::int64_t>(bytes);
    if (_remaining == 0) {
        _remaining = -1;
        closeBlock();
    }
    return true;
}

// False when it has to wait, or has given up.
bool ResourceCacheLoader::readHeader() {
    if (isBlockOpen()) return false;
    if (_headerSize < 0) {
        if (available() < WORD) return false;
        _headerSize = base::ByteReader(take(WORD)).u32();
    }
    if (_headerSize > LONGEST_HEADER) return giveUpDamaged(), false;
    if (available() < static_cast<std::size_t>(_headerSize)) return false;

    const std::string header = take(static_cast<std::size_t>(_headerSize));
    _headerSize = -1;
    std::string name;
    std::string folder;
    std::int64_t size = -1;
    try {
        base::ByteReader fields(header);
        name = unpackedName(std::string(fields.text()));
        folder = fields.text();
        size = fields.i32();
    } catch (const base::Error&) {
        // A header that ends early is as damaged as one of nonsense.
    }
    if (size < 0 || size > _total - processed()) return giveUpDamaged(), false;
    if (!openBlock(folder, name, static_cast<std::size_t>(size))) return false;
    if (size > 0) {
        _remaining = size;
    } else {
        closeBlock();
    }
    return true;
}

void ResourceCacheLoader::ended() {
    if (processed() != _total) giveUpDamaged();  // else the last file is still being closed
}

void ResourceCacheLoader::completeIfWhole() {
    if (processed() != _total || _remaining >= 0 || isBlockOpen()) return;
    killLoader();
    finish();
}

void ResourceCacheLoader::giveUpDamaged() {
    Log::error(this, "Damaged pack: " + urlForLog());
    addFail();
    startOver();
    retry(RETRY_AFTER_ERROR);
}

}  // namespace zel::cache::loader
