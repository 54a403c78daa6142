/*
 * Resumes the line cycle that ShowDoubleYourWinDialogCommand paused, and passes the event's
 * winnings to the HUD as game pay.
 */
#pragma once
#include "Vocabulary.h"
#include "machine/IMachine.h"
#include "machine/IMachineHud.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "main/doubleyourwin/events/CollectWinningsEvent.h"

namespace client::doubleyourwin::commands {

// Lets the machine go on, with the collected winnings on its HUD.
class CollectWinningsCommand : public Command {
public:
    CollectWinningsCommand(const events::CollectWinningsEvent& event, std::shared_ptr<IMachine> machine,
                           std::shared_ptr<IMachineHud> hud)
        : _event(event), _machine(std::move(machine)), _hud(std::move(hud)) {}

    void execute() override {
        // The machine and the HUD are tested separately, as either may be null; the one that is
        // there still gets its call.
        if (_machine) _machine->getLineCycleComponent().pause(false);
        // This is the table's final amount: a spin's win of 500, doubled once, arrives as 1000.
        if (_hud) _hud->setGamePay(_event.winnings, true);
    }

private:
    const events::CollectWinningsEvent& _event;
    const std::shared_ptr<IMachine> _machine;
    const std::shared_ptr<IMachineHud> _hud;
};

}  // namespace client::doubleyourwin::commands
