/*
 * Decides whether the current machine's promotion is to be shown, and shows it. The mark in
 * AdsModel links the two: one compares it, the other clears it.
 */
#include "main/Core.h"
#include "main/ads/AdsModel.h"
#include "main/ads/CrossPromoManager.h"
#include "main/common/machines/MachinesModel.h"

namespace client {

bool isCrossPromoDue() {
    const auto& machine = Core::injector->getInstance<MachinesModel>().currentPlayableThemeData();
    // An empty mark equals no id, so nothing is due then.
    return machine && Core::injector->getInstance<ads::AdsModel>().promotingMachine == machine->getId() &&
           Core::crossPromoManager->isMachineCrossPromoButtonEnabled(machine->getIdName());
}

void showCrossPromo() {
    // Cleared first, so the promotion is not due again even if no dialog opens.
    Core::injector->getInstance<ads::AdsModel>().promotingMachine.reset();
    Core::crossPromoManager->openCrossPromo(Core::injector->getInstance<MachinesModel>().currentPlayableThemeData());
}

}  // namespace client
