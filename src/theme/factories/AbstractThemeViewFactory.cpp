/*
 * Builds the application's stock views for a product that does not override them. Panels, selector
 * and tiles are handed the theme helper, which is fetched from the global injector at the moment
 * of the call. The factory therefore holds no state, but Core::injector must be set and
 * IThemeHelper bound before one of these is made.
 */
#include "theme/factories/AbstractThemeViewFactory.h"

#include "main/Core.h"
#include "main/background/AbstractBgUIBox.h"
#include "main/common/machines/MachinesModel.h"
#include "main/ui/dialogs/hostwelcome/BaseHostWelcomeDialog.h"
#include "main/ui/dialogs/logo/AbstractLogoLoadingDialog.h"
#include "main/ui/panels/lobby/DefaultLobbyHudPanelTop.h"
#include "main/ui/panels/lobby/LobbyHudPanelBottom.h"
#include "main/ui/panels/lobby/machineselector/DefaultMachineSelectorComponent.h"
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileItem.h"

namespace theme::factories {

std::shared_ptr<client::background::IBgUIBox> AbstractThemeViewFactory::createBGPanel() {
    return create<client::background::AbstractBgUIBox>();
}

std::shared_ptr<client::ui::dialogs::logo::ILogoLoadingDialog> AbstractThemeViewFactory::createLogoLoadingDialog() {
    return create<client::ui::dialogs::logo::AbstractLogoLoadingDialog>();
}

std::shared_ptr<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog>
AbstractThemeViewFactory::createHostWelcomeDialog() {
    return base::create<client::ui::dialogs::hostwelcome::BaseHostWelcomeDialog>();
}

std::shared_ptr<lobby::ILobbyHudPanelTop> AbstractThemeViewFactory::createLobbyHUDPanelTop(
    std::shared_ptr<TextureGroup> textureGroup) {
    // The texture group came by value and is moved on, so nothing here may read it after this
    // line.
    return create<lobby::DefaultLobbyHudPanelTop>(std::move(textureGroup), themeHelper());
}

std::shared_ptr<lobby::LobbyHudPanelBottom> AbstractThemeViewFactory::createLobbyHUDPanelBottom(
    std::shared_ptr<TextureGroup> textureGroup) {
    return create<lobby::LobbyHudPanelBottom>(std::move(textureGroup), themeHelper());
}

std::shared_ptr<selector::IMachineSelectorComponent> AbstractThemeViewFactory::createMachineSelectorComponent() {
    // The factory hands over itself as well: what the selector makes through it passes through
    // virtual calls and so comes out in the product's look. It goes by reference, with no share in
    // its ownership.
    return create<selector::DefaultMachineSelectorComponent>(themeHelper(), *this,
                                                             Core::injector->getInstance<MachinesModel>());
}

std::shared_ptr<selector::tiles::IPlayableLobbyItem> AbstractThemeViewFactory::createPlayableTileItem(
    std::shared_ptr<PlayableMachineThemeData> machine, std::shared_ptr<TextureGroup> textureGroup) {
    return create<selector::tiles::BasePlayableTileItem>(std::move(machine), std::move(textureGroup), themeHelper());
}

const IThemeHelper& AbstractThemeViewFactory::themeHelper() {
    // Looked up anew at each call and not kept, so no order is imposed between making the factory
    // and binding the helper.
    return Core::injector->getInstance<IThemeHelper>();
}

}  // namespace theme::factories
