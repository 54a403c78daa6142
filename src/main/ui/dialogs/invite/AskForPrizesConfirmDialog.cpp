#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"

#include "main/Core.h"
#include "zel/data/Cookie.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::dialogs::invite {

namespace {

constexpr const char* AUTO_CONFIRM = "AskForPrizesConfirmDialog_autoConfirm";

}  // namespace

bool AskForPrizesConfirmDialog::needsConfirmation() {
    return !Core::cookie->getData(AUTO_CONFIRM)->get().toBool();
}

void AskForPrizesConfirmDialog::initialise() {
    enableDefaultClose();
    const auto buttons =
        row(16, {cancelButton(local("Cancel"), closing()), mainButton(local("Pay and Send"), [this] { confirmH(); })});
    initialiseChrome(
        column(16, {heading(local("Confirm Payment")), text(message(), 18, CREAM, 540), buttons, createCheckBox()}));
}

std::string AskForPrizesConfirmDialog::message() const {
    const std::string price = Core::localString->calculateCurrency(static_cast<double>(_price));
    Core::localString->loadPlural("Pay {coins_number} coins to send {requests_number} prize request?", _numRequests,
                                  false, "{requests_number}");
    return Core::localString->replaceString("<font color='#E6B033'>" + price + "</font>", "{coins_number}");
}

std::shared_ptr<UIObject> AskForPrizesConfirmDialog::createCheckBox() {
    const auto box = themeHelper().picture("invite.CheckBox");
    const auto mark = themeHelper().picture("invite.CheckMark");
    const auto line =
        row(8, {with(create<UIBox>(), {box, mark}), text(local("Don't ask for confirmation again."), 15)});
    line->id = "AutoConfirm";
    _autoConfirm = create<zel::ui::button::CheckButton>(line->getDisplay(), mark->getDisplay(), nullptr, false);
    _autoConfirm->signalChanged.add(this, [] { Core::gpuStage->ignoreSecondClick(); });  // it would undo the first
    return line;
}

void AskForPrizesConfirmDialog::confirmH() {
    if (_autoConfirm->isChecked()) Core::cookie->getData(AUTO_CONFIRM)->set(true);
    const Hold hold(*this);
    close();
    signalConfirmed.dispatch();
}

}  // namespace client::ui::dialogs::invite
