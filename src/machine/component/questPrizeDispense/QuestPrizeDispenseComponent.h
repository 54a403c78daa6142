#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::questPrizeDispense {

// Throws the stickers of a spin as the reels stop. Only a show: the quests book them from the reply.
class QuestPrizeDispenseComponent : public IMachineComponent {
public:
    QuestPrizeDispenseComponent(SpinResultComponent& spinResult, ReelsComponent& reels)
        : _spinResult(spinResult), _reels(reels) {}

    void setup();  // before the machine listens to the reels, so that they fly ahead of its stages

private:
    void allReelsCompleteH();

    SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
};

}  // namespace machine::component::questPrizeDispense
