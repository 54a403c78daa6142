/*
 * Turns one server record into a coin sale and tells how long that sale still runs. The
 * constructor fills the constant fields through the small readers below, then sets a timer that
 * sends expireSignal at the end. The timer and isActive both go by getTimeRemaining, which
 * measures against the server's clock, so Core::timeManager must be there before a sale with an
 * end is built.
 */
#include "main/common/purchasing/managers/coins/CoinSaleData.h"

#include "main/Core.h"
#include "main/common/time/TimeManager.h"
#include "main/ui/panels/coinsale/CoinSaleBannerPanel.h"

namespace client::common::purchasing::managers::coins {

using ui::panels::coinsale::CoinSaleBannerPanel;

namespace {

std::optional<CoinPricePoints> replacementOf(const Value& record) {
    const Value& records = record["replacement_price_points"];
    // A record whose id reads as 0 gets no replacement packs, even if it lists some.
    if (data::toInt(record["id"]) == 0 || records.isMissing()) return std::nullopt;
    return readPricePoints(records);
}

std::string tooltipOf(const Value& record) {
    const std::string own = record["vipMachineTooltip"].text();
    return own.empty() ? "Purchase now to unlock" : own;
}

int machineOf(const Value& record) {
    const int machine = data::toInt(record["vipMachineId"]);
    return machine == 0 ? -1 : machine;
}

}  // namespace

CoinSaleData::CoinSaleData(const Value& record)
    : id(data::toInt(record["id"])),
      vipMachineId(machineOf(record)),
      vipMachineTooltip(tooltipOf(record)),
      promoDialogUrl(record["promo_dialog_url"].text()),
      strings(record["strings"]),
      replacementPricePoints(replacementOf(record)),
      _expiry(Seconds(record["expiry"].number(0))) {
    // A sale without an end and one already over both give no time above 0, so neither sets the
    // timer and expireSignal stays silent.
    const Milliseconds left = getTimeRemaining();
    if (id != 0 && left > 0s) _expiryTimer.once(left, [this] { expireSignal.dispatch(); });
}

bool CoinSaleData::isActive() const {
    // The expiry of 0 is tested on its own, because getTimeRemaining answers 0 for it, which would
    // otherwise look like a sale that is over.
    return id != 0 && (_expiry == 0ms || getTimeRemaining() > 0ms);
}

Milliseconds CoinSaleData::getTimeRemaining() const {
    // Falls below 0 after the end: an expiry of 1000 s at a server time of 1010 s gives -10 s.
    return _expiry == 0ms ? 0ms : _expiry - Core::timeManager->serverTimeMs();
}

std::shared_ptr<CoinSaleBannerPanel> CoinSaleData::getBanner(std::shared_ptr<TextureGroup> textureGroup) {
    return create<CoinSaleBannerPanel>(std::move(textureGroup), sharedFrom(this));
}

}  // namespace client::common::purchasing::managers::coins
