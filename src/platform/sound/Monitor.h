#pragma once
#include <functional>
#include <span>

namespace platform::sound {

// Is given what the mixer makes while there is no device to play it: this is how a test listens.
inline std::function<void(std::span<const float>)> monitor;

}  // namespace platform::sound
