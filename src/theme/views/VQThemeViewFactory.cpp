/*
 * Makes the four views that have a look of their own here; the bottom panel, the machine selector
 * and its tiles come from the base.
 */
#include "theme/views/VQThemeViewFactory.h"

#include "theme/views/VQBgUIBox.h"
#include "theme/views/VQHostWelcomeDialog.h"
#include "theme/views/VQLobbyHudPanelTop.h"
#include "theme/views/VQLogoLoadingDialog.h"

namespace theme::views {

std::shared_ptr<client::background::IBgUIBox> VQThemeViewFactory::createBGPanel() {
    return create<VQBgUIBox>();
}

std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> VQThemeViewFactory::createLogoLoadingDialog() {
    return create<VQLogoLoadingDialog>();
}

std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> VQThemeViewFactory::createHostWelcomeDialog() {
    return base::create<VQHostWelcomeDialog>();
}

std::shared_ptr<factories::lobby::ILobbyHudPanelTop> VQThemeViewFactory::createLobbyHUDPanelTop(
    std::shared_ptr<TextureGroup> textureGroup) {
    // The helper comes from the base's lookup, so this bar is styled by the same one as the stock
    // panels.
    return create<VQLobbyHudPanelTop>(std::move(textureGroup), themeHelper());
}

}  // namespace theme::views
