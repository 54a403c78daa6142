/*
 * Tells whether tier-ups wait in the shared model, and opens their dialog.
 */
#include "main/Core.h"
#include "main/vip/VIPDialogs.h"
#include "main/vip/VIPModel.h"

namespace client {

bool isTierUpDue() {
    return !Core::injector->getInstance<vip::VIPModel>().unannounced.empty();
}

void showTierUps() {
    Dialog::openVIPTierups();
}

}  // namespace client
