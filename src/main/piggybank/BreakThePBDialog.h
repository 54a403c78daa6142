#pragma once
#include "main/common/purchasing/DialogPurchase.h"
#include "main/piggybank/PBAccountVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::piggybank {

// Shows what the piggy bank has saved, and sells the hammer.
class BreakThePBDialog : public TitleDialog {
public:
    explicit BreakThePBDialog(PBAccountVO account) : _account(std::move(account)) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createPicture() const;

    const PBAccountVO _account;  // as it was when he opened it
    const std::shared_ptr<DialogPurchase> _purchase = create<DialogPurchase>(*this);
};

}  // namespace client::piggybank
