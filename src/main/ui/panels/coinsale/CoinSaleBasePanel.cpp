/*
 * Polls the sale's remaining time four times a second between show and hide, and lets the sale's
 * expiry hide the panel.
 */
#include "main/ui/panels/coinsale/CoinSaleBasePanel.h"

#include "zel/convert/TimeConvert.h"

namespace client::ui::panels::coinsale {

void CoinSaleBasePanel::setUp() {
    _sale->expireSignal.add(this, &CoinSaleBasePanel::hide);
}

void CoinSaleBasePanel::show() {
    BasePanel::show();
    if (!_timeLeftText) return;
    _timer.every(250ms, [this] { timerH(); });
    timerH();
}

void CoinSaleBasePanel::hide() {
    _timer.stop();
    BasePanel::hide();
}

void CoinSaleBasePanel::timerH() {
    // Whole seconds, rounded down: 61.9 s left shows as 61, and an overdue sale as 0.
    setTimeLeftText(std::max(0.0, std::floor(Seconds(_sale->getTimeRemaining()).count())));
}

void CoinSaleBasePanel::setTimeLeftText(double seconds) {
    _timeLeftText->setText(zel::convert::TimeConvert::niceFormatTimeChar(seconds));
}

}  // namespace client::ui::panels::coinsale
