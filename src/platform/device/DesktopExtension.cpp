/*
 * Answers calls by name from tables of functions. create() picks a table by the extension's id, or
 * the push service, which has a class of its own; call() finds the name and passes the arguments
 * on as a span. An extension keeps a mere reference to its table, so the tables must outlive it,
 * as these constants of the program do. Answers that read `given[0]` rely on the caller to pass at
 * least one argument.
 */
#include "platform/device/DesktopExtension.h"

#include <SDL2/SDL.h>
#include <sys/utsname.h>

#include "base/Number.h"
#include "base/Random.h"
#include "platform/device/Preferences.h"
#include "platform/push/LocalPush.h"

namespace platform::device {

using base::Value;

namespace {

using Arguments = std::span<const Value>;

utsname system() {
    // Zeroed first, so the texts are empty if uname() fails.
    utsname facts{};
    uname(&facts);
    return facts;
}

// Tells installations apart, not machines or people: made up when it is first asked for.
Value installation(Arguments) {
    constexpr const char* NAME = "installation";
    std::string id = Preferences::get(NAME);
    // Empty means that none is stored yet. The loop then adds hexadecimal digits up to a length of
    // 16, and later calls read the stored text.
    if (id.empty()) {
        while (id.size() < 16) id += base::number::toRadix(base::randomBelow(16), 16);
        Preferences::set(NAME, id);
    }
    return id;
}

// The three names that ask for an identifier share one answer. Keys are views of literals, which
// last as long as the program.
const DesktopExtension::Answers INFO{
    {"getAndroidId", installation},
    {"getOpenUDID", installation},
    {"getUDID", installation},
    {"getModel", [](Arguments) { return Value(system().machine); }},
    {"getProductName", [](Arguments) { return Value("desktop"); }},
    {"getOSName", [](Arguments) { return Value(system().sysname); }},
    {"getOSVersion", [](Arguments) { return Value(system().release); }},
    {"getManufacturer", [](Arguments) { return Value("PC"); }},
    {"getPhoneType", [](Arguments) { return Value("NONE"); }},
    {"getAccounts", [](Arguments) { return Value("[]"); }},
    {"logToLogCat",
     [](Arguments given) {
         // The text goes in as an argument, not as the format, or a percent sign in it would be
         // taken for a directive.
         SDL_Log("%s", given[0].text().c_str());
         return Value();
     }},
    {"getSharedPref", [](Arguments given) { return Value(Preferences::get(given[0].text())); }},
    {"clearSharedPref",
     [](Arguments given) {
         Preferences::clear(given[0].text());
         return Value();
     }},
    {"setKeepScreenOn",
     [](Arguments given) {
         // Crossed on purpose: to keep the screen on is to disable the screen saver.
         given[0].flag() ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
         return Value();
     }},
};

const DesktopExtension::Answers REFERRER{
    {"getReferrer", [](Arguments) { return Value(""); }},
};

}  // namespace

// Ids must match exactly; any other gives null.
std::shared_ptr<Extension> DesktopExtension::create(std::string_view id) {
    if (id == "com.plim.nx.info.NxInfo") return base::create<DesktopExtension>(INFO);
    if (id == "com.plim.nx.pushnotif.NxPushNotif") return base::create<push::LocalPush>();
    if (id == "com.plim.nx.referrer.NxReferrer") return base::create<DesktopExtension>(REFERRER);
    return nullptr;
}

Value DesktopExtension::call(std::string_view name, std::initializer_list<Value> arguments) {
    const auto answer = _answers.find(name);
    // An unknown name is no error but an empty value. The span views the caller's list, which ends
    // with the call, so an answer must not keep it.
    return answer == _answers.end() ? Value() : answer->second({arguments.begin(), arguments.size()});
}

}  // namespace platform::device
