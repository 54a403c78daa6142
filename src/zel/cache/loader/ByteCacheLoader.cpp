/*
 * Gathers a download in a buffer as its bytes arrive and completes the waiting requests when the
 * stream ends; nothing is written to disk.
 */
#include "zel/cache/loader/ByteCacheLoader.h"

#include "Log.h"

namespace zel::cache::loader {

ByteCacheLoader::ByteCacheLoader(std::string url, unsigned maxFails)
    : StreamCacheLoader(std::move(url), maxFails, 100ms) {}

void ByteCacheLoader::process() {
    if (available() > 0) collect(_buffer);
}

void ByteCacheLoader::ended() {
    Log::debug(this, "Load Complete ", urlForLog(), _buffer.size());
    processComplete();
}

void ByteCacheLoader::handleBadResponse(const platform::net::HttpStatus&) {
    retry(RETRY_AFTER_ERROR);
}

void ByteCacheLoader::handleLoadError(const platform::net::Failure& failure) {
    // A certificate failure is tried again too, but doesn't count against the retries.
    if (!failure.certificate) addFail();
    retry(RETRY_AFTER_ERROR);
}

}  // namespace zel::cache::loader
