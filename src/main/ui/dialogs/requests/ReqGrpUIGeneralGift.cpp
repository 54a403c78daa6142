/*
 * Collects coin gifts one by one or all at once, within the number the manager still allows. Both
 * ways lead to collect(), which logs each gift, has the manager accept them together and then
 * starts the collapse of their rows.
 */
#include "main/ui/dialogs/requests/ReqGrpUIGeneralGift.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"

namespace client::ui::dialogs::requests {

using client::fb::Requests;

void ReqGrpUIGeneralGift::setActive(bool active) {
    for (const Row& row : rows()) row->setActive(active);
}

int ReqGrpUIGeneralGift::coinGiftCount() const {
    // With 5 left and 3 rows this gives 3, with 2 left and 10 rows 2, and a negative remainder
    // gives 0.
    return std::clamp(Core::requestInManager->getRemainingGiftsnumber(), 0, itemCount());
}

void ReqGrpUIGeneralGift::acceptH(ReqGrpUIScrollItemI& row) {
    if (coinGiftCount() > 0) collect({std::static_pointer_cast<ReqGrpUIScrollItemI>(sharedFrom(&row))}, *row.getUI());
}

void ReqGrpUIGeneralGift::acceptAllCoins() {
    std::vector<Row> gifts = rows();
    // The count never exceeds the number of rows, so this only shortens the list; growing it would
    // add null rows.
    gifts.resize(static_cast<std::size_t>(coinGiftCount()));
    if (!gifts.empty()) collect(gifts, *this);
    Core::requestOutManager->offerToSendMore();
}

void ReqGrpUIGeneralGift::collect(const std::vector<Row>& gifts, const UIObject& from) {
    Requests requests;
    for (const Row& row : gifts) {
        // The first request is the whole row, because gifts of coins never share one.
        const auto& gift = row->getRequests().front();
        requests.push_back(gift);
        Core::analyticsManager->logEvent("gift_accepted", Value::object({{"gift_id", gift->id},
                                                                         {"sender_id", gift->senderUid},
                                                                         {"gift_type", gift->type},
                                                                         {"amount", gift->value}}));
    }
    Core::requestInManager->acceptCoinItems(requests, from.getGlobalBounds().middle());
    remove(gifts);
}

}  // namespace client::ui::dialogs::requests
