#pragma once
#include "main/Dialog.h"

namespace client::Dialog {

void openVIPTierups();   // for each tier that the player has reached and not yet seen
void openVIPBenefits();  // what all tiers bring

}  // namespace client::Dialog
