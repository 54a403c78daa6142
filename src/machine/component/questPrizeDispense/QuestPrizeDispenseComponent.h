#pragma once
#include "machine/IMachineComponent.h"
#include "main/quests/models/QuestsModel.h"

namespace machine::component::questPrizeDispense {

// Throws the stickers of a spin as the reels stop. Only a show: the quests book them from the reply.
class QuestPrizeDispenseComponent : public IMachineComponent {
public:
    QuestPrizeDispenseComponent(SpinResultComponent& spinResult, ReelsComponent& reels,
                                const client::quests::models::QuestsModel& quests)
        : _spinResult(spinResult), _reels(reels), _quests(quests) {}

    void setup();  // before the machine listens to the reels, so that they fly ahead of its stages

private:
    void allReelsCompleteH();

    SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    const client::quests::models::QuestsModel& _quests;
};

}  // namespace machine::component::questPrizeDispense
