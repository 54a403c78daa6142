/*
 * Carries events between the bus and the panel. A bet adjusted in the panel goes out as an event,
 * while the end of loading and the news of jackpots come in. Jackpot events reach the panel only
 * if they name the current machine.
 */
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanelMediator.h"

#include "machine/autoadjust/MachineAdjustBetEvent.h"
#include "machine/events/MachineEvent.h"
#include "main/common/machines/MachinesModel.h"

namespace client::ui::panels::machine::hud::betselector {

using jackpots::events::JackpotEvent;

void BetSelectorPanelMediator::initialize() {
    using ::machine::autoadjust::MachineAdjustBetEvent;
    _view.signalUserAdjusted.add(this, [this] {
        _eventBus.dispatchEvent(MachineAdjustBetEvent(MachineAdjustBetEvent::AUTO_ADJUST_ALLOW_USER_PROMPT));
    });
    _eventBus.add(MachineEvent::LOAD_COMPLETE, this, [this] {
        if (!_tutorial.stagesActive()) _view.onMachineLoaded();  // the hostess stands there
    });
    _eventBus.add(JackpotEvent::ACTIVATED, this, &BetSelectorPanelMediator::jackpotH);
    // A new jackpot and an updated one take the same path, since the panel just replaces what it
    // holds.
    _eventBus.add(JackpotEvent::UPDATED, this, &BetSelectorPanelMediator::jackpotH);
    _eventBus.add(JackpotEvent::DEACTIVATED, this, &BetSelectorPanelMediator::jackpotGoneH);
}

void BetSelectorPanelMediator::jackpotH(const JackpotEvent& event) {
    if (isOurs(event.jackpot)) _view.setJackpot(event.jackpot);
}

void BetSelectorPanelMediator::jackpotGoneH(const JackpotEvent& event) {
    // Without the check, the end of another machine's jackpot would take this one's off the panel.
    if (isOurs(event.jackpot)) _view.setJackpot(std::nullopt);
}

bool BetSelectorPanelMediator::isOurs(const Jackpot& jackpot) const {
    return jackpot.machineId == _machines.getCurrentMachineIdName();
}

}  // namespace client::ui::panels::machine::hud::betselector
