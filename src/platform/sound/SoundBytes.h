#pragma once
#include <cstddef>
#include <mutex>
#include <string>
#include <string_view>

namespace platform::sound {

// The content of a sound file, all of it or what has arrived: the game's thread fills it while the mixer reads.
class SoundBytes {
public:
    SoundBytes() = default;
    explicit SoundBytes(std::string whole) : _bytes(std::move(whole)), _isComplete(true) {}

    void append(std::string_view part);
    void finish();  // nothing more will come

    std::size_t size() const;
    bool isComplete() const;
    std::size_t read(std::size_t position, char* to, std::size_t most) const;

private:
    mutable std::mutex _lock;
    std::string _bytes;
    bool _isComplete = false;
};

}  // namespace platform::sound
