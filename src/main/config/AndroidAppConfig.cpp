/*
 * Binds the platform services, such as billing, notifications, adverts and social log-in, to the
 * classes used on Android. Shared code asks for the interfaces and needs no knowledge of the
 * platform. Two static settings, for push and for the browser, are filled in on the way, and they
 * need the stage and the server path to be ready.
 */
#include "main/config/AndroidAppConfig.h"

#include "main/Core.h"
#include "main/app/commands/AppFixMenuCommand.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/ProductSettings.h"
#include "notification/NotificationManagerAndroid.h"
#include "platform/adverts/LocalAdverts.h"
#include "platform/push/LocalPush.h"
#include "platform/social/LocalNetwork.h"
#include "platform/store/LocalStore.h"
#include "platform/web/Browser.h"
#include "platform/window/NativeStage.h"
#include "zel/apple/UnsupportedAppleSignInManager.h"
#include "zel/fb/FbNxManagerNative.h"
#include "zel/firebase/FirebaseManager.h"

namespace client::config {

void AndroidAppConfig::configure() {
    _wiring.on<app::commands::AppFixMenuCommand>(app::events::AppEvent::FIX_MENU);
    // A weak reference, so that push does not keep the stage alive. Core::stage must be set before
    // this runs.
    platform::push::LocalPush::stage = base::weakFrom(Core::stage);
    // Joined without a separator, so serverPath has to end in a slash: "base/" gives
    // "base/store/".
    platform::web::Browser::storePages = app::settings::ProductSettings::serverPath + "store/";
    _wiring.single<platform::social::SocialNetwork, platform::social::LocalNetwork>();
    _wiring.single<platform::social::CloudAccounts>();
    _wiring.single<platform::store::Billing, platform::store::LocalStore>();
    _wiring.single<notification::NotificationManager, notification::NotificationManagerAndroid>();
    _wiring.single<platform::adverts::AdvertKit, platform::adverts::LocalAdverts>();
    _wiring.single<zel::fb::FbNxManager, zel::fb::FbNxManagerNative>();
    _wiring.single<zel::firebase::FirebaseManager>();
    // Bound here too, so that shared code can ask for the Apple sign-in without first checking the
    // platform.
    _wiring.single<zel::apple::AppleSignInManager, zel::apple::UnsupportedAppleSignInManager>();
}

}  // namespace client::config
