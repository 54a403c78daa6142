/*
 * Shows a form for a written review and turns its outcome into an event. Submitting and pressing
 * the close button both go through close() first and then dispatch a RateAppFeedbackEvent,
 * SUBMITED with the text or CANCELLED without. An empty text leaves the form open and dispatches
 * nothing.
 */
#include "main/rateapp/RateAppNegativeFeedbackDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::rateapp {

namespace {

constexpr Point INPUT_SIZE{360, 120};
constexpr double INPUT_SLICE = 12;
constexpr double TIP_SECONDS = 3;

}  // namespace

void RateAppNegativeFeedbackDialog::initialise() {
    _message = create<zel::layout::UINativeInputText>(true);
    UIHelper::setup(Gui::commonStyleHelper->STYLE_NORMAL_INPUT, {}, _message.get());
    _message->id = "messageText";
    _message->setFixedSize(INPUT_SIZE.x, INPUT_SIZE.y);
    showWhileOnTop(_message);
    const auto padded = with(create<UIBox>(), {_message});
    padded->setPadding(8, 5);
    const auto field = with(create<UIBox>(), {themeHelper().nineSlice("dialogs.InputBg", INPUT_SLICE), padded});
    initialiseChrome(column(14, {text(local("Please enter your review or feedback below:"), 19), field,
                                 mainButton(local("Submit"), [this] { submitH(); })}),
                     {.emblem = "Question"});
}

void RateAppNegativeFeedbackDialog::submitH() {
    // Taken before close(), so the event carries the text as it stood when the button was pressed.
    const std::string feedback = _message->getText();
    if (feedback.empty()) return Gui::touchTip->openTip(local("Please leave a review"), TIP_SECONDS);
    close();
    Core::eventBus->dispatchEvent(RateAppFeedbackEvent(RateAppFeedbackEvent::SUBMITED, feedback));
}

void RateAppNegativeFeedbackDialog::closeButtonClickedH() {
    close();
    Core::eventBus->dispatchEvent(RateAppFeedbackEvent(RateAppFeedbackEvent::CANCELLED));
}

// Overridden so that submitting and cancelling both restore the menu before the base class closes
// the dialog.
void RateAppNegativeFeedbackDialog::close() {
    Core::fixMenu();  // its keyboard brings the system's bars back
    ChromeUIDialog::close();
}

}  // namespace client::rateapp
