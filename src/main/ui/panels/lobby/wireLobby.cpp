/*
 * Registers the lobby with the application's wiring: which objects exist once, which mediator
 * serves which view, and which command answers which event. It builds no views itself. The panels
 * come first, then the machine selector with its model, commands and tiles.
 */
#include "Vocabulary.h"
#include "machine/events/MachineEvent.h"
#include "main/Gui.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/machines/MachinesModelDataEvent.h"
#include "main/ui/panels/getcoins/GetCoinsUIFactory.h"
#include "main/ui/panels/lobby/LobbyHudPanel.h"
#include "main/ui/panels/lobby/LobbyHudPanelBottomMediator.h"
#include "main/ui/panels/lobby/LobbyHudPanelTopMediator.h"
#include "main/ui/panels/lobby/LobbyPanelMediator.h"
#include "main/ui/panels/lobby/NewDayMediator.h"
#include "main/ui/panels/lobby/machineselector/FilterSelectionViewMediator.h"
#include "main/ui/panels/lobby/machineselector/LobbyViewMediator.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorBootVarsProcessingCommand.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorComponentMediator.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterCommand.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorMachineLoadCompleteCommand.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorServerDataProcessedCommand.h"
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemUIMediator.h"

namespace client {

void wireLobby(Wiring& w) {
    using namespace ui::panels::lobby;
    w.single<ui::panels::getcoins::GetCoinsUIFactory>();
    // Gui::lobby is read when the function is called and not while wiring, so the lobby may be
    // made later, but it must exist by the first call.
    w.provide<ILobbyHudPanelTop>(
        []() -> ILobbyHudPanelTop& { return Gui::lobby->getLobbyHudPanel().getLobbyPanelTop(); });
    w.mediate<LobbyPanel, LobbyPanelMediator>();
    // A second mediator for the same panel, beside the one above.
    w.mediate<LobbyPanel, NewDayMediator>();
    w.mediate<DefaultLobbyHudPanelTop, LobbyHudPanelTopMediator>();
    w.mediate<LobbyHudPanelBottom, LobbyHudPanelBottomMediator>();

    using namespace machineselector;
    using common::machines::MachinesModelDataEvent;
    w.single<MachineSelectorFilterer>();
    // Has to be a single object: tiles' mediators read its scrolling and unlocking marks, and a
    // tap on one tile must block the others.
    w.single<MachineSelectorModel>();
    w.on<MachineSelectorBootVarsProcessingCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<MachineSelectorMachineLoadCompleteCommand>(MachineEvent::LOAD_COMPLETE);
    w.on<MachineSelectorServerDataProcessedCommand>(MachinesModelDataEvent::SERVER_DATA_PROCESSED);
    w.on<MachineSelectorFilterCommand>(MachineSelectorEvent::FILTER);
    w.mediate<IMachineSelectorComponent, MachineSelectorComponentMediator>();
    w.mediate<FilterSelectionView, FilterSelectionViewMediator>();
    // Bound to the interface, so the mediator does not depend on a particular view such as
    // TileView.
    w.mediate<ILobbyView, LobbyViewMediator>();
    // The key is the tile's box, which carries a reference to its tile, and through that the
    // mediator reaches the machine.
    w.mediate<tiles::PlayableTileItemUI, tiles::PlayableTileItemUIMediator>();
}

}  // namespace client
