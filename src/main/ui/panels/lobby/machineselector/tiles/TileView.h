/*
 * Presents a list of machines and adverts as pages that the lobby can scroll. The order of calls
 * matters: setFilteredList() only stores the list, show() builds tiles from it, and
 * fillPagesWithMachines() makes them visible. While scrolling, the outer slots can be given other
 * pages on their own, and the strips follow one scroll position. One list owns the tiles and a
 * second one points to those of playable machines, so both are filled and emptied together.
 */
#pragma once
#include "main/data/CrossPromoMachineThemeData.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/lobby/machineselector/ILobbyView.h"
#include "main/ui/panels/lobby/machineselector/tiles/IPlayableLobbyItem.h"
#include "theme/factories/IThemeViewFactory.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// The tiles, in two rows of four a page. However many there are, only three pages stand in the display tree; turning
// one moves tiles between these three slots, and makes nothing new.
class TileView : public UIBox, public ILobbyView {
public:
    static constexpr int NUM_ROWS = 2;
    // Must be a multiple of NUM_ROWS: 9 items in 2 rows would give 4 to a row and put the last
    // cell in a third row that isn't there.
    static constexpr int NUM_OF_ITEMS_ON_PAGE = 8;
    static constexpr double ITEM_GAP_X = 13;
    static constexpr double ITEM_GAP_Y = 60;

    TileView(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
             theme::factories::IThemeViewFactory& views, const MachinesModel& machines)
        : _textureGroup(std::move(textureGroup)), _theme(theme), _views(views), _machines(machines) {}

    void setFilteredList(MachineList list) override { _filteredList = std::move(list); }
    void show() override;
    void tick(double dt) override;
    void resize(double width) override;
    void destroy() override;

    int getNumberOfPages() const override;
    void fillPagesWithMachines(int currentPage) override;
    // Touches the front slot alone. A destination below 1 or past the last page leaves it empty.
    void warpLeftPage(int destinationPage) override { fill(_slots.front(), destinationPage); }
    void warpRightPage(int destinationPage) override { fill(_slots.back(), destinationPage); }
    double getScrollPosition() const override { return _scrollPosition; }
    void updateMachineBoxPosition(double position) override;
    double clampedPosition(double position) const override;
    void setResting(bool resting) override;

    std::optional<Point> getMachinePosition(int machineId) const override;
    void triggerBurst(int machineId) override;
    void machineUnlocked(const std::string& machineIdName) override;
    void jackpotActivated(const Jackpot& jackpot) override;
    void jackpotUpdated(const Jackpot& jackpot) override;
    void jackpotDeactivated(const Jackpot& jackpot) override;

    const std::vector<std::shared_ptr<ILobbyItem>>& getItemList() const { return _itemList; }

protected:
    void setUp() override;

private:
    struct Grid {
        std::shared_ptr<UIVBox> box;
        std::array<std::shared_ptr<UIHBox>, NUM_ROWS> rows;
    };
    struct Slot {
        Grid tiles;
        Grid badges;  // over them
    };

    void addMachine(const std::shared_ptr<PlayableMachineThemeData>& machine);
    void addCrossPromo(const std::shared_ptr<data::CrossPromoMachineThemeData>& advert);
    void append(std::shared_ptr<ILobbyItem> item);
    void handOutNextUnlockLevel();
    void fill(const Slot& slot, int page);
    void itemClickedH(const IPlayableLobbyItem& tile);
    void crossPromoClickedH(const std::shared_ptr<data::CrossPromoMachineThemeData>& advert) const;
    IPlayableLobbyItem* findTile(int machineId) const;
    std::vector<IPlayableLobbyItem*> tilesOf(const std::string& machineIdName) const;

    // Shared with the tiles and emptied in destroy().
    const std::shared_ptr<TextureGroup> _textureGroup;
    // These three references are not owned and must outlive the view.
    const IThemeHelper& _theme;
    theme::factories::IThemeViewFactory& _views;
    const MachinesModel& _machines;

    MachineList _filteredList;
    // Owns the tiles in page order: the index divided by 8 gives the page, counted from 0.
    std::vector<std::shared_ptr<ILobbyItem>> _itemList;
    // Plain pointers, valid only as long as _itemList holds the tiles.
    std::vector<IPlayableLobbyItem*> _playables;  // among them
    const std::shared_ptr<UIHBox> _strip = create<UIHBox>();
    const std::shared_ptr<UIHBox> _badgeStrip = create<UIHBox>();
    // Previous, current and next page, from left to right, after fillPagesWithMachines().
    std::array<Slot, 3> _slots;
    // Counted in slots, so 1 means the middle one is at rest in view.
    double _scrollPosition = 1;
    bool _clicked = false;  // a machine is opening: until the next show()
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
