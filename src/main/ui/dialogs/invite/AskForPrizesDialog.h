#pragma once
#include "main/ui/dialogs/invite/AbstractInviteDialog.h"

namespace client::data {
struct CollectionTierData;
}

namespace client::ui::dialogs::invite {

// Asks friends for a symbol that a machine's collection lacks. Each ask costs coins: what he can't pay he may buy, and
// he confirms the sum unless he has told that he need not.
class AskForPrizesDialog : public AbstractInviteDialog {
public:
    AskForPrizesDialog(int machineId, int symbolId, const data::CollectionTierData& tierData);

protected:
    Labels labels() const override;
    std::vector<Tab> tabs() const override;
    std::shared_ptr<UIObject> createInfoBox(double width) override;
    void chosenChangedH() override;
    void sendH() override;

private:
    std::int64_t cost() const;
    bool canPay() const;
    void checkConfirm();
    void sendThrough();

    const int _machineId;
    const int _symbolId;
    const std::int64_t _askForPrizeCost;
    const int _tierNumber;
    std::shared_ptr<UIText> _costText;
};

}  // namespace client::ui::dialogs::invite
