#pragma once
#include "main/common/purchasing/IClientPayoutInterface.h"
#include "main/common/purchasing/ItemBuyerPayoutTxn.h"
#include "main/common/purchasing/PurchaseMetaDataComponent.h"

namespace client::ui::dialogs::status {
class StatusDialog;
}

namespace client::common::purchasing {

class PerformTransactionPayout;

// The queue of what was bought and is not paid out yet. It stands in the settings store, so whatever ends the program
// or the session, each order is sent until the game server has answered for it. One is sent at a time, the youngest
// first.
class PayoutComponent : public Object {
public:
    using Providers = std::map<std::string, std::shared_ptr<IClientPayoutInterface>, std::less<>>;

    explicit PayoutComponent(const PurchaseMetaDataComponent& metaData);
    ~PayoutComponent() override;

    void registerPayoutProvider(std::shared_ptr<IClientPayoutInterface> provider);
    bool addTxn(Txn txn);       // on the disk once it returns; false if it is known already
    void sendNextPendingTxn();  // unless one is on its way
    void restartH();            // what the session had on its way is sent again by the next

    void showStatusDialog(const std::string& message = "Processing transaction...");
    void hideStatusDialog();

    Signal<> signalAllTranscationsComplete;  // nothing is left to send
    Signal<const ItemBuyerPayoutTxn&> signalTransactionComplete;

private:
    void send(Txn txn);
    std::shared_ptr<ServerRequest> createTxnRequest(const ItemBuyerPayoutTxn& txn) const;
    static std::shared_ptr<ServerRequest> createAndroidRequest(const ItemBuyerPayoutTxn& txn);
    static std::shared_ptr<ServerRequest> createAppleRequest(const ItemBuyerPayoutTxn& txn);
    void repliedH(const Value& reply);
    void paidOutH();
    void fail();
    void authorisationPendingH();
    void save() const;

    const PurchaseMetaDataComponent& _metaData;
    const std::shared_ptr<CookieData> _stored;
    Providers _providers;  // by the member of the reply that each answers for
    std::vector<Txn> _txns;
    Txn _sending;
    std::shared_ptr<ServerRequest> _request;
    std::shared_ptr<PerformTransactionPayout> _payout;
    std::weak_ptr<ui::dialogs::status::StatusDialog> _status;
};

}  // namespace client::common::purchasing
