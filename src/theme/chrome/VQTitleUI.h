#pragma once
#include "main/theming/chrome/TitleUI.h"

namespace theme::chrome {

// A title on a ribbon that grows with it. The ribbon lies across the upper edge of a window, and inside a full screen.
class VQTitleUI : public client::theming::chrome::TitleUI {
public:
    using TitleUI::TitleUI;

protected:
    void decorate(UIBox& titleBox, const std::shared_ptr<UIHBox>& row, const TitleLook& look) override;
};

}  // namespace theme::chrome
