/*
 * Answers one gained level: it logs the level and opens the dialog that the level's data names, if
 * it names one of the two known here. The purchase offer opens at once. The benefits go through
 * openBenefits(), which waits for a level-up dialog to close if there is one, and then asks for
 * the page over the event bus.
 */
#pragma once
#include "Vocabulary.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitDialogs.h"
#include "main/benefit/BenefitPages.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/leveling/PlayerLevelingEvent.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"

namespace client::leveling {

// What follows each level gained.
class PlayerLeveledUpCommand : public Command {
public:
    // The dialogs that a level may ask for.
    static constexpr std::string_view DXP_IAP_OFFER = "dxpIapOffer";
    static constexpr std::string_view VIP_INFO = "vipInfo";

    PlayerLeveledUpCommand(const PlayerLevelingEvent& event, AnalyticsManager& analytics, const MachinesModel& machines,
                           const UserManager& users, const CHDialogEngine& dialogs, EventDispatcher& eventBus)
        : _event(event),
          _analytics(analytics),
          _machines(machines),
          _users(users),
          _dialogs(dialogs),
          _eventBus(eventBus) {}

    void execute() override {
        const LevelData& level = _event.newLevel;
        // The log entry names the machine, so a level gained while there is no current machine
        // goes unlogged. The dialogs below don't depend on this.
        if (_machines.currentMachine()) _analytics.logLevelUp(level.getLevel(), _machines.getCurrentMachineIdName());
        // Any other value of dlg() opens nothing. The VIP information is also passed over while a
        // benefit dialog is already open.
        if (level.dlg() == DXP_IAP_OFFER) {
            Dialog::openMultiXpBuyDialog();
        } else if (level.dlg() == VIP_INFO && !Dialog::isBenefitDialogOpen()) {
            openBenefits();
        }
    }

private:
    // These open over what is on the screen, so the player celebrates his level first.
    void openBenefits() {
        using benefit::BenefitDialogEvent;
        // Players with legacy prizes are sent to the VIP benefits, all others to the goals.
        const bool hasGoals = !_users.currentPlayer()->hasLegacyPrizes();
        const std::string page(hasGoals ? BenefitPages::GOALS : BenefitPages::VIP_BENEFITS);
        // This may run long after execute() has returned, so it captures the bus and its own copy
        // of the page name, but not the command or its event.
        const auto open = [&eventBus = _eventBus, page] {
            eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, page));
        };
        const auto celebration = _dialogs.getDialogByType<ui::dialogs::levelup::AbstractLevelUpDialog>();
        if (!celebration) return open();
        // The dialog is the owner of this listener, not the command, and addOnce() lets it run a
        // single time.
        celebration->signalPostClose.addOnce(celebration.get(), open);
    }

    const PlayerLevelingEvent& _event;
    AnalyticsManager& _analytics;
    const MachinesModel& _machines;
    const UserManager& _users;
    const CHDialogEngine& _dialogs;
    EventDispatcher& _eventBus;
};

}  // namespace client::leveling
