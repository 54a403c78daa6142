#pragma once
#include "main/paytable/views/PayTablePage.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::tabs {
class ChromeUITabItem;
}

namespace client::paytable::views {

// A full screen of pages under a row of tabs. Only the page that shows has a layout and textures.
class TabbedPagesDialog : public ChromeUIDialog {
public:
    static constexpr double TAB_BUTTON_WIDTH = 130;
    static constexpr double INFO_TAB_WIDTH = 90;

    struct Tab {
        std::string label;  // not yet translated
        std::shared_ptr<PayTablePage> page;
        double width = TAB_BUTTON_WIDTH;
    };

    void initialise() override;
    void resizeH() override;
    void jumpToPage(int index);
    int pageNamed(std::string_view label) const;
    int pageIndex() const { return _pageIndex; }
    int pageCount() const { return static_cast<int>(_pageList.size()); }

protected:
    static constexpr double PAGER_HEIGHT = 60;  // stays free below the pages

    explicit TabbedPagesDialog(std::vector<Tab> tabs);  // the Info page comes before these

    virtual void addDecorations() {}
    virtual void setPage(int index);
    virtual void stylePage() {}  // before it is fitted in
    void destroy() override;

    const std::shared_ptr<UIBox> _topBar = create<UIBox>();
    const std::shared_ptr<UIHBox> _tabs = create<UIHBox>();
    const std::shared_ptr<UIBox> _pageArea = create<UIBox>();

private:
    void buildTopBar();
    std::shared_ptr<UIHBox> getTabController();
    void dropPage();
    void fitIn(UIBox& page) const;

    std::vector<Tab> _pageList;
    std::vector<std::shared_ptr<ui::tabs::ChromeUITabItem>> _tabList;
    std::shared_ptr<TextureGroup> _pageTextureGroup;
    const std::shared_ptr<UIBox> _pageHolder = create<UIBox>();
    const std::shared_ptr<UIBox> _pageBox = create<UIBox>();
    std::shared_ptr<PayTablePage> _shownPage;
    int _pageIndex = 0;
};

}  // namespace client::paytable::views
