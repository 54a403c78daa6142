/*
 * Keeps wilds locked in their cells over a run of free spins, drawing them on an overlay of their
 * own above the list of items. Cells come in through initLockedWilds() or from the spin result in
 * startSpin(), and stay until clear(). Each spin begins with all items in their plain look; as the
 * reels stop, reelSpinComplete() turns those that lie on a trigger symbol special. That flag also
 * chooses the movie for a win.
 */
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"

#include "machine/MachineReel.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::lockedfreespin {

LockedFreeSpinComponent::LockedFreeSpinComponent(SpinResultComponent& spinResult, DisplayComponent& display,
                                                 const MachineSettings& settings, MachineTextureGroup& textureGroup)
    : _spinResult(spinResult),
      _display(display),
      _settings(settings),
      _textureGroup(textureGroup),
      _overlay(create<SymbolOverlay>(settings)) {}

void LockedFreeSpinComponent::intialise() {
    _display.setLockedWildDisplay(_overlay->getDisplay());
}

// Gives null for a cell without a lock. The pointer leads into the list, so it must not be kept
// beyond clear().
const LockedWildItem* LockedFreeSpinComponent::itemAt(int reel, int row) const {
    const auto found =
        std::ranges::find_if(_items, [&](const auto& item) { return item.reel() == reel && item.row() == row; });
    return found == _items.end() ? nullptr : &*found;
}

void LockedFreeSpinComponent::addItem(int reel, int row) {
    const bool isOnGrid = reel >= 0 && reel < _settings.reelCount && row >= 0 && row < _settings.rowCount;
    // Cells off the grid and cells already locked are passed over. startSpin() relies on this, as
    // it offers every locked cell again on each spin.
    if (!isOnGrid || itemAt(reel, row)) return;
    _overlay->showDisplay(reel, row, _items.emplace_back(_textureGroup, reel, row).getDisplay());
}

void LockedFreeSpinComponent::initLockedWilds(const Cells& lockedWildPositions) {
    for (const auto& [reel, row] : lockedWildPositions) addItem(reel, row);
}

void LockedFreeSpinComponent::startSpin() {
    for (int reel = 0; reel < _settings.reelCount; ++reel) {
        for (int row = 0; row < _settings.rowCount; ++row) {
            if (_spinResult.isLockedSymbol(reel, row)) addItem(reel, row);
        }
    }
    // The special look belongs to one spin, so it is taken back here and earned again as the reels
    // stop.
    for (LockedWildItem& item : _items) item.setSpecial(false);
}

bool LockedFreeSpinComponent::showsTrigger(int reel, int row) const {
    const int symbol = _spinResult.getSymbolId(reel, row, SpinResultComponent::STATE_MYSTERY_REPLACED);
    return symbol == MachineSymbolData::SRV_ID_SPECIAL || symbol == MachineSymbolData::SRV_ID_SCATTER;
}

void LockedFreeSpinComponent::reelSpinComplete(MachineReel& reel) {
    // A trigger counts only in an unbroken run from the first reel.
    for (int earlier = 0; earlier < reel.getId(); ++earlier) {
        int row = 0;
        while (row < _settings.rowCount && !showsTrigger(earlier, row)) ++row;
        // The search ran past the last row, so this reel broke the run.
        if (row == _settings.rowCount) return;
    }
    for (LockedWildItem& item : _items) {
        if (item.reel() == reel.getId() && showsTrigger(item.reel(), item.row())) item.setSpecial(true);
    }
}

void LockedFreeSpinComponent::clear() {
    _items.clear();
    _overlay->clear();
}

void LockedFreeSpinComponent::tick(double dt) {
    for (LockedWildItem& item : _items) item.tick(dt);
}

void LockedFreeSpinComponent::hide() {
    // Only the overlay as a whole is switched, so a cell hidden with hideAt() is still hidden
    // after show().
    _overlay->getDisplay()->setVisible(false);
}

void LockedFreeSpinComponent::show() {
    _overlay->getDisplay()->setVisible(true);
}

void LockedFreeSpinComponent::hidePrizeReelLockedSymbols() {
    // Reels count from 0, so with five reels the prize reel is number 4.
    for (int row = 0; row < _settings.rowCount; ++row) hideAt(_settings.reelCount - 1, row, false);
}

std::shared_ptr<FrameMovie2d> LockedFreeSpinComponent::getLockedWinMovie(int reelId, int rowId) const {
    const LockedWildItem* const item = itemAt(reelId, rowId);
    // The caller gets null if the cell holds no lock or the texture group has no such frames;
    // otherwise each call makes a new movie.
    if (!item) return nullptr;
    const auto frames =
        _textureGroup.getFrameMovie(item->isSpecial() ? "SymbolSpecialLockedWildWin" : "SymbolLockedWildWin");
    if (!frames) return nullptr;
    const auto movie = create<FrameMovie2d>(frames);
    movie->setFrameCallback(0, movie.get(), &FrameMovie2d::nextFrame);
    return movie;
}

void LockedFreeSpinComponent::showAll() {
    for (const LockedWildItem& item : _items) item.getDisplay()->setVisible(true);
}

void LockedFreeSpinComponent::showAt(int reel, int row) {
    if (const LockedWildItem* item = itemAt(reel, row)) item->getDisplay()->setVisible(true);
}

void LockedFreeSpinComponent::hideAt(int reel, int row, bool /*hideBg*/,
                                     const std::shared_ptr<Display2d>& /*display*/) {
    if (const LockedWildItem* item = itemAt(reel, row)) item->getDisplay()->setVisible(false);
}

}  // namespace machine::component::lockedfreespin
