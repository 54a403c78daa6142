#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/Object.h"
#include "zel/signals/Signal.h"

namespace zel::layout::core {
class UIBox;
}

namespace zel::ui::control {

class GridScrollItem;
class GridScrollRefreshItem;

// A list whose entries are objects of their own, and may shrink. What is out of sight is hidden, and builds nothing.
// Positions count lines.
class GridScrollControl : public base::Object {
public:
    using Item = std::shared_ptr<GridScrollItem>;

    static constexpr const char* MIN = "min";
    static constexpr const char* MAX = "max";

    GridScrollControl();

    signals::Signal<std::string> _signalHitLimit;  // "min", "max" or "none", at every layout

    void setupGrid(double width, double height, bool isVertical, double viewCount, double gap = 0, int lineCount = 1);
    void setViewCount(double viewCount);
    void updateWidth(double width);
    void setLimits(double minimum, double maximum);
    void bottomPadding(double padding) { _bottomPadding = padding; }
    void removeScissorRectangle();  // for lists with a mask of their own

    // While `initialising`, the list is laid out only by initialise().
    void addItem(Item item, int index = -1, bool initialising = false);
    void removeItem(GridScrollItem& item);
    void initialise();
    void reset();
    void clear();  // the refresh item stays known, and is not shown again
    // Stands above the first entry. There can be one.
    void addRefreshItem(std::shared_ptr<GridScrollRefreshItem> item);

    void setScroll(double scroll);
    double getScroll() const { return _position; }
    double getViewCount() const { return _viewCount; }
    double getMaxScroll() const;
    void updateScroll();

    const std::shared_ptr<layout::core::UIBox>& getBox() const { return _box; }
    const std::shared_ptr<layout::core::UIBox>& getUI() const { return _box; }
    const std::vector<Item>& itemList() const { return _items; }

protected:
    virtual void updateSize();
    double pitch() const { return (_isVertical ? _itemHeight : _itemWidth) + _gap; }
    void insert(Item item, int index);

    std::shared_ptr<GridScrollRefreshItem> _refreshItem;
    double _initialPosition = 0;
    bool _refreshEnabled = false;
    bool _snapBackEnabled = false;
    bool _hadInteraction = false;

private:
    void updateRefreshItem();
    void placeVertically(int first, int last);
    void placeHorizontally(int first, int last);

    std::shared_ptr<layout::core::UIBox> _box;
    std::vector<Item> _items;
    double _itemWidth = 0;
    double _itemHeight = 0;
    double _gap = 0;
    bool _isVertical = true;
    int _lineCount = 1;
    double _viewCount = 1;
    double _minLimit = 0;
    double _maxLimit = 0;
    double _bottomPadding = 0;
    double _position = 0;
    bool _usesScissor = true;
};

}  // namespace zel::ui::control
