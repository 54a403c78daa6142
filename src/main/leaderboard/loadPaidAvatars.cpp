/*
 * Offers the avatars that cost money to the store, and hands over those that are bought. The price
 * points go into PaidAvatarModel, and a StoreEvent passes that model on with a payout object. Both
 * payout paths end in own, which marks the avatar in the player's profile.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/events/StoreEvent.h"
#include "main/common/purchasing/managers/AmountPayout.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/models/PaidAvatarModel.h"

namespace client {

namespace {

class PaidAvatarPurchasePayout : public IClientPayoutInterface {
public:
    std::string_view getType() const override { return "addedAvatar"; }
    void doPayout(const Value& reply) override { own(reply); }
    void handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) override {
        static constexpr common::purchasing::managers::DelayedGoods AVATAR{
            "An avatar purchase from {number} day ago was delayed.", "", "OK"};
        // The avatar becomes the player's in the dialog's callback, not before; the callback holds
        // its own copy of the reply.
        Dialog::openDelayedGoods(AVATAR, 1, transactionTimeMs, [reply](Point) { own(reply); });
    }

private:
    static void own(const Value& reply) {
        // Only an avatar already in the profile's list can be marked; another number changes
        // nothing.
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
