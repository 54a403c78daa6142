#pragma once
#include "machine/MachineTextureGroup.h"
#include "machine/component/reels/ReelsComponent.h"

namespace machine::theme::dizizizorod {

// Reels on which a film runs over each mystery symbol, until the result is known.
class DiziZizorodReelsComponent : public ReelsComponent {
public:
    using ReelsComponent::ReelsComponent;

    using ReelsComponent::initialise;
    void initialise(std::shared_ptr<SoundItem> reelStopSfx) override {
        ReelsComponent::initialise(std::move(reelStopSfx));
        for (const auto& reel : _reelList) {
            reel->setTextureGroup(_textureGroup);
            reel->createMysteryMovies();
            reel->setState(MachineReel::STATE_SPINNING);
        }
    }

    void processResult(bool wasFreeSpin, bool autoSpinMode) override {
        ReelsComponent::processResult(wasFreeSpin, autoSpinMode);
        for (const auto& reel : _reelList) reel->finishMysterySymbols();
    }

protected:
    // Before the machine listens: the films are gone when it reveals the symbols.
    void setUp() override {
        ReelsComponent::setUp();
        signalAllReelsComplete.add(this, [this] {
            for (const auto& reel : _reelList) reel->allReelStopped();
        });
    }
};

}  // namespace machine::theme::dizizizorod
