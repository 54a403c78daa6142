/*
 * Replaces the shop model's update time and its two sticker lists from the record that a
 * ShopStickersDataEvent carries. Both lists are built against the library in QuestsModel, so that
 * library must be filled first. UPDATED goes out last, after both lists have changed.
 */
#pragma once
#include "main/quests/models/QuestsModel.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/models/UserQuestDataParser.h"

namespace client::shop::commands {

// The player's stickers, and those that the prize shop offers, as the server tells them.
class StickersParseNewDataCommand : public Command {
public:
    StickersParseNewDataCommand(const events::ShopStickersDataEvent& event, ShopModel& model,
                                const quests::models::QuestsModel& quests, EventDispatcher& eventBus)
        : _data(event.data), _model(model), _quests(quests), _eventBus(eventBus) {}

    void execute() override {
        if (_data.isMissing()) return;
        // "lsu" counts seconds; PrizeShopClock adds the refresh interval to it.
        _model.lastTimeStickersUpdatedMs = Seconds(_data["lsu"].number(0));
        _model.availableStickers = UserQuestDataParser::parseAvailableStickers(_data, _quests.stickerLibrary);
        _model.purchaseStickersVOs = UserQuestDataParser::parseCurrentShopStickersData(_data, _quests.stickerLibrary);
        _eventBus.dispatchEvent(events::ShopStickersDataEvent(events::ShopStickersDataEvent::UPDATED));
    }

private:
    // Refers into the event, which must outlive this command.
    const Value& _data;
    ShopModel& _model;
    const quests::models::QuestsModel& _quests;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::commands
