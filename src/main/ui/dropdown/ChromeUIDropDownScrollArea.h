#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dropdown/DropDownItemVO.h"

namespace client::ui::dropdown {

// The list of all choices. One that is taller than its pane scrolls.
class ChromeUIDropDownScrollArea : public UIBox {
public:
    static constexpr double MARGIN = 10;  // on either side of the rows

    ChromeUIDropDownScrollArea(const std::vector<DropDownItemVO>& entries, TextureGroup& textureGroup,
                               const IThemeHelper& theme, double width, double paneHeight);

    Signal<std::size_t> signalSelected;  // the entry's index
};

}  // namespace client::ui::dropdown
