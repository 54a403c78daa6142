/*
 * Holds one timed offer and decides whether it may be shown. reset() drops the former offer, reads
 * the new one from the boot values and starts loading its textures, which arrive later and are
 * announced by signalLoaded. Until then isDue() says no, however the other conditions stand.
 */
#include "main/ftbescalation/FTBEscalationModel.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/data/Record.h"

namespace client::ftbescalation {

namespace {

constexpr double MAX_COINS = 5000;
constexpr const char* DESIGNS[] = {"queen",  "pirates", "circus",   "beach", "egypt",  // by their ids, from 1
                                   "africa", "olympus", "ashtaria", "farm",  "leprechaun"};

}  // namespace

void FTBEscalationModel::reset(const Value& vars) {
    _pricePoint = nullptr;
    _loader = nullptr;
    // The old state goes before anything is checked, so an early return below leaves no offer at
    // all. The member is already null while the group is destroyed.
    if (const auto group = std::exchange(_textureGroup, nullptr)) group->destroy();
    const Value& offer = vars.has("ftbEscalation") ? vars["ftbEscalation"] : vars["rbEscalation"];
    if (!offer["PricePoint"].isObject()) {
        return Log::debug(this, "WARNING! Cannot find the ftbEscalation part in the bootvars!");
    }
    const std::int64_t design = offer["dlgId"].whole();
    // Ids count from 1 and the array from 0: 1 is "queen", 10 is "leprechaun", and 0 or 11 is
    // refused.
    if (design < 1 || design > std::ssize(DESIGNS)) {
        return Log::warn(this, "Cannot find dialog name for id: " + base::number::toText(design));
    }
    _pricePoint = std::make_shared<common::purchasing::managers::coins::CoinPricePointData>(offer["PricePoint"]);
    _packagesLeft = data::toInt(offer["itemsLeft"]);
    // The time runs from this reset on the local clock: 30 minutes end 1800000 ms from now.
    _end = _time.localTimeMs() + offer["initialMins"].number(0) * 1min;
    load(DESIGNS[design - 1]);
}

void FTBEscalationModel::load(const std::string& design) {
    const std::string file =
        base::text::join({design, Core::resourceDpi, Core::resourceSize, Core::resourceFormat}, "_");
    _loader = _loaders.produce();
    _loader->load(_settings.getTextureAssetPath() + "ftuDialogs/" + design + "/" + file + ".ztex")
        .then(this,
              [this](const std::shared_ptr<TextureGroup>& group) {
                  // Stored before the dispatch, so that listeners already find the pack. After a
                  // failed load it stays null and the offer is never due.
                  _textureGroup = group;
                  signalLoaded.dispatch();
              })
        .otherwise(this, [this] { Log::debug(this, "The offer's dialog could not be loaded"); });
}

bool FTBEscalationModel::isDue(double balance) const {
    return _pricePoint && _textureGroup && !hasBeenShown && balance < MAX_COINS && secondsLeft() > 0;
}

std::string FTBEscalationModel::getShouldShowDialogLoggingMessage(double balance) const {
    // The pack isn't among these values, so they can all favour the offer while isDue() still
    // refuses it because its textures are loading.
    return base::json::write(Value::object({{"dataInitted", _pricePoint != nullptr},
                                            {"playerHasLessThanMaxCoins", balance < MAX_COINS},
                                            {"playerHasActivatedEscalation", hasBeenShown},
                                            {"timerIsLessThanTimeLimit", secondsLeft() > 0}}));
}

CoinPricePoints FTBEscalationModel::getCoinPricePoints() const {
    return _pricePoint ? CoinPricePoints{_pricePoint} : CoinPricePoints{};
}

}  // namespace client::ftbescalation
