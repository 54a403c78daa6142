#pragma once
#include "main/ads/AdItem.h"
#include "main/analytics/AnalyticsItem.h"
#include "main/offers/OfferItem.h"

namespace client::providers {

// An outside partner, and whatever he contributes of the three parts. This one, without any, stands in for the unknown.
class ProviderItem : public Object {
public:
    explicit ProviderItem(std::string type = {}) : _type(std::move(type)) {}

    const std::string& getType() const { return _type; }  // his name in the registry

    virtual std::shared_ptr<offers::OfferItem> getOffer() { return nullptr; }
    virtual std::shared_ptr<ads::AdItem> getAd() { return nullptr; }
    virtual std::shared_ptr<analytics::AnalyticsItem> getAnalytics() { return nullptr; }

    virtual void applyBootvars(const Value& /*vars*/) {}
    virtual void appActivate() {}
    virtual void appDeactivate() {}

private:
    const std::string _type;
};

}  // namespace client::providers
