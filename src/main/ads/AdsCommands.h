#pragma once
#include "main/ads/ShowAdEvent.h"
#include "main/ads/StandardAdProviderChooser.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/purchasing/events/PurchaseEvent.h"
#include "main/removeads/RemoveAdsModel.h"
#include "rigwork/Context.h"

namespace client::ads {

// Asks how many adverts the player may see, at the log-in and whenever he has paid. The first answer has them loaded.
class LoadAdSettingsCommand : public Command {
public:
    LoadAdSettingsCommand(AdsModel& model, AdsService& service, CrossPromoAdProvider& internal,
                          AdvertisingSDKAdProvider& external, Context& context)
        : _model(model), _service(service), _internal(internal), _external(external), _context(context) {}

    void execute() override;

private:
    void loadedH(const Value& data);

    AdsModel& _model;
    AdsService& _service;
    CrossPromoAdProvider& _internal;
    AdvertisingSDKAdProvider& _external;
    Context& _context;
};

// Until the next log-in nobody has an advert.
class AdSoftResetCommand : public Command {
public:
    AdSoftResetCommand(AdsModel& model, CrossPromoAdProvider& internal, AdvertisingSDKAdProvider& external)
        : _model(model), _internal(internal), _external(external) {}

    void execute() override {
        _model.settings.reset();
        _model.adsSuppressed = false;
        _model.isWayHomeShown = false;
        _model.isWayHomeSpared = false;
        _model.promotingMachine.reset();
        _internal.reset();
        _external.reset();
    }

private:
    AdsModel& _model;
    CrossPromoAdProvider& _internal;
    AdvertisingSDKAdProvider& _external;
};

// Who has bought the adverts away sees none from now on. From the next start on the server names no service.
class AdsPurchaseCompleteCommand : public Command {
public:
    AdsPurchaseCompleteCommand(const common::purchasing::events::PurchaseEvent& event, AdsModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        if (_event.response.has("boughtViaRemoveAds")) _model.boughtViaRemoveAds = true;
    }

private:
    const common::purchasing::events::PurchaseEvent& _event;
    AdsModel& _model;
};

// Shows an advert where a screen has made room for one, if the player may see it.
class ShowAdCommand : public Command {
public:
    ShowAdCommand(const ShowAdEvent& event, AdsModel& model, const StandardAdProviderChooser& chooser,
                  const RemoveAdsModel& removal, const ChestTutorialModel& tutorial, AnalyticsManager& analytics,
                  Context& context)
        : _event(event),
          _model(model),
          _chooser(chooser),
          _removal(removal),
          _tutorial(tutorial),
          _analytics(analytics),
          _context(context) {}

    void execute() override;

private:
    void show(IAdProvider& provider);

    const ShowAdEvent& _event;  // until execute() returns
    AdsModel& _model;
    const StandardAdProviderChooser& _chooser;
    const RemoveAdsModel& _removal;
    const ChestTutorialModel& _tutorial;
    AnalyticsManager& _analytics;
    Context& _context;
};

}  // namespace client::ads
