#pragma once
#include "main/offers/AdvertisingSDKPayoutComponent.h"
#include "main/offers/OfferItem.h"
#include "main/providers/AdvertisingSdkService.h"
#include "main/providers/StateDelayController.h"
#include "platform/Loop.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::prizes::services {
class PrizeService;
}

namespace client::offers {

// What a video is watched for. All but the first two bring coins.
struct VideoSources {
    static constexpr std::string_view PRIZE = "VIDEO_OFFER_SOURCE_PRIZE";  // to double it
    static constexpr std::string_view TAP_ME = "VIDEO_OFFER_SOURCE_TAP_ME";
    static constexpr std::string_view HUD = "VIDEO_OFFER_SOURCE_SELF_SERVE_HUD";
    static constexpr std::string_view SHOP = "Earn Dialog";
    static constexpr std::string_view FREE_COINS = "freecoinscollect";
};

// Keeps a video ready, shows it, and books its reward. It lives as long as the program: a restart does not end the
// video that plays, nor lose its reward.
class AdvertisingSDKVideoOffer : public OfferItem {
public:
    AdvertisingSDKVideoOffer(providers::AdvertisingSdkService& service, const providers::AdvertisingSDKModel& settings,
                             AdvertisingSDKPayoutComponent& payouts, prizes::services::PrizeService& prizes,
                             EventDispatcher& eventBus);

    void startPolling(Seconds delay);  // until it first looks for one

    bool isLoaded() const { return _loaded; }
    // The one that is ready. If there is none it is loaded, and he has to ask again.
    void showOffers(std::string_view source) override;

    Signal<> signalAvailability;  // it has changed

private:
    enum class Ending { WATCHED, CLOSED, FAILED };

    void load();
    void pollIn(Milliseconds delay);
    void availableH();
    void unavailableH();
    void errorH(const std::string& reason);
    void answered(bool isLoaded);

    void show(std::string_view source);
    void play();
    void endShow(Ending ending);
    void book();
    void payOut();
    void doublePrize(std::function<void()> next);
    void paidOutH(const std::string& source);
    static void tellError(const char* id);

    providers::AdvertisingSdkService& _service;
    const providers::AdvertisingSDKModel& _settings;
    AdvertisingSDKPayoutComponent& _payouts;
    prizes::services::PrizeService& _prizes;
    EventDispatcher& _eventBus;
    providers::StateDelayController _delays;
    platform::Timer _poll;
    bool _loading = false;
    bool _loaded = false;

    // The video that plays
    bool _isWatching = false;
    bool _isBooked = false;  // before it began
    std::string _source;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _cover;
    platform::Timer _madeUpError;  // for the staff
};

}  // namespace client::offers
