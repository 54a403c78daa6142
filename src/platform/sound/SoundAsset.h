#pragma once
#include <memory>

namespace platform::sound {

class Sound;

// One of the sounds that the program carries with it, by its class: "vq.sfx::LobbyButtonClick" is the file
// sounds/LobbyButtonClick.ogg of the application's folder. The file is read once, for good.
struct SoundAsset {
    const char* className;

    // A new sound; one with nothing to play if the file is missing or damaged.
    std::shared_ptr<Sound> create() const;
};

}  // namespace platform::sound
