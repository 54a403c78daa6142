/*
 * A provider called "debug" whose advert writes a line to the log and then behaves like a plain
 * AdItem.
 */
#pragma once
#include "main/providers/ProviderItem.h"

namespace client::providers {

// Only tells the log what it is asked for.
class DebugAd : public ads::AdItem {
public:
    DebugAd() : AdItem("debug") {}

    void showAd(const std::string& placement) override {
        Log::debug(this, "DebugAd.showAd");
        AdItem::showAd(placement);
    }
};

class DebugProvider : public ProviderItem {
public:
    DebugProvider() : ProviderItem("debug") { Log::debug(this, "init"); }

    std::shared_ptr<ads::AdItem> getAd() override {
        // Made at the first request and kept, so that later calls return the same advert.
        if (!_ad) _ad = create<DebugAd>();
        return _ad;
    }

private:
    std::shared_ptr<DebugAd> _ad;
};

}  // namespace client::providers
