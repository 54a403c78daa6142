/*
 * Builds the reels, runs them through a spin and reports when it is over. initialise() finds the
 * textures and dynamics and creates the reels; start() then gives them their strips, for which the
 * reels must exist. In a spin, spin() sets them turning, processResult() hands each its symbols
 * and stop time, and tick() drives them until their signals lead through spinCompleteH() to
 * allReelsComplete(). A reel's id is also its index in _reelList, in the strips and in the planned
 * stops.
 */
#include "machine/component/reels/ReelsComponent.h"

#include "base/Random.h"
#include "machine/MachineResources.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/common/spins/SpinEvent.h"
#include "main/common/time/TimeManager.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/Debugger.h"

namespace machine::component::reels {

namespace {

constexpr double SETTINGS_SPIN_TIME_SHARE = 0.66;  // of the settings' minimum, where the dynamics name none
constexpr double MASK_MARGIN = 2;

// Tiles are numbered from 1 without gaps: the search ends at the first number missing, so with 1,
// 2 and 4 in the atlas only two are found.
std::vector<ReelsComponent::Texture> findTiles(const MachineTextureGroup& group, const std::string& stem) {
    std::vector<ReelsComponent::Texture> tiles;
    while (auto tile = group.findTexture(stem + std::to_string(tiles.size() + 1))) tiles.push_back(std::move(tile));
    return tiles;
}

}  // namespace

ReelsComponent::ReelsComponent(const MachineSettings& settings, const SpinResultComponent& spinResult,
                               const MachineSymbolList& symbolList, const PlayableMachineThemeData& themeData,
                               BackgroundComponent& background, const XmlMachineSettings& xml,
                               MachineTextureGroup& textureGroup, TimeManager& time, EventDispatcher& eventBus,
                               const FreeSpinsModel& freeSpins)
    : _machineSettings(settings),
      _textureGroup(textureGroup),
      _spinResult(spinResult),
      _symbolList(symbolList),
      _themeData(themeData),
      _background(background),
      _xml(xml),
      _time(time),
      _eventBus(eventBus),
      _freeSpinsModel(freeSpins) {}

// Stores the wish as an index from 0, so 3 becomes 2. The upper limit is applied later, in
// chooseNiceReelStops(), once the list has been read.
void ReelsComponent::setNiceReelStopsIndex(const Value& niceStops) {
    const int number = base::number::toInt32(niceStops.toNumber());
    _niceReelStopsIndex = number >= 1 ? std::optional(number - 1) : std::nullopt;
}

void ReelsComponent::loadResources(MachineResources& resources) {
    _reelStopSfx = resources.loadSound(*Core::sfxEngine, "machine/ReelStop.somesfx");
    if (!_reelStopSfx) _reelStopSfx = Core::sfxEngine->createItemFromClass(vq::sfx::ReelStopS);
}

void ReelsComponent::initialise(std::shared_ptr<SoundItem> reelStopSfx) {
    _reelStopSfx = std::move(reelStopSfx);
    findTextures();
    _reelDynamics = ReelDynamics::turningFromXml(_xml.reels()["ReelDynamics"]);
    // A rapid section without dynamics of its own takes a copy of the normal ones. Without the
    // section _rapidDynamics stays empty, and setRapidWithTest() then refuses rapid spins.
    if (const XmlSection rapid = _xml.rapid()) {
        _rapidDynamics = rapid["ReelDynamics"] ? ReelDynamics::turningFromXml(rapid["ReelDynamics"]) : _reelDynamics;
    }
    if (!_machineSettings.disableReelMask) applyReelMask();
    // Has to come before the reels are added, because setReel() asks startIndexOf() for the place
    // at which each reel begins.
    chooseNiceReelStops();
    for (int id = 0; id < _machineSettings.reelCount; ++id) addReel(id);
}

void ReelsComponent::findTextures() {
    _standard.tiles = findTiles(_textureGroup, "RepeatTile_");
    _standard.background = _textureGroup.findTexture("reelBg");
    _standard.borderedBackground = _textureGroup.findTexture("reelBgWithBorder");
    _freeSpin.tiles = findTiles(_textureGroup, "RepeatFreeSpinsTile_");
    _freeSpin.background = _textureGroup.findTexture("reelBgFreeSpin");
    _freeSpin.borderedBackground = _textureGroup.findTexture("reelBgFreeSpinWithBorder");
    // Only the plain background falls back to the base game's. The bordered one may stay null,
    // which swapReelBackground() checks before it uses either bordered texture.
    if (!_freeSpin.background) _freeSpin.background = _standard.background;
    _bgTexture = _standard.borderedBackground ? _standard.borderedBackground : _standard.background;
}

void ReelsComponent::chooseNiceReelStops() {
    for (const XmlSection& stops : _xml.niceReelStops().children("stops")) _niceReelStops.push_back(stops.texts());
    const int count = getNiceReelStopsLength();
    if (count == 0) {
        _niceReelStopsIndex.reset();
    } else if (!_niceReelStopsIndex) {
        // With no wish, one entry is drawn at random. With 4 entries a wished index of 7 becomes
        // 3; a wish for the last entry or beyond also puts the count in the debugger's register.
        _niceReelStopsIndex = base::randomBelow(count);
    } else if (*_niceReelStopsIndex >= count - 1) {
        _niceReelStopsIndex = count - 1;
        zel::debug::Debugger::instance().setRegister("nice_stops", count);
    }
}

int ReelsComponent::startIndexOf(int reelId) const {
    if (!_niceReelStopsIndex) return MachineReel::NO_INDEX;
    const std::vector<std::string>& stops = _niceReelStops[*_niceReelStopsIndex];
    // A list shorter than the number of reels starts the remaining ones at 0. NO_INDEX above is
    // for a machine that has no lists at all.
    return reelId < std::ssize(stops) ? base::number::toInt32(stops[reelId]) : 0;
}

std::shared_ptr<MachineReel> ReelsComponent::setReel(int id) {
    // The reel is created with an empty symbol list; its symbols come from start(), before init()
    // is called on it.
    const int adjust = _xml.niceReelStops().attribute("adjust").integer();
    return create<MachineReel>(_machineSettings, Symbols{}, id, startIndexOf(id), adjust);
}

void ReelsComponent::addReel(int id) {
    MachineReel& reel = *_reelList.emplace_back(setReel(id));
    // The first reel alone passes this on, so listeners hear of the slowing down once for its stop
    // and not once per reel.
    if (id == 0) reel.signalStopStarted.add(this, [this] { signalStopStarted.dispatch(); });
    reel.signalSpinComplete.add(this, &ReelsComponent::spinCompleteH);
    reel.signalPlayStopSfx.add(this, &ReelsComponent::playStopSfxH);

    const Point column = _machineSettings.reelOffset + Point{_machineSettings.getSymbolX(id, true), 0};
    const auto place = [&](const Display& part, Container2d& layer) {
        part->setPosition(column.x, column.y);
        layer.addChild(part);
    };
    place(reel.getBgDisplay(), *_reelBgContainer);
    place(reel.getBackgroundReelDisplay(), *_reelBgContainer);
    place(reel.getDisplay(), *_reelContainer);
    place(reel.getSideDisplay(), *_reelSideContainer);
    // Each reel gets both backgrounds here, so that swapReelBackground() only has to fade between
    // them.
    if (tiles()) reel.setBackground(_standard.background, _freeSpin.background);
}

void ReelsComponent::addReelModifier(ReelModifier& reelModifier) {
    _reelModifierList.push_back(&reelModifier);
    // Reaches the reels that exist by now, so modifiers are to be added after initialise().
    for (const auto& reel : _reelList) reel->addReelModifier(reelModifier);
}

void ReelsComponent::start(int freeSpinCount) {
    _finishReelsPoll = false;
    const Value& data = _themeData.getRawMachineData();
    _standard.strips = readStrips(data["reels"]);
    // Without strips for free spins _freeSpin.strips stays empty, which is how swapSymbolList()
    // knows that there is nothing to swap.
    if (data["freeSpinReels"].size() > 0) _freeSpin.strips = readStrips(data["freeSpinReels"]);

    const bool freeSpinMode = freeSpinCount != 0;
    for (const auto& reel : _reelList) {
        reel->setSymbolList(_standard.strips[reel->getId()].symbols);
        reel->setRepeatingBackgroundTiles((freeSpinMode ? _freeSpin : _standard).tiles);
        reel->setBotvisibleSymbolCount(visibleBuffer(freeSpinMode));
        reel->init();
    }
}

std::vector<ReelsComponent::Strip> ReelsComponent::readStrips(const Value& reels) const {
    std::vector<Strip> strips(_reelList.size());
    for (std::size_t reel = 0; reel < strips.size(); ++reel) {
        for (const Value& entry : reels[reel].items()) {
            // An entry that is not a number reads as -1. The alternative id is replaced before it
            // is stored, so that symbols and ids agree on one id for both.
            int id = base::number::toInt32(entry.number(-1));
            if (id == MachineSymbolData::SRV_ID_MYS_ALT) id = MachineSymbolData::SRV_ID_MYS;
            strips[reel].symbols.push_back(_symbolList.getMachineSymbolById(id));
            strips[reel].ids.insert(id);
        }
        MachineReel::requireSymbol(strips[reel].symbols);
    }
    return strips;
}

int ReelsComponent::visibleBuffer(bool freeSpinMode) const {
    return freeSpinMode ? _machineSettings.minimumVisibleBufferFreeSpins : _machineSettings.minimumVisibleBuffer;
}

const ReelDynamics& ReelsComponent::dynamicsFor(bool freeSpin) const {
    // Rapid dynamics win over those that free spins bring along. The dereference relies on
    // setRapidWithTest(), which sets the flag only if _rapidDynamics has a value.
    if (_rapidSpin) return *_rapidDynamics;
    return freeSpin && _freeSpinsModel.replaceReelDynamics ? *_freeSpinsModel.replaceReelDynamics : _reelDynamics;
}

void ReelsComponent::spin(bool useFreeSpinDynamics) {
    _wheelsAreSpinning = true;
    for (const auto& reel : _reelList) reel->spin(dynamicsFor(useFreeSpinDynamics));
}

// When each reel is to stand: one interval after its neighbour, and later by what the modifiers ask for.
std::vector<double> ReelsComponent::planStops(bool wasFreeSpin, bool autoSpinMode) {
    const ReelDynamics& dynamics = dynamicsFor(wasFreeSpin);
    // Time between the first and the last stop without delays: 5 reels at an interval of 0.2 give
    // 0.8.
    const double spread = static_cast<double>(_reelList.size() - 1) * dynamics.reelStopInterval;

    double earliest = std::numeric_limits<double>::infinity();
    for (const auto& reel : _reelList) earliest = std::min(earliest, reel->getMinStopTime());

    std::vector<double> stops;  // from the end of the spin, at first
    for (const auto& reel : _reelList) {
        // Counted back from the last reel, which gets 0: in the same example the stops are -0.8,
        // -0.6, -0.4, -0.2 and 0. Modifiers are asked for each reel separately, so a delay on one
        // reel moves the next only if a modifier answers for that one as well.
        double& stop = stops.emplace_back(reel->getId() * dynamics.reelStopInterval - spread);
        for (ReelModifier* modifier : _reelModifierList) stop += modifier->getReelStopDelay(*reel);
    }

    const bool runsByItself = wasFreeSpin || autoSpinMode;
    // A minimum of 0 in the dynamics counts as given; -1 or less means none. Settings of 3 would
    // then give 3 * 0.66 = 1.98.
    const double minimum =
        dynamics.minSpinTime > -1 ? dynamics.minSpinTime : _machineSettings.minSpinTime * SETTINGS_SPIN_TIME_SHARE;
    const double target = minimum * (runsByItself ? dynamics.freeSpinsAndAutoModeMinSpinTimeMultiplier : 1);
    // With a target of 2 and a spread of 0.8 the first reel is due at 1.2. If every reel needs
    // longer, say 1.5 at least, the total becomes 1.5 + 0.8 = 2.3 and the first stop falls at 1.5.
    // The min with 0 keeps a delay shared by all reels: were the smallest stop positive,
    // subtracting it would cancel that delay.
    double total = earliest < target - spread ? target : earliest - std::min(0.0, std::ranges::min(stops));
    // A forced time replaces the computed total, but interval and modifier delays still apply,
    // since they are already in the stops.
    if (runsByItself && _forceFreeSpinTotalSpinTime > 0) total = _forceFreeSpinTotalSpinTime;

    for (double& stop : stops) stop += total;
    return stops;
}

void ReelsComponent::processResult(bool wasFreeSpin, bool autoSpinMode) {
    // Lets quickStop() work once more, for this result.
    _quickStopped = false;
    const std::vector<double> stops = planStops(wasFreeSpin, autoSpinMode);
    for (const auto& reel : _reelList) {
        const int id = reel->getId();
        reel->setPreMysterySymbol(_symbolList.getMachineSymbolById(_spinResult.getPreMysteryId()));
        reel->applyResult(idListToSymbolList(_spinResult.getReelSymbolIdListFirstSpin(id)), stops[id],
                          _spinResult.getReelIndexPreBumped(id));
        // The result is given in two parts: the symbols at which the reel first comes to rest, and
        // those it shows after its bump. allReelsComplete() starts the bumps.
        reel->applyPostBumpResult(idListToSymbolList(_spinResult.getReelSymbolIdList(id)),
                                  _spinResult.getReelIndexPostBump(id));
    }
}

void ReelsComponent::quickStop() {
    if (std::exchange(_quickStopped, true)) return;
    // The slowest of the reels still turning at full speed sets the common time: minimum stop
    // times of 0.4 and 0.6 give 0.6, which both can meet.
    double together = 0;
    for (const auto& reel : _reelList) {
        if (reel->isActive() && !reel->isStopping()) together = std::max(together, reel->getMinStopTime());
    }
    for (const auto& reel : _reelList) reel->setFinishTime(together);  // those that slow down keep their plan
}

void ReelsComponent::tick(double dt) {
    // A reel's tick can raise signals whose listeners call destroy(), so the flag is checked
    // before each reel and again before the poll.
    for (std::size_t i = 0; i < _reelList.size() && !_isDestroyed; ++i) _reelList[i]->tick(dt);
    if (_finishReelsPoll && !_isDestroyed) allReelsComplete();
}

void ReelsComponent::playStopSfxH(MachineReel& reel) {
    bool plays = false;
    for (ReelModifier* modifier : _reelModifierList) plays = modifier->playStopSfx(reel, _reelStopSfx.get());
    if (!plays || !_reelStopSfx) return;
    const int count = _machineSettings.reelCount;
    // Spreads the sound from -0.5 at the first reel to 0.5 at the last: five reels give -0.5,
    // -0.25, 0, 0.25 and 0.5. Dividing by a double avoids integer division. Other reel counts
    // leave the pan as it is.
    if (count == 3 || count == 5) _reelStopSfx->setPan(reel.getId() / (count - 1.0) - 0.5);
    _reelStopSfx->play();
}

void ReelsComponent::spinCompleteH(MachineReel& reel) {
    signalSpinComplete.dispatch(reel);
    if (!_isDestroyed) allReelsComplete();
}

void ReelsComponent::allReelsComplete() {
    if (!areReelsFinished()) return;
    // A modifier that answers true holds the end back, and tick() asks again on the next frame.
    // any_of stops at the first such answer, so modifiers after it are not asked in that round.
    _finishReelsPoll = std::ranges::any_of(_reelModifierList, &ReelModifier::postSpinDelayComplete);
    if (_finishReelsPoll) return;

    for (const auto& reel : _reelList) {
        if (reel->hasBump()) reel->doBump();
    }
    // With a bump under way the end is put off. Polling is off at this point, so it takes another
    // signalSpinComplete from a reel to get back here.
    if (!bumpingFinished()) return;

    // Time and flag are set before anyone is told, so listeners already see the wheels standing.
    // The signal goes out ahead of the event on the bus, and a listener that destroys the
    // component suppresses the event.
    _serverTimeWhenWheelsStoppedMs = _time.serverTimeMs();
    _wheelsAreSpinning = false;
    signalAllReelsComplete.dispatch();
    if (!_isDestroyed) _eventBus.dispatchEvent(SpinEvent(SpinEvent::SPIN_FINISHED));
}

bool ReelsComponent::areReelsFinished() const {
    return std::ranges::none_of(_reelList, &MachineReel::isActive);
}

bool ReelsComponent::bumpingFinished() const {
    return std::ranges::none_of(_reelList, [](const auto& reel) { return reel->hasBump() || reel->isBumping(); });
}

Milliseconds ReelsComponent::getTimeSinceWheelsStoppedMs() const {
    // Until a first spin has ended the stored time is 0, and the result is the whole server time.
    return _time.serverTimeMs() - _serverTimeWhenWheelsStoppedMs;
}

Symbols ReelsComponent::idListToSymbolList(const std::vector<int>& symbolIdList) const {
    return _symbolList.idToSymbolList(symbolIdList);
}

void ReelsComponent::swapSymbolList(bool freeSpinMode, bool instant, bool clear) {
    if (_freeSpin.strips.empty()) return;
    for (const auto& reel : _reelList) {
        const Strip& strip = (freeSpinMode ? _freeSpin : _standard).strips[reel->getId()];
        reel->setBotvisibleSymbolCount(visibleBuffer(freeSpinMode));
        // The clear flag takes effect only on the way into free spins; on the way back it is
        // passed as false whatever the caller asks.
        reel->replaceSymbolList(strip.symbols, instant, strip.ids, MachineReel::NO_INDEX, freeSpinMode && clear);
    }
}

void ReelsComponent::swapReelBackground(bool freeSpinMode, double fadeTime) {
    const Look& look = freeSpinMode ? _freeSpin : _standard;
    for (const auto& reel : _reelList) {
        reel->setRepeatingBackgroundTiles(look.tiles);
        reel->startBackgroundFade(freeSpinMode ? 1 : 0, fadeTime);
    }
    // Borders are used only if both modes have them, so that a symbol's backing does not gain or
    // lose its border at the swap. A null texture leaves the previous one in place.
    const bool isBordered = _standard.borderedBackground && _freeSpin.borderedBackground;
    if (const Texture& texture = isBordered ? look.borderedBackground : look.background) _bgTexture = texture;
}

void ReelsComponent::setReelIndexes(const std::vector<int>& indexes) {
    // A list of the wrong length is ignored as a whole, so no reel is moved on its own.
    if (indexes.size() != _reelList.size()) return;
    for (const auto& reel : _reelList) reel->debugMoveToIndex(indexes[reel->getId()]);
}

MachineReel* ReelsComponent::findReel(int reelId) const {
    // ssize is signed, so the id is compared as a signed number. The cell methods below rely on
    // the null for ids outside the grid.
    return reelId >= 0 && reelId < std::ssize(_reelList) ? _reelList[reelId].get() : nullptr;
}

void ReelsComponent::replaceDisplay(int reelId, int rowId, std::shared_ptr<Display2d> display) {
    if (MachineReel* reel = findReel(reelId)) reel->replaceDisplay(rowId, std::move(display));
}

void ReelsComponent::hideAt(int reelId, int rowId, bool hideBg, const std::shared_ptr<Display2d>&) {
    if (MachineReel* reel = findReel(reelId)) reel->hideRow(rowId, hideBg);
}

void ReelsComponent::showAt(int reelId, int rowId) {
    if (MachineReel* reel = findReel(reelId)) reel->showRow(rowId);
}

void ReelsComponent::showAll() {
    for (const auto& reel : _reelList) reel->showAllRows();
}

void ReelsComponent::showAllRows(int reelId) {
    if (MachineReel* reel = findReel(reelId)) reel->showAllRows();
}

void ReelsComponent::applyReelMovement(int reelId, double x, double y) {
    if (MachineReel* reel = findReel(reelId)) reel->applyReelMovement(x, y);
}

void ReelsComponent::applyReelMask() {
    const Texture texture = _background.getMaskTexture();
    if (!texture) throw base::Error("Atlas missing texture: machineMask");
    const auto mask = GpuHelper::quad2dFromTexture(texture);
    // The window lies in the mask's own coordinates, with its pivot at the origin: 400 by 300 with
    // the pivot at 200, 150 starts at -200, -150. It is then widened by the margin.
    const Rectangle window{-mask->getPivotX(), -mask->getPivotY(), mask->getWidth(), mask->getHeight()};
    // A mask that is opaque up to its edge hides nothing beyond that edge.
    for (const auto& layer : {_reelContainer, _reelBgContainer}) {
        layer->setScissorRectangle(window.inflated(MASK_MARGIN, MASK_MARGIN));
    }
    // The side layer gets the mask but no scissor, and removeReelMask() mirrors this split; a
    // layer added to one has to be added to the other.
    for (const auto& layer : {_reelContainer, _reelBgContainer, _reelSideContainer}) layer->setMask(mask);
}

void ReelsComponent::removeReelMask() {
    for (const auto& layer : {_reelContainer, _reelBgContainer}) layer->setScissorRectangle(std::nullopt);
    for (const auto& layer : {_reelContainer, _reelBgContainer, _reelSideContainer}) layer->setMask(nullptr);
}

void ReelsComponent::removeHacks() {
    for (const auto& reel : _reelList) reel->removeHacks();
}

void ReelsComponent::restoreHacks() {
    for (const auto& reel : _reelList) reel->restoreHacks();
}

void ReelsComponent::applyDarken(bool value) {
    for (const auto& reel : _reelList) reel->applyDarken(value);
}

}  // namespace machine::component::reels
