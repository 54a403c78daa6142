/*
 * Shows a won duration in hours or minutes, and starts the double experience from endClose()
 * rather than from the button.
 */
#include "main/ui/dialogs/multiXp/MultiXpWinDialog.h"

#include "main/ui/dialogs/multiXp/startDoubleXp.h"

namespace client::ui::dialogs::multiXp {

void MultiXpWinDialog::initialise() {
    enableDefaultClose();
    const bool isInHours = _minutes >= 60;
    // Rounds down to whole hours: 150 minutes read as 2 hours.
    const double amount = isInHours ? std::floor(_minutes / 60) : _minutes;
    const char* const unit = isInHours ? (amount == 1 ? "hour" : "hours") : (amount == 1 ? "minute" : "minutes");
    const std::string duration = base::number::toText(amount) + " " + local(unit);
    const auto words = column(
        0, {text(local("Double XP"), 28, ACCENT), text(local("has been enabled for") + " " + duration, 20, 0xFFFFFF)});
    present("DoubleXpGreatWinA", words, button(local("OK"), [this] { pressedH(); }));
}

void MultiXpWinDialog::endClose() {
    // Asked before the base class ends the close, so that a repeated call does not start it again.
    if (!isClosed()) startDoubleXp();
    MultiXpDialog::endClose();
}

}  // namespace client::ui::dialogs::multiXp
