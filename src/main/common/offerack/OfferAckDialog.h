#pragma once
#include "main/common/offerack/OfferAckVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::common::offerack {

// Lists rewards that the server has granted.
class OfferAckDialog : public TitleDialog {
public:
    explicit OfferAckDialog(OfferAcks rewards) : _rewards(std::move(rewards)) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createList();
    std::shared_ptr<UIObject> createRow(const OfferAckVO& reward) const;
    void tick(double dt) override;

    const OfferAcks _rewards;
    std::shared_ptr<zel::ui::control::TouchGridScrollControl> _list;
};

}  // namespace client::common::offerack
