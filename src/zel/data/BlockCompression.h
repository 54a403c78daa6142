#pragma once
#include <atomic>
#include <cstdint>
#include <fstream>
#include <future>
#include <string>
#include <vector>

#include "platform/files/Files.h"

namespace zel {
class IFileManager;
}

namespace zel::data {

// Unpacks a block-compressed file on the disk, beside the game's thread. The output appears whole at the end. One that
// is already current is left alone: its second word is the checksum in the source's header.
class BlockCompression {
public:
    using Path = platform::files::Path;

    BlockCompression(const Path& source, Path temporary, Path output, IFileManager& fileManager);
    ~BlockCompression() { _isDropped = true; }  // nobody waits for more than the block at hand

    double getProgress() const;
    bool isBusy() const;    // the next call would wait for the work that is under way
    bool uncompressNext();  // begins the work, and then ends it; true once there was nothing left to do

    // For the handler of uncaught errors: set while a call is at work, and the sources that had to be unpacked,
    // newest first.
    static inline bool debugErrorFlag = false;
    static inline std::vector<Path> debugFileHistory;

private:
    std::uint32_t readWord();
    bool isCurrent(std::uint64_t size) const;
    void start();
    void unpackBlock();
    void finish();

    Path _temporary;
    Path _output;
    std::ifstream _source;  // open until the job is done
    std::ofstream _unpacked;
    std::uint64_t _left = 0;  // bytes of the source
    std::uint32_t _owed = 0;  // bytes of the output that the header promises, and that have not come yet
    std::uint32_t _crc = 0;
    std::uint32_t _count = 0;
    std::atomic<std::uint32_t> _completed = 0;
    std::atomic<bool> _isDropped = false;
    std::string _inflated;  // kept from one to the next for its memory
    // It has the files and the counts of bytes to itself, and stands last so that it ends first.
    std::future<void> _unpacking;
};

}  // namespace zel::data
