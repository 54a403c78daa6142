/*
 * Puts two palmettes on the border of a dialog that does not fill the screen, and builds the
 * ribbon title.
 */
#include "theme/chrome/VQThemeHelper.h"

#include "theme/chrome/VQTitleUI.h"

namespace theme::chrome {

void VQThemeHelper::createBorder(UIBox& box, const StyleContexts& contexts) const {
    AbstractThemeHelper::createBorder(box, contexts);
    // Contexts that hold both types count as full screen: such a dialog gets the plain border of
    // the base and no palmettes.
    if (!contexts.contains(StyleContextTypes::DIALOG) || contexts.contains(StyleContextTypes::DIALOG_FULLSCREEN)) {
        return;
    }
    box.addChild(picture("dialogs.PalmetteLeft", "VQThemeHelper_palmetteLeft"));
    box.addChild(picture("dialogs.PalmetteRight", "VQThemeHelper_palmetteRight"));
}

std::shared_ptr<ITitleUI> VQThemeHelper::createTitle(const std::string& titleText, const Group& group,
                                                     const TitleLook& look) const {
    const auto title = std::make_shared<VQTitleUI>(*this);
    title->init(titleText, group, look);
    return title;
}

}  // namespace theme::chrome
