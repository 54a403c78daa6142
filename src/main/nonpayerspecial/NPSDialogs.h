#pragma once
#include "main/Dialog.h"

namespace client::nonpayerspecial {
class NPSDialog;
}

namespace client::Dialog {

Opened<nonpayerspecial::NPSDialog> openNonPayerSpecial();  // none if the player is offered none
Opened<DisplayDialog> createSpecialOfferStartupDialog();   // the same, when the lobby has come

}  // namespace client::Dialog
