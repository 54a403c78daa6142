#include "platform/device/DesktopExtension.h"

#include <SDL2/SDL.h>
#include <sys/utsname.h>

#include "base/Number.h"
#include "base/Random.h"
#include "platform/Loop.h"
#include "platform/device/Preferences.h"

namespace platform::device {

using base::Value;

namespace {

using Arguments = std::span<const Value>;

utsname system() {
    utsname facts{};
    uname(&facts);
    return facts;
}

// Tells installations apart, not machines or people: made up when it is first asked for.
Value installation(DesktopExtension&, Arguments) {
    constexpr const char* NAME = "installation";
    std::string id = Preferences::get(NAME);
    if (id.empty()) {
        while (id.size() < 16) id += base::number::toRadix(base::randomBelow(16), 16);
        Preferences::set(NAME, id);
    }
    return id;
}

const DesktopExtension::Answers INFO{
    {"getAndroidId", installation},
    {"getOpenUDID", installation},
    {"getUDID", installation},
    {"getModel", [](DesktopExtension&, Arguments) { return Value(system().machine); }},
    {"getProductName", [](DesktopExtension&, Arguments) { return Value("desktop"); }},
    {"getOSName", [](DesktopExtension&, Arguments) { return Value(system().sysname); }},
    {"getOSVersion", [](DesktopExtension&, Arguments) { return Value(system().release); }},
    {"getManufacturer", [](DesktopExtension&, Arguments) { return Value("PC"); }},
    {"getPhoneType", [](DesktopExtension&, Arguments) { return Value("NONE"); }},
    {"getAccounts", [](DesktopExtension&, Arguments) { return Value("[]"); }},
    {"logToLogCat",
     [](DesktopExtension&, Arguments given) {
         SDL_Log("%s", given[0].text().c_str());
         return Value();
     }},
    {"getSharedPref", [](DesktopExtension&, Arguments given) { return Value(Preferences::get(given[0].text())); }},
    {"clearSharedPref",
     [](DesktopExtension&, Arguments given) {
         Preferences::clear(given[0].text());
         return Value();
     }},
    {"setKeepScreenOn",
     [](DesktopExtension&, Arguments given) {
         given[0].flag() ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
         return Value();
     }},
};

const DesktopExtension::Answers PUSH{
    {"registerPush",
     [](DesktopExtension& extension, Arguments) {
         extension.report("TOKEN_FAIL", "This device has no push service");
         return Value();
     }},
};

const DesktopExtension::Answers REFERRER{
    {"getReferrer", [](DesktopExtension&, Arguments) { return Value(""); }},
};

}  // namespace

std::shared_ptr<Extension> DesktopExtension::create(std::string_view id) {
    if (id == "com.plim.nx.info.NxInfo") return base::create<DesktopExtension>(INFO);
    if (id == "com.plim.nx.pushnotif.NxPushNotif") return base::create<DesktopExtension>(PUSH);
    if (id == "com.plim.nx.referrer.NxReferrer") return base::create<DesktopExtension>(REFERRER);
    return nullptr;
}

Value DesktopExtension::call(std::string_view name, std::initializer_list<Value> arguments) {
    const auto answer = _answers.find(name);
    return answer == _answers.end() ? Value() : answer->second(*this, {arguments.begin(), arguments.size()});
}

void DesktopExtension::report(std::string code, Value level) {
    Loop::post([self = base::weakFrom(this), code = std::move(code), level = std::move(level)] {
        if (const auto extension = self.lock()) extension->signalStatus.dispatch(code, level);
    });
}

}  // namespace platform::device
