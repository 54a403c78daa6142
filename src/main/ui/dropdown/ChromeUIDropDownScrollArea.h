#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dropdown/DropDownItemVO.h"
#include "main/ui/scrollbar/ChromeUIScrollBar.h"
#include "main/ui/scrollbar/SimpleDrager.h"

namespace client::ui::dropdown {

// The list of all choices. One that is taller than its pane is dragged, or moved by its scroll bar.
class ChromeUIDropDownScrollArea : public UIBox {
public:
    static constexpr double MARGIN = 10;  // on either side of the rows

    ChromeUIDropDownScrollArea(const std::vector<DropDownItemVO>& entries, TextureGroup& textureGroup,
                               const IThemeHelper& theme, double width, double paneHeight);

    Signal<std::size_t> signalSelected;  // the entry's index

private:
    void makeScrollable(TextureGroup& textureGroup, UIObject& dragArea);
    void dragH(Point way);
    void scrollTo(double scrolled);

    const std::shared_ptr<UIVBox> _column = create<UIVBox>();
    std::shared_ptr<scrollbar::ChromeUIScrollBar> _scrollBar;
    std::shared_ptr<scrollbar::SimpleDrager> _drager;
    double _travel = 0;    // how much taller the rows are than the pane
    double _scrolled = 0;  // 0 at the top
};

}  // namespace client::ui::dropdown
