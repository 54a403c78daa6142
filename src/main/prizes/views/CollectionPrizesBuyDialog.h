#pragma once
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
    void buyH(const MysteryBox& box);
    void endClose() override;

    const std::shared_ptr<data::CollectionUserMachineProgress> _progress;
    Signal<> _signalLeft;
};

}  // namespace client::prizes::views
