/*
 * Declares which views differ from the application's own. A view joins them by an override here
 * and a create() of its class in the source; callers hold only IThemeViewFactory and need no
 * change.
 */
#pragma once
#include "Vocabulary.h"
#include "theme/factories/AbstractThemeViewFactory.h"

namespace theme::views {

// The views of Velvet Queens.
class VQThemeViewFactory : public factories::AbstractThemeViewFactory {
public:
    std::shared_ptr<client::background::IBgUIBox> createBGPanel() override;
    std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> createLogoLoadingDialog() override;
    std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> createHostWelcomeDialog() override;
    std::shared_ptr<factories::lobby::ILobbyHudPanelTop> createLobbyHUDPanelTop(
        std::shared_ptr<TextureGroup> textureGroup) override;
};

}  // namespace theme::views
