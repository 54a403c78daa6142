/*
 * Puts the remove-ads offer in the place of an advert and picks the dialog by the type in
 * RemoveAdsModel. The offer carries a callback that sends the advert's event again if the player
 * refuses. Marking the offer as shown comes first, so canShowDialog() is already false when that
 * event arrives.
 */
#include "main/removeads/RemoveAdsDialogs.h"

#include "main/Core.h"
#include "main/removeads/RemoveAdsDialogExtravagant.h"
#include "main/removeads/RemoveAdsDialogSimple.h"
#include "main/removeads/RemoveAdsModel.h"

namespace client::Dialog {

Opened<DisplayDialog> openRemoveAdsDialog(const ads::ShowAdEvent& interrupted) {
    auto& model = Core::injector->getInstance<RemoveAdsModel>();
    model.hasBeenShown = true;
    // The callback copies placement and always, because it runs after a refusal, when the
    // interrupted event may be gone.
    removeads::RemoveAdsOffer offer{model.pricePoint(),
                                    [placement = interrupted.placement, always = interrupted.always] {
                                        Core::eventBus->dispatchEvent(ads::ShowAdEvent(placement, always));
                                    }};
    if (model.dialogTypeToShow() == RemoveAdsModel::DialogType::SIMPLE) {
        return open<RemoveAdsDialogSimple>(Turn::PRIORITY, std::move(offer));
    }
    return open<RemoveAdsDialogExtravagant>(Turn::PRIORITY, std::move(offer));
}

}  // namespace client::Dialog
