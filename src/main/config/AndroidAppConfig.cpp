#include "main/config/AndroidAppConfig.h"

#include "platform/social/LocalNetwork.h"
#include "zel/apple/UnsupportedAppleSignInManager.h"
#include "zel/fb/FbNxManagerNative.h"

namespace client::config {

void AndroidAppConfig::configure() {
    _wiring.single<platform::social::SocialNetwork, platform::social::LocalNetwork>();
    _wiring.single<zel::fb::FbNxManager, zel::fb::FbNxManagerNative>();
    _wiring.single<zel::apple::AppleSignInManager, zel::apple::UnsupportedAppleSignInManager>();
}

}  // namespace client::config
