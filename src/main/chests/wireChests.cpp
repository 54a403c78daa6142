/*
 * Connects the parts of the box feature, which know each other only through events and shared
 * models. Models and helpers are registered as single objects, commands are tied to the events
 * that run them, and views are paired with their mediators. Control then passes from event to
 * command, and a command can dispatch the event that runs the next one. The groups below follow a
 * box: its place in the tray, its arrival from a spin, and its opening or purchase.
 */
#include "machine/events/MachineEvent.h"
#include "main/chests/ChestInfoUIFactory.h"
#include "main/chests/commands/AnnouncePrizeBoxAwardedDialogOpenCommand.h"
#include "main/chests/commands/ChestCollectLootItemCommand.h"
#include "main/chests/commands/ChestInfoOpenDialogCommand.h"
#include "main/chests/commands/ChestOpenCommand.h"
#include "main/chests/commands/ChestOpenDialogOpenCommand.h"
#include "main/chests/commands/ChestOpenedCommand.h"
#include "main/chests/commands/ChestSettingsEventsUpdateCommand.h"
#include "main/chests/commands/ChestSettingsProcessBootVarsCommand.h"
#include "main/chests/commands/ChestSlotsStartTimerCommand.h"
#include "main/chests/commands/ChestStartUnlockCommand.h"
#include "main/chests/commands/ChestsPanelHideCommand.h"
#include "main/chests/commands/ChestsParseSlotsDataCommand.h"
#include "main/chests/commands/ChestsProcessInitDataCommand.h"
#include "main/chests/commands/FreeChestOpenCommand.h"
#include "main/chests/commands/FreeChestProcessInitDataCommand.h"
#include "main/chests/commands/PlayLootItemSoundCommand.h"
#include "main/chests/commands/PrizeBoxAwardedStartFlyToTrayCommand.h"
#include "main/chests/commands/ProcessPrizeBoxAwardedCommand.h"
#include "main/chests/commands/PurchaseChestCommand.h"
#include "main/chests/commands/SpinCounterStatusUpdateCommand.h"
#include "main/chests/events/ChestAwardedDialogEvent.h"
#include "main/chests/events/PrizeBoxAwardedDialogEvent.h"
#include "main/chests/events/SpinCounterStatusEvent.h"
#include "main/chests/mediators/AnnouncePrizeBoxAwardedDialogMediator.h"
#include "main/chests/mediators/ChestInfoDialogMediator.h"
#include "main/chests/mediators/ChestOpenDialogMediator.h"
#include "main/chests/mediators/ChestsHUDGroupMediator.h"
#include "main/chests/mediators/ChestsPanelMediator.h"
#include "main/chests/mediators/OpenChestsWithGemsConfirmationDialogMediator.h"
#include "main/chests/mediators/PurchaseChestConfirmationDialogMediator.h"
#include "main/common/bootvars/BootvarsEvent.h"

namespace client {

// The using directives stay inside the function, so that short names such as commands:: and
// views:: mean those of the boxes here without spilling into the rest of the client namespace.
void wireChests(Wiring& w) {
    using namespace chests;
    using namespace chests::events;
    // One object of each model is shared, so what one command writes is what the other commands
    // and the mediators read.
    w.single<ChestsModel>();
    w.single<models::ChestSettingsModel>();
    w.single<FreeChestsModel>();
    w.single<ChestLootItemHelpers>();
    w.on<commands::ChestSettingsProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    // The tutorial dispatches this event too, with true, once it has found out which steps are
    // left to the player.
    w.on<commands::ChestSettingsEventsUpdateCommand>(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE);
    // The same event also runs ChestsProcessInitDataCommand further down, so the free box and the
    // tray each take their own part of the initial data.
    w.on<commands::FreeChestProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::FreeChestOpenCommand>(FreeChestEvent::OPEN);

    // The tray
    w.on<commands::ChestsProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::ChestsParseSlotsDataCommand>(ChestSlotsDataEvent::PARSE);
    // The timer has an event of its own and doesn't listen to the initial data, so it can be
    // started after the slots have been processed.
    w.on<commands::ChestSlotsStartTimerCommand>(ChestSlotsEvent::INIT_DATA_PROCESSED);
    w.on<commands::ChestStartUnlockCommand>(ChestSlotsEvent::START_UNLOCK);
    w.on<commands::ChestOpenCommand>(ChestSlotsEvent::OPEN);
    w.on<commands::SpinCounterStatusUpdateCommand>(SpinCounterStatusEvent::UPDATE);
    w.on<commands::ChestsPanelHideCommand>(ChestsPanelEvent::ATTEMPT_HIDE);
    w.mediate<views::ChestsPanel, mediators::ChestsPanelMediator>();
    w.mediate<views::ChestsHUDGroup, mediators::ChestsHUDGroupMediator>();
    // Registered under its interface: whoever needs the factory asks for IChestInfoUIFactory, and
    // another implementation can be put in here alone.
    w.single<IChestInfoUIFactory, ChestInfoUIFactory>();
    w.on<commands::ChestInfoOpenDialogCommand>(ChestInfoEvent::OPEN);
    w.mediate<views::ChestInfoDialog, mediators::ChestInfoDialogMediator>();
    // The dialog itself only dispatches a signal for each of its buttons. This pairing gives it
    // the mediator that can act on them.
    w.mediate<views::OpenChestsWithGemsConfirmationDialog, mediators::OpenChestsWithGemsConfirmationDialogMediator>();

    // A box that a spin brings
    w.on<commands::ProcessPrizeBoxAwardedCommand>(ChestSlotsDataEvent::PROCESS_SPIN_DATA);
    // Tied to an event of the machine, unlike its neighbours, which listen to events of the boxes.
    w.on<commands::PrizeBoxArriveSilentlyCommand>(MachineEvent::CLEARED);
    w.on<commands::AnnouncePrizeBoxAwardedDialogOpenCommand>(ChestAwardedDialogEvent::OPEN);
    // The flight to the tray hangs on the end of the dialog's animation, not on its opening, so
    // the two don't overlap.
    w.on<commands::PrizeBoxAwardedStartFlyToTrayCommand>(PrizeBoxAwardedDialogEvent::ANIMATION_FINISHED);
    w.mediate<views::AnnouncePrizeBoxAwardedDialog, mediators::AnnouncePrizeBoxAwardedDialogMediator>();

    // A box that is opened
    w.on<commands::PurchaseChestConfirmationDialogOpenCommand>(PurchaseChestEvent::START);
    // START, CONFIRMED and PURCHASED are separate events with a command each. Asking the player,
    // buying and handling the bought box can so be changed one by one.
    w.on<commands::PurchaseChestCommand>(PurchaseChestEvent::CONFIRMED);
    w.on<commands::ChestOpenedCommand>(PurchaseChestEvent::PURCHASED);
    w.on<commands::ChestOpenDialogOpenCommand>(ChestOpenDialogEvent::OPEN);
    w.on<commands::ChestCollectLootItemCommand>(ChestLootItemEvent::COLLECT);
    // Sound and collecting are separate events of one type, so an item can be heard without being
    // collected by the same dispatch.
    w.on<commands::PlayLootItemSoundCommand>(ChestLootItemEvent::PLAY_SOUND);
    w.mediate<views::ChestOpenDialog, mediators::ChestOpenDialogMediator>();
    // The dialog doesn't watch the balance itself. Its updateConfirmButtonState has to be called
    // from outside, with the balance as its argument.
    w.mediate<views::PurchaseChestConfirmationDialog, mediators::PurchaseChestConfirmationDialogMediator>();
}

}  // namespace client
