/*
 * Passes the player's consent to replace a card on to the event bus, as REPLACE_CONFIRMED with the
 * card that the dialog's signal carried. It changes no card itself, and without a click on the
 * confirm button it sends nothing.
 */
#pragma once
#include "main/quests/events/QuestReplaceEvent.h"
#include "main/quests/views/QuestReplaceConfirmDialog.h"

namespace client::quests::mediators {

class QuestReplaceConfirmMediator : public Mediator {
public:
    QuestReplaceConfirmMediator(views::QuestReplaceConfirmDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        using events::QuestReplaceEvent;
        _view.confirmBtnClickedSignal.add(this, [this](const Quest& card) {
            _eventBus.dispatchEvent(QuestReplaceEvent(QuestReplaceEvent::REPLACE_CONFIRMED, card));
        });
    }

private:
    views::QuestReplaceConfirmDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::mediators
