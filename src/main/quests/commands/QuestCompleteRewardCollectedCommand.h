/*
 * Releases the quest data that has been waiting in the model. It goes out twice, first for the
 * stickers and then for the cards, and only after that is the chest tutorial moved on.
 */
#pragma once
#include "main/cheststutorial/moveOn.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/events/ShopStickersDataEvent.h"

namespace client::quests::commands {

// The full card goes, and the next one and the stickers that were won come.
class QuestCompleteRewardCollectedCommand : public Command {
public:
    QuestCompleteRewardCollectedCommand(models::QuestsModel& model, const ChestTutorialModel& tutorial,
                                        EventDispatcher& eventBus)
        : _model(model), _tutorial(tutorial), _eventBus(eventBus) {}

    void execute() override {
        using shop::events::ShopStickersDataEvent;
        // Taken out of the model, not just read: a second run sends an empty value instead of
        // applying the same data again. The local copy also stays whole if a listener changes the
        // model.
        const Value userQuestData = std::exchange(_model.pendingUserQuestData, {});
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
        _eventBus.dispatchEvent(events::QuestEvent(events::QuestEvent::UPDATE_MODEL, userQuestData));
        cheststutorial::moveOn(_eventBus, _tutorial,
                               cheststutorial::enums::ChestTutorialStageTypeEnum::INTRODUCINGPRIZE);
    }

private:
    models::QuestsModel& _model;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
