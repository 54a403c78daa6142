#pragma once
#include "main/net/AskingCommand.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"
#include "main/stickers/events/StickersEvent.h"
#include "main/stickers/models/StickersModel.h"

namespace client::stickers::commands {

// Puts stickers onto a slot of a card, or takes all of them off. The counts change at once; the server's answer puts
// them right, and pays for a full card.
class StickersMoveCommand : public AskingCommand {
public:
    StickersMoveCommand(const events::StickersEvent& event, quests::models::QuestsModel& cards, ShopModel& shop,
                        models::StickersModel& pending, GameRequestManager& requests, EventDispatcher& eventBus,
                        Context& context)
        : AskingCommand(context),
          _isRemoval(event.type() == events::StickersEvent::REMOVE.name),
          _card(event.questVO),
          _slot(static_cast<std::size_t>(event.slotId)),
          _cards(cards),
          _shop(shop),
          _pending(pending),
          _requests(requests),
          _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;
    void verify(const Value& userQuestData);
    void tellChange();

    const bool _isRemoval;
    const Quest _card;
    const std::size_t _slot;
    int _count = 0;  // onto the card
    quests::models::QuestsModel& _cards;
    ShopModel& _shop;
    models::StickersModel& _pending;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::stickers::commands
