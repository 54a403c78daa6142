/*
 * Unpacks a file of zlib blocks into a temporary file, which then takes the place of the output.
 * The constructor reads the three header words and closes the source at once if the output is
 * already current. Otherwise the first uncompressNext() starts a worker thread, the second waits
 * for it and finishes, and the next returns true. While the worker runs, the streams, _left and
 * _owed are its own; progress is passed through the atomic _completed. An open _source marks a job
 * that isn't over.
 */
#include "zel/data/BlockCompression.h"

#include <algorithm>
#include <array>
#include <chrono>
#include <utility>

#include "Log.h"
#include "base/ByteReader.h"
#include "base/Error.h"
#include "platform/Zlib.h"
#include "zel/Host.h"

namespace zel::data {

namespace files = platform::files;

BlockCompression::BlockCompression(const Path& source, Path temporary, Path output, IFileManager& fileManager)
    : _temporary(std::move(temporary)), _output(std::move(output)), _source(source, std::ios::binary) {
    const auto length = files::size(source);
    if (!_source || !length) throw base::Error("File missing: " + source.string(), base::Error::FILE_MISSING);
    _left = *length;
    _owed = readWord();
    _crc = readWord();
    _count = readWord();
    fileManager.checkCacheEngineForFreeSpace(_owed, true);
    // _owed is still the full size here; unpacking counts it down later.
    if (isCurrent(_owed)) {
        _completed = _count;
        _source.close();
    } else {
        debugFileHistory.insert(debugFileHistory.begin(), source);
    }
}

double BlockCompression::getProgress() const {
    // Without blocks there is nothing to divide by, so the open source tells whether the job is
    // over.
    if (_count == 0) return _source.is_open() ? 0 : 1;
    return static_cast<double>(_completed) / _count;
}

bool BlockCompression::isBusy() const {
    return _unpacking.valid() && _unpacking.wait_for(std::chrono::seconds(0)) != std::future_status::ready;
}

bool BlockCompression::uncompressNext() {
    if (!_source.is_open()) return true;
    debugErrorFlag = true;
    try {
        if (_unpacking.valid()) {
            // get() also rethrows here what the worker threw, so that its errors reach the
            // caller's thread.
            _unpacking.get();
            finish();
        } else {
            start();
        }
    } catch (...) {
        Log::error(this, "Not unpacked: " + _output.string());
        // By now no worker is running: either it never started or get() has seen it end. The
        // streams are closed before the temporary file is removed.
        _source.close();
        _unpacked.close();
        files::remove(_temporary);
        throw;
    }
    debugErrorFlag = false;
    return false;
}

std::uint32_t BlockCompression::readWord() {
    std::array<char, 4> bytes;
    // The check against _left comes first, so that the subtraction below can't wrap.
    if (_left < bytes.size() || !_source.read(bytes.data(), bytes.size())) {
        throw base::Error("End of file reached", base::Error::END_OF_DATA);
    }
    _left -= bytes.size();
    return base::ByteReader({bytes.data(), bytes.size()}).u32();
}

bool BlockCompression::isCurrent(std::uint64_t size) const {
    // The size is compared first, which spares opening most outdated outputs. One shorter than
    // eight bytes has no second word and counts as outdated.
    if (files::size(_output) != size) return false;  // cut off by a full disk, say
    std::array<char, 8> start;
    std::ifstream output(_output, std::ios::binary);
    if (!output.read(start.data(), start.size())) return false;
    base::ByteReader words({start.data(), start.size()});
    words.u32();
    return words.u32() == _crc;
}

void BlockCompression::start() {
    files::makeFolder(_temporary.parent_path());
    _unpacked.open(_temporary, std::ios::binary | std::ios::trunc);
    // The flag is looked at between blocks. The destructor sets it before the future, as the last
    // member, is destroyed first and waits for the worker while the streams still exist.
    _unpacking = std::async(std::launch::async, [this] {
        while (_left > 0 && !_isDropped) unpackBlock();
    });
}

void BlockCompression::unpackBlock() {
    if (_completed == _count) throw base::Error("More blocks than declared", base::Error::DAMAGED_DATA);
    const std::uint32_t length = readWord();
    if (length > _left) throw base::Error("End of file reached", base::Error::END_OF_DATA);
    std::string packed(length, '\0');
    if (!_source.read(packed.data(), length)) throw base::Error("Unreadable file", base::Error::END_OF_DATA);
    _left -= length;
    _inflated.clear();
    // The limit is what the header still owes, which keeps the subtraction below from wrapping:
    // with 100 bytes owed, a block of 60 leaves 40 for the next.
    platform::zlib::uncompress(packed, _inflated, std::min<std::size_t>(_owed, platform::zlib::MAX_SIZE));
    _owed -= static_cast<std::uint32_t>(_inflated.size());
    _unpacked.write(_inflated.data(), static_cast<std::streamsize>(_inflated.size()));
    ++_completed;
}

void BlockCompression::finish() {
    // A source cut off exactly between two blocks ends the loop without an error; it shows only
    // here, in missing bytes or blocks.
    if (_owed > 0 || _completed < _count) throw base::Error("End of file reached", base::Error::END_OF_DATA);
    std::string().swap(_inflated);
    _source.close();
    // Closing flushes the last buffered bytes, so the stream's state is tested after it and before
    // the move.
    _unpacked.close();
    if (!_unpacked) throw base::Error("Not written: " + _temporary.string(), base::Error::DISK_FULL);
    if (!files::move(_temporary, _output)) {
        throw base::Error("Not replaced: " + _output.string(), base::Error::FILE_ACCESS);
    }
}

}  // namespace zel::data
