/*
 * Scrolls a row, column or grid of entries by laying out just those near the view. The position
 * counts lines, not pixels: its whole part picks the first line to place, and its fraction shifts
 * the box. setScroll() leads to updateScroll(), which clamps the position, reports limits, hides
 * what is out of range and places the rest, using the measures from setupGrid(). The box's
 * children and _items change together, so that an index means the same entry in both.
 */
#include "zel/ui/control/GridScrollControl.h"

#include <algorithm>
#include <cmath>

#include "base/Error.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/layout/core/UIBox.h"
#include "zel/ui/control/GridScrollRefreshItem.h"

namespace zel::ui::control {

namespace {

// A spacer and the refresh item lie above the first entry.
constexpr double REFRESH_LINES = 2;

}  // namespace

GridScrollControl::GridScrollControl() : _box(base::create<layout::core::UIBox>()) {}

void GridScrollControl::setupGrid(double width, double height, bool isVertical, double viewCount, double gap,
                                  int lineCount) {
    _itemWidth = width;
    _itemHeight = height;
    _isVertical = isVertical;
    _viewCount = viewCount;
    _gap = gap;
    _lineCount = lineCount;
    updateSize();
    // Nothing is laid out yet: entries take their places at the next updateScroll().
    _position = _initialPosition;
}

void GridScrollControl::updateSize() {
    // The last entry in view has no gap after it.
    const double along = pitch() * _viewCount - _gap;
    if (_isVertical) {
        _box->setFixedSize(_itemWidth * _lineCount, along);
    } else {
        _box->setFixedSize(along, _itemHeight * _lineCount);
    }
}

void GridScrollControl::setViewCount(double viewCount) {
    _viewCount = viewCount;
    updateSize();
    _position = _initialPosition;
}

void GridScrollControl::updateWidth(double width) {
    _itemWidth = width;
    updateSize();
}

void GridScrollControl::setLimits(double minimum, double maximum) {
    _minLimit = minimum;
    // Not a position but a number of lines that getMaxScroll() takes off the far end, whereas the
    // minimum is a position.
    _maxLimit = maximum;
}

void GridScrollControl::removeScissorRectangle() {
    _usesScissor = false;
    _box->getContainer()->setScissorRectangle(std::nullopt);
}

void GridScrollControl::insert(Item item, int index) {
    const auto size = static_cast<int>(_items.size());
    // Any index out of range, such as -1, means the end.
    if (index < 0 || index > size) index = size;
    _box->addChild(item->getUI(), index);
    _items.insert(_items.begin() + index, std::move(item));
}

void GridScrollControl::addItem(Item item, int index, bool initialising) {
    insert(std::move(item), index);
    // When adding many entries, pass `initialising` and call initialise() once afterwards, which
    // saves a layout for each.
    if (!initialising) initialise();
}

void GridScrollControl::initialise() {
    _hadInteraction = false;
    setScroll(_initialPosition);
}

void GridScrollControl::removeItem(GridScrollItem& item) {
    const auto at = std::find_if(_items.begin(), _items.end(), [&](const Item& held) { return held.get() == &item; });
    if (at != _items.end()) {
        // Done before erase(), which may end `item` if this list is its last owner.
        _box->removeChild(*item.getUI());
        _items.erase(at);
    }
    updateScroll();
}

void GridScrollControl::addRefreshItem(std::shared_ptr<GridScrollRefreshItem> item) {
    if (_refreshItem) throw base::Error("WARNING: refresh item can only be added once!");
    _refreshItem = std::move(item);
    insert(_refreshItem, 0);
    const auto space = base::create<layout::core::UIBox>();
    space->setFixedHeight(_refreshItem->getHeight());
    // Also goes in at 0, which pushes the refresh item to 1 and the first real entry to 2. In a
    // list with one entry a line, position 2 therefore rests just below both.
    insert(base::create<GridScrollItem>(space), 0);
    _initialPosition = REFRESH_LINES;
}

void GridScrollControl::reset() {
    for (const Item& item : _items) item->reset();
}

void GridScrollControl::clear() {
    _items.clear();
    _box->removeChildren();
    _initialPosition = 0;
    _position = 0;
}

double GridScrollControl::getMaxScroll() const {
    const auto count = static_cast<double>(_items.size());
    // 10 entries, 2 a line, with 3 lines in view give 5 - (3 - 1) = 3. A _maxLimit of 1 makes that
    // 2, where the last line ends at the edge of the view.
    double most = std::max(0.0, std::ceil(count / _lineCount) - (_viewCount - 1));
    // Keeps the resting position within reach in a short list: 4 entries, one a line, with 5 in
    // view would give 0, and the clamp would uncover the refresh item for good.
    if (_refreshItem && count < _viewCount + REFRESH_LINES) most += REFRESH_LINES;
    most -= _maxLimit;
    const double size = _isVertical ? _itemHeight : _itemWidth;
    // Converts the padding to lines: 50 with entries of 100 adds 0.5. The test of `size` prevents
    // a division by zero.
    if (count >= _viewCount && size > 0) most += _bottomPadding / size;
    return most;
}

void GridScrollControl::setScroll(double scroll) {
    _position = scroll;
    updateScroll();
}

void GridScrollControl::updateRefreshItem() {
    _snapBackEnabled = _position < REFRESH_LINES;
    _refreshEnabled = _position <= REFRESH_LINES - 1;
    // A busy item keeps its state, though both flags above still follow the position.
    if (_refreshItem->isBusy()) return;
    _refreshItem->state(_refreshEnabled ? GridScrollRefreshItem::STATE_REFRESHABLE : GridScrollRefreshItem::STATE_SHOW);
}

void GridScrollControl::updateScroll() {
    // Runs before the clamp, so it judges the position that was asked for.
    if (_refreshItem) updateRefreshItem();
    const double most = getMaxScroll();
    // If the limits cross, `most` wins. When both are equal, the signal below reports MIN.
    _position = std::min(most, std::max(_minLimit, _position));
    _signalHitLimit.dispatch(_position == _minLimit ? MIN : _position == most ? MAX : "none");

    const double line = std::floor(_position);
    const int first = static_cast<int>(line) * _lineCount;
    // One line more than the view holds, for the one that comes in while another leaves. Position
    // 2.25 with 3 a line and 4 lines in view gives first = 6 and last = 6 + 5 * 3 = 21, which is
    // itself included.
    const int last = first + (static_cast<int>(std::ceil(_viewCount)) + 1) * _lineCount;
    for (int i = 0; i < static_cast<int>(_items.size()); ++i) {
        if (i < first || i > last) _items[static_cast<std::size_t>(i)]->setVisible(false);
    }
    // The window stays where the box is, and what is in it moves: the box goes one way, its clip the other.
    const double shift = (_position - line) * pitch();
    // At position 2.25 with a pitch of 100, the box moves by -25 and the window starts at 25.
    base::geom::Rectangle window{0, 0, _box->getWidth(), _box->getHeight()};
    if (_isVertical) {
        placeVertically(first, last);
        _box->setOffset(0, -shift);
        window.y = shift;
    } else {
        placeHorizontally(first, last);
        _box->setOffset(-shift, 0);
        window.x = shift;
    }
    _box->getContainer()->setTounchBounds(window);
    if (_usesScissor) _box->getContainer()->setScissorRectangle(window);
}

void GridScrollControl::placeVertically(int first, int last) {
    // Starts one height early because each entry's own height is added before it is placed:
    // without gaps, entries of 100 land at 0, 100 and 200.
    double top = -_itemHeight;
    // By number: an entry may change the list when it is built or shown.
    for (int i = std::max(0, first); i <= last && i < static_cast<int>(_items.size()); ++i) {
        // A copy, so that the entry outlives its own removal from the list during this step.
        const Item item = _items[static_cast<std::size_t>(i)];
        top += item->getHeight() + _gap;
        // A removed entry still counts with the height it reports, so those below move up as that
        // height falls.
        if (item->isRemoved) {
            item->setVisible(item->getHeight() >= 0);
            continue;
        }
        item->reset();
        item->getUI()->attachTop(top);
        item->setVisible(true);
    }
}

void GridScrollControl::placeHorizontally(int first, int last) {
    for (int i = std::max(0, first); i <= last && i < static_cast<int>(_items.size()); ++i) {
        const Item item = _items[static_cast<std::size_t>(i)];
        // Columns count from the first line in view, as the box's offset holds just the fraction.
        // With 3 a line and first = 6, entry 7 gets column 2 - 2 = 0 and row 7 % 3 = 1.
        item->getUI()->attachLeft(pitch() * (i / _lineCount - first / _lineCount));
        item->getUI()->attachTop(_itemHeight * (i % _lineCount));
        item->setVisible(true);
    }
}

}  // namespace zel::ui::control
