#pragma once
#include "main/chests/events/SpinCounterEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::common::machines {

// Hands the features what a machine opens with and what each spin brings again: the progress of achievements, the
// stickers, and how far the next box is.
inline void shareProgress(const Value& reply, EventDispatcher& eventBus, ChestsModel& chests, int openedMachine = -1) {
    using chests::events::SpinCounterEvent;
    using shop::events::ShopStickersDataEvent;
    using stickers::events::AStickerEvent;
    if (const Value& achievements = reply["questAchievements"]; !achievements.isMissing()) {
        eventBus.dispatchEvent(AStickerEvent(AStickerEvent::UPDATE_MODEL, achievements, openedMachine));
    } else if (openedMachine < 0) {
        Log::debug(typeid(AStickerEvent), "No questAchievements element in the spinrequest");
    }
    if (const Value& userQuestData = reply["userQuestData"]; !userQuestData.isMissing()) {
        eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
    }
    if (const std::string counter = reply["cscs"].text(); !counter.empty()) {
        chests.spinCounterString = counter;
        eventBus.dispatchEvent(SpinCounterEvent(SpinCounterEvent::UPDATED, counter));
    }
}

}  // namespace client::common::machines
