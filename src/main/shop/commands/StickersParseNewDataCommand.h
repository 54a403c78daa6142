#pragma once
#include "main/quests/models/QuestsModel.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/models/ShopModel.h"

namespace client::shop::commands {

// Takes over the player's stickers and the prize shop's offers, which many replies bring.
class StickersParseNewDataCommand : public Command {
public:
    StickersParseNewDataCommand(const events::ShopStickersDataEvent& event, ShopModel& model,
                                const quests::models::QuestsModel& quests, EventDispatcher& eventBus)
        : _event(event), _model(model), _quests(quests), _eventBus(eventBus) {}

    void execute() override;

private:
    const events::ShopStickersDataEvent& _event;
    ShopModel& _model;
    const quests::models::QuestsModel& _quests;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::commands
