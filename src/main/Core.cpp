#include "main/Core.h"

#include "main/app/settings/AppSettings.h"
#include "main/app/settings/ProductSettings.h"
#include "main/net/ServerManager.h"
#include "platform/Clock.h"
#include "platform/window/NativeStage.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/Host.h"

namespace client {

using app::settings::ProductSettings;

namespace {

constexpr const char* LOCAL_APP_ID = "2009";

// Never at its very beginning: a host of that exact name counts as the production server.
bool contains(const std::string& domain, const std::string& host) {
    const std::size_t found = domain.find(host);
    return found != std::string::npos && found > 0;
}

}  // namespace

const theme::settings::ThemeSettings& Core::getThemeSettings() {
    return injector->getInstance<theme::settings::ThemeSettings>();
}

void Core::setAppVariant(bool isFbConnected) {
    _fbAppId = ProductSettings::socialAppId;
    _appId = isFbConnected ? _fbAppId : LOCAL_APP_ID;
    networkName = isFbConnected ? "Facebook" : "fallback_sn";
    Log::debug(typeid(Core), "setAppVariant", "appId", _appId, "networkName", networkName, "connected", isFbConnected);
    if (config.has("appId")) {
        _appId = config["appId"].text();
        Log::debug(typeid(Core), "appId of the configuration file", "appId", _appId);
    }
    server->setNetwork(networkName);
    server->setAppId(_appId);
}

std::string Core::getServerInstance() {
    if (contains(serverDomain, ProductSettings::stagingHost)) return "STAGING";
    if (contains(serverDomain, ProductSettings::developmentHost)) return "DEV";
    return "PRODUCTION";
}

void Core::defineCdnAssetPath() {
    cdnAssetPath = ProductSettings::contentPath;
}

std::string Core::getAssetUrl(const std::string& localPath) {
    return cdnAssetPath + settings->version + "/" + localPath;
}

double Core::stageWidth() {
    return stage->width() - zel::Host::safeArea.left - zel::Host::safeArea.right;
}

double Core::stageHeight() {
    return stage->height() - zel::Host::safeArea.top - zel::Host::safeArea.bottom;
}

void Core::initTime(double serverSeconds) {
    _timeOffset = platform::Clock::now() - serverSeconds * 1000;
    _hasTime = true;
    Log::debug(typeid(Core), "initTime", "serverTime", serverSeconds);
}

double Core::getTimeMS() {
    if (!_hasTime) throw base::Error("getTime called before initTime called");
    return platform::Clock::now() - _timeOffset;
}

}  // namespace client
