// A reel's picture: its layers, their clipping, and what each cell shows.
#include "machine/MachineReel.h"
#include "machine/MachineReelLayer.h"
#include "machine/MysteryMovies.h"
#include "machine/ReelBackground.h"
#include "machine/settings/MachineSettings.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace machine {

namespace {

// The window, open towards the edges at which symbols are not cut.
std::optional<Rectangle> windowClip(const MachineSettings& settings, bool cutsTop, bool cutsBottom) {
    // Sideways the clip reaches 1000 to either side, and an open edge lies 2000 beyond the
    // window's top. With a top of -150 and a height of 300, cutting only the top gives -150 to
    // 1850, and cutting only the bottom gives -2150 to 150.
    constexpr double FAR = 2000;
    if (!cutsTop && !cutsBottom) return std::nullopt;
    const double top = settings.getSymbolY(0);
    return Rectangle::between(-FAR / 2, cutsTop ? top : top - FAR, FAR / 2,
                              top + (cutsBottom ? settings.getReelHeight() : FAR));
}

}  // namespace

// Called by the constructor, once the number of cells below the window is known. A reel with id -1
// gets no clip on its own layers, but its reflection is cut at both edges like any other.
void MachineReel::buildLayers() {
    const MachineSettings& settings = _machineSettings;
    if (_id != -1) _scissorRect = windowClip(settings, settings.useSymbolTopHack, settings.useSymbolBottomHack);
    const auto makeLayer = [&](const MachineReelLayer::Clip& clip) {
        return std::make_unique<MachineReelLayer>(clip, topCount(), settings.rowCount, _botVisibleSymbolCount);
    };
    _baseLayer = makeLayer(_scissorRect);
    _priorityLayer = makeLayer(_scissorRect);
    _backgroundReelLayer = makeLayer(_scissorRect);
    _reflectionLayer = makeLayer(windowClip(settings, true, true));
    _background = std::make_unique<ReelBackground>(settings.symbolHeight);
    _background->container()->setScissorRectangle(_scissorRect);
}

// The layers and the background are addressed with the same cell numbers, so they must change size
// together whenever the number of cells outside the window does.
void MachineReel::resizeLayers() {
    for (auto* layer : {_baseLayer.get(), _priorityLayer.get(), _backgroundReelLayer.get(), _reflectionLayer.get()}) {
        layer->updateVisibleSymbolCount(topCount(), _machineSettings.rowCount, _botVisibleSymbolCount);
    }
    _background->build(cellCount());
}

// The layers that follow _scissorRect and the overlay at rest. The reflection is left out because
// it keeps the clip it was made with.
std::array<MachineReelLayer*, 3> MachineReel::clippedLayers() const {
    return {_baseLayer.get(), _priorityLayer.get(), _backgroundReelLayer.get()};
}

const MachineReel::Display& MachineReel::getDisplay() const {
    return _baseLayer->container();
}

const MachineReel::Display& MachineReel::getSideDisplay() const {
    return _priorityLayer->container();
}

const MachineReel::Display& MachineReel::getBackgroundReelDisplay() const {
    return _backgroundReelLayer->container();
}

const MachineReel::Display& MachineReel::getReflectionDisplay() const {
    return _reflectionLayer->container();
}

const MachineReel::Display& MachineReel::getBgDisplay() const {
    return _background->container();
}

