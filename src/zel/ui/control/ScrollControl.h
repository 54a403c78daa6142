#pragma once
#include <memory>
#include <vector>

#include "base/Object.h"

namespace zel::layout::core {
class UIBox;
}

namespace zel::ui::control {

class ScrollItemData;
class ScrollItemView;

// A long list in a small window. Only as many views exist as fit in it, and one more; they are bound to the entries
// that come into sight. Positions count lines.
class ScrollControl : public base::Object {
public:
    using ItemData = std::shared_ptr<ScrollItemData>;
    using ItemView = std::shared_ptr<ScrollItemView>;

    struct Grid {
        double width;  // of one item
        double height;
        bool isVertical = true;
        double viewCount = 1;  // lines in the window
        double gapV = 0;
        double gapH = 0;
        int lineCount = 1;  // items beside each other in a line
    };

    ScrollControl();
    ~ScrollControl() override;

    void setupGrid(const Grid& grid, std::vector<ItemView> viewItems);

    void addItem(ItemData item, int index = -1, bool andUpdate = true);
    void removeItem(const ScrollItemData& item, bool andUpdate = true);
    void setItems(std::vector<ItemData> items);  // in the place of all others; the list stays where it is
    void clear();                                // views and items; the list must be set up again

    void setScroll(double scroll);
    double getScroll() const { return _position; }
    double getMaxScroll() const;
    double getViewCount() const { return _grid.viewCount; }
    void updateScroll();

    const std::shared_ptr<layout::core::UIBox>& getBox() const { return _box; }
    const std::shared_ptr<layout::core::UIBox>& getUI() const { return _box; }

protected:
    virtual void updateSize();
    double lineSize() const;

    Grid _grid{0, 0};

private:
    // An entry in sight, and its place.
    struct Wanted {
        ItemData item;
        double along;
        int cross;
    };

    void dropViews();
    void place(const ScrollItemView& view, double along, int cross) const;

    std::shared_ptr<layout::core::UIBox> _box;
    std::vector<ItemView> _views;
    std::vector<ItemData> _items;
    double _position = 0;
    // Empty between two layouts, and kept for their memory: a list that moves is laid out in every frame.
    std::vector<Wanted> _wanted;
    std::vector<ItemView> _free;
};

}  // namespace zel::ui::control
