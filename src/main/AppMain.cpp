/*
 * Builds the root layout, the shared texture and dialog services and the first picture, and
 * publishes them through Core and Gui. init() lays the base and then hands over to the platform's
 * loadGuiEmbedTextures(), which leads to postGuiEmbedTextures(); that shows the splash and starts
 * the login. The Core and Gui pointers set here do not own their objects, so the members must
 * outlive their use.
 */
#include "main/AppMain.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/settings/LocalSettings.h"
#include "main/background/IBgUIBox.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/ServerManager.h"
#include "main/textures/TextureCache.h"
#include "main/textures/TextureGroupTypes.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "theme/factories/IThemeViewFactory.h"
#include "zel/data/Cookie.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/net/HttpManager.h"

namespace client {

using app::settings::LocalSettings;

namespace {

constexpr int DEFAULT_TIMEOUT = 60;  // seconds, until a start-up configuration says otherwise

// The default is set before the entry is returned, so a caller can read it at once, even on a
// first run.
std::shared_ptr<CookieData> open(const char* name, int defaultValue) {
    auto entry = Core::cookie->getData(name);
    entry->setDefault(defaultValue);
    return entry;
}

// Checks the object, then its direct children, and only then goes deeper. Below that level the
// first child's whole branch is searched before the second child's, so a deep match in the first
// can win over a shallower one in the second. The object itself must not be null.
std::shared_ptr<UIObject> find(const std::shared_ptr<UIObject>& object, const std::string& id) {
    if (object->id == id) return object;
    const auto* const group = dynamic_cast<const UIGroup*>(object.get());
    if (!group) return nullptr;
    for (const auto& child : group->childList()) {
        if (child->id == id) return child;
    }
    for (const auto& child : group->childList()) {
        if (auto found = find(child, id)) return found;
    }
    return nullptr;
}

std::shared_ptr<UIBox> fillingBox() {
    auto box = create<UIBox>();
    box->setAlign(UIObject::LEFT, UIObject::TOP);
    box->setFillMode(true, true);
    return box;
}

}  // namespace

AppMain::AppMain(theme::factories::IThemeViewFactory& themeFactory) : _themeFactory(themeFactory) {}
AppMain::~AppMain() {
    // The body of a destructor runs before the members are destroyed, so these pointers are
    // emptied while their objects still exist.
    Core::persistanttextureGroup = nullptr;
    Core::persistantTextureCache = nullptr;
    Gui::bgUIObject = nullptr;
}

// The order matters: the splash needs the dialog engine and root box from initBaseUI(), and the
// login that follows it should find the timeouts from initServices() in place.
void AppMain::init() {
    initBaseUI();
    initServices();
    loadGuiEmbedTextures();
}

void AppMain::initBaseUI() {
    _rootBox = fillingBox();
    _sessionBox = fillingBox();
    _persistentTextures =
        Core::textureManager->createTextureGroup(textures::TextureGroupTypes::APPMAIN_PERSISTENT_TEXTURE_GROUP);
    Core::persistanttextureGroup = _persistentTextures.get();
    // The cache refers to the group and is declared after it in the class, so it is destroyed
    // first.
    _persistentTextureCache = std::make_unique<textures::TextureCache>(*_persistentTextures);
    Core::persistantTextureCache = _persistentTextureCache.get();
    _rootBox->addChild(_sessionBox);
    _dialogBgContainer = create<Container2d>();
    _rootBox->addChild(create<UIBox>(_dialogBgContainer));

    const auto dialogEngine = Core::injector->shareInstance<ui::dialogs::CHDialogEngine>();
    Core::dialogEngine = dialogEngine.get();
    _dialogTextures = Core::textureManager->createTextureGroup("DialogEngine");
    dialogEngine->init(*_dialogTextures, *Core::gpuStage);
    dialogEngine->setBounds({0, 0, Core::screenWidth, Core::screenHeight});
    dialogEngine->signalPauseMachine.add(this, [this] { Log::debug(this, "machine pause"); });
    dialogEngine->signalResumeMachine.add(this, [this] { Log::debug(this, "machine resume"); });
    // Added last, so that the dialogs lie above the session box and the container for their
    // background.
    _rootBox->getContainer()->addChild(dialogEngine->getDisplay());
}

void AppMain::initServices() {
    Core::sfxEngine->setEnabled(LocalSettings::sfxCookie->get().toBool());
    Core::musicEngine->setEnabled(LocalSettings::musicCookie->get().toBool());

    Core::bonusCrashCookie = Core::cookie->getData("bonusCrash");
    Core::fvTimeoutCookie = open("fvTimeout", DEFAULT_TIMEOUT);
    Core::httpTimeoutCookie = open("httpTimeout", DEFAULT_TIMEOUT);
    Core::wallpostDefaultCookie = open("wallpostDefault", 1);
    // Read after open() has set the default. Both the server and the plain HTTP manager get this
    // value; fvTimeout is only prepared here.
    const int timeout = base::number::toInt32(Core::httpTimeoutCookie->get().number());
    Core::server->setDefaultTimeout(timeout);
    Core::http->setDefaultTimeout(timeout);
}

void AppMain::postGuiEmbedTextures() {
    _guiEmbedTexturesLoaded = true;
    showStartScreen();
    appStart(false);
}

void AppMain::showStartScreen() {
    _loadingDialog = _themeFactory.createLogoLoadingDialog();
    // The factory's dialog must also be a DisplayDialog, or the cast yields null.
    Core::dialogEngine->addDialog(std::dynamic_pointer_cast<DisplayDialog>(_loadingDialog));
    _background = _themeFactory.createBGPanel();
    Gui::bgUIObject = _background.get();
    _background->init(*Gui::guiTextureGroup, *Gui::guiTextureGroup);
    // Index 0 puts the background behind the session box, although it is made later.
    _rootBox->addChild(_background->getUI(), 0);
}

std::shared_ptr<UIObject> AppMain::findObjectInUI(const std::string& id) const {
    return find(_rootBox, id);
}

void AppMain::resize() {
    Core::dialogEngine->setBounds({0, 0, Core::screenWidth, Core::screenHeight});
    // There is no background until showStartScreen(), and a resize may come before that.
    if (_background) _background->resizeH();
}

}  // namespace client
