/*
 * Holds a playable machine's catalogue entry, its stored last use, and the data fetched when it is
 * opened. loadMachineData() sends the request, machineDataH() unpacks the reply into bet options
 * and limits and then tells the listeners, and cancelMachineDataLoad() detaches from a request
 * under way. Separately, the parse methods take over the free spins that the server reports for
 * this machine id. Free spins and locked wild spins share one count and one bet.
 */
#include "main/data/PlayableMachineThemeData.h"

#include "main/Core.h"
#include "main/app/AppMain.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/machines/GetMachineEvent.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/data/Record.h"
#include "main/data/UserData.h"
#include "main/net/GameRequest.h"
#include "main/net/GameRequestManager.h"
#include "platform/Clock.h"

namespace client::data {

namespace {

constexpr std::size_t DEFAULT_BET_OPTIONS = 11;
constexpr int ANY_LEVEL = -1;

// A developer may serve one machine from a place of his own.
std::string machinesFolderUrl(const std::string& idName, const app::settings::AppSettings& settings) {
    // The proxy serves a machine just when its id name matches. The slash is added to the proxy
    // location alone, so the asset path must bring its own.
    const bool isProxied = Core::config["proxyMachineFile"] == Value(idName);
    return (isProxied ? Core::config["proxyLocation"].text() + "/" : settings.getTextureAssetPath()) + "machines/";
}

// A bet of 50 on 20 lines makes 1000.
std::int64_t betOnAllLines(const Value& pending) {
    return base::number::toInt64(pending["b"].number() * pending["l"].number());
}

}  // namespace

// The file name joins the id name with the resource settings in Core, so those must be set before
// a machine is made. The two stored values are kept under the id name, one of them with a suffix.
PlayableMachineThemeData::PlayableMachineThemeData(const Value& themeData, const MachinesHelpers& machineHelpers,
                                                   CookieGroup& machineUse, const app::settings::AppSettings& settings)
    : MachineThemeData(themeData, machineHelpers),
      _settings(settings),
      _id(toInt(themeData["id"])),
      _pubReleaseDate(toInt(themeData["prd"])),
      _template(themeData["template"].text()),
      _highLimit(themeData["highLimit"].looselyEquals("1")),
      _isGameOfTheDay(themeData["isGameOfTheDay"].looselyEquals("1")),
      _isFeatured(themeData["isFeatured"].looselyEquals("1")),
      _minRealAppVersion(themeData["minRealAppVer"].text("2.0.0")),
      _prizeSymbolList(toInts(themeData["collectable_symbols"])),
      _unlockLevel(toReal(themeData["unlockXpl"])),
      _keysToUnlock(toInt(themeData["keysToUnlock"])),
      _isUnlocked(themeData["isUnlocked"].toBool()),
      _fileName(base::text::join({getIdName(), Core::resourceDpi, Core::resourceSize, Core::resourceFormat}, "_")),
      _folderUrl(machinesFolderUrl(getIdName(), settings)),
      _lastUse(machineUse.getData(getIdName())),
      _unlockPromoted(machineUse.getData(getIdName() + "UNLOCK_PROMOTE")) {
    for (const Value& badge : themeData["badges"].items()) _badgesList.push_back(badge.text());
    // The default has to be there before the next line reads the value, so that a machine never
    // opened gives 0.
    _lastUse->setDefault(0);
    _lastUseCache = Milliseconds(_lastUse->get().number());
}

bool PlayableMachineThemeData::isReleased() const {
    // The date is in seconds and the clock in milliseconds; the comparison converts them. A date
    // of 100 s counts as released from 100,001 ms on.
    return Core::getTimeMS() > Seconds(_pubReleaseDate);
}

bool PlayableMachineThemeData::isOnSale() const {
    // Without a purchase manager or a current sale, the machine is not on sale.
    const auto sale = Core::coinPurchaseManager ? Core::coinPurchaseManager->getCurrentSale() : nullptr;
    return sale && sale->vipMachineId == _id;
}

bool PlayableMachineThemeData::doesRequireUpdate() const {
    // An empty minimum version demands no update.
    return !_minRealAppVersion.empty() && AppMain::isVersionGreater(_minRealAppVersion, _settings.version);
}

void PlayableMachineThemeData::loadMachineData() {
    // The use is noted when loading starts, whether or not a reply arrives. The cached copy and
    // the stored value are set together and must stay equal.
    _lastUseCache = platform::Clock::epoch();
    _lastUse->set(_lastUseCache.count());
    // An earlier request must be detached first, or its reply would also reach machineDataH().
    cancelMachineDataLoad();
    const auto request = create<GameRequest>(Value::object({{"m", "getMachine"}, {"sm", _id}}));
    request->mayRepeat = true;  // he may have left another machine before it came
    _rawMachineDataRequest = request;
    request->signalComplete.addOnce(this, &PlayableMachineThemeData::machineDataH);
    Core::gameRequestManager->executeRequest(request);
}

void PlayableMachineThemeData::cancelMachineDataLoad() {
    // The request is held weakly, so it may be gone by now. Just this object's listener is
    // removed; the request itself is not stopped here. The raw data are cleared even if nothing
    // was under way.
    if (const auto request = std::exchange(_rawMachineDataRequest, {}).lock()) {
        request->signalComplete.removeOwner(*this);
    }
    _rawMachineData = {};
}

void PlayableMachineThemeData::machineDataH(const zel::net::ObjectRequest& request) {
    const Value reply = request.getReceivedObject();
    _rawMachineDataRequest.reset();
    _rawMachineData = reply;
    // The player's data are updated before the event and the signal below, so that listeners find
    // them current.
    if (Core::userData) Core::userData->getPlayerData().take(reply["udata"]);
    _lineCount = toInt(reply["maxLines"]);
    _xpLineLimits = reply["xpLineLimits"];
    _bwRatio = toReal(reply["bwRules"]["bw"]["minCostMultiplier"]);
    _totalBetOptionList.clear();
    for (const Value& bet : reply["totalBetOpts"].items()) _totalBetOptionList.push_back(bet.whole());
    const Value& levels = reply["totalBetOptsLevels"];
    // If the reply has no levels, the list gets 11 entries of -1.
    _totalBetOptionLevelList = levels.isMissing() ? std::vector(DEFAULT_BET_OPTIONS, ANY_LEVEL) : toInts(levels);

    // Keeps this object alive through both dispatches, as a listener may let go of the last
    // pointer to it. They come last, when the fields above are filled.
    const Hold hold(*this);
    Core::eventBus->dispatchEvent(common::machines::GetMachineEvent(reply, _id));
    signalMachineDataLoaded.dispatch(*this);
}

// The count is replaced on each call, while a bet or multiplier that is not given keeps its
// earlier value. After 5 spins at bet 1000 and multiplier 3, a call with just 4 leaves 4, 1000 and
// 3.
void PlayableMachineThemeData::setWonFreeSpins(int spins, std::optional<std::int64_t> totalBet,
                                               std::optional<int> multiplier) {
    _wonFreeSpinCount = spins;
    _wonFreeSpinTotalBet = totalBet.value_or(_wonFreeSpinTotalBet);
    _wonFreeSpinMulti = multiplier.value_or(_wonFreeSpinMulti);
}

void PlayableMachineThemeData::setLockedWildSpins(int spins, Cells positions, std::optional<std::int64_t> totalBet) {
    _lockedWildPositions = std::move(positions);
    // No multiplier is passed, so the one set before remains.
    setWonFreeSpins(spins, totalBet);
}

void PlayableMachineThemeData::parseFreeSpinRound(const Value& pfs) {
    const Value& spins = pfs["ms"][std::to_string(_id)];
    // Both values are overwritten on each call, not added to.
    _playedFreeSpinCount = toInt(spins["played"]);
    _playedFreeSpinPayout = spins["won"].whole();
}

void PlayableMachineThemeData::parsePendingFreeSpins(const Value& pfs) {
    parseFreeSpinRound(pfs);
    const std::string key = std::to_string(_id);
    if (const Value& spins = pfs["ms"][key]; spins.isObject()) {
        // The total bet falls back to bet times lines if "tbet" is missing.
        setWonFreeSpins(toInt(spins["s"]), spins["tbet"].whole(betOnAllLines(spins)), toInt(spins["m"]));
    }
    // Read second, so where both kinds are pending, the locked wilds decide the count and the bet.
    // With 10 free spins at multiplier 3 and 4 wild spins, the result is 4 spins at multiplier 3.
    if (const Value& wilds = pfs["lws"][key]; wilds.isObject()) {
        setLockedWildSpins(toInt(wilds["s"]), parseCells(wilds["wpos"]), betOnAllLines(wilds));
    }
}

PlayableMachineThemeData::Cells PlayableMachineThemeData::parseCells(const Value& positions) {
    Cells cells;
    for (const Value& pair : valuesOf(positions)) {
        // An entry with fewer than two numbers is left out, and numbers after the second are
        // ignored: [1,2] and [3] give one cell.
        if (pair.items().size() >= 2) cells.push_back({toInt(pair[0]), toInt(pair[1])});
    }
    return cells;
}

}  // namespace client::data
