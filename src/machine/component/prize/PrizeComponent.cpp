/*
 * Chooses how a won collection prize is presented and hands it to the reel flip, the wheel dialog
 * or the fountain overlay. setup() has to run before playPrize(), since it supplies the prizes
 * that wonSymbol() searches and the machine id under which progress is looked up. The fountain
 * route dispatches signalPrizeDispatched at once and the wheel route after its dialog has closed.
 * The reel route leaves the rest to its controller, which holds a reference to this component.
 */
#include "machine/component/prize/PrizeComponent.h"

#include "machine/MachineSymbolList.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/CollectionUserProgress.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/debug/Debugger.h"

namespace machine::component::prize {

namespace {

constexpr int MOST_SETS_FOR_A_FLIP = 8;  // who has completed more gets the wheel

}  // namespace

PrizeComponent::PrizeComponent(const MachineSettings& settings, const XmlMachineSettings& xml,
                               SpinResultComponent& spinResult, MachineSymbolList& symbolList,
                               BackgroundComponent& background, ReelsComponent& reels, DisplayComponent& display,
                               LockedFreeSpinComponent& lockedWilds, SymbolSfxComponent& symbolSfx)
    : prizeWheelController(create<PrizeWheelController>(settings, symbolSfx)),
      _settings(settings),
      _spinResult(spinResult),
      _symbolList(symbolList),
      _display(display),
      _prizeFlipOnly(xml.prize()["PrizeFlipOnly"].flag()),
      _prizeScale(xml.prize()["PrizeScale"].number(1)) {
    // Created in the body, when the other members are initialised, because the controller is given
    // *this.
    if (const XmlSection reel = xml.prize()["Reel"]) {
        prizeReelController =
            create<PrizeReelController>(*this, reel, settings, background, reels, display, lockedWilds);
    }
}

void PrizeComponent::setup(MachineTextureGroup& textureGroup, const std::vector<int>& prizeSymbolList, int machineId) {
    _machineId = machineId;
    Symbols prizes = _symbolList.idToSymbolList(prizeSymbolList);
    // Null entries must go, as wonSymbol() calls getId through the pointers of this list.
    std::erase(prizes, nullptr);
    if (prizeReelController) prizeReelController->setup(textureGroup, prizes);
    prizeWheelController->setup(prizes, machineId);
    // Moved last, since both controllers are given the same list first.
    _prizes = std::move(prizes);
}

void PrizeComponent::tick(double dt) {
    if (prizeReelController) prizeReelController->tick(dt);
}

void PrizeComponent::destroy() {
    endConnections();
    if (prizeReelController) prizeReelController->destroy();
    // The dialog is held weakly: one that is already gone is skipped.
    if (const auto wheel = _wheel.lock()) wheel->closeAndCancelPending();
}

const MachineSymbol* PrizeComponent::wonSymbol() const {
    const auto found = std::ranges::find(_prizes, _spinResult.getCollectionPrizeId(), &MachineSymbol::getId);
    return found == _prizes.end() ? nullptr : *found;
}

PrizeComponent::Payout PrizeComponent::choosePayout() const {
    const Value& forced = zel::debug::Debugger::instance().getRegister(REGISTER_PRIZE_TYPE)->get();
    // An empty register means "auto", the choice by progress.
    const std::string type = forced.text().empty() ? "auto" : forced.text();
    const auto progress = Core::collectionUserProgress->getMachineProgress(_machineId);
    // The fountain takes the cases the other routes can't serve: both need the won symbol, and
    // without a reel controller the wheel is ruled out too.
    if (!prizeReelController || type == "old" || !wonSymbol()) return Payout::FOUNTAIN;
    // This comes before the forced type is looked at, so without progress even "wheel" ends in the
    // flip.
    if (!progress) return Payout::REEL;
    // Eight completed symbols still get the flip, nine the wheel. The flip-only setting limits
    // just the automatic choice; a forced "wheel" overrides it.
    const bool isAdvanced = !_prizeFlipOnly && progress->getNumCompletedSymbols() > MOST_SETS_FOR_A_FLIP;
    return type == "wheel" || (type == "auto" && isAdvanced) ? Payout::WHEEL : Payout::REEL;
}

void PrizeComponent::playPrize() {
    switch (choosePayout()) {
        case Payout::REEL:
            return prizeReelController->startPrizeFlip();
        case Payout::WHEEL: {
            // wonSymbol() can't be null here, because choosePayout() would have returned the
            // fountain.
            const auto wheel = prizeWheelController->openPrizeWheel(*wonSymbol(), prizeRow());
            wheel->signalPostClose.add(this, [this] { signalPrizeDispatched.dispatch(); });
            _wheel = wheel;
            return;
        }
        case Payout::FOUNTAIN:
            spawnPrize();
            playEmitSound();
            return signalPrizeDispatched.dispatch();
    }
}

int PrizeComponent::prizeRow() const {
    const std::vector<int>& column = _spinResult.getReelSymbolIdList(_settings.reelCount - 1);
    const auto found = std::ranges::find(column, MachineSymbolData::SRV_ID_PRIZE);
    // Row 0 stands in when the last reel shows no prize symbol, so callers always get a row.
    return found == column.end() ? 0 : static_cast<int>(found - column.begin());
}

void PrizeComponent::spawnPrize() const {
    const Point cell = _display.getGlobalSymbolPosition(_settings.reelCount - 1, prizeRow());
    Gui::fountainOverlay->spawnPrize({_spinResult.getCollectionPrizeId(), _machineId, cell.x, cell.y});
}

void PrizeComponent::playEmitSound() const {
    Core::sfxEngine->playQuickSfx(vq::sfx::CollectionEmitS);
}

}  // namespace machine::component::prize
