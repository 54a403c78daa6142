#pragma once
#include "platform/sound/SoundAsset.h"

// The sounds that the program carries with it; content/sounds/ renders each under its name.
namespace vq::sfx {

using platform::sound::SoundAsset;

inline constexpr SoundAsset LobbyMusicLoopS{"vq.sfx::LobbyMusicLoopS"};
inline constexpr SoundAsset MachineLoadingS{"vq.sfx::MachineLoadingS"};

inline constexpr SoundAsset LobbyButtonClick{"vq.sfx::LobbyButtonClick"};
inline constexpr SoundAsset LobbyCancelClick{"vq.sfx::LobbyCancelClick"};
inline constexpr SoundAsset LobbyMenuSlideOpen{"vq.sfx::LobbyMenuSlideOpen"};
inline constexpr SoundAsset LobbyMenuSlideClose{"vq.sfx::LobbyMenuSlideClose"};

}  // namespace vq::sfx
