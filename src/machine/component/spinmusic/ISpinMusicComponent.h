#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::spinmusic {

// The music behind the reels. The machine tells it what happens, in the order of this list.
class ISpinMusicComponent : public IMachineComponentTickable {
public:
    // What a spin has brought, once all its reels stand.
    struct Outcome {
        bool wonSomething = false;  // also: the last free spin is over
        bool prize = false;
        bool bonus = false;
        bool startFreeSpins = false;
        bool endFreeSpins = false;
        bool freeSpinsModeEnabled = false;  // some were won, or are left
        bool hasMystery = false;            // still to be revealed
    };

    using IMachineComponent::initialise;

    virtual void loadComplete() = 0;
    virtual void initialise(bool pendingBonus) = 0;  // the player has sat down

    virtual void startSpin(bool isFreeSpin) = 0;
    virtual void earlyStop() = 0;
    virtual void duckAnticipation() = 0;
    virtual void cancelAnticipationDuck(bool cancelNow = false) = 0;
    // An announcement will follow. Told again after a mystery was revealed.
    virtual void duckSpinMusicWin(std::int64_t winAmount = 0, int freeSpinCount = 0, bool hasMystery = false) = 0;
    virtual void allReelsCompleted(const Outcome& outcome) = 0;
    virtual void machineTurnComplete(bool isFreeSpin) = 0;

    virtual void playFreeSpinIntroMusic() = 0;
    virtual void stopFreeSpinMusic() = 0;

    // For the sound page of the debug menu
    virtual int getNumSpinSoundSlices() const = 0;
    virtual const std::vector<std::shared_ptr<SoundItem>>* getReelsBgSfxList() const = 0;  // null: nothing to audition
    virtual std::shared_ptr<SoundItem> getSpinLoopNormalMusic() const = 0;
};

}  // namespace machine::component::spinmusic
