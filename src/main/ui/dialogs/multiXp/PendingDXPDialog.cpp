/*
 * Tells how many minutes were earned and starts them on START, then closes. The constructor has
 * rounded them down to at least 1, so 0.4 shows the singular text.
 */
#include "main/ui/dialogs/multiXp/PendingDXPDialog.h"

#include "main/ui/dialogs/multiXp/startDoubleXp.h"

namespace client::ui::dialogs::multiXp {

void PendingDXPDialog::initialise() {
    const std::string message = _minutes == 1
                                    ? local("You have earned 1 minute of Double XP")
                                    : base::text::replaceAll(local("You have earned {str} minutes of Double XP"),
                                                             "{str}", base::number::toText(_minutes));
    initTitleDialog(column(18, {text(message, 22, CREAM, 300), mainButton(local("START"), [this] { startH(); })}),
                    "DOUBLE XP EARNED");
}

void PendingDXPDialog::startH() {
    // A second press during the close would otherwise send the activation again.
    if (!isActive() || isClosing()) return;
    startDoubleXp();
    close();
}

}  // namespace client::ui::dialogs::multiXp
