/*
 * Declares a dialog that holds the progress it sells for and a single purchase object as long as
 * it lives.
 */
#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/prizes/views/MysteryBox.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::prizes::views {

// Sells packs of prizes for a machine's collection.
class CollectionPrizesBuyDialog : public ChromeUIDialog {
public:
    explicit CollectionPrizesBuyDialog(std::shared_ptr<data::CollectionUserMachineProgress> progress)
        : _progress(std::move(progress)) {}

    void initialise() override;

private:
    const std::shared_ptr<data::CollectionUserMachineProgress> _progress;
    // Made while the constructor runs, so the dialog it receives is not complete yet.
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::prizes::views
