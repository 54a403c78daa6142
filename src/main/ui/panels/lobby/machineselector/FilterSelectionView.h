#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/lobby/machineselector/FilterButton.h"

namespace client::ui::panels::lobby::machineselector {

// The row of filters above the tiles, of which one is marked.
class FilterSelectionView : public UIHBox {
public:
    FilterSelectionView(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : _theme(theme), _textureGroup(std::move(textureGroup)) {}

    void start(std::string_view filterType);  // it is empty before
    void setFilterActiveByFilterType(std::string_view filterType);

    Signal<FilterButton&> filterClickedSignal;  // another one was picked, and is marked already

private:
    void clickH(FilterButton& button);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::vector<std::shared_ptr<FilterButton>> _filterButtons;
};

}  // namespace client::ui::panels::lobby::machineselector
