/*
 * Builds three groups of cells under one container and fills a cell with either its own quad or a
 * guest display. Cells are numbered through the groups from the top down, so with 1 above and 3
 * rows, cell 1 is the first row of the window. Clip and tint are set on the groups, which stay
 * when updateVisibleSymbolCount() replaces the cells.
 */
#include "machine/MachineReelLayer.h"

#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace machine {

MachineReelLayer::MachineReelLayer(const Clip& clip, int above, int rows, int below) {
    for (const auto& group : {_topContainer, _middleContainer, _bottomContainer}) _container->addChild(group);
    applyScissorRectangle(clip);
    updateVisibleSymbolCount(above, rows, below);
}

void MachineReelLayer::updateVisibleSymbolCount(int above, int rows, int below) {
    _cells.clear();
    const auto fill = [this](Container2d& group, int count) {
        group.removeChildren();
        for (int i = 0; i < count; ++i) {
            const Cell& cell = _cells.emplace_back(Cell{create<Container2d>(), create<Quad2d>(0, 0)});
            cell.quad->setVisible(false);
            cell.container->addChild(cell.quad);
            group.addChild(cell.container);
        }
    };
    fill(*_topContainer, above);
    fill(*_middleContainer, rows);
    fill(*_bottomContainer, below);
}

void MachineReelLayer::show(int cell, const std::shared_ptr<CoreTexture>& picture, Point place, int symbolId) {
    if (!picture) return empty(cell);
    dismissGuest(_cells[cell]);
    Quad2d& quad = *_cells[cell].quad;
    // Size and pivot belong to the texture, so they are set again only when it changes; otherwise
    // the quad just moves.
    if (quad.getTexture() != picture) {
        const auto& source = *picture->getSource();
        quad.setTexture(picture);
        quad.setBaseDimensions(source.getWidth(), source.getHeight());
        quad.setPivot(source.getPivotX(), source.getPivotY());
        quad.setId(symbolId == NO_SYMBOL ? std::string() : std::to_string(symbolId));
    }
    quad.setPosition(place.x, place.y);
    quad.setVisible(true);
}

void MachineReelLayer::show(int cell, const std::shared_ptr<Display2d>& guest, Point place) {
    guest->setPosition(place.x, place.y);
    // A guest already in this cell stays attached and only moves; empty() would take it out first.
    if (_cells[cell].container->contains(*guest)) return;
    empty(cell);
    _cells[cell].container->addChild(guest);
}

void MachineReelLayer::empty(int cell) {
    dismissGuest(_cells[cell]);
    _cells[cell].quad->setVisible(false);
}

void MachineReelLayer::dismissGuest(Cell& cell) {
    // The quad is the first child, so a second one is the guest.
    if (cell.container->getChildCount() > 1) cell.container->removeChild(*cell.container->getChildren().back());
}

void MachineReelLayer::setCellVisible(int cell, bool visible) {
    // Acts on the container, so a later show() or empty() doesn't bring a hidden cell back. An
    // index out of range is ignored here; those two need a valid one.
    if (cell >= 0 && cell < std::ssize(_cells)) _cells[cell].container->setVisible(visible);
}

void MachineReelLayer::showAllCells() {
    for (const Cell& cell : _cells) cell.container->setVisible(true);
}

void MachineReelLayer::applyScissorRectangle(const Clip& clip) {
    for (Container2d* group : groups()) group->setScissorRectangle(clip);
}

void MachineReelLayer::applyDarken(bool value) {
    constexpr std::uint32_t DARKENED = 0x999999;
    for (Container2d* group : groups()) value ? group->setRgb(DARKENED) : group->resetColor();
}

}  // namespace machine
