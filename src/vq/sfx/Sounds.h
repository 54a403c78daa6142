/*
 * Gives each sound a constant, so that a misspelt sound is an error at compile time and not a
 * missing file at run time. A constant holds just the name, which repeats the identifier behind
 * "vq.sfx::"; renaming one means changing both, and the rendered content with them. Being inline
 * constexpr, each is a single object for the whole program and is ready before any dynamic
 * initialisation runs. A playable sound comes from create(), as VQSoundFactory does with the first
 * two.
 */
#pragma once
#include "platform/sound/SoundAsset.h"

// The sounds that the program carries with it; content/sounds/ renders each under its name.
namespace vq::sfx {

using platform::sound::SoundAsset;

// Music, in loops.
inline constexpr SoundAsset LobbyMusicLoopS{"vq.sfx::LobbyMusicLoopS"};
// VQSoundFactory returns this one for the loading of a machine and the one above for the lobby.
inline constexpr SoundAsset MachineLoadingS{"vq.sfx::MachineLoadingS"};

// The interface.
inline constexpr SoundAsset LobbyButtonClick{"vq.sfx::LobbyButtonClick"};
inline constexpr SoundAsset LobbyCancelClick{"vq.sfx::LobbyCancelClick"};
// Like the two clicks above and CometWoosh below, this pair has no S at the end; the names have to
// be written just so.
inline constexpr SoundAsset LobbyMenuSlideOpen{"vq.sfx::LobbyMenuSlideOpen"};
inline constexpr SoundAsset LobbyMenuSlideClose{"vq.sfx::LobbyMenuSlideClose"};
inline constexpr SoundAsset LobbyRequestsAlertS{"vq.sfx::LobbyRequestsAlertS"};
inline constexpr SoundAsset LobbyMachineLockedS{"vq.sfx::LobbyMachineLockedS"};
inline constexpr SoundAsset LobbyLockDecrementS{"vq.sfx::LobbyLockDecrementS"};
inline constexpr SoundAsset LobbyApplyKeyS{"vq.sfx::LobbyApplyKeyS"};
inline constexpr SoundAsset LobbyMachineUnlockS{"vq.sfx::LobbyMachineUnlockS"};
// These nine do not form a full grid: c runs from 0 to 4, but e and g have only 1 and 2. Code that
// picks one by letter and number must keep to the pairs that exist.
inline constexpr SoundAsset c0S{"vq.sfx::c0S"};
inline constexpr SoundAsset c1S{"vq.sfx::c1S"};
inline constexpr SoundAsset e1S{"vq.sfx::e1S"};
inline constexpr SoundAsset g1S{"vq.sfx::g1S"};
inline constexpr SoundAsset c2S{"vq.sfx::c2S"};
inline constexpr SoundAsset e2S{"vq.sfx::e2S"};
inline constexpr SoundAsset g2S{"vq.sfx::g2S"};
inline constexpr SoundAsset c3S{"vq.sfx::c3S"};
inline constexpr SoundAsset c4S{"vq.sfx::c4S"};
// Numbered from 1 to 5, with no sound for zero: an index that starts at 0 needs one added, so that
// 4 gives StarRate5S.
inline constexpr SoundAsset StarRate1S{"vq.sfx::StarRate1S"};
inline constexpr SoundAsset StarRate2S{"vq.sfx::StarRate2S"};
inline constexpr SoundAsset StarRate3S{"vq.sfx::StarRate3S"};
inline constexpr SoundAsset StarRate4S{"vq.sfx::StarRate4S"};
inline constexpr SoundAsset StarRate5S{"vq.sfx::StarRate5S"};

// Coins and gems.
inline constexpr SoundAsset CoinClink1S{"vq.sfx::CoinClink1S"};
// This row has six variants and the CoinWallClink row only four, so a number drawn for one does
// not always fit the other: 5 exists here but not there.
inline constexpr SoundAsset CoinClink2S{"vq.sfx::CoinClink2S"};
inline constexpr SoundAsset CoinClink3S{"vq.sfx::CoinClink3S"};
inline constexpr SoundAsset CoinClink4S{"vq.sfx::CoinClink4S"};
inline constexpr SoundAsset CoinClink5S{"vq.sfx::CoinClink5S"};
inline constexpr SoundAsset CoinClink6S{"vq.sfx::CoinClink6S"};
inline constexpr SoundAsset CoinWallClink1S{"vq.sfx::CoinWallClink1S"};
inline constexpr SoundAsset CoinWallClink2S{"vq.sfx::CoinWallClink2S"};
inline constexpr SoundAsset CoinWallClink3S{"vq.sfx::CoinWallClink3S"};
inline constexpr SoundAsset CoinWallClink4S{"vq.sfx::CoinWallClink4S"};
inline constexpr SoundAsset GotCoinS{"vq.sfx::GotCoinS"};
inline constexpr SoundAsset CoinStackS{"vq.sfx::CoinStackS"};
inline constexpr SoundAsset CoinsOneShotS{"vq.sfx::CoinsOneShotS"};
// The mark at the end of the line is a note for the reader. The constant is given only a name, so
// whoever plays it has to know that it loops and has to stop it.
inline constexpr SoundAsset CoinEmitS{"vq.sfx::CoinEmitS"};        // a loop
inline constexpr SoundAsset CoinCountUpS{"vq.sfx::CoinCountUpS"};  // a loop
inline constexpr SoundAsset GemSingleS{"vq.sfx::GemSingleS"};
inline constexpr SoundAsset PiggySmashS{"vq.sfx::PiggySmashS"};

// Reels, wheels, and the suspense before they stop.
inline constexpr SoundAsset ReelStopS{"vq.sfx::ReelStopS"};
// A loop among sounds that are mostly not marked as such; it needs a stop of its own when the
// reels come to rest.
inline constexpr SoundAsset NoMusicReelLoopS{"vq.sfx::NoMusicReelLoopS"};  // a loop
inline constexpr SoundAsset WheelGrowS{"vq.sfx::WheelGrowS"};
inline constexpr SoundAsset WheelStopS{"vq.sfx::WheelStopS"};
inline constexpr SoundAsset PrizeReelRotateS{"vq.sfx::PrizeReelRotateS"};
// Ten ticks, from 1 to 10. A counter that goes on past the tenth has to wrap or stay there:
// counted from 0, step 10 wraps to number 1 by 10 % 10 + 1.
inline constexpr SoundAsset WheelSpinTick1S{"vq.sfx::WheelSpinTick1S"};
inline constexpr SoundAsset WheelSpinTick2S{"vq.sfx::WheelSpinTick2S"};
inline constexpr SoundAsset WheelSpinTick3S{"vq.sfx::WheelSpinTick3S"};
inline constexpr SoundAsset WheelSpinTick4S{"vq.sfx::WheelSpinTick4S"};
inline constexpr SoundAsset WheelSpinTick5S{"vq.sfx::WheelSpinTick5S"};
inline constexpr SoundAsset WheelSpinTick6S{"vq.sfx::WheelSpinTick6S"};
inline constexpr SoundAsset WheelSpinTick7S{"vq.sfx::WheelSpinTick7S"};
inline constexpr SoundAsset WheelSpinTick8S{"vq.sfx::WheelSpinTick8S"};
inline constexpr SoundAsset WheelSpinTick9S{"vq.sfx::WheelSpinTick9S"};
inline constexpr SoundAsset WheelSpinTick10S{"vq.sfx::WheelSpinTick10S"};
// A second set of ten with the same numbering as the wheel's, so one counter can serve either set.
inline constexpr SoundAsset PrizeReelSpinTick1S{"vq.sfx::PrizeReelSpinTick1S"};
inline constexpr SoundAsset PrizeReelSpinTick2S{"vq.sfx::PrizeReelSpinTick2S"};
inline constexpr SoundAsset PrizeReelSpinTick3S{"vq.sfx::PrizeReelSpinTick3S"};
inline constexpr SoundAsset PrizeReelSpinTick4S{"vq.sfx::PrizeReelSpinTick4S"};
inline constexpr SoundAsset PrizeReelSpinTick5S{"vq.sfx::PrizeReelSpinTick5S"};
inline constexpr SoundAsset PrizeReelSpinTick6S{"vq.sfx::PrizeReelSpinTick6S"};
inline constexpr SoundAsset PrizeReelSpinTick7S{"vq.sfx::PrizeReelSpinTick7S"};
inline constexpr SoundAsset PrizeReelSpinTick8S{"vq.sfx::PrizeReelSpinTick8S"};
inline constexpr SoundAsset PrizeReelSpinTick9S{"vq.sfx::PrizeReelSpinTick9S"};
inline constexpr SoundAsset PrizeReelSpinTick10S{"vq.sfx::PrizeReelSpinTick10S"};
// The gears end at 7 while the ticks of the same reel go on to 10, so the two cannot share an
// index without a limit: tick 8 has no gear sound.
inline constexpr SoundAsset PrizeReelSpinGears1S{"vq.sfx::PrizeReelSpinGears1S"};
inline constexpr SoundAsset PrizeReelSpinGears2S{"vq.sfx::PrizeReelSpinGears2S"};
inline constexpr SoundAsset PrizeReelSpinGears3S{"vq.sfx::PrizeReelSpinGears3S"};
inline constexpr SoundAsset PrizeReelSpinGears4S{"vq.sfx::PrizeReelSpinGears4S"};
inline constexpr SoundAsset PrizeReelSpinGears5S{"vq.sfx::PrizeReelSpinGears5S"};
inline constexpr SoundAsset PrizeReelSpinGears6S{"vq.sfx::PrizeReelSpinGears6S"};
inline constexpr SoundAsset PrizeReelSpinGears7S{"vq.sfx::PrizeReelSpinGears7S"};
// The bonus has only this prolonged sound, whereas the stacked one below comes with a separate
// end.
inline constexpr SoundAsset BonusAnticipationProlongedS{"vq.sfx::BonusAnticipationProlongedS"};
inline constexpr SoundAsset StackedAnticipationProlongedS{"vq.sfx::StackedAnticipationProlongedS"};
inline constexpr SoundAsset StackedAnticipationEndS{"vq.sfx::StackedAnticipationEndS"};
inline constexpr SoundAsset StackedSymbolFinalFlashS{"vq.sfx::StackedSymbolFinalFlashS"};

// Jingles: what is won, reached and opened.
inline constexpr SoundAsset BonusWinS{"vq.sfx::BonusWinS"};
inline constexpr SoundAsset WinSymbolPrizeS{"vq.sfx::WinSymbolPrizeS"};
inline constexpr SoundAsset LevelUpS{"vq.sfx::LevelUpS"};
inline constexpr SoundAsset LevelUpDingS{"vq.sfx::LevelUpDingS"};
inline constexpr SoundAsset RiseS{"vq.sfx::RiseS"};
inline constexpr SoundAsset AchievementSignalS{"vq.sfx::AchievementSignalS"};
inline constexpr SoundAsset ArpeggioS{"vq.sfx::ArpeggioS"};
// The one name in this group without an S at the end.
inline constexpr SoundAsset CometWoosh{"vq.sfx::CometWoosh"};
inline constexpr SoundAsset CoinFountainCheerS{"vq.sfx::CoinFountainCheerS"};
inline constexpr SoundAsset Cheer2ShortS{"vq.sfx::Cheer2ShortS"};
inline constexpr SoundAsset FireworksLoopS{"vq.sfx::FireworksLoopS"};  // a loop
inline constexpr SoundAsset TrophyArriveS{"vq.sfx::TrophyArriveS"};
inline constexpr SoundAsset CollectionEmitS{"vq.sfx::CollectionEmitS"};
inline constexpr SoundAsset ResultS{"vq.sfx::ResultS"};
// Two numbered fields and a separate total; there is no Field3S for a third.
inline constexpr SoundAsset Field1S{"vq.sfx::Field1S"};
inline constexpr SoundAsset Field2S{"vq.sfx::Field2S"};
inline constexpr SoundAsset TotalFieldS{"vq.sfx::TotalFieldS"};
// Unlike the Box sounds that follow, this is marked as a loop, so an opening chest has to end it.
inline constexpr SoundAsset ChestOpenS{"vq.sfx::ChestOpenS"};  // a loop
inline constexpr SoundAsset BoxAwardedS{"vq.sfx::BoxAwardedS"};
inline constexpr SoundAsset BoxFlyToTrayS{"vq.sfx::BoxFlyToTrayS"};
inline constexpr SoundAsset BoxLandOpenS{"vq.sfx::BoxLandOpenS"};
inline constexpr SoundAsset BoxOpenEarlyS{"vq.sfx::BoxOpenEarlyS"};
inline constexpr SoundAsset BoxDispensePrizeS{"vq.sfx::BoxDispensePrizeS"};
inline constexpr SoundAsset StartBakeS{"vq.sfx::StartBakeS"};
// Three grades are revealed: common, rare and epic. The Place sounds below have the same three and
// one for achievements besides, which has no counterpart here.
inline constexpr SoundAsset RevealCommonS{"vq.sfx::RevealCommonS"};
inline constexpr SoundAsset RevealRareS{"vq.sfx::RevealRareS"};
inline constexpr SoundAsset RevealEpicS{"vq.sfx::RevealEpicS"};
inline constexpr SoundAsset QuestCompletedMasterS{"vq.sfx::QuestCompletedMasterS"};
inline constexpr SoundAsset CardCompleteS{"vq.sfx::CardCompleteS"};
inline constexpr SoundAsset PrizePickUpS{"vq.sfx::PrizePickUpS"};
inline constexpr SoundAsset RemovePrizeS{"vq.sfx::RemovePrizeS"};
inline constexpr SoundAsset BackToInventoryS{"vq.sfx::BackToInventoryS"};
inline constexpr SoundAsset WrongPrizeS{"vq.sfx::WrongPrizeS"};
// Chosen by the same grades as the Reveal sounds; a new grade needs a constant in both rows.
inline constexpr SoundAsset PlaceCommonS{"vq.sfx::PlaceCommonS"};
inline constexpr SoundAsset PlaceRareS{"vq.sfx::PlaceRareS"};
inline constexpr SoundAsset PlaceEpicS{"vq.sfx::PlaceEpicS"};
inline constexpr SoundAsset PlaceAchievementS{"vq.sfx::PlaceAchievementS"};
inline constexpr SoundAsset EnterDoubleUpS{"vq.sfx::EnterDoubleUpS"};
// Four loops, numbered from 1. As each goes on by itself, a step from one to the next has to stop
// the former, or both are heard at once.
inline constexpr SoundAsset Excite1S{"vq.sfx::Excite1S"};  // a loop
inline constexpr SoundAsset Excite2S{"vq.sfx::Excite2S"};  // a loop
inline constexpr SoundAsset Excite3S{"vq.sfx::Excite3S"};  // a loop
inline constexpr SoundAsset Excite4S{"vq.sfx::Excite4S"};  // a loop
inline constexpr SoundAsset TurnCardS{"vq.sfx::TurnCardS"};
inline constexpr SoundAsset LoseS{"vq.sfx::LoseS"};

}  // namespace vq::sfx
