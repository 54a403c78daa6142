/*
 * Turns the stages of the shop dialog's life into events for the game and a message to the server.
 * OPENED follows the opening, the quest notification goes out before the closing, and after it the
 * server is told first and the game second.
 */
#pragma once
#include "main/net/GameRequestManager.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/views/ShopDialog.h"

namespace client::shop {

// Tells the game and the server that the shop opens and closes.
class ShopDialogMediator : public Mediator {
public:
    ShopDialogMediator(views::ShopDialog& view, GameRequestManager& requests, EventDispatcher& eventBus)
        : _view(view), _requests(requests), _eventBus(eventBus) {}

    void initialize() override {
        using quests::events::QuestNotificationEvent;
        _view.signalPostOpen.add(this, [this] { _eventBus.dispatchEvent(ShopDialogEvent(ShopDialogEvent::OPENED)); });
        _view.signalPreClose.add(
            this, [this] { _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE)); });
        const auto closedH = [this] {
            _requests.send("closeShopDlg");
            _eventBus.dispatchEvent(ShopDialogEvent(ShopDialogEvent::CLOSED));
        };
        // Asks for a place ahead of the other listeners, since the handler has to run before the
        // view ends.
        _view.signalPostClose.add(this, closedH, {.top = true});  // the dialog engine then ends the view
    }

private:
    views::ShopDialog& _view;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop
