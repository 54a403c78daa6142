/*
 * Gives the native panel one button with one of two jobs, fixed when it is made: to open a
 * prepared mail to support, or to leave the program.
 */
#include "main/ui/dialogs/error/NativeErrorDialog.h"

#include "base/Url.h"
#include "main/Core.h"
#include "main/app/settings/ProductSettings.h"
#include "platform/web/Browser.h"
#include "platform/window/NativeStage.h"

namespace client::ui::dialogs::error {

// The label is passed in English; the panel translates it if it can.
NativeErrorDialog::NativeErrorDialog(std::string title, std::string body, std::string emailSubject,
                                     std::string emailBody, bool sendReport)
    : NativePanel(std::move(title), std::move(body), sendReport ? "Send Report" : "Quit"),
      _emailSubject(std::move(emailSubject)),
      _emailBody(std::move(emailBody)),
      _sendReport(sendReport) {}

void NativeErrorDialog::clickH() {
    if (!_sendReport) return Core::stage->exit();
    // Subject and body are encoded, so that an "&" within them doesn't start a new field of the
    // link.
    const std::string link =
        "mailto:" + app::settings::ProductSettings::supportAddress + "?" +
        base::url::encodeVariables(Value::object({{"subject", _emailSubject}, {"body", _emailBody}}));
    Log::debug(this, "Report!", "link", link);
    platform::web::Browser::open(link);
}

}  // namespace client::ui::dialogs::error
