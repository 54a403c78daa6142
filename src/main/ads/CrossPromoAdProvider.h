#pragma once
#include "main/ads/AdsService.h"
#include "main/ads/CrossPromoAdVO.h"
#include "main/ads/IAdProvider.h"

namespace zel::cache::request {
class BitmapCacheRequest;
class CacheRequest;
}  // namespace zel::cache::request

namespace client::ads {

// The maker's own adverts: a poster over the whole screen, which leads to the page of another app. One is kept ready.
class CrossPromoAdProvider : public IAdProvider {
public:
    explicit CrossPromoAdProvider(AdsService& service) : _service(service) {}

    const char* name() const override { return "CrossPromo"; }
    void init() override { loadNextAd(); }
    void reset() override;
    bool canShow() const override { return _isLoaded; }
    Promise<std::string> showAd() override;

private:
    void loadNextAd();
    void receivedH(const Value& data);
    void iconH();
    void checkLoaded();

    void posterClosedH(bool isTapped);
    void openAd();
    void endShow();

    AdsService& _service;
    std::shared_ptr<Object> _load;  // owns what listens for the advert that is on its way
    std::optional<CrossPromoAdVO> _ad;
    std::shared_ptr<zel::cache::request::CacheRequest> _picture;
    std::shared_ptr<zel::cache::request::BitmapCacheRequest> _icon;  // while it loads
    bool _isLoaded = false;
    std::optional<Deferred<std::string>> _show;
};

}  // namespace client::ads
