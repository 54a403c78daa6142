/*
 * Sets the registers that steer the network, and offers two trials: a notification on the device,
 * and a texture group that is destroyed when a download ends. The toggles name their registers
 * directly, while the menu and the buttons go through commands, which the constructor registers
 * before it lays out the controls.
 */
#include "debug/groups/NetworkGroup.h"

#include "com/plim/nx/pushnotif/NxPushNotif.h"
#include "devconfig/DevConfig.h"
#include "main/Core.h"
#include "main/managers/files/IFileManager.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/net/HttpManager.h"
#include "zel/net/HttpRequest.h"

namespace debug::groups {

namespace {

void setNetworkSource(const Value& source) {
    // Set first, so that updateNetwork runs with the new source already in the register; "Auto"
    // stores null.
    Console::set("network_source", source);
    Core::fileManager->updateNetwork();
}

void showLocalNotification(const Value&) {
    com::plim::nx::pushnotif::NxPushNotif::localNotification(
        "title", "text", "ticker", Value::object({{"contentTitle", "title"}, {"type", "notification"}}));
}

// Whoever leaves the game during the download has a texture end while there is no GPU.
void destroyTextureAfterDownload(const Value&) {
    using zel::net::HttpRequest;
    const auto group = Core::textureManager->createTextureGroup("test");
    GpuHelper::colorQuad(*group, 0x000000);
    const auto download =
        create<HttpRequest>(Core::getAssetUrl(devconfig::DevConfig::testDownload), HttpRequest::BINARY);
    // The group is destroyed when the download completes and not when this function returns, which
    // leaves the time between for putting the game in the background.
    download->signalComplete.add(download.get(), [group] { group->destroy(); });
    Core::http->executeRequest(download);
}

}  // namespace

NetworkGroup::NetworkGroup() {
    Console::addCommand("setNetworkSource", setNetworkSource);
    Console::addCommand("localNotification", showLocalNotification);
    Console::addCommand("delayedTextureDestroy", destroyTextureAfterDownload);

    menu({0, 0, 3}, "Source")
        .addItem("Auto", "setNetworkSource(null)")
        ->addItem("Wifi", "setNetworkSource('wifi')")
        ->addItem("Mobile", "setNetworkSource('mobile')");
    display({3, 0, 3}, "network_source");
    toggle({6, 0, 9}, "Restart after deactivated", "restart_game_deactivated");
    toggle({4, 2, 7}, "Block all Node requests", "block_all_node_requests");
    button({0, 4, 4}, "Local notif").setClickedCommand("localNotification()");
    button({4, 4, 8}, "Delayed Texture Destroy").setClickedCommand("delayedTextureDestroy()");
}

}  // namespace debug::groups
