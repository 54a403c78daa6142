/*
 * Pauses the lobby when one of three dialogs opens, and wakes it when one closes and none of the
 * three is left in the dialog engine's list.
 */
#pragma once
#include "main/Core.h"
#include "main/benefit/BenefitDialog.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/panels/lobby/LobbyPanel.h"

namespace client::ui::panels::lobby {

// Rests the lobby while a dialog covers all of it, or waits under another to do so again.
class LobbyPanelMediator : public Mediator {
public:
    LobbyPanelMediator(LobbyPanel& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        // A dialog added here must also go into COVERS, or the closing of another would wake the
        // lobby beneath it.
        restUnder(benefit::BenefitDialogEvent::OPENED, benefit::BenefitDialogEvent::CLOSED);
        restUnder(ShopDialogEvent::OPENED, ShopDialogEvent::CLOSED);
        restUnder(leaderboard::events::LeaderDialogEvent::OPENED, leaderboard::events::LeaderDialogEvent::CLOSED);
    }

private:
    template <class Type>
    void restUnder(Type opened, Type closed) {
        _eventBus.add(opened, this, [this] { _view.pause(); });
        _eventBus.add(closed, this, [this] {
            using zel::ui::dialog::DialogClass, zel::ui::dialog::isDialog;
            static constexpr DialogClass COVERS[] = {isDialog<benefit::BenefitDialog>,
                                                     isDialog<shop::views::ShopDialog>,
                                                     isDialog<leaderboard::views::LeaderDialog>};
            // The lobby keeps a flag, not a count, so the list decides. If the shop closes while
            // the benefit dialog is still listed, the lobby stays paused. The closing dialog must
            // be off the list before its CLOSED event, or it would count as a cover itself.
            if (!Core::dialogEngine->dialoglistContainsDialogClass(COVERS)) _view.unPause();
        });
    }

    LobbyPanel& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby
