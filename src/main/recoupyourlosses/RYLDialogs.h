#pragma once
#include "main/Dialog.h"

namespace client::recoupyourlosses {
class RYLDialog;
}

namespace client::Dialog {

// Once a visit to a machine, for who has lost there: none if it isn't due.
Opened<recoupyourlosses::RYLDialog> openRecoupOffer();
// The same on his way home, on which he goes if he doesn't buy. False: nothing is due.
bool openRecoupOfferBefore(std::function<void()> goHome);

}  // namespace client::Dialog
