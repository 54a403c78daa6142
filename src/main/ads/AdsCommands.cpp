/*
 * Fetches the advert settings, and decides at a placement between an advert, the dialog about
 * removing adverts and nothing at all. The settings that the first command stores in the model are
 * what AdsModel::canShowAd needs before the second can show anything. Both wait for promises after
 * execute has returned, so each is detained in the context first and released on either outcome.
 */
#include "main/ads/AdsCommands.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsEvents.h"
#include "main/removeads/RemoveAdsDialogs.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ads {

using analytics::AnalyticsEvents;

void LoadAdSettingsCommand::execute() {
    if (!_service.isAvailable()) {
        return Log::debug(this,
                          "Coulnt load setting, ad settings host url not set, probably because the backend is "
                          "disabling ads");
    }
    _context.detain(*this);
    _service.loadSettings().then(this, &LoadAdSettingsCommand::loadedH).otherwise(this, [this](const Value& reason) {
        Log::warn(this, "Ad settings load error! " + reason.text());
        _context.release(*this);
    });
}

void LoadAdSettingsCommand::loadedH(const Value& data) {
    // Keeps the command alive to the end of the method, as the release below may give up the last
    // hold on it.
    const Hold hold(*this);
    _context.release(*this);
    // Has to be read before the new settings are stored. Later answers only replace the settings;
    // after AdSoftResetCommand has emptied them, the next answer counts as the first again and
    // starts the providers anew.
    const bool isFirst = !_model.settings;
    _model.settings.emplace(data);
    if (!isFirst) return;
    _internal.init();
    _external.init();
}

void ShowAdCommand::execute() {
    if (_model.boughtViaRemoveAds || _tutorial.stagesActive()) return;
    const bool isAllowed = _model.canShowAd(_event.placement);
    IAdProvider* const provider = isAllowed ? _chooser.chooseProviderToShow() : nullptr;
    if (!provider) {
        Log::debug(this, isAllowed ? "no eligible provider found" : "placement disallowed");
        _analytics.logEvent(AnalyticsEvents::INTERSTITIAL_AD_SKIPPED, Value::object({{"placement", _event.placement}}));
    } else if (_removal.canShowDialog()) {
        Dialog::openRemoveAdsDialog(_event);
        Core::gpuStage->ignoreInputFor(DEAF_UNDER_ADVERT);
        // Starts the minimum interval without raising the count of adverts shown.
        if (_event.placement == ShowAdEvent::BACK_TO_LOBBY) _model.trackAdShowTime();  // he is held up but once
    } else {
        show(*provider);
    }
}

void ShowAdCommand::show(IAdProvider& provider) {
    // Built now, because _event is valid only until execute returns and the promise may settle
    // later.
    const Value shown = Value::object({{"ad_provider", provider.name()}, {"placement", _event.placement}});
    _analytics.logEvent(AnalyticsEvents::INTERSTITIAL_AD_CALLED, shown);
    _context.detain(*this);
    provider.showAd()
        .then(this,
              [this, shown](const std::string& result) {
                  // A show that fails is not counted and does not start the interval.
                  _model.adShown();
                  Value left = shown.copy();
                  left.set("result", result);
                  _analytics.logEvent(AnalyticsEvents::INTERSTITIAL_AD_CALLED, left);
                  _context.release(*this);
              })
        .otherwise(this, [this](const Value& reason) {
            Log::warn(this, "Ad show error", "err", reason);
            _context.release(*this);
        });
}

}  // namespace client::ads
