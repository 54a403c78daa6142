#pragma once
#include "main/common/offerack/OfferAckVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::common::offerack {

// What a video has brought, and perhaps another one.
class VideoCongratulationsDialog : public TitleDialog {
public:
    explicit VideoCongratulationsDialog(OfferAck reward) : _reward(std::move(reward)) {}

    void initialise() override;

private:
    std::shared_ptr<IButton> createAnotherButton();
    void watchAnother();

    const OfferAck _reward;
};

}  // namespace client::common::offerack
