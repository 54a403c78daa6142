#pragma once
#include "platform/sound/SoundAsset.h"

// The sounds that the program carries with it; content/sounds/ renders each under its name.
namespace vq::sfx {

using platform::sound::SoundAsset;

// Music, in loops.
inline constexpr SoundAsset LobbyMusicLoopS{"vq.sfx::LobbyMusicLoopS"};
inline constexpr SoundAsset MachineLoadingS{"vq.sfx::MachineLoadingS"};

// The interface.
inline constexpr SoundAsset LobbyButtonClick{"vq.sfx::LobbyButtonClick"};
inline constexpr SoundAsset LobbyCancelClick{"vq.sfx::LobbyCancelClick"};
inline constexpr SoundAsset LobbyMenuSlideOpen{"vq.sfx::LobbyMenuSlideOpen"};
inline constexpr SoundAsset LobbyMenuSlideClose{"vq.sfx::LobbyMenuSlideClose"};
inline constexpr SoundAsset LobbyRequestsAlertS{"vq.sfx::LobbyRequestsAlertS"};
inline constexpr SoundAsset LobbyMachineLockedS{"vq.sfx::LobbyMachineLockedS"};
inline constexpr SoundAsset LobbyLockDecrementS{"vq.sfx::LobbyLockDecrementS"};
inline constexpr SoundAsset LobbyMachineUnlockS{"vq.sfx::LobbyMachineUnlockS"};

// Coins.
inline constexpr SoundAsset CoinClink1S{"vq.sfx::CoinClink1S"};
inline constexpr SoundAsset CoinClink2S{"vq.sfx::CoinClink2S"};
inline constexpr SoundAsset CoinClink3S{"vq.sfx::CoinClink3S"};
inline constexpr SoundAsset CoinClink4S{"vq.sfx::CoinClink4S"};
inline constexpr SoundAsset CoinClink5S{"vq.sfx::CoinClink5S"};
inline constexpr SoundAsset CoinClink6S{"vq.sfx::CoinClink6S"};
inline constexpr SoundAsset GotCoinS{"vq.sfx::GotCoinS"};
inline constexpr SoundAsset CoinStackS{"vq.sfx::CoinStackS"};
inline constexpr SoundAsset CoinsOneShotS{"vq.sfx::CoinsOneShotS"};
inline constexpr SoundAsset CoinEmitS{"vq.sfx::CoinEmitS"};        // a loop
inline constexpr SoundAsset CoinCountUpS{"vq.sfx::CoinCountUpS"};  // a loop

// Reels and wheels.
inline constexpr SoundAsset ReelStopS{"vq.sfx::ReelStopS"};
inline constexpr SoundAsset NoMusicReelLoopS{"vq.sfx::NoMusicReelLoopS"};  // a loop
inline constexpr SoundAsset WheelStopS{"vq.sfx::WheelStopS"};

// Wins and levels.
inline constexpr SoundAsset BonusWinS{"vq.sfx::BonusWinS"};
inline constexpr SoundAsset WinSymbolPrizeS{"vq.sfx::WinSymbolPrizeS"};
inline constexpr SoundAsset LevelUpS{"vq.sfx::LevelUpS"};
inline constexpr SoundAsset LevelUpDingS{"vq.sfx::LevelUpDingS"};
inline constexpr SoundAsset RiseS{"vq.sfx::RiseS"};

}  // namespace vq::sfx
