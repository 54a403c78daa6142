#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::components::subpages::navigation {

// The bar above a series of pages: which one is shown and its title, between two arrows.
class SubPageNavigator : public UIBox {
public:
    SubPageNavigator(TextureGroup& textureGroup, const IThemeHelper& theme, bool showPageIndex = true);

    Signal<> leftButtonClickedSignal;
    Signal<> rightButtonClickedSignal;

    void showPage(int number, int count, const std::string& title);

private:
    IThemeHelper::Text _pageCounterText;  // none without the page index
    IThemeHelper::Text _pageTitleText;
    int _pageCount = 0;
};

}  // namespace client::ui::components::subpages::navigation
