#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/jackpots/events/JackpotEvent.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"

namespace client::ui::panels::machine::hud::betselector {

// Tells the bet selector of its machine's jackpot, and ends the automatic lowering of a bet that the player has set.
class BetSelectorPanelMediator : public Mediator {
public:
    BetSelectorPanelMediator(BetSelectorPanel& view, EventDispatcher& eventBus, const MachinesModel& machines,
                             const ChestTutorialModel& tutorial)
        : _view(view), _eventBus(eventBus), _machines(machines), _tutorial(tutorial) {}

    void initialize() override;

private:
    void jackpotH(const jackpots::events::JackpotEvent& event);
    void jackpotGoneH(const jackpots::events::JackpotEvent& event);
    bool isOurs(const Jackpot& jackpot) const;

    BetSelectorPanel& _view;
    EventDispatcher& _eventBus;
    const MachinesModel& _machines;
    const ChestTutorialModel& _tutorial;
};

}  // namespace client::ui::panels::machine::hud::betselector
