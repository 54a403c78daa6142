/*
 * Sets out which views a product may replace, without pulling in their headers. The classes are
 * only declared here, which is enough to name them in a shared_ptr; whoever makes or uses a view
 * includes its real header.
 */
#pragma once
#include "Vocabulary.h"

namespace client::background {
class IBgUIBox;
}
namespace client::ui::dialogs::hostwelcome {
class BaseHostWelcomeDialog;
}
namespace client::ui::dialogs::logo {
class ILogoLoadingDialog;
}
// clang-format off
namespace client::ui::panels::lobby {
class ILobbyHudPanelTop; class LobbyHudPanelBottom;
namespace machineselector { class IMachineSelectorComponent; namespace tiles { class IPlayableLobbyItem; } }
}
// clang-format on

namespace theme::factories {

namespace lobby = client::ui::panels::lobby;
namespace selector = lobby::machineselector;

// Makes the few views that every product has in its own look, each anew.
class IThemeViewFactory {
public:
    virtual ~IThemeViewFactory() = default;

    virtual std::shared_ptr<client::background::IBgUIBox> createBGPanel() = 0;
    virtual std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> createLogoLoadingDialog() = 0;
    // The return type is a class and not an interface, so a product's dialog has to derive from
    // BaseHostWelcomeDialog.
    virtual std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog> createHostWelcomeDialog() = 0;
    // The texture group is taken by value: a caller that has finished with it can move it in.
    virtual std::shared_ptr<lobby::ILobbyHudPanelTop> createLobbyHUDPanelTop(
        std::shared_ptr<TextureGroup> textureGroup) = 0;
    // Here too a replacement must derive from the concrete panel.
    virtual std::shared_ptr<lobby::LobbyHudPanelBottom> createLobbyHUDPanelBottom(
        std::shared_ptr<TextureGroup> textureGroup) = 0;
    virtual std::shared_ptr<selector::IMachineSelectorComponent> createMachineSelectorComponent() = 0;
    virtual std::shared_ptr<selector::tiles::IPlayableLobbyItem> createPlayableTileItem(
        std::shared_ptr<PlayableMachineThemeData> machine, std::shared_ptr<TextureGroup> textureGroup) = 0;
};

}  // namespace theme::factories
