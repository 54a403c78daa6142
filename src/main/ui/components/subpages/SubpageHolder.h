#pragma once
#include "main/ui/components/subpages/ISubpage.h"
#include "main/ui/components/subpages/navigation/SubPageNavigator.h"
#include "main/ui/components/subpages/navigation/SwipeNavigationHelper.h"

namespace client::ui::components::subpages {

// Shows a series of pages one at a time, round and round, by arrows or a flick. It asks its owner for each page's
// textures: subpageActivateSignal is answered with activateSubpage().
class SubpageHolder : public UIBox {
public:
    SubpageHolder(TextureGroup& textureGroup, const IThemeHelper& themeHelper, std::string_view navigatorStyle,
                  double contentWidth, double contentHeight, bool showPageIndex = true);

    Signal<int, std::string> subpageActivateSignal;  // index and title

    void addPage(std::shared_ptr<ISubpage> page) { _pages.push_back(std::move(page)); }
    void showPageByIndex(int index);
    void showPageByTitle(const std::string& title);
    void activateSubpage(int index, std::shared_ptr<TextureGroup> subpageTextureGroup);
    void destroy();

private:
    int pageCount() const { return static_cast<int>(_pages.size()); }
    std::shared_ptr<ISubpage> pageAt(int index) const;  // none beyond the ends
    void step(int by);

    const double _contentWidth;
    const double _contentHeight;
    const std::shared_ptr<navigation::SubPageNavigator> _navigator;
    std::shared_ptr<navigation::SwipeNavigationHelper> _swipeHelper;
    std::vector<std::shared_ptr<ISubpage>> _pages;
    std::shared_ptr<ISubpage> _currentPage;
    int _currentIndex = 0;
};

}  // namespace client::ui::components::subpages
