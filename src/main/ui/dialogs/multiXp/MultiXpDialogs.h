#pragma once
#include "main/Dialog.h"

// The dialogs of double experience.
namespace client::Dialog {

void openMultiXpBuyDialog();  // nothing, if the store has none, or if it is open or waiting
void openMultiXpOfferDialog(const std::string& hrs);
void openMultiXpSuccessDialog(int minutes);
Opened<DisplayDialog> openMultiXpWinDialog(double minutes);  // or the one that is open
void showWonDoubleXp(const Value& spinReply);                // if it has won some
void openPendingDXPDialog(double minutes);

// For the start. They open only what there is to show.
void showPendingDoubleXp();  // it was won or bought, and never started
void showDoubleXpOffer();

}  // namespace client::Dialog