// `lag` is how many symbols the reel has swung back.
void MachineReel::showCells(int lag) {
    const MachineSettings& settings = _machineSettings;
    const double pitch = settings.symbolHeight + settings.symbolGap;
    const double fraction = _position - std::floor(_position);
    // The place of cell 0, chosen so that the rows lie centred around 0 at rest. With 3 rows, a
    // topCount() of 2 and a pitch of 100 it is -300, which puts row 0, in cell 2, at -100 and row
    // 2 at 100. A fraction of 0.5 moves everything down by 50.
    const double topY = (fraction - (settings.rowCount - 1) / 2.0 - topCount()) * pitch;
    const bool coversMysteries = _mysteryMovies && settings.animateReelSymbolDuringSpin && _state == STATE_SPINNING;
    if (_mysteryMovies) _mysteryMovies->follow(fraction);

    // Stands in for cells that the queue doesn't reach, so that they are emptied instead of
    // keeping their old picture.
    const Entry nothing;
    for (int cell = 0; cell < cellCount(); ++cell) {
        // Cells count from the top, the queue from the bottom. With 6 cells and 9 entries, cell 0
        // shows entry 8 and cell 5 entry 3; a lag of 1 shows entry 2 in cell 5, which is what the
        // entries of BACK_BUFFER are for.
        const int index = queueLength() - 1 - cell - lag;
        const Entry& entry = hasEntry(index) ? _queue[index] : nothing;
        const Point place{_reelMovementOffsetX, topY + cell * pitch};
        showEntry(cell, entry, place);
        if (coversMysteries && entry.symbol && entry.symbol->getId() == settings.animateReellSymbolId) {
            // The movies count cells from the bottom: the lowest is 1, the topmost cellCount().
            _mysteryMovies->cover(cellCount() - cell, place);
        }
    }
    _background->moveTo(topY);
}

// Wild symbols are never treated as overhanging, even if the settings list them.
bool MachineReel::overhangsSideways(const Entry& entry) const {
    return _sideHackActive && entry.symbol && entry.symbol->getId() != MachineSymbolData::SRV_ID_WILD &&
           _machineSettings.useSymbolSideHackDictionary.contains(entry.symbol->getId());
}

// A symbol that may overhang sideways lies over its neighbours if it is wider than a cell, and else under them.
void MachineReel::showEntry(int cell, const Entry& entry, Point place) {
    MachineReelLayer* home = _baseLayer.get();
    std::shared_ptr<Display2d> guest = entry.replacement;
    if (overhangsSideways(entry)) {
        const auto* quad = dynamic_cast<const Quad2d*>(guest.get());
        // The width decides the layer, and it is read only from a quad. Any other replacement is
        // dropped here in favour of the symbol's own picture.
        if (!quad) guest = nullptr;
        const double width =
            quad ? quad->getWidth() * quad->getScaleX() : entry.symbol->getStatic()->getSource()->getWidth();
        home = width > _machineSettings.symbolWidth ? _priorityLayer.get() : _backgroundReelLayer.get();
    }

    // Cells keep their picture from one call to the next, so the layers that don't hold the symbol
    // must be emptied. The background layer shows the entry's tile instead, unless it is itself
    // the symbol's home.
    for (MachineReelLayer* layer : clippedLayers()) {
        if (layer != home) {
            layer == _backgroundReelLayer.get() ? layer->show(cell, entry.tile, place) : layer->empty(cell);
        } else if (entry.isHidden || !(guest || entry.symbol)) {
            layer->empty(cell);
        } else if (guest) {
            layer->show(cell, guest, place);
        } else {
            layer->show(cell, entry.symbol->getStatic(), place, entry.symbol->getId());
        }
    }
}

void MachineReel::setSideHackActive(bool value) {
    _sideHackActive = value;
    // Before the queue is filled there is nothing to place; the flag then takes effect with the
    // first update.
    if (!_queue.empty()) updateSymbolPosition();
}

// At rest the symbols in the window may overhang it; on the move they are cut.
void MachineReel::setSymbolOverlayHack(bool showOverlay) {
    // Where the settings name such symbols, the one in the lowest row decides whether the window
    // is raised, and this is decided anew on each call as the symbols move.
    if (const auto& overhanging = _machineSettings.bottomHackSymbols) {
        const MachineSymbol* lowest = symbolAt(_machineSettings.rowCount - 1);
        const bool isWindowOnTop = lowest && std::ranges::count(*overhanging, lowest->getId()) > 0;
        _baseLayer->raise(isWindowOnTop);
        _priorityLayer->raise(isWindowOnTop);
    }
    for (MachineReelLayer* layer : clippedLayers()) layer->clipWindow(showOverlay ? std::nullopt : _scissorRect);
}

