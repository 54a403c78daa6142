#pragma once
#include "main/net/GameRequestManager.h"
#include "main/quests/events/QuestEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/stickers/models/StickersModel.h"
#include "rigwork/Context.h"

namespace client::quests::commands {

// Asks the server about cards, and takes the cards and stickers that it answers with. While moves of stickers are under
// way its counts are old: the answer to the last move brings the new ones.
class QuestRequestCommand : public Command {
public:
    QuestRequestCommand(stickers::models::StickersModel& pending, GameRequestManager& requests,
                        EventDispatcher& eventBus, Context& context)
        : _eventBus(eventBus), _pending(pending), _requests(requests), _context(context) {}

protected:
    void ask(std::string_view message, std::pair<std::string_view, Value> field) {
        ++_pending.pendingResponseCounter;
        _context.detain(*this);
        _requests.send(message, {std::move(field)})
            .then(this, [this](const Value& reply) { repliedH(reply["userQuestData"]); })
            .otherwise(this, [this](const Value& error) { failedH(error); });
    }

    virtual bool bringsCards() const { return true; }

    EventDispatcher& _eventBus;

private:
    void repliedH(const Value& userQuestData) {
        using events::QuestEvent;
        using shop::events::ShopStickersDataEvent;
        const Hold hold(*this);
        _context.release(*this);
        _pending.missesCards |= bringsCards();
        if (--_pending.pendingResponseCounter > 0) return;
        if (std::exchange(_pending.missesCards, false)) {
            _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE_MODEL, userQuestData));
        }
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
    }
    void failedH(const Value& error) {
        --_pending.pendingResponseCounter;
        Log::debug(this, "The server refused: ", error);
        _context.release(*this);
    }

    stickers::models::StickersModel& _pending;
    GameRequestManager& _requests;
    Context& _context;
};

}  // namespace client::quests::commands
