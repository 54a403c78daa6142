/*
 * Gives each function of IThemeViewFactory a default, so that a product overrides only the views
 * in which it differs. A function added to the interface needs a default here too, or the
 * product's factory becomes abstract and can no longer be made.
 */
#pragma once
#include "Vocabulary.h"
#include "theme/factories/IThemeViewFactory.h"

namespace client::theming {
class IThemeHelper;
}

namespace theme::factories {

// The application's own views, for what a product leaves as it is.
class AbstractThemeViewFactory : public IThemeViewFactory {
public:
    std::shared_ptr<client::background::IBgUIBox> createBGPanel() override;
    std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> createLogoLoadingDialog() override;
    std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> createHostWelcomeDialog() override;
    std::shared_ptr<lobby::ILobbyHudPanelTop> createLobbyHUDPanelTop(
        std::shared_ptr<TextureGroup> textureGroup) override;
    std::shared_ptr<lobby::LobbyHudPanelBottom> createLobbyHUDPanelBottom(
        std::shared_ptr<TextureGroup> textureGroup) override;
    std::shared_ptr<selector::IMachineSelectorComponent> createMachineSelectorComponent() override;
    std::shared_ptr<selector::tiles::IPlayableLobbyItem> createPlayableTileItem(
        std::shared_ptr<PlayableMachineThemeData> machine, std::shared_ptr<TextureGroup> textureGroup) override;

protected:
    // Static, for it reads only the global injector; protected, so that a product's factory can
    // pass the same helper to its own views.
    static const client::theming::IThemeHelper& themeHelper();
};

}  // namespace theme::factories
