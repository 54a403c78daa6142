#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "main/ui/scrollbar/ChromeUIScrollBar.h"
#include "zel/ui/control/TouchGridScrollControl.h"

namespace client::ui::dialogs::debug {

// A long text in the style of the news, to judge how that reads and scrolls.
class SEODialog : public ChromeUIDialog {
public:
    void initialise() override;

protected:
    void tick(double dt) override;

private:
    std::shared_ptr<zel::ui::control::TouchGridScrollControl> _list;
    std::shared_ptr<scrollbar::ChromeUIScrollBar> _scrollBar;
    double _pageHeight = 0;  // the list counts in pages, its bar in layout units
};

}  // namespace client::ui::dialogs::debug
