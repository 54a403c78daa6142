/*
 * Declares the worded dialog, which owns its copy of the offer and the purchase that its buy
 * button starts.
 */
#pragma once
#include "main/removeads/RemoveAdsOffer.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::removeads {

// The offer in words, with a card for each answer.
class RemoveAdsDialogSimple : public TitleDialog {
public:
    explicit RemoveAdsDialogSimple(RemoveAdsOffer offer) : _offer(std::move(offer)) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createCard(const std::string& words, std::shared_ptr<IButton> answer) const;

    const RemoveAdsOffer _offer;
    // DialogPurchase gets a reference to a dialog that is still being constructed; initialise()
    // has not run yet.
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::removeads

using client::removeads::RemoveAdsDialogSimple;
