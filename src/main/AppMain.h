#pragma once
#include "Vocabulary.h"

namespace theme::factories {
class IThemeViewFactory;
}

namespace client {

namespace background {
class IBgUIBox;
}
namespace textures {
class TextureCache;
}
namespace ui::dialogs::logo {
class ILogoLoadingDialog;
}

// The application's controller: it owns the root of the layout, the services and the layers that every screen shares,
// brings the player from the start to the lobby, and moves between the screens. It lives as long as the program; a
// restart keeps it.
class AppMain : public Object {
public:
    explicit AppMain(theme::factories::IThemeViewFactory& themeFactory);
    ~AppMain() override;

    void init();  // once the GPU stage is ready
    const std::shared_ptr<UIBox>& getUI() const { return _rootBox; }
    // The first object with this id, the nearer ones first; null if there is none.
    std::shared_ptr<UIObject> findObjectInUI(const std::string& id) const;

    void processBootVars();               // after each login, with the start-up configuration in Core::bootVars
    Signal<Value> processBootvarsSignal;  // the player and the session are known

    // Whether the interface can draw from the textures that were installed with the program.
    bool guiEmbedTexturesLoaded() const { return _guiEmbedTexturesLoaded; }

    // The start-up splash; also after it has closed.
    const std::shared_ptr<ui::dialogs::logo::ILogoLoadingDialog>& getLoadingDialog() const { return _loadingDialog; }

    void resize();  // to the screen's present size

protected:
    // The platform's part of the start: the textures of the first picture, and then postGuiEmbedTextures(); the login,
    // with `toSplash` after a failure; and what the start-up configuration lets it load.
    virtual void loadGuiEmbedTextures() = 0;
    virtual void appStart(bool toSplash) = 0;
    virtual void loadAppStartTextures() = 0;
    void postGuiEmbedTextures();

    // Background, session, confetti and fireworks, dialogs: from back to front.
    std::shared_ptr<UIBox> _rootBox;
    std::shared_ptr<UIBox> _sessionBox;
    std::shared_ptr<Container2d> _dialogBgContainer;

    bool _guiEmbedTexturesLoaded = false;
    std::shared_ptr<zel::cache::request::TranslationCacheRequest> _translations_text_req;

private:
    void updateFiles(const Value& vars);
    void parseTranslation();

    void initBaseUI();
    void initServices();
    void showStartScreen();

    theme::factories::IThemeViewFactory& _themeFactory;
    std::shared_ptr<ui::dialogs::logo::ILogoLoadingDialog> _loadingDialog;
    std::shared_ptr<background::IBgUIBox> _background;

    std::shared_ptr<TextureGroup> _persistentTextures;
    std::unique_ptr<textures::TextureCache> _persistentTextureCache;
    std::shared_ptr<TextureGroup> _dialogTextures;
};

}  // namespace client
