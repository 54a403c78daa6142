#pragma once
#include "main/paytable/views/PayTablePage.h"
#include "main/paytable/views/info/BasePaytablePageSubPage.h"
#include "main/ui/components/subpages/navigation/SubPageNavigator.h"
#include "main/ui/components/subpages/navigation/SwipeNavigationHelper.h"

namespace client::paytable::views {

// Explains what lies around the machines, one picture at a time: round and round, by arrows or a flick.
class PayTablePageInfo : public PayTablePage {
public:
    explicit PayTablePageInfo(const IThemeHelper& themeHelper) : _theme(themeHelper) {}
    ~PayTablePageInfo() override;

    void setInnerFSSize(double width, double height) override { _size = {width, height}; }
    void activate(const Group& textureGroup) override;
    void deactivate() override;

private:
    void addSwipeArea();
    void turn(int by);

    const IThemeHelper& _theme;
    Point _size;
    int _index = 0;  // stays while another tab shows

    std::shared_ptr<TextureGroup> _subPageTextureGroup;
    std::vector<std::shared_ptr<info::BasePaytablePageSubPage>> _subPages;
    std::shared_ptr<UIBox> _holder;
    std::shared_ptr<ui::components::subpages::navigation::SubPageNavigator> _navigator;
    std::shared_ptr<ui::components::subpages::navigation::SwipeNavigationHelper> _swipeHelper;
};

}  // namespace client::paytable::views
