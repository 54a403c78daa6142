/*
 * Shows how much double experience was bought, and starts it in actionH() before closing; 90
 * minutes go to formatTime() as 60 times as much, 5400.
 */
#include "main/ui/dialogs/multiXp/MultiXpSuccessDialog.h"

#include "main/ui/dialogs/multiXp/startDoubleXp.h"
#include "zel/convert/TimeConvert.h"

namespace client::ui::dialogs::multiXp {

void MultiXpSuccessDialog::initialise() {
    const std::string time = zel::convert::TimeConvert::formatTime(60.0 * _minutes);
    present("DoubleXpSuccessA", text(time, 44, 0xFFFFFF), button(local("OK"), [this] { pressedH(); }));
}

void MultiXpSuccessDialog::actionH() {
    startDoubleXp();
    close();
}

}  // namespace client::ui::dialogs::multiXp
