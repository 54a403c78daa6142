#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::questPrizeDispense {

// Throws the stickers of a spin as the reels stop. Only a show: the quests book them from the reply.
class QuestPrizeDispenseComponent : public IMachineComponent {
public:
    using StickerLibrary = std::function<std::optional<std::string>(int stickerId)>;  // gives a sticker's type

    QuestPrizeDispenseComponent(SpinResultComponent& spinResult, ReelsComponent& reels)
        : _spinResult(spinResult), _reels(reels) {}

    void setup();  // before the machine listens to the reels, so that they fly ahead of its stages
    // A sticker that it does not know has no picture, and stays where it is.
    void setStickerLibrary(StickerLibrary library) { _library = std::move(library); }

private:
    void allReelsCompleteH();

    SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    StickerLibrary _library;
};

}  // namespace machine::component::questPrizeDispense
