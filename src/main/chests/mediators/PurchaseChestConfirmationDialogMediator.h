/*
 * Sends the purchase on when the player confirms it, and keeps the confirm button in step with his
 * gems. The balance is shown at the start and again at each change, so gems gained or spent while
 * the dialog is open count at once.
 */
#pragma once
#include "main/chests/events/PurchaseChestEvent.h"
#include "main/chests/views/PurchaseChestConfirmationDialog.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::chests::mediators {

// The button shows at any time whether the player's chips will do.
class PurchaseChestConfirmationDialogMediator : public Mediator {
public:
    PurchaseChestConfirmationDialogMediator(views::PurchaseChestConfirmationDialog& view, const UserManager& users,
                                            EventDispatcher& eventBus)
        : _view(view), _users(users), _eventBus(eventBus) {}

    void initialize() override {
        using events::PurchaseChestEvent;
        const auto& gems = _users.currentPlayer()->getGems();
        gems->signalUpdated().add(this, [this](const ActiveNumber& number) { show(number.get()); });
        // The signal is there for changes; the present amount has to be shown by hand.
        show(gems->get());
        _view.purchaseButtonClickedSignal.add(this, [this](const ChestVO& box) {
            // The event goes out before the closing, so the view is held in case a listener closes
            // it first.
            const Hold hold(_view);
            _eventBus.dispatchEvent(PurchaseChestEvent(PurchaseChestEvent::CONFIRMED, box));
            _view.close();
        });
    }

private:
    void show(double gems) { _view.updateConfirmButtonState(gems); }

    views::PurchaseChestConfirmationDialog& _view;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
