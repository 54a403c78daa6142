/*
 * Connects the open event to the command that handles it, and the dialog to its mediator, on the
 * wiring passed in.
 */
#include "Vocabulary.h"
#include "main/paytable/commands/PayTableOpenDialogCommand.h"
#include "main/paytable/events/PayTableDialogEvent.h"
#include "main/paytable/mediators/PayTableDialogMediator.h"

namespace client {

void wirePayTable(Wiring& w) {
    w.on<paytable::commands::PayTableOpenDialogCommand>(PayTableDialogEvent::OPEN);
    w.mediate<PayTableDialog, paytable::mediators::PayTableDialogMediator>();
}

}  // namespace client
