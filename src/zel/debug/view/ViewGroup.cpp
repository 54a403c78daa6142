/*
 * Lays out controls in grid cells, mirrored if asked, and covers them in edit mode. Items and edit
 * mode outlast the display, so a group can be hidden and shown again. Both createDisplay() and
 * setEditMode() end in showEditMode(), which brings the overlay in line with the flag, whichever
 * came first.
 */
#include "zel/debug/view/ViewGroup.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/window/PointerEvent.h"
#include "zel/debug/view/Look.h"
#include "zel/debug/view/ViewItem.h"

namespace zel::debug::view {

using platform::drawing::Shape;

ViewGroup::~ViewGroup() = default;

void ViewGroup::addItem(std::shared_ptr<ViewItem> item, int x, int y) {
    // The group grows to the furthest edge: an item 3 wide at x = 4 makes it at least 7 wide.
    _width = std::max(_width, x + item->getWidth());
    _height = std::max(_height, y + item->getHeight());
    _items.push_back({std::move(item), x, y});
}

void ViewGroup::createDisplay(DebugView& view, bool flipH, bool flipV) {
    if (_display) return;
    _display = base::create<platform::drawing::DisplayContainer>();
    for (const auto& [item, x, y] : _items) {
        item->createDisplay(view, flipH, flipV);
        const auto display = item->getDisplay();
        if (!display) continue;
        // Mirrored, an item 3 wide at x = 2 in a group 10 wide goes to cell 10 - 3 - 2 = 5, which
        // is 175 units.
        display->x = (flipH ? _width - item->getWidth() - x : x) * look::GRID;
        display->y = (flipV ? _height - item->getHeight() - y : y) * look::GRID;
        _display->addChild(display);
    }
    showEditMode();
}

void ViewGroup::destroyDisplay() {
    for (const ItemWrapper& wrapper : _items) wrapper.item->destroyDisplay();
    _display = nullptr;
    _editBacking = nullptr;
    _editCover = nullptr;
}

void ViewGroup::setEditMode(double gridSize, bool isOn) {
    // The grid size is taken over only when the mode changes.
    if (isOn == _isEdited) return;
    _isEdited = isOn;
    _gridSize = gridSize;
    showEditMode();
}

void ViewGroup::showEditMode() {
    // The backing's existence tells whether the overlay is up, so a repeated call adds nothing
    // twice.
    if (!_display || _isEdited == (_editBacking != nullptr)) return;
    if (!_isEdited) {
        _display->removeChild(*_editBacking);
        _display->removeChild(*_editCover);
        _editBacking = nullptr;
        _editCover = nullptr;
        return;
    }
    const base::geom::Rectangle area{0, 0, _width * _gridSize, _height * _gridSize};
    _editBacking = base::create<Shape>();
    look::drawBox(*_editBacking, area, look::WHITE, 0.2);
    _display->addChildAt(_editBacking, 0);
    _editCover = base::create<Shape>();
    look::drawBox(*_editCover, area, look::WHITE, 0);
    _editCover->signalPointer.add(this, &ViewGroup::pressedH);
    // Added last, above all controls, so that presses reach it and not them.
    _display->addChild(_editCover);
}

void ViewGroup::setSelected(bool isSelected) {
    // Doubles the backing's alpha of 0.2 to 0.4. Outside edit mode there is no backing, and the
    // selection isn't remembered.
    if (_editBacking) _editBacking->colorTransform.alphaMultiplier = isSelected ? 2 : 1;
}

void ViewGroup::pressedH(const platform::window::PointerEvent& event) {
    if (event.kind == platform::window::PointerEvent::DOWN) signalSelected.dispatch(*this);
}

}  // namespace zel::debug::view
