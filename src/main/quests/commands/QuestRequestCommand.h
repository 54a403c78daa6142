#pragma once
#include "main/net/AskingCommand.h"
#include "main/quests/events/QuestEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/models/StickersModel.h"

namespace client::quests::commands {

// Asks the server about cards, and takes the cards and stickers that it answers with. While moves of stickers are under
// way its counts are old: the answer to the last move brings the new ones.
class QuestRequestCommand : public AskingCommand {
public:
    QuestRequestCommand(stickers::models::StickersModel& pending, GameRequestManager& requests,
                        EventDispatcher& eventBus, Context& context)
        : AskingCommand(context), _eventBus(eventBus), _pending(pending), _requests(requests) {}

protected:
    void ask(std::string_view message, std::pair<std::string_view, Value> field, std::string failure) {
        ++_pending.pendingResponseCounter;
        await(_requests.sendEach(message, {std::move(field)}), std::move(failure));
    }

    void repliedH(const Value& reply) override {
        using events::QuestEvent;
        using shop::events::ShopStickersDataEvent;
        const Value& userQuestData = reply["userQuestData"];
        _pending.missesCards |= bringsCards();
        if (--_pending.pendingResponseCounter > 0) return;
        if (std::exchange(_pending.missesCards, false)) {
            _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE_MODEL, userQuestData));
        }
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
    }

    virtual bool bringsCards() const { return true; }

    EventDispatcher& _eventBus;

private:
    void failedH(const Value&) override { --_pending.pendingResponseCounter; }

    stickers::models::StickersModel& _pending;
    GameRequestManager& _requests;
};

}  // namespace client::quests::commands
