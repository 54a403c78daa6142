#pragma once
#include "main/chests/events/SpinCounterEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/common/machines/GetMachineEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::common::machines {

// Hands each feature its share of what a machine opens with.
class GetMachineResponseProcessCommand : public Command {
public:
    GetMachineResponseProcessCommand(const GetMachineEvent& event, EventDispatcher& eventBus, ChestsModel& chests)
        : _event(event), _eventBus(eventBus), _chests(chests) {}

    void execute() override {
        using chests::events::SpinCounterEvent;
        using quests::events::QuestEvent;
        using shop::events::ShopStickersDataEvent;
        using stickers::events::AStickerEvent;
        const Value& achievements = _event.data["questAchievements"];
        const Value& userQuestData = _event.data["userQuestData"];
        if (!achievements.isMissing()) {
            _eventBus.dispatchEvent(AStickerEvent(AStickerEvent::UPDATE_MODEL, achievements, _event.machineID));
        }
        if (!userQuestData.isMissing()) {
            _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
        }
        if (const std::string counter = _event.data["cscs"].text(); !counter.empty()) {
            _chests.spinCounterString = counter;
            _eventBus.dispatchEvent(SpinCounterEvent(SpinCounterEvent::UPDATED, counter));
        }
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE_MODEL, userQuestData));
    }

private:
    const GetMachineEvent& _event;
    EventDispatcher& _eventBus;
    ChestsModel& _chests;
};

}  // namespace client::common::machines
