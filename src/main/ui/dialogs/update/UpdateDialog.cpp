/*
 * Puts the notice together from a heading, a body and a row of buttons, worded by whether the
 * update is optional. An optional one can be put off by its second button or the default close,
 * while a required one leaves only the update, which is forced before the app restarts.
 */
#include "main/ui/dialogs/update/UpdateDialog.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "platform/drawing/TextField.h"

namespace client::ui::dialogs::update {

namespace {

constexpr std::size_t MAX_CENTRED_LINES = 3;
constexpr double CHROME_AND_BUTTONS = 255;  // the height of all but the body

}  // namespace

void UpdateDialog::initialise() {
    if (_optional) enableDefaultClose();
    const auto title = heading(local(_optional ? "Update Available" : "Update Required"));
    // Null for a required update, so that the row offers no way round it.
    const auto later = _optional ? button(local("Later"), closing()) : nullptr;
    const auto buttons = row(20, {mainButton(local("Update now"), updateH), later});
    initialiseChrome(column(10, {title, createBody(), space(0), buttons}),
                     {.hasCloseButton = false, .emblem = "Update"});
}

std::shared_ptr<UIText> UpdateDialog::createBody() const {
    std::string message = local(_optional ? "A new and improved version of the game is now available."
                                          : "An important update is required to continue playing.");
    if (!_changeLog.empty()) message += "\n\n" + _changeLog;
    const auto body = text(message, 16, 0xFFFFFF, 600);
    if (body->getText2d().getTextField().lines().size() > MAX_CENTRED_LINES) body->setTextAlignH(UIObject::LEFT);
    // However long the server's list of changes is, the buttons stay on the screen.
    const double room = Core::screenHeight - CHROME_AND_BUTTONS;
    if (const Text2d& drawn = body->getText2d(); drawn.getTextHeight() > room) {
        // The width shrinks in the same ratio as the height has to. A screen 655 high has room for
        // 400, so a text 600 wide and 800 high is fitted to a width of 300.
        body->setFitMode(UIText::SCALE_FIT, drawn.getTextWidth() * room / drawn.getTextHeight());
        body->redraw();
    }
    return body;
}

void UpdateDialog::updateH() {
    Core::forceUpdate();
    Core::app->restart(true);
}

}  // namespace client::ui::dialogs::update
