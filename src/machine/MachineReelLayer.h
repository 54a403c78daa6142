#pragma once
#include "machine/Forward.h"

namespace machine {

// One layer of a reel: a cell for each symbol above, in and below the window, from the top down. The three groups are
// clipped apart, so that the symbols of a reel at rest may overhang the window.
class MachineReelLayer {
public:
    using Clip = std::optional<Rectangle>;

    static constexpr int NO_SYMBOL = -1;

    MachineReelLayer(const Clip& clip, int above, int rows, int below);

    const std::shared_ptr<Container2d>& container() const { return _container; }
    void updateVisibleSymbolCount(int above, int rows, int below);  // new, empty cells

    // A cell shows one thing at a time. A picture takes the symbol's id as its own.
    void show(int cell, const std::shared_ptr<CoreTexture>& picture, Point place, int symbolId = NO_SYMBOL);
    void show(int cell, const std::shared_ptr<Display2d>& guest, Point place);
    void empty(int cell);
    void setCellVisible(int cell, bool visible);  // whatever passes through it
    void showAllCells();

    void applyScissorRectangle(const Clip& clip);
    void clipWindow(const Clip& clip) { _middleContainer->setScissorRectangle(clip); }
    void raise(bool window) { _container->raiseChild(window ? _middleContainer : _bottomContainer); }
    void applyDarken(bool value);

private:
    struct Cell {
        std::shared_ptr<Container2d> container;
        std::shared_ptr<Quad2d> quad;  // its first child
    };

    std::array<Container2d*, 3> groups() const {
        return {_topContainer.get(), _middleContainer.get(), _bottomContainer.get()};
    }
    static void dismissGuest(Cell& cell);

    const std::shared_ptr<Container2d> _container = create<Container2d>();
    const std::shared_ptr<Container2d> _topContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _middleContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _bottomContainer = create<Container2d>();
    std::vector<Cell> _cells;
};

}  // namespace machine