void MachineReel::applyScissor(const std::optional<Rectangle>& rectangle) {
    _scissorRect = rectangle;
    for (MachineReelLayer* layer : clippedLayers()) layer->applyScissorRectangle(rectangle);
    _background->container()->setScissorRectangle(rectangle);
}

void MachineReel::removeHacks() {
    // Saved only if there is a clip, so calling this twice doesn't overwrite the saved one with
    // nothing.
    if (_scissorRect) _prevScissorRect = _scissorRect;
    applyScissor(std::nullopt);
}

// Belongs after removeHacks(), since with nothing saved it would lift the clip. It leaves the
// window as for a reel at rest; a moving reel cuts it again on its next tick.
void MachineReel::restoreHacks() {
    applyScissor(_prevScissorRect);
    setSymbolOverlayHack(true);
}

void MachineReel::setBackground(Texture bgATexture, Texture bgBTexture) {
    _background->setTextures(std::move(bgATexture), std::move(bgBTexture));
    // Building comes after the textures and before the update, which moves the new cells to where
    // the symbols are.
    _background->build(cellCount());
    if (!_queue.empty()) updateSymbolPosition();
}

void MachineReel::startBackgroundFade(double ratio, double time) {
    _background->fadeTo(ratio, time);
}

void MachineReel::hideRow(int rowIndex, bool hideBg) {
    // Row 0 is the first cell below those above the window. This hides the cell and not the
    // symbol, so whatever scrolls into it stays hidden until showRow() or showAllRows().
    _baseLayer->setCellVisible(topCount() + rowIndex, false);
    _priorityLayer->setCellVisible(topCount() + rowIndex, false);
    if (hideBg) _background->setCellVisible(topCount() + rowIndex, false);
}

void MachineReel::showRow(int rowIndex) {
    _baseLayer->setCellVisible(topCount() + rowIndex, true);
    _priorityLayer->setCellVisible(topCount() + rowIndex, true);
    _background->setCellVisible(topCount() + rowIndex, true);
}

void MachineReel::showAllRows() {
    _baseLayer->showAllCells();
    _priorityLayer->showAllCells();
    _background->showAllCells();
}

void MachineReel::applyDarken(bool value) {
    for (auto* layer : {_baseLayer.get(), _priorityLayer.get(), _reflectionLayer.get()}) layer->applyDarken(value);
}

void MachineReel::createMysteryMovies() {
    const FrameMovie2d::Record record = _textureGroup ? _textureGroup->getFrameMovie("FilmStart") : nullptr;
    // Made at most once. Without a texture group or the movie the pointer stays null, and every
    // use of it checks for that.
    if (_mysteryMovies || !record) return;
    _mysteryMovies = std::make_unique<MysteryMovies>(record, cellCount(), *getDisplay());
}

void MachineReel::createStartMysterySymbols() {
    if (!_mysteryMovies) return;
    for (int row = 0; row < _machineSettings.rowCount; ++row) {
        const MachineSymbol* symbol = symbolAt(row);
        if (symbol && symbol->getId() == _machineSettings.animateReellSymbolId) {
            replaceDisplay(row, _mysteryMovies->createStill());
        }
    }
}

void MachineReel::finishMysterySymbols() {
    if (_mysteryMovies) _mysteryMovies->finish();
}

// comeToRest() doesn't touch _state, so a reel that already stands still counts as spinning for
// showCells(), and its mystery symbols may stay covered until this call.
void MachineReel::allReelStopped() {
    if (_mysteryMovies) _mysteryMovies->hide();
    _state = STATE_STOPPED;
}

}  // namespace machine
