/*
 * Shows the invitation with its two buttons, each of which reports through a signal of its own and
 * then closes the window. Nothing here asks the platform for permission.
 */
#include "main/notifications/OptInToNotificationsDialog.h"

namespace client::notifications {

void OptInToNotificationsDialog::initialise() {
    const auto answers =
        row(30, {button(local("Enable"), answering(optInTrigger), {.mode = DefaultButtonModes::PURCHASE}),
                 button(local("Not now"), answering(notNowTrigger))});
    initialiseChrome(
        column(14, {text(local("Never miss out on free coins!"), 20, 0xFFFFFF),
                    text(local("Enable notifications when\nfree coins are ready."), 20, 0xFFFFFF), answers}),
        {.hasCloseButton = false, .emblem = "Notice"});
}

// Takes the signal by reference, so it must be a member that lives as long as the button's action.
GameDialog::Action OptInToNotificationsDialog::answering(Signal<>& answer) {
    return [this, &answer] {
        answer.dispatch();
        close();
    };
}

}  // namespace client::notifications
