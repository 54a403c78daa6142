#pragma once
#include "main/theming/AbstractThemeHelper.h"

namespace theme::chrome {

// The salon's chrome: titles stand on a ribbon, and palmettes hold the lower corners of a dialog.
class VQThemeHelper : public client::theming::AbstractThemeHelper {
public:
    using AbstractThemeHelper::AbstractThemeHelper;

    void createBorder(UIBox& box, const StyleContexts& contexts) const override;
    std::shared_ptr<ITitleUI> createTitle(const std::string& titleText, const Group& group,
                                          const TitleLook& look) const override;
};

}  // namespace theme::chrome
