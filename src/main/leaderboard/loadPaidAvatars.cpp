#include "main/Core.h"
#include "main/Dialog.h"
#include "main/app/PlayerLoad.h"
#include "main/common/purchasing/events/StoreEvent.h"
#include "main/common/purchasing/managers/OutstandingPaymentCompletedDialog.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/models/PaidAvatarModel.h"

namespace client {

namespace {

class PaidAvatarPurchasePayout : public IClientPayoutInterface {
public:
    std::string_view getType() const override { return "addedAvatar"; }
    void doPayout(const Value& reply) override { own(reply); }
    void handleDelayedPayout(const Value& reply, double transactionTimeMs) override {
        using namespace common::purchasing::managers;
        static constexpr DelayedGoods AVATAR{"An avatar purchase from {number} day ago was delayed.", "", "OK"};
        const auto dialog =
            Dialog::open<OutstandingPaymentCompletedDialog>(Dialog::Turn::LAST, AVATAR, 1, transactionTimeMs);
        dialog->signalCollect.addOnce(dialog.get(), [reply] { own(reply); });
    }

private:
    static void own(const Value& reply) {
        Core::injector->getInstance<LeaderboardCustomProfileModel>().addPurchasedAvatar(
            data::toInt(reply["addedAvatar"]));
    }
};

}  // namespace

void loadPaidAvatars(const app::PlayerLoad& load) {
    using common::purchasing::events::StoreEvent;
    auto& avatars = Core::injector->getInstance<PaidAvatarModel>();
    avatars.addPricePoints(load.vars["avatarPricePoints"]);
    if (avatars.getInAppPurchasePricePoints().empty()) return;
    Core::eventBus->dispatchEvent(StoreEvent(avatars, std::make_shared<PaidAvatarPurchasePayout>()));
}

}  // namespace client
