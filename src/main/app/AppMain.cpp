// What the controller makes once for the whole run.
#include "main/app/AppMain.h"

#include "backup/BackupManager.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ads/CrossPromoManager.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/InvokeManager.h"
#include "main/app/Login.h"
#include "main/app/settings/LocalSettings.h"
#include "main/app/settings/Timeouts.h"
#include "main/background/IBgUIBox.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/UserManager.h"
#include "main/providers/ProviderManager.h"
#include "main/rewards/RewardsFeatureContext.h"
#include "main/stats/FirstTimeUserStats.h"
#include "main/stats/MachineStats.h"
#include "main/stats/SessionStats.h"
#include "main/stats/UserStat.h"
#include "main/textures/TextureCache.h"
#include "main/textures/TextureGroupTypes.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextures.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "notification/NotificationManager.h"
#include "theme/factories/IThemeViewFactory.h"
#include "zel/apple/AppleSignInManager.h"
#include "zel/data/Cookie.h"
#include "zel/fb/FbNxManager.h"
#include "zel/firebase/FirebaseManager.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/styling/StylingHelpers.h"

namespace client::app {

namespace {

constexpr auto PRERENDER_PAUSE = 200ms;  // from one announcement to the next, so that frames go on

std::shared_ptr<UIBox> fillingBox() {
    auto box = create<UIBox>();
    box->setAlign(UIObject::LEFT, UIObject::TOP);
    box->setFillMode();
    return box;
}

// Fills a field with the injector's object of its type.
template <class T>
T& inject(T*& field) {
    field = &Core::injector->getInstance<T>();
    return *field;
}

// Checks a group's own children first, then goes down into each subgroup in turn. With subgroups A
// and B, an object directly in the group wins; after that the whole depth of A is searched before
// B, so a match deep inside A beats one that stands directly in B.
std::shared_ptr<UIObject> findBelow(const UIGroup& group, std::string_view id) {
    for (const auto& child : group.childList()) {
        if (child->id == id) return child;
    }
    for (const auto& child : group.childList()) {
        const auto* inner = dynamic_cast<const UIGroup*>(child.get());
        if (auto found = inner ? findBelow(*inner, id) : nullptr) return found;
    }
    return nullptr;
}

void startSocialNetwork() {
    inject(Core::apple);
    // inject() fills Core::fb before init() runs on it, so the calls below can go through the
    // field.
    inject(Core::fb).init(Core::fbAppId(), "not web, no access token");
    Core::fb->publishInstall();
    Core::fb->setPermissions("email,user_friends", "");
    Core::injector->getInstance<zel::firebase::FirebaseManager>().init();
}

}  // namespace

AppMain::AppMain(theme::factories::IThemeViewFactory& themeFactory)
    : _login(create<Login>()), _themeFactory(themeFactory) {}

AppMain::~AppMain() = default;

// The textures come last, because their loading ends in postGuiEmbedTextures(), which needs the
// root box and the dialog engine from initBaseUI().
void AppMain::init() {
    initBaseUI();
    initServices();
    loadGuiEmbedTextures();
}

void AppMain::initBaseUI() {
    _forRun.hold(Gui::commonStyleHelper, std::make_shared<CommonStyleHelper>());
    TextureGroup& persistent = _forRun.hold(
        Core::persistanttextureGroup,
        Core::textureManager->createTextureGroup(textures::TextureGroupTypes::APPMAIN_PERSISTENT_TEXTURE_GROUP));
    // Built on the group made just above, so that one has to come first.
    _forRun.hold(Core::persistantTextureCache, std::make_shared<TextureCache>(persistent));
    _forRun.hold(Core::styling, Core::injector->shareInstance<zel::styling::StylingHelpers>());

    _rootBox = fillingBox();
    _sessionBox = fillingBox();
    // Children added later lie further in front: the session, the dialog background, the dialogs,
    // and then the touch tips. showBackground() later goes behind them all with index 0.
    _rootBox->addChild(_sessionBox);
    _dialogBgContainer = create<Container2d>();
    _rootBox->addChild(create<UIBox>(_dialogBgContainer));

    CHDialogEngine& dialogs = inject(Core::dialogEngine);
    // Kept in a member because init() is handed just a reference to the group.
    _dialogTextures = Core::textureManager->createTextureGroup("DialogEngine");
    dialogs.init(*_dialogTextures, *Core::gpuStage);
    dialogs.setBounds({0, 0, Core::screenWidth, Core::screenHeight});
    dialogs.signalPauseMachine.add(this, [this] { Log::debug(this, "machine pause"); });
    dialogs.signalResumeMachine.add(this, [this] { Log::debug(this, "machine resume"); });
    _rootBox->getContainer()->addChild(dialogs.getDisplay());
    _rootBox->addChild(_forRun.hold(Gui::touchTip, create<ui::panels::tip::touchtip::TouchTipManagerPanel>()).getUI());
}

void AppMain::initServices() {
    inject(Core::userManager);
    inject(Core::rewards);
    startSocialNetwork();
    settings::LocalSettings::applySound();
    settings::Timeouts::open();
    Core::bonusCrashCookie = Core::cookie->getData("bonusCrash");
    Core::wallpostDefaultCookie = Core::cookie->getData("wallpostDefault");
    // A player who has never chosen gets 1, so getWallpostShareDefault() answers true.
    Core::wallpostDefaultCookie->setDefault(1);
    inject(Core::collectionData);
    inject(Core::collectionUserProgress);
    inject(Core::sessionStats);
    inject(Core::machineStats);
    inject(Core::firstTimeUserStats);
    Core::recordUserStat(UserStat::TYPE_START_APP);
    inject(Core::analyticsManager);
    inject(Core::providerManager);
    inject(Core::crossPromoManager);
    inject(Core::notifications);
    // keepAccount() tells it the player after a login in local mode, so it has to exist before the
    // start-up configuration is processed.
    _forRun.hold(Core::backupManager, create<backup::BackupManager>());
    _forRun.hold(Core::invokeManager, create<InvokeManager>(*Core::stage));
}

// The platform's part calls this when the textures of the first picture are there.
// showBackground() needs them, as it passes Gui::guiTextureGroup on; appStart() comes last, with
// the splash already handed to the dialog engine.
void AppMain::postGuiEmbedTextures() {
    _guiEmbedTexturesLoaded = true;
    showSplash();
    showBackground();
    appStart(false);
}

void AppMain::showSplash() {
    _loadingDialog = _themeFactory.createLogoLoadingDialog();
    // The dialog engine is given a DisplayDialog, so the splash of each theme has to be one as
    // well; the cast result is used at once.
    const auto dialog = std::dynamic_pointer_cast<DisplayDialog>(_loadingDialog);
    // Connected before the dialog is added, so that its closing is not missed. Prerendering thus
    // starts when the splash has gone.
    dialog->signalPostClose.add(_login.get(), [this] { prerenderAnnouncements(); });
    Core::dialogEngine->addDialog(dialog);
}

// While the player looks around: a win needs them, the first picture does not.
void AppMain::prerenderAnnouncements() {
    // One announcement per tick; when prerenderNext() returns false, the timer is stopped from
    // within its own callback.
    _login->prerenderTimer.every(PRERENDER_PAUSE, [this] {
        if (!ui::dialogs::spinwin::anounce::AnnounceTextures::prerenderNext()) _login->prerenderTimer.stop();
    });
}

void AppMain::showBackground() {
    background::IBgUIBox& background = _forLogin.hold(Gui::bgUIObject, _themeFactory.createBGPanel());
    background.init(*Gui::guiTextureGroup, *Gui::guiTextureGroup);
    // Index 0 puts it behind the session and dialog layers that initBaseUI() added.
    _rootBox->addChild(background.getUI(), 0);
}

std::shared_ptr<UIObject> AppMain::findObjectInUI(std::string_view id) const {
    // findBelow() looks just at what is inside a group, so the root itself is tested here.
    if (_rootBox->id == id) return _rootBox;
    return findBelow(*_rootBox, id);
}

bool AppMain::getWallpostShareDefault() const {
    // Outside local mode the answer is true whatever the cookie holds; in local mode the stored
    // choice decides.
    return !Core::localMode || Core::wallpostDefaultCookie->get().toBool();
}

void AppMain::setWallpostShareDefault(bool share) {
    // Outside local mode the choice is dropped, which matches the getter: it does not read the
    // cookie there.
    if (Core::localMode) Core::wallpostDefaultCookie->set(share ? 1 : 0);
}

}  // namespace client::app
