#include "main/ui/dialogs/multiXp/MultiXpBuyDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"

namespace client::ui::dialogs::multiXp {

void MultiXpBuyDialog::initialise() {
    const bool isInHours = _pack->isRoundedHours();
    const int amount = isInHours ? _pack->xpMins / 60 : _pack->xpMins;
    const char* const unit = isInHours ? (amount == 1 ? "HOUR" : "HOURS") : (amount == 1 ? "MINUTE" : "MINUTES");
    const auto duration = row(8, {text(std::to_string(amount), 34, 0xFFFFFF), text(local(unit), 26, ACCENT)});
    const auto price = text(local("Only") + " " + Core::buyer->getFormattedPrice(*_pack), 20);
    present("DoubleXPBuyV2A", column(0, {duration, price}),
            button(local("BUY"), [this] { pressedH(); }, {.mode = DefaultButtonModes::PURCHASE}));
    addCloseButton();
}

// What he has bought is told by the payout. He who changes his mind may do so again.
void MultiXpBuyDialog::actionH() {
    _purchase->buy(_pack, "multixpdialog");
}

}  // namespace client::ui::dialogs::multiXp
