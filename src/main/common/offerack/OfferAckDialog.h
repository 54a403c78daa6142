/*
 * Declares a dialog that gets its rewards once, at construction, and builds its rows from them in
 * initialise.
 */
#pragma once
#include "main/common/offerack/OfferAckVO.h"
#include "main/ui/dialogs/RowList.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::common::offerack {

// Lists rewards that the server has granted.
class OfferAckDialog : public TitleDialog {
public:
    explicit OfferAckDialog(OfferAcks rewards) : _rewards(std::move(rewards)) {}

    void initialise() override;

private:
    ui::dialogs::RowList::Row createRow(const OfferAckVO& reward) const;
    void tick(double dt) override;

    // The list is fixed, but the rewards are shared, so their state can change meanwhile.
    const OfferAcks _rewards;
    // Null until initialise has run.
    std::shared_ptr<ui::dialogs::RowList> _list;
};

}  // namespace client::common::offerack
