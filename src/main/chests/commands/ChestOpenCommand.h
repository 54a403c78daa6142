/*
 * Holds what an opening needs from the player's tap to the server's reply. The slot number and the
 * question flag are taken from the event at the start, and the slot's contents are added by
 * execute(); the reply handlers work with these, while models and services are shared by
 * reference.
 */
#pragma once
#include "main/chests/events/ChestSlotsEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserManager.h"
#include "main/net/AskingCommand.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::chests::commands {

// Opens a box of the tray: for gems, if it isn't ready.
class ChestOpenCommand : public AskingCommand {
public:
    ChestOpenCommand(const events::ChestSlotsEvent& event, ChestsModel& model, const UserManager& users,
                     const ShopModel& shop, quests::models::QuestsModel& quests, const ChestTutorialModel& tutorial,
                     GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : AskingCommand(context),
          _slotId(event.slotId),
          _asksFirst(event.askForConfirmationAttempt),
          _model(model),
          _users(users),
          _shop(shop),
          _quests(quests),
          _tutorial(tutorial),
          _requests(requests),
          _eventBus(eventBus) {}

    // Does nothing for an unknown or empty slot, or while another opening is pending.
    void execute() override;

private:
    // May open a dialog, so it is more than a query: call it once for each attempt. It reads
    // _slot, which must be filled before.
    bool isPaidFor() const;  // or free; if not, a dialog says what to do
    void repliedH(const Value& reply) override;
    void tellOpened(const Value& reply) const;
    // Shows nothing itself; it only frees the way for the next request.
    void failedH(const Value& error) override;

    const int _slotId;
    // Matters only where gems are due: a free box is opened without a question.
    const bool _asksFirst;
    ChestsModel& _model;
    const UserManager& _users;
    const ShopModel& _shop;
    // Not const, because the count of pending requests is kept there.
    quests::models::QuestsModel& _quests;
    const ChestTutorialModel& _tutorial;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    ChestSlotVO _slot;  // as it was opened
};

}  // namespace client::chests::commands
