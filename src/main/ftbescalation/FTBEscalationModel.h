#pragma once
#include "main/app/settings/AppSettings.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/time/TimeManager.h"
#include "main/loading/ztex/IZTexLoaderFactory.h"

namespace client::ftbescalation {

// An offer for a first purchase, with a window of time that opens with the log-in and a dialog that is downloaded. The
// player sees it once a run at most.
class FTBEscalationModel : public Object, public common::purchasing::managers::ICoinPricePointProvider {
public:
    FTBEscalationModel(const TimeManager& time, const app::settings::AppSettings& settings,
                       loading::ztex::IZTexLoaderFactory& loaders)
        : _time(time), _settings(settings), _loaders(loaders) {}

    void reset(const Value& vars);  // the start-up configuration

    bool isDue(double balance) const;  // for who opens a machine with so many coins
    std::string getShouldShowDialogLoggingMessage(double balance) const;
    double secondsLeft() const { return Seconds(_end - _time.localTimeMs()).count(); }
    const CoinPricePoint& pricePoint() const { return _pricePoint; }
    int packagesLeft() const { return _packagesLeft; }
    const std::shared_ptr<TextureGroup>& textureGroup() const { return _textureGroup; }  // null until it has loaded
    CoinPricePoints getCoinPricePoints() const override;

    bool hasBeenShown = false;
    Signal<> signalLoaded;

private:
    void load(const std::string& design);

    const TimeManager& _time;
    const app::settings::AppSettings& _settings;
    loading::ztex::IZTexLoaderFactory& _loaders;
    CoinPricePoint _pricePoint;  // null if nothing is offered
    int _packagesLeft = 0;
    Milliseconds _end = 0ms;  // by the local clock
    std::shared_ptr<loading::ztex::IZTexLoader> _loader;
    std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::ftbescalation

using client::ftbescalation::FTBEscalationModel;
