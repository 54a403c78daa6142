#pragma once
#include "main/removeads/RemoveAdsOffer.h"
#include "main/ui/dialogs/PosterDialog.h"

namespace client::removeads {

// The offer as a poster. Where its words stand is part of the interface's atlas.
class RemoveAdsDialogExtravagant : public ui::dialogs::PosterDialog {
public:
    explicit RemoveAdsDialogExtravagant(RemoveAdsOffer offer) : _offer(std::move(offer)) {}

    void initialise() override;

private:
    const RemoveAdsOffer _offer;
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::removeads

using client::removeads::RemoveAdsDialogExtravagant;
