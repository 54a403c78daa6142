/*
 * Leads the player from a choice of two problems to advice on a missing purchase or to a form for
 * a report. One title dialog stays open throughout, and showPage() swaps what its page holds. The
 * form's fields are kept as members, which submitH() reads, checks and sends together with the
 * stored log. A failed check shows a tip and leaves the form as it was. The address is remembered
 * after a report for the next form.
 */
#include "main/ui/dialogs/reportproblem/ReportProblemDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/settings/LocalSettings.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/reportproblem/sendFeedback.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "platform/drawing/TextEditor.h"
#include "platform/drawing/TextField.h"
#include "zel/debug/IStorageDebugger.h"

namespace client::ui::dialogs::reportproblem {

using app::settings::LocalSettings;

namespace {

constexpr double TIP_SECONDS = 3;
constexpr double INPUT_SLICE = 12;
constexpr Point CHOICE_SIZE{345, 280};
constexpr double CHOICE_SLICE = 14;
constexpr double LABEL_WIDTH = 110;

bool isLetter(char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
}

bool isLetterOrDigit(char c) {
    return isLetter(c) || (c >= '0' && c <= '9');
}

bool isAddressPart(std::string_view part) {
    // Compares plain character ranges, so accented letters are refused whatever the locale.
    const auto fits = [](char c) { return isLetterOrDigit(c) || c == '_' || c == '.' || c == '-'; };
    // The least length of 2 also lets isValidEmail() read the first character and the last two
    // without further checks.
    return part.size() >= 2 && std::ranges::all_of(part, fits);
}

}  // namespace

bool ReportProblemDialog::isValidEmail(std::string_view address) {
    // Splits at the first @. A second one lands in the host, where isAddressPart() refuses it.
    const std::size_t at = address.find('@');
    if (at == std::string_view::npos) return false;
    const std::string_view name = address.substr(0, at);
    const std::string_view host = address.substr(at + 1);
    if (!isAddressPart(name) || !isAddressPart(host)) return false;
    return isLetterOrDigit(name[0]) && (isLetterOrDigit(host[0]) || host[0] == '_') &&
           host.find('.', 2) != std::string_view::npos && std::ranges::all_of(host.substr(host.size() - 2), isLetter);
}

void ReportProblemDialog::initialise() {
    enableDefaultClose();
    initTitleDialog(_page, "CONTACT SUPPORT", page("settings.SettingsContactSupport"));
    // The page is already part of the dialog here and is filled afterwards, just as the later
    // pages are.
    showPage(row(24, {createChoice("Coins", "I am missing coins from...", "A purchase", [this] { showPurchasePage(); }),
                      createChoice("Letter", "I have a different problem", "Submit Report", [this] { showForm(); })}));
}

std::shared_ptr<UIObject> ReportProblemDialog::createChoice(const std::string& picture, const char* problem,
                                                            const char* answer, Action clickH) {
    const auto choose = button(local(answer), std::move(clickH));
    // A fixed width keeps the buttons of both cards alike, however long their translated labels
    // are.
    choose->setDynamicProperty(ButtonDynamicProperties::FIXED_WIDTH, 210);
    const auto offer = column(20, {themeHelper().picture("dialogs.support." + picture),
                                   text(local(problem), 20, CREAM, CHOICE_SIZE.x - CHOICE_SLICE), choose});
    const auto card = with(create<UIBox>(), {themeHelper().nineSlice("dialogs.Well", CHOICE_SLICE), offer});
    card->setFixedSize(CHOICE_SIZE.x, CHOICE_SIZE.y);
    return card;
}

void ReportProblemDialog::showPage(std::shared_ptr<UIObject> content) {
    // The old page must go first, or the new one would be added beside it.
    _page->removeChildren();
    _page->addChild(std::move(content));
}

// Only gives advice: nothing is sent, and OK closes the dialog.
void ReportProblemDialog::showPurchasePage() {
    const CommonStyleHelper& styles = *Gui::commonStyleHelper;
    showPage(column(30, {
                            text(local("MISSING COINS I BOUGHT"), styles.STYLE_RAP_HEADER),
                            text(local("Please use the 'Questions? Contact Kest Rune' link to the receipt email Google "
                                       "sent you for the purchase."),
                                 styles.STYLE_RAP_SMALL, 700),
                            text(local("Note: it may take up to 24 hours for your payment to complete."),
                                 styles.STYLE_RAP_SMALL, 700),
                            mainButton(local("OK"), closing()),
                        }));
}

void ReportProblemDialog::showForm() {
    // Both fields must exist before the layout below takes them in. The submit button is made only
    // here, so submitH() always finds them.
    _email = createInput("email", 250, 26, false);
    _email->getNativeField().editor()->returnKeyLabel = "next";
    _email->getNativeField().editor()->softKeyboardType = "email";
    // Fills in the address of the last report, so a returning player need not type it again.
    _email->setText(LocalSettings::emailCookie->get().text());
    _message = createInput("message", 450, 60, true);

    const auto form = column(10, {createField("Email:", _email), createField("Message:", _message)});
    form->setAlignH(UIObject::LEFT);
    // Half of the label's width, 55, as room on the right partly balances the labels on the left.
    form->setPaddingR(LABEL_WIDTH / 2);
    showPage(column(
        12, {
                form,
                text(local("Please describe the problem in detail, including how long ago the problem occurred."),
                     Gui::commonStyleHelper->STYLE_RAP_NORMAL, getMaxInnerConentWidth()),
                createPrivacyNotice(),
                mainButton(local("Submit Report"), [this] { submitH(); }),
            }));
}

ReportProblemDialog::Input ReportProblemDialog::createInput(const char* id, double width, double height,
                                                            bool multiline) {
    const auto input = create<zel::layout::UINativeInputText>(multiline);
    UIHelper::setup(Gui::commonStyleHelper->STYLE_NORMAL_INPUT, {}, input.get());
    input->id = id;
    input->setFixedSize(width, height);
    // Runs when either field loses the focus. close() calls the same function, which covers a
    // dialog that closes with the focus still in a field.
    input->getNativeField().editor()->signalFocusOut.add(this, Core::fixMenu);
    showWhileOnTop(input);
    return input;
}

std::shared_ptr<UIObject> ReportProblemDialog::createField(const char* label, const Input& input) const {
    const auto name = text(local(label), Gui::commonStyleHelper->STYLE_NORMAL);
    // Labels of one width, set to the right, let both inputs begin on the same line.
    name->setFixedSize(LABEL_WIDTH, 36);
    name->setAlignH(UIObject::RIGHT);
    // The padding lies between the input and its background, so the text stays clear of the drawn
    // border.
    const auto padded = with(create<UIBox>(), {input});
    padded->setPadding(8, 5);
    const auto field =
        row(10, {name, with(create<UIBox>(), {themeHelper().nineSlice("dialogs.InputBg", INPUT_SLICE), padded})});
    // Keeps the label beside the first line of the tall message field instead of its middle.
    field->setAlignV(UIObject::TOP);
    return field;
}

std::shared_ptr<UIObject> ReportProblemDialog::createPrivacyNotice() {
    // The local mode leaves out the account information. Both texts must keep {email_link}, the
    // mark that is passed to loadHyperlink() below, and so must their translations.
    const char* const notice =
        Core::localMode
            ? "We will store your email address and device IDs in order to identify\n the problem in our server logs "
              "and reply to you. {email_link}"
            : "We will store your email address, the Facebook information you've granted us access to and device "
              "IDs\nin order to identify the problem in our server logs and reply to you. {email_link}";
    return link(Core::localString->loadHyperlink(notice, local("Privacy Policy"), ILocalString::LINK_COLOR, true,
                                                 "{email_link}"),
                TextStyle(FontCore::mainAppFont, 14, CREAM, std::nullopt, false, "center", 4),
                Core::bootVars["privacyURL"].text());
}

void ReportProblemDialog::submitH() {
    const std::string email = _email->getText();
    const std::string message = _message->getText();
    // The address is checked first and each failure returns, so only one tip shows at a time. Of
    // the message only an empty one is refused.
    if (!isValidEmail(email)) return showTip("Please add a valid contact email");
    if (message.empty()) return showTip("Please describe the issue");
    // The dialog closes without looking at a result of the sending. The address is stored only
    // here, after the checks, so an invalid one is never remembered.
    sendFeedback(message, Value::object({{"email", email}}), Core::storageDebugger->getLogList());
    LocalSettings::emailCookie->set(email);
    close();
}

void ReportProblemDialog::showTip(const char* message) {
    // Without a shared tip panel the dialog makes its own, once, and uses it from then on, even if
    // a shared one appears later.
    if (!Gui::touchTip && !_ownTips) {
        _ownTips = create<panels::tip::touchtip::TouchTipManagerPanel>();
        // As large as the screen and not as the dialog, as the panel stands in for one that serves
        // the whole screen.
        _ownTips->getUI()->setFixedSize(Core::screenWidth, Core::screenHeight);
        _rootUI->addChild(_ownTips->getUI());
    }
    auto& tips = _ownTips ? *_ownTips : *Gui::touchTip;
    tips.openTip(local(message), TIP_SECONDS);
}

void ReportProblemDialog::tick(double dt) {
    // The dialog's own panel is driven from here; the shared one is left alone.
    if (_ownTips) _ownTips->tick(dt);
    TitleDialog::tick(dt);
}

void ReportProblemDialog::close() {
    Core::fixMenu();
    TitleDialog::close();
}

}  // namespace client::ui::dialogs::reportproblem
