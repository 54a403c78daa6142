#pragma once
#include "Vocabulary.h"
#include "base/Json.h"
#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/data/UserManager.h"
#include "platform/Clock.h"
#include "platform/files/Folders.h"
#include "zel/data/Cookie.h"

namespace support {

inline Value json(std::string_view text) {
    return base::json::parse(text).value();
}

// For the game's models without a screen or a server: a bus, a settings store, a held clock and a player, all in Core.
struct Backstage {
    static constexpr double SERVER_TIME = 1'700'000'000;  // seconds

    Backstage() {
        platform::Clock::hold();
        Core::initTime(Seconds(SERVER_TIME));
        Core::eventBus = bus.get();
        Core::settings = &settings;
        Core::cookie = &store;
        Core::machineUseCookie = store.getGroup("machineUse");
        users->setCurrentUser(&user);
    }
    ~Backstage() {
        client::Locator::emptyAll();
        platform::Clock::release();
        platform::files::remove(storage);
    }

    const platform::files::Path storage = [] {
        const auto folder = platform::files::temporary();
        platform::files::Folders::setStorage(folder);
        return folder;
    }();
    Cookie store{"backstage"};
    client::app::settings::AppSettings settings;
    const std::shared_ptr<EventDispatcher> bus = create<EventDispatcher>();
    const std::shared_ptr<UserManager> users = create<UserManager>(*bus);
    UserData& user = users->getUserData("42");
};

}  // namespace support
