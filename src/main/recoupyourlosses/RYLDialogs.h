#pragma once
#include "main/Dialog.h"

namespace client::recoupyourlosses {
class RYLDialog;
}

namespace client::Dialog {

// Once a visit to a machine, for who has lost there: none if it isn't due.
Opened<recoupyourlosses::RYLDialog> openRecoupOffer();

}  // namespace client::Dialog
