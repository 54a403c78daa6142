#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/ftbescalation/FTBEscalationModel.h"
#include "main/ui/dialogs/PosterDialog.h"

namespace client::ftbescalation {

// The offer for a first purchase. Its picture, and where the texts stand, come from the pack of its design.
class FTBEscalationDialog : public ui::dialogs::PosterDialog {
public:
    explicit FTBEscalationDialog(const FTBEscalationModel& model) : _model(model) {}

    void initialise() override;

protected:
    void tick(double dt) override;

private:
    std::string previousPrice() const;

    const FTBEscalationModel& _model;
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
    std::shared_ptr<UIText> _timeRemaining;
    std::int64_t _shownSeconds = 0;
};

}  // namespace client::ftbescalation

using client::ftbescalation::FTBEscalationDialog;
