#include "main/app/settings/LocalSettings.h"

#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"

namespace client::app::settings {

namespace {

LocalSettings::Setting open(std::string_view name, const Value& defaultValue) {
    auto setting = Core::settingsCookie->getData(name);
    setting->setDefault(defaultValue);
    return setting;
}

}  // namespace

void LocalSettings::init() {
    sfxCookie = open("sfx", true);
    musicCookie = open("music", true);
    voiceCookie = open("voice", true);
    emailCookie = open("email", "");
    autoLogCookie = open("autoLog", "0");
    autoLogbugDescCookie = open("autoLogbugDesc", "");
}

void LocalSettings::applySound() {
    Core::sfxEngine->setEnabled(sfxCookie->get().toBool());
    Core::musicEngine->setEnabled(musicCookie->get().toBool());
}

}  // namespace client::app::settings
