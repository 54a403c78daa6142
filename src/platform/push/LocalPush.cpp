/*
 * Answers two push calls by name without a push service: one reports a token made from the
 * device's id, the other shows a dialog whose acceptance counts as a touched notification. Results
 * come back as status signals, posted to the loop so that they follow the call.
 */
#include "platform/push/LocalPush.h"

#include "platform/Loop.h"
#include "platform/device/DesktopExtension.h"
#include "platform/social/LocalDialog.h"
#include "platform/window/NativeStage.h"

namespace platform::push {

using base::Value;

// Other names, and a notice without exactly four arguments, do nothing. The third argument isn't
// used.
Value LocalPush::call(std::string_view name, std::initializer_list<Value> arguments) {
    const std::span given(arguments.begin(), arguments.size());
    if (name == "registerPush") registerDevice();
    if (name == "localNotification" && given.size() == 4) {
        showNotice(given[0].text(), given[1].text(), given[3].text());
    }
    return {};
}

void LocalPush::registerDevice() {
    const auto info = device::DesktopExtension::create("com.plim.nx.info.NxInfo");
    report("TOKEN_SUCCESS", "local-" + info->call("getAndroidId", {}).text());
}

void LocalPush::showNotice(const std::string& title, const std::string& text, const std::string& payload) {
    const auto shown = stage.lock();
    if (!shown) return;
    const auto notice = social::LocalDialog::show(*shown, {.title = title,
                                                           .text = text,
                                                           .note = "This stands in for a notification.",
                                                           .accept = "OPEN",
                                                           .decline = "CLOSE"});
    // The payload is copied, since the dialog ends after showNotice() has returned.
    notice->signalEnd.add(this, [this, payload](bool isTouched) {
        if (!isTouched) return;
        report("COMING_FROM_NOTIFICATION", payload);
        if (const auto opened = stage.lock()) opened->signalInvoke.dispatch("openUrl", {payload});
    });
}

void LocalPush::report(std::string code, std::string level) {
    // Held weakly: an extension gone before the loop gets here reports nothing.
    Loop::post([self = base::weakFrom(this), code = std::move(code), level = std::move(level)] {
        if (const auto extension = self.lock()) extension->signalStatus.dispatch(code, level);
    });
}

}  // namespace platform::push
