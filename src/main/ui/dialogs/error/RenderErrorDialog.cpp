/*
 * Gives the platform-drawn panel its button and the action behind it.
 */
#include "main/ui/dialogs/error/RenderErrorDialog.h"

#include "main/Core.h"
#include "platform/window/NativeStage.h"

namespace client::ui::dialogs::error {

RenderErrorDialog::RenderErrorDialog(std::string title, std::string body)
    : NativePanel(std::move(title), std::move(body), "Restart", 10) {}

void RenderErrorDialog::clickH() {
    Log::debug(this, "Clicked restart!");
    // The cookie is cleared before the exit, which may leave no later chance; without a cookie the
    // exit goes ahead all the same.
    if (Core::renderCrashCookie) Core::renderCrashCookie->clear();
    Core::stage->exit();
}

}  // namespace client::ui::dialogs::error
