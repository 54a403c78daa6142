/*
 * Registers the mediators of the machine screen's panels with the wiring, and a provider for the
 * HUD of the current machine.
 */
#include "main/Gui.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHUDBackUIMediator.h"
#include "main/ui/panels/machine/hud/MachineHudPanelMediator.h"
#include "main/ui/panels/machine/hud/backbutton/BackButtonUIMediator.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanelMediator.h"

namespace client {

void wireMachineScreen(Wiring& w) {
    using namespace ui::panels::machine::hud;
    w.mediate<MachineHudPanel, MachineHudPanelMediator>();
    w.mediate<MachineHUDBackUI, MachineHUDBackUIMediator>();
    w.mediate<BetSelectorPanel, betselector::BetSelectorPanelMediator>();
    w.mediate<backbutton::BackButtonUI, backbutton::BackButtonUIMediator>();
    // The machine is looked up when the provider runs, not here. Without a machine it gives null,
    // so its users must check; the raw pointer does not keep the HUD alive.
    w.provide<IMachineHud>([] { return Gui::machine ? Gui::machine->getHud().get() : nullptr; });
}

}  // namespace client
