#include "machine/component/freespins/dialogs/StyledEndFreeSpinsDialog.h"

#include "main/Core.h"

namespace machine::component::freespins::dialogs {

void StyledEndFreeSpinsDialog::initialise() {
    closeAfterShowTime();
    FreeSpinsCustomBaseDialog::initialise();

    const std::string form = _payout > 0 ? "endFreeSpinWin" : "endFreeSpinNoWin";
    const auto coins = static_cast<double>(_payout);
    addBackground(form + "end.bg", form + "Overlay1");
    addText(form + "Txt", Core::localString->loadCurrency("{number}", coins));
    addText(form + "CoinsTxt", Core::localString->loadNumber("{number} Coins", coins))->setVisible(false);
    if (_payout > 0) addBitmapText("CoinsTxtBMP", "{number} COINS", _payout);
    addButton("ui.btnSkip", "btnClose", closing());
    present();
}

}  // namespace machine::component::freespins::dialogs
