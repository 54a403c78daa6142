#pragma once
#include "main/Dialog.h"

namespace client::Dialog {

void openPiggyBank();  // to be broken, or how long it will still be mended; nothing if the player has none

}  // namespace client::Dialog
