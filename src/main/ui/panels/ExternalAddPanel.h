#pragma once
#include "main/ui/panels/BasePanel.h"

namespace client::ui::panels {

// The topmost layer, kept free for adverts.
class ExternalAddPanel : public BasePanel {
public:
    ExternalAddPanel() : BasePanel(create<UIBox>()) {}
};

}  // namespace client::ui::panels
