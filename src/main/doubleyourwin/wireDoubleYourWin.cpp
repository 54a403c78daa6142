/*
 * Registers the gamble with the client: one shared model and service, a command for each of eight
 * events, and a mediator for each of the two views. It only ties types to events and to each
 * other; the work is done by the commands and mediators when their turn comes.
 */
#include "Vocabulary.h"
#include "main/common/spins/SpinEvent.h"
#include "main/doubleyourwin/commands/CollectWinningsCommand.h"
#include "main/doubleyourwin/commands/DoubleLoseCommand.h"
#include "main/doubleyourwin/commands/DoubleYourProcessBootvarsCommand.h"
#include "main/doubleyourwin/commands/DoubleYourWinDialogClosedCommand.h"
#include "main/doubleyourwin/commands/DoubleYourWinSpinRequestReturnedCommand.h"
#include "main/doubleyourwin/commands/DoubleYourWinSpinStartedCommand.h"
#include "main/doubleyourwin/commands/GambleWinningsCommand.h"
#include "main/doubleyourwin/commands/ShowDoubleYourWinDialogCommand.h"
#include "main/doubleyourwin/mediators/DoubleYourWinDialogMediator.h"
#include "main/doubleyourwin/mediators/DoubleYourWinHudButtonMediator.h"

namespace client {

void wireDoubleYourWin(Wiring& w) {
    using namespace doubleyourwin;
    // A single instance, so the offer, the picks made and the card history are the same for all
    // who ask for the model.
    w.single<models::DoubleYourWinModel>();
    w.single<services::DoubleYourWinService>();
    w.on<commands::DoubleLoseCommand>(events::GambleLoseEvent::LOSE);
    w.on<commands::CollectWinningsCommand>(events::CollectWinningsEvent::COLLECT);
    w.on<commands::GambleWinningsCommand>(events::GambleWinningsEvent::GAMBLE);
    w.on<commands::DoubleYourWinSpinRequestReturnedCommand>(SpinRequestEvent::RETURNED);
    w.on<commands::DoubleYourProcessBootvarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<commands::DoubleYourWinSpinStartedCommand>(SpinEvent::SPIN_STARTED);
    w.on<commands::ShowDoubleYourWinDialogCommand>(events::DoubleYourWinDialogEvent::OPEN);
    w.on<commands::DoubleYourWinDialogClosedCommand>(events::DoubleYourWinDialogEvent::CLOSE);
    // The views speak only through signals, the dialog's three triggers and the button's tapped,
    // and the mediators are there to listen to them.
    w.mediate<views::DoubleYourWinDialog, mediators::DoubleYourWinDialogMediator>();
    w.mediate<views::DoubleYourWinHudButton, mediators::DoubleYourWinHudButtonMediator>();
}

}  // namespace client
