#pragma once
#include <typeindex>

#include "Vocabulary.h"
#include "main/Locator.h"

namespace client {

// Where code that the injector does not build finds the screens and the layers above them. The app controller owns
// them, and a restart takes them out again.
struct Gui : Locator {
    static inline auto& guiTextureGroup = field<TextureGroup*>();  // every screen draws from it
    static inline auto& commonStyleHelper = field<CommonStyleHelper*>();
    // What each class of announcement draws only once.
    static inline auto& cacheLookup =
        field<std::map<std::type_index, std::shared_ptr<ui::dialogs::spinwin::anounce::AnnounceTextures>>>();
    // The glyph set of the staff's last memory test.
    static inline auto& bmptd = field<std::shared_ptr<zel::gpustage::texture::bitmaptext::BitmapTextData>>();

    // Screens
    static inline auto& bgUIObject = field<background::IBgUIBox*>();
    static inline auto& lobby = field<LobbyPanel*>();
    // The one opened last, also while it ends behind the lobby: AppMain::isMachineOpen() tells which.
    static inline auto& machine = field<MachinePanel*>();
    static inline auto& bonus = field<BonusPanel*>();
    static inline auto& hud = field<IHudPanel*>();  // of the screen in front, which fills it in
    static inline auto& persistentHud = field<HudPanelPersistent*>();
    static inline auto& closeFocusFcn = field<std::function<void()>>();  // the back key closes what has the focus

    // Layers, from back to front; the dialogs lie between the fireworks and the fountain.
    static inline auto& confettiManager = field<ui::dialogs::spinwin::ConfettiManager*>();
    static inline auto& starBurstManager = field<ui::dialogs::spinwin::StarBurstManager*>();
    static inline auto& fireworkManager = field<ui::dialogs::spinwin::FireworkManager*>();
    static inline auto& fountainOverlay = field<::machine::fountain::MachineFountainOverlay*>();
    static inline auto& iconSwarm = field<ui::panels::coinswarm::IconSwarmPanel*>();
    static inline auto& hudPanelOverlay = field<UIBox*>();
    static inline auto& touchTip = field<ui::panels::tip::touchtip::TouchTipManagerPanel*>();
    static inline auto& mouseTip = field<ui::panels::tip::mousetip::MouseTipManagerPanel*>();
    static inline auto& clickCatcher = field<ClickCatcher*>();
    static inline auto& externalAdPanel = field<ui::panels::ExternalAddPanel*>();

    // Buttons that the tutorial finds by their ids.
    static constexpr const char* CONTAINER_ID_SETTINGS_BUTTON = "CONTAINER_ID_SETTINGS_BUTTON";
    static constexpr const char* CONTAINER_ID_FBCONNECT_BUTTON = "CONTAINER_ID_FBCONNECT_BUTTON";
    static constexpr const char* CONTAINER_ID_FULLSCREEN_BUTTON = "CONTAINER_ID_FULLSCREEN_BUTTON";

    static constexpr double desktopMinimumPixelHeight = 580;
    static constexpr double desktopMinimumPixelWidth = desktopMinimumPixelHeight / 3 * 4;
};

}  // namespace client
