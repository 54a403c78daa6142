/*
 * Asks for a store review with two buttons and no close button. OK sends RATED with UNKNOWN in
 * place of a star count, which RateAppUserRatedCommand takes on to the store dialog.
 */
#include "main/rateapp/RateAppDirectFlowDialog.h"

#include "main/Core.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/rateapp/RateAppModel.h"

namespace client::rateapp {

void RateAppDirectFlowDialog::initialise() {
    // LATER sends no CANCELLED from here, so it does not set the week's rest.
    const auto buttons = row(20, {cancelButton(local("LATER"), closing()), mainButton(local("OK"), [this] { okH(); })});
    initialiseChrome(
        column(12, {text(local("Great! Please leave an App Store review about what you liked:"), 19, CREAM, 420),
                    text(local("Payouts, graphics, sound, fun slots..."), 17, ACCENT), space(4), buttons}),
        {.hasCloseButton = false, .emblem = "Star"});
}

void RateAppDirectFlowDialog::okH() {
    close();
    Core::eventBus->dispatchEvent(RateAppUserActionEvent(RateAppUserActionEvent::RATED, RateAppModel::UNKNOWN));
}

}  // namespace client::rateapp
