/*
 * Shows a long list through a fixed set of views, bound to whichever entries are in sight.
 * setupGrid() brings the views and sizes the window; after that, updateScroll() does the layout
 * for changes of the list and of the position. It clamps the position, collects the entries that
 * are wanted, moves the views that already show one of them, and rebinds or hides the others. An
 * entry is told when a view takes it and when that view leaves it.
 */
#include "zel/ui/control/ScrollControl.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/layout/core/UIBox.h"
#include "zel/ui/control/ScrollItemData.h"
#include "zel/ui/control/ScrollItemView.h"

namespace zel::ui::control {

ScrollControl::ScrollControl() : _box(base::create<layout::core::UIBox>()) {}

ScrollControl::~ScrollControl() {
    dropViews();
}

// Entries may outlive the views that they were told of.
void ScrollControl::dropViews() {
    // The member is emptied before the entries are told, so one that calls back into the list
    // finds no views here.
    for (const ItemView& view : std::exchange(_views, {})) {
        if (const ItemData& item = view->getDataProvider()) item->removeItemView();
    }
}

double ScrollControl::lineSize() const {
    return _grid.isVertical ? _grid.height + _grid.gapV : _grid.width + _grid.gapH;
}

void ScrollControl::setupGrid(const Grid& grid, std::vector<ItemView> viewItems) {
    _grid = grid;
    updateSize();
    dropViews();
    _views = std::move(viewItems);
    for (const ItemView& view : _views) {
        if (const ItemData& item = view->getDataProvider()) item->setItemView(*view);
        _box->addChild(view->getUI());
    }
    // Nothing is laid out yet. The views get their entries at the next updateScroll(), which
    // setItems() and, by default, addItem() call.
    _position = 0;
}

void ScrollControl::updateSize() {
    const double columns = _grid.isVertical ? _grid.lineCount : _grid.viewCount;
    const double rows = _grid.isVertical ? _grid.viewCount : _grid.lineCount;
    // The gap after the last visible line is not part of the window.
    _box->setFixedSize((_grid.width + _grid.gapH) * columns - (_grid.isVertical ? 0 : _grid.gapH),
                       (_grid.height + _grid.gapV) * rows - (_grid.isVertical ? _grid.gapV : 0));
    // Lines that are partly scrolled out reach over the edge, so the clipping has to follow each
    // change of size.
    _box->getContainer()->setScissorRectangle(base::geom::Rectangle{0, 0, _box->getWidth(), _box->getHeight()});
}

void ScrollControl::addItem(ItemData item, int index, bool andUpdate) {
    const auto size = static_cast<int>(_items.size());
    // A negative index, or one past the end, appends.
    _items.insert(index < 0 || index > size ? _items.end() : _items.begin() + index, std::move(item));
    if (andUpdate) updateScroll();
}

void ScrollControl::removeItem(const ScrollItemData& item, bool andUpdate) {
    const auto at =
        std::find_if(_items.begin(), _items.end(), [&](const ItemData& held) { return held.get() == &item; });
    if (at != _items.end()) _items.erase(at);
    if (andUpdate) updateScroll();
}

void ScrollControl::setItems(std::vector<ItemData> items) {
    _items = std::move(items);
    updateScroll();
}

void ScrollControl::clear() {
    dropViews();
    _items.clear();
    _box->removeChildren();
    _position = 0;
}

double ScrollControl::getMaxScroll() const {
    // Seven entries, two to a line, fill 4 lines; with 2.5 lines in the window the list can scroll
    // to 1.5. A list shorter than the window stays at 0.
    const double lines = std::ceil(double(_items.size()) / _grid.lineCount);
    return std::max(0.0, lines - _grid.viewCount);
}

void ScrollControl::setScroll(double scroll) {
    _position = scroll;
    updateScroll();
}

void ScrollControl::place(const ScrollItemView& view, double along, int cross) const {
    layout::core::UIObject& ui = *view.getUI();
    if (_grid.isVertical) {
        ui.attachTop(along);
        ui.attachLeft(cross * (_grid.width + _grid.gapH));
    } else {
        ui.attachLeft(along);
        ui.attachTop(cross * (_grid.height + _grid.gapV));
    }
}

void ScrollControl::updateScroll() {
    _position = std::clamp(_position, 0.0, getMaxScroll());
    const double firstLine = std::floor(_position);
    // At position 2.3 with 3 entries to a line, the first visible line is 2 and its first entry is
    // number 6, counted from 0.
    const auto first = static_cast<std::size_t>(firstLine) * static_cast<std::size_t>(_grid.lineCount);

    // Until some view shows them. Both lists are taken away for the time: a view may change the list when it shows.
    std::vector<Wanted> wanted = std::exchange(_wanted, {});
    std::vector<ItemView> free = std::exchange(_free, {});
    // The first line starts at or before the window's edge: at position 2.3 and a line size of 50
    // it is (2 - 2.3) * 50 = -15. Rounding keeps the places whole.
    double along = std::floor((firstLine - _position) * lineSize() + 0.5);
    for (std::size_t slot = 0; slot < _views.size() && first + slot < _items.size(); ++slot) {
        const auto cross = static_cast<int>(slot % static_cast<std::size_t>(_grid.lineCount));
        wanted.push_back({_items[first + slot], along, cross});
        // The place moves on only after the last entry of a line, so entries beside each other
        // share it.
        if (cross == _grid.lineCount - 1) along = std::trunc(along + lineSize());
    }

    for (const ItemView& view : _views) {
        const auto shown = std::find_if(wanted.begin(), wanted.end(),
                                        [&](const Wanted& w) { return w.item == view->getDataProvider(); });
        if (shown == wanted.end()) {
            free.push_back(view);
            continue;
        }
        place(*view, shown->along, shown->cross);
        // What stays in the list has no view yet. Each match takes one entry out and keeps one
        // view from being free, so there are never more entries left than free views.
        wanted.erase(shown);
    }
    for (std::size_t i = 0; i < free.size(); ++i) {
        ScrollItemView& view = *free[i];
        // The copy keeps the former entry alive through the call, and it is told before the view
        // passes to another.
        if (const ItemData former = view.getDataProvider()) former->removeItemView();
        if (i < wanted.size()) {
            wanted[i].item->setItemView(view);
            view.show(wanted[i].item);
            place(view, wanted[i].along, wanted[i].cross);
        } else {
            view.hide();
        }
    }
    // Clearing releases the entries and views but keeps the capacity for the next layout.
    wanted.clear();
    free.clear();
    _wanted = std::move(wanted);
    _free = std::move(free);
}

}  // namespace zel::ui::control
