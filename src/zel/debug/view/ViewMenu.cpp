/*
 * Opens a list of entries over the menu and switches it between scrolling and choosing. An unseen
 * order of layers decides which: while the scroll area is on top it takes the pointer, and once a
 * press on it ends it goes beneath the entries, which can then be clicked. A chosen entry runs its
 * own command, then the menu tells its listeners and removes the list.
 */
#include "zel/debug/view/ViewMenu.h"

#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/window/PointerEvent.h"
#include "zel/debug/view/DebugView.h"
#include "zel/debug/view/Look.h"
#include "zel/debug/view/ViewMenuItem.h"

namespace zel::debug::view {

namespace {

constexpr std::uint32_t SCROLL_COLOR = 0xFF0000;
constexpr double SCROLL_MARGIN = 300;  // on either side of the list

}  // namespace

using platform::window::PointerEvent;

ViewMenu::~ViewMenu() = default;

std::shared_ptr<ViewMenu> ViewMenu::addItem(std::string label, std::string command) {
    const auto& item = _items.emplace_back(base::create<ViewMenuItem>(std::move(label), std::move(command)));
    item->signalClicked.add(this, &ViewMenu::itemClickedH);
    return base::sharedFrom(this);
}

std::shared_ptr<ViewMenu> ViewMenu::addRegisterSets(const std::string& registerName,
                                                    const std::vector<std::vector<std::string>>& entries) {
    // With the register "speed", {"Fast", "2"} becomes "speed=2". An entry of one text uses it for
    // both, and an empty entry is not allowed.
    for (const auto& entry : entries) addItem(entry.front(), registerName + "=" + entry.back());
    return base::sharedFrom(this);
}

std::shared_ptr<ViewMenu> ViewMenu::forceFlipV() {
    _isFlipForced = true;
    return base::sharedFrom(this);
}

void ViewMenu::open(bool /*flipH*/, bool flipV) {
    if (_items.empty()) return;
    // Forcing turns the direction round: up if just one of the two is true.
    const bool goesUp = flipV != _isFlipForced;
    const double width = box().width;
    const double height = box().height;
    const auto count = static_cast<double>(_items.size());
    _list = base::create<platform::drawing::DisplayContainer>();
    double y = 0;
    for (const auto& item : _items) {
        _list->addChild(item->createDisplay(width, height, y));
        y += goesUp ? -height : height;
    }
    _scrollArea = base::create<platform::drawing::Shape>();
    _scrollArea->fill(SCROLL_COLOR, 0.2);
    // Upwards, three entries of height 60 rest at 0, -60 and -120, so the area starts at 60 * (1 -
    // 3) = -120 and ends at 60.
    _scrollArea->drawRect(
        {-SCROLL_MARGIN, goesUp ? height * (1 - count) : 0, width + 2 * SCROLL_MARGIN, height * count});
    _scrollArea->signalPointer.add(this, &ViewMenu::scrollH);
    _list->addChild(_scrollArea);
    _view->openOverlay(_list, *_display, look::INSET, look::INSET);
}

void ViewMenu::scrollH(const PointerEvent& event) {
    if (event.kind == PointerEvent::DOWN) {
        _pressedY = event.position.y;
        // Back on top, so that the entries don't take the pointer during the drag.
        _list->addChild(_scrollArea);
    } else if (event.kind == PointerEvent::MOVE) {
        // By as many units as the finger has moved pixels: long lists go by faster on sharp screens.
        offsetY((_pressedY - event.position.y) * _view->getScale());
    } else {
        // The entries stay where the drag left them, and the next one counts from there.
        positionItems();
        _list->addChildAt(_scrollArea, 0);
    }
}

void ViewMenu::offsetY(double distance) {
    for (const auto& item : _items) item->offsetY(distance);
}

void ViewMenu::positionItems() {
    for (const auto& item : _items) item->rest();
}

void ViewMenu::itemClickedH(ViewMenuItem& item) {
    onMenuItemClicked(item);
    // A listener or the command may have removed the list already.
    if (_list->parent()) _list->parent()->removeChild(*_list);
}

// An override that doesn't call this one keeps the signal from being sent.
void ViewMenu::onMenuItemClicked(ViewMenuItem& item) {
    itemClickedSignal.dispatch(item.label());
}

}  // namespace zel::debug::view
