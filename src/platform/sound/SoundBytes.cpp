/*
 * Guards one growing string and its end mark with a lock, so that one thread can append while
 * another reads by position.
 */
#include "platform/sound/SoundBytes.h"

namespace platform::sound {

void SoundBytes::append(std::string_view part) {
    const std::lock_guard guard(_lock);
    _bytes += part;
}

void SoundBytes::finish() {
    const std::lock_guard guard(_lock);
    _isComplete = true;
}

std::size_t SoundBytes::size() const {
    const std::lock_guard guard(_lock);
    return _bytes.size();
}

bool SoundBytes::isComplete() const {
    const std::lock_guard guard(_lock);
    return _isComplete;
}

std::size_t SoundBytes::read(std::size_t position, char* to, std::size_t most) const {
    const std::lock_guard guard(_lock);
    // string::copy throws for a position beyond the end. 0 may also mean that more is still to
    // come; isComplete tells.
    return position < _bytes.size() ? _bytes.copy(to, most, position) : 0;
}

}  // namespace platform::sound
