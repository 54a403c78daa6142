#include "main/ui/dialogs/invite/AskForPrizesDialog.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbol.h"
#include "machine/MachineSymbolList.h"
#include "main/Core.h"
#include "main/data/CollectionData.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/fb/RequestsInItem.h"
#include "main/shop/ShopDialogs.h"
#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"

namespace client::ui::dialogs::invite {

using client::fb::RequestCall;

AskForPrizesDialog::AskForPrizesDialog(int machineId, int symbolId, const data::CollectionTierData& tierData)
    : AbstractInviteDialog(RequestType::ASK_FOR_COLLECTIONS_SYMBOL, RequestsInItem::codeOf(machineId, symbolId)),
      _machineId(machineId),
      _symbolId(symbolId),
      _askForPrizeCost(tierData.askForPrizeCost),
      _tierNumber(tierData.tierNumber) {}

AskForPrizesDialog::Labels AskForPrizesDialog::labels() const {
    return {"Ask For Prize", "Send", {"Each request costs {number} coins."}, _askForPrizeCost};
}

std::vector<AskForPrizesDialog::Tab> AskForPrizesDialog::tabs() const {
    const std::string players =
        base::text::replaceAll(local("{ApplicationName} Friends"), "{ApplicationName}", local("ApplicationName"));
    return {{InviteDialogControl::Tab::ALL, local("All Friends")}, {InviteDialogControl::Tab::APP, players}};
}

std::shared_ptr<UIObject> AskForPrizesDialog::createInfoBox(double width) {
    constexpr double HEIGHT = 82;
    constexpr double PICTURE_SIZE = 62;
    const auto box = create<UIBox>();
    box->setFixedSize(width, HEIGHT);
    _costText = text("", 20, ACCENT, width - PICTURE_SIZE);
    _costText->attachRight();
    box->addChild(_costText);

    const auto machine = MachineBase::open();
    if (!machine || machine->getPlayableThemeData().getId() != _machineId) return box;
    const auto* const symbol = machine->getSymbolList().getMachineSymbolById(_symbolId);
    if (!symbol) return box;
    const auto picture = create<UIQuad>(symbol->getStaticQuad());
    picture->setFixedSize(PICTURE_SIZE, PICTURE_SIZE);
    picture->attachLeft();
    box->addChild(picture);
    return box;
}

std::int64_t AskForPrizesDialog::cost() const {
    return _askForPrizeCost * static_cast<std::int64_t>(_control->recipientCount());
}

bool AskForPrizesDialog::canPay() const {
    return static_cast<double>(cost()) <= Core::userData->getPlayerData().getCoins()->get();
}

void AskForPrizesDialog::chosenChangedH() {
    _costText->setText(Core::localString->loadNumber("Cost: {number} coins", static_cast<double>(cost())));
}

void AskForPrizesDialog::sendH() {
    if (canPay()) return checkConfirm();
    Dialog::openShopDialog("ask_for_prizes", ShopPages::COINS, Dialog::Turn::PRIORITY)
        .then(this, [this](const Dialog::Opened<DisplayDialog>& shop) {
            shop->signalDestroyed.add(this, [this] {
                if (canPay()) checkConfirm();
            });
        });
}

void AskForPrizesDialog::checkConfirm() {
    if (!AskForPrizesConfirmDialog::needsConfirmation()) return sendThrough();
    const auto question = Dialog::open<AskForPrizesConfirmDialog>(Dialog::Turn::PRIORITY, cost(),
                                                                  static_cast<int>(_control->recipientCount()));
    question->signalConfirmed.add(this, &AskForPrizesDialog::sendThrough);
}

// He pays for those whom the request has reached, also if he has closed this meanwhile.
void AskForPrizesDialog::sendThrough() {
    const auto call = _control->send();
    if (!call) return;
    call->signalPreRecord.add(call.get(), [price = _askForPrizeCost, tier = _tierNumber](RequestCall& sent) {
        const std::int64_t cost = price * std::ssize(sent.getRecipUids());
        sent.addRecordVars(Value::object({{"expectedCost", cost}, {"expectedTier", tier}}));
        Core::userData->getPlayerData().getCoins()->add(-static_cast<double>(cost));
    });
    call->signalSuccess.add(this, [this] { close(); });
}

}  // namespace client::ui::dialogs::invite
