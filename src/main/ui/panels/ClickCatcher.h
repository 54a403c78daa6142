#pragma once
#include "main/ui/panels/ModalPanel.h"

namespace client::ui::panels {

// The one modal layer above all screens and dialogs. It keeps no count: whoever hides it does so for everybody.
class ClickCatcher : public ModalPanel {
public:
    void preventClicks() { show(); }
    void allowClicks() { hide(); }

    // A restart leaves the screen free, and no panel of the last session behind.
    void destroy() override {
        hide();
        getUI()->removeChildren();
    }
};

}  // namespace client::ui::panels
