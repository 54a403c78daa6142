#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/tabs/AbstractTabPageView.h"

namespace client::ui::tabs {

// A full screen of pages under a row of tabs, beside which stands what it is about. The player leaves a page only if
// that lets him; the close button asks it too, but closes in any case.
class TabbedDialog : public ChromeUIDialog {
public:
    using Page = std::shared_ptr<AbstractTabPageView>;

    void initialise() override;
    void resizeH() override;
    void onPause() override;
    void onResume() override;
    void activatePage(std::string_view id);  // the first, if there is none of this id
    std::string_view currentPage() const { return _entries[_current].page->tab.id; }

protected:
    TabbedDialog(std::vector<Page> pages, std::string_view firstPage, std::string headingPicture);

    IButton& tabOf(std::string_view id) const;  // from initialise() on

    void closeButtonClickedH() override;
    void tick(double dt) override;
    void destroy() override;

private:
    struct Entry {
        Page page;
        std::shared_ptr<IButton> tab;
    };

    std::size_t indexOf(std::string_view id) const;
    std::shared_ptr<UIBox> createTopBar();
    void tabClickedH(std::string_view id);
    void showPage();
    void dropPage();

    const std::string _headingPicture;
    std::vector<Entry> _entries;
    std::size_t _current;
    AbstractTabPageView* _shown = nullptr;
    bool _isCovered = false;
    std::shared_ptr<TextureGroup> _pageTextureGroup;
    const std::shared_ptr<UIVBox> _screen = create<UIVBox>();
    const std::shared_ptr<UIBox> _pageArea = create<UIBox>();
    const std::shared_ptr<UIHBox> _tabs = create<UIHBox>();
    std::shared_ptr<UIQuad> _heading;  // only where the tabs leave it room
    std::shared_ptr<UIBox> _topBar;
};

}  // namespace client::ui::tabs
