/*
 * Turns the filtered list into tiles and deals them out to three page slots. show() makes and
 * sizes the tiles, fillPagesWithMachines() puts those of the current page and its neighbours into
 * rows, and updateMachineBoxPosition() slides the strips. Tiles and badges go through the same
 * steps in two parallel strips, so that a badge stays exactly over its tile. Clicks come back
 * through each tile's signal, and calls about a machine are passed on to the tiles that show it.
 */
#include "main/ui/panels/lobby/machineselector/tiles/TileView.h"

#include "main/Core.h"
#include "main/ads/CrossPromoInfoDialog.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserData.h"
#include "main/ui/panels/lobby/LobbyRoom.h"
#include "main/ui/panels/lobby/machineselector/tiles/CrossPromoTileItem.h"
#include "platform/web/Browser.h"

namespace client::ui::panels::lobby::machineselector::tiles {

namespace {

// A cell is 160 + 13 = 173 wide and 79 + 60 = 139 high.
constexpr double CELL_WIDTH = ILobbyItem::ITEM_WIDTH + TileView::ITEM_GAP_X;
constexpr double CELL_HEIGHT = ILobbyItem::ITEM_HEIGHT + TileView::ITEM_GAP_Y;
constexpr double STRIP_LIFT = 13;
constexpr double CLAMP_MARGIN = 0.3;
constexpr std::size_t TILES_IN_ROW = TileView::NUM_OF_ITEMS_ON_PAGE / TileView::NUM_ROWS;

}  // namespace

void TileView::setUp() {
    for (Slot& slot : _slots) {
        // Each slot adds one box to either strip, in the order of _slots, so the front slot is the
        // left page in both.
        for (const auto& [grid, strip] : {std::pair(&slot.tiles, _strip), std::pair(&slot.badges, _badgeStrip)}) {
            grid->box = create<UIVBox>();
            for (auto& row : grid->rows) grid->box->addChild(row = create<UIHBox>());
            strip->addChild(grid->box);
        }
    }
    // The badges' strip is added second and so lies over the tiles.
    for (const auto& strip : {_strip, _badgeStrip}) {
        strip->setIgnoreSize();
        addChild(strip);
    }
    resize(Core::screenWidth);
}

void TileView::resize(double width) {
    for (const Slot& slot : _slots) {
        for (const Grid* grid : {&slot.tiles, &slot.badges}) {
            grid->box->setFixedWidth(width);
            grid->box->setGap(LobbyRoom::betweenRows());
        }
    }
    // The offset is measured in Core::screenWidth while the boxes take the given width, so the two
    // must agree for the pages to line up.
    updateMachineBoxPosition(_scrollPosition);
}

void TileView::show() {
    // Clears the tiles of an earlier call, so show() may be repeated with a new list. The slots
    // stay empty until fillPagesWithMachines().
    destroy();
    _clicked = false;
    for (const auto& entry : _filteredList) {
        if (const auto machine = std::dynamic_pointer_cast<PlayableMachineThemeData>(entry)) addMachine(machine);
        if (const auto advert = std::dynamic_pointer_cast<data::CrossPromoMachineThemeData>(entry)) {
            addCrossPromo(advert);
        }
    }
    handOutNextUnlockLevel();
}

void TileView::destroy() {
    // The rows let go of the tiles first, then the raw pointers are dropped, and only then do the
    // tiles go. The textures are cleared last, when no tile of this view is left to draw them.
    for (const Slot& slot : _slots) fill(slot, 0);
    _playables.clear();
    for (const auto& item : std::exchange(_itemList, {})) item->destroy();
    _textureGroup->clear();
}

void TileView::addMachine(const std::shared_ptr<PlayableMachineThemeData>& machine) {
    const auto tile = _views.createPlayableTileItem(machine, _textureGroup);
    // Such a tile enters neither list, so it leaves no gap in the grid, and init() is never called
    // on it.
    if (!tile->isValid()) {
        return Log::debug(this, "tile view lobby texture not found for : " + machine->getMachineName());
    }
    // Captures a plain pointer, because a shared one held by the tile's own signal would keep the
    // tile alive for ever.
    tile->signalClicked.add(this, [this, clicked = tile.get()] { itemClickedH(*clicked); });
    _playables.push_back(tile.get());
    append(tile);
}

void TileView::addCrossPromo(const std::shared_ptr<data::CrossPromoMachineThemeData>& advert) {
    const auto tile = create<CrossPromoTileItem>(advert, _textureGroup, _theme);
    if (!tile->isValid()) return;
    tile->signalClicked.add(this, [this, advert] { crossPromoClickedH(advert); });
    append(tile);
}

void TileView::append(std::shared_ptr<ILobbyItem> item) {
    // Both callers have checked isValid(), as init() requires.
    item->init();
    item->getUI()->setFixedSize(CELL_WIDTH, CELL_HEIGHT);
    if (const auto badges = item->getBadges()) badges->setFixedSize(CELL_WIDTH, CELL_HEIGHT);
    _itemList.push_back(std::move(item));
}

void TileView::handOutNextUnlockLevel() {
    const double level = std::max(Core::userData->getPlayerData().getLevel()->get(), 0.0);
    // Looks for the lowest lock above the player's level, among all playable machines and not just
    // the filtered ones. At level 12, locks of 5, 20 and 15 give first 20, then 15. Nothing is
    // handed out once no lock lies above the level.
    std::optional<double> next;
    for (const auto& machine : _machines.playableMachineThemeDatas()) {
        const double lock = machine->getLockLevel();
        if (lock > level) next = std::min(lock, next.value_or(lock));
    }
    if (!next) return;
    for (IPlayableLobbyItem* tile : _playables) tile->setNextUnlockLevel(*next);
}

int TileView::getNumberOfPages() const {
    // Rounds up: 9 tiles give (9 + 7) / 8 = 2 pages, 8 give 1, and none give 0.
    return (static_cast<int>(_itemList.size()) + NUM_OF_ITEMS_ON_PAGE - 1) / NUM_OF_ITEMS_ON_PAGE;
}

void TileView::fillPagesWithMachines(int currentPage) {
    // All slots are emptied before any is filled, since on a turn from page 2 to 3 the tiles of
    // page 2 move from the middle slot to the front one and must have left their old rows.
    for (const Slot& slot : _slots) fill(slot, 0);
    // For page 1 the slots get pages 0, 1 and 2, and page 0 leaves the front one empty.
    int page = currentPage - 1;
    for (const Slot& slot : _slots) fill(slot, page++);
}

// A page that there isn't leaves the slot empty. Spacers keep the tiles of a short last one in their cells.
void TileView::fill(const Slot& slot, int page) {
    for (const Grid* grid : {&slot.tiles, &slot.badges}) {
        for (const auto& row : grid->rows) row->removeChildren();
    }
    if (page < 1 || page > getNumberOfPages()) return;
    // Page 3 starts at item 16; its cells 0 to 3 go to the upper row and 4 to 7 to the lower.
    const auto first = static_cast<std::size_t>(NUM_OF_ITEMS_ON_PAGE * (page - 1));
    for (std::size_t cell = 0; cell < NUM_OF_ITEMS_ON_PAGE; ++cell) {
        const std::size_t row = cell / TILES_IN_ROW;
        const ILobbyItem* const item = first + cell < _itemList.size() ? _itemList[first + cell].get() : nullptr;
        const auto add = [&](const Grid& grid, std::shared_ptr<UIObject> object) {
            // An item without badges gets a spacer too, or the badges after it would slide over
            // the wrong tiles.
            grid.rows[row]->addChild(object ? std::move(object) : create<UISpacer>(CELL_WIDTH, CELL_HEIGHT));
        };
        add(slot.tiles, item ? item->getUI() : nullptr);
        add(slot.badges, item ? item->getBadges() : nullptr);
    }
}

void TileView::updateMachineBoxPosition(double position) {
    _scrollPosition = position;
    // Position 0 shows the front slot, 1 the middle and 2 the back. At 0.75 the front and middle
    // are both in view, the strips are shifted by a quarter of the screen, and the back slot is
    // hidden.
    for (const auto grid : {&Slot::tiles, &Slot::badges}) {
        (_slots.front().*grid).box->setVisible(position < 1);
        (_slots.back().*grid).box->setVisible(position > 1);
    }
    for (const auto& strip : {_strip, _badgeStrip}) strip->setOffset((1 - position) * Core::screenWidth, -STRIP_LIFT);
    _strip->getContainer()->invalidateFlattenParents();
}

double TileView::clampedPosition(double position) const {
    // Allows a little overshoot at both ends: 3 pages give -0.3 to 3.3, and an empty grid counts
    // as one page.
    return std::clamp(position, -CLAMP_MARGIN, std::max(getNumberOfPages(), 1) + CLAMP_MARGIN);
}

void TileView::setResting(bool resting) {
    // Only the tiles are cached; the badges' strip is left out, so they can go on moving over a
    // resting page.
    resting ? _strip->getContainer()->flatten() : _strip->getContainer()->unflatten();
}

void TileView::tick(double dt) {
    // Tiles on pages outside the slots are ticked as well.
    for (const auto& item : _itemList) item->tick(dt);
}

void TileView::itemClickedH(const IPlayableLobbyItem& tile) {
    // The first click wins; later ones are dropped until show() resets the mark.
    if (std::exchange(_clicked, true)) return;
    const auto machine = tile.getThemeData();
    Log::debug(this, "itemClickedH", machine->getIdName());
    for (IPlayableLobbyItem* each : _playables) each->setArrowVisible(false);
    signalThemeSelected.dispatch(machine);
}

void TileView::crossPromoClickedH(const std::shared_ptr<data::CrossPromoMachineThemeData>& advert) const {
    using ads::CrossPromoInfoDialog;
    using platform::web::Browser;
    // Ignored while a machine is opening, but an advert does not set the mark itself, so it can be
    // clicked again.
    if (_clicked) return;
    // An advert without data for a dialog leads straight to its page.
    if (!advert->onClickDlg.isObject()) return Browser::openPage(advert->clickURL);
    const auto dialog = Dialog::open<CrossPromoInfoDialog>(Dialog::Turn::PRIORITY, advert, advert->onClickDlg,
                                                           CrossPromoInfoDialog::SOURCE_LOBBY);
    // The address is copied, so the handler does not depend on the advert.
    dialog->installBtnClickSignal.add(dialog.get(), [url = advert->clickURL] { Browser::openPage(url); });
}

IPlayableLobbyItem* TileView::findTile(int machineId) const {
    // Gives the first match, or null if no tile in the list shows the machine.
    const auto found =
        std::ranges::find(_playables, machineId, [](auto* tile) { return tile->getThemeData()->getId(); });
    return found == _playables.end() ? nullptr : *found;
}

std::vector<IPlayableLobbyItem*> TileView::tilesOf(const std::string& machineIdName) const {
    // Works on a copy, so _playables keeps its entries. A machine listed twice has both its tiles
    // told, and one without a tile gives an empty result.
    auto tiles = _playables;
    std::erase_if(tiles, [&](auto* tile) { return tile->getMachineId() != machineIdName; });
    return tiles;
}

std::optional<Point> TileView::getMachinePosition(int machineId) const {
    const IPlayableLobbyItem* tile = findTile(machineId);
    // A tile outside the three slots has no parent, and so no place on the screen.
    if (!tile || !tile->getUI()->getParent()) return std::nullopt;
    const Point corner = tile->getUI()->getContainerPosition();
    // The container's position is the cell's corner; half of 173 by 139 leads to its middle.
    return Point{corner.x + CELL_WIDTH / 2, corner.y + CELL_HEIGHT / 2};
}

void TileView::triggerBurst(int machineId) {
    if (IPlayableLobbyItem* tile = findTile(machineId)) tile->triggerBurst();
}

void TileView::machineUnlocked(const std::string& machineIdName) {
    for (IPlayableLobbyItem* tile : tilesOf(machineIdName)) tile->unlock();
}

void TileView::jackpotActivated(const Jackpot& jackpot) {
    for (IPlayableLobbyItem* tile : tilesOf(jackpot.machineId)) tile->jackpotActivated(jackpot);
}

void TileView::jackpotUpdated(const Jackpot& jackpot) {
    for (IPlayableLobbyItem* tile : tilesOf(jackpot.machineId)) tile->jackpotUpdated(jackpot);
}

void TileView::jackpotDeactivated(const Jackpot& jackpot) {
    for (IPlayableLobbyItem* tile : tilesOf(jackpot.machineId)) tile->jackpotDeactivated();
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
