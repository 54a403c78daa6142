/*
 * Collects a download in memory, then has a worker write it to the target file, and completes the
 * requests only when that has succeeded. The buffer is shared with the worker's job, so the loader
 * can drop or replace its own without touching bytes that are being written.
 */
#include "zel/cache/loader/FileCacheLoader.h"

#include <algorithm>

#include "Log.h"
#include "platform/Worker.h"

namespace zel::cache::loader {

FileCacheLoader::FileCacheLoader(std::string url, unsigned maxFails)
    : StreamCacheLoader(std::move(url), maxFails, 100ms) {}

void FileCacheLoader::restart() {
    // A new string rather than a cleared one, as a write may still be reading the old.
    _buffer = std::make_shared<std::string>();
}

void FileCacheLoader::process() {
    const std::size_t bytes = std::min(available(), MAX_WRITE);
    if (bytes == 0) return;
    if (checkFreeSpace(bytes)) {
        collect(*_buffer);
    } else {
        giveUp(ERROR_LOW_SPACE);
    }
}

void FileCacheLoader::ended() {
    // One write at a time; a second call while it runs changes nothing.
    if (_writing) return;
    _writing = platform::Worker::get().run(
        [file = getLocalFile(), content = _buffer] { return platform::files::write(file, *content); },
        [this](bool isWritten) { writtenH(isWritten); });
}

void FileCacheLoader::writtenH(bool isWritten) {
    // Must go first: after a failed write the retry comes back to ended, which would return at
    // once if this were still set.
    _writing.reset();
    if (isWritten) {
        Log::debug(this, "Load Complete ", urlForLog(), _buffer->size(), processed());
        _buffer.reset();
        processComplete();
    } else {
        Log::error(this, "File not written: ", getLocalFile().string());
        addFail();
        retry(RETRY_AFTER_ERROR);
    }
}

void FileCacheLoader::cancel() {
    StreamCacheLoader::cancel();
    _writing.reset();
}

}  // namespace zel::cache::loader
