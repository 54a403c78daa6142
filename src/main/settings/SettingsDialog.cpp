/*
 * Lays out the settings dialog and turns touches into signals. initialise() builds the fixed rows:
 * sound switches, machine row and help columns. The add methods then extend them and need
 * initialise() to have run, because they write into _rows or _prizeSystemBox. Most entries only
 * dispatch a signal and leave the action to the listener; pay table, game info and the social
 * button when signed in open their dialogs directly.
 */
#include "main/settings/SettingsDialog.h"

#include "main/Core.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/LocalSettings.h"
#include "main/paytable/PayTableDialogs.h"
#include "main/settings/InternalCrossPromoVOUI.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace client::settings {

namespace {

// Three columns and two gaps make 3 * 194 + 2 * 8 = 598 before styling. Buttons from entry() get
// the same width.
constexpr double BOX_WIDTH = 194;  // of a column
constexpr double COLUMN_GAP = 8;
constexpr double WELL_SLICE = 14;

// With required false the result may be null, and the caller has to check it.
std::shared_ptr<CoreTexture> settingsTexture(const std::string& name, bool required = true) {
    return IThemeHelper::globalGuiTextureGroup().getTextureId("settings." + name, required);
}

// A reward on offer takes precedence whatever localMode is: with ac_check set and fbcc at 500 the
// button reads "Get 500 coins!". Otherwise localMode chooses between login and logout.
std::string socialLabel() {
    const Value& reward = Core::bootVars["fbcc"];
    if (Core::bootVars["ac_check"].flag() && !reward.text().empty()) {
        return Core::localString->loadNumber("Get {number} coins!", reward.number(), true);
    }
    return Core::localString->load(Core::localMode ? "Login with Facebook" : "Log Out");
}

}  // namespace

// What createSwitch() needs for one sound switch. The cookie and the signal are references, so
// both must outlive the call.
struct SettingsDialog::SoundSwitch {
    const char* id;
    const char* label;
    const char* onIcon;
    const char* offIcon;
    CookieData& stored;
    Signal<bool>& signal;
};

void SettingsDialog::initialise() {
    enableDefaultClose();
    // Must come before the column below, which takes _machineRow; it also creates the box that
    // addPrizeSystemToggle() fills.
    createMachineRow();
    const auto separator = themeHelper().picture("dialogs.DialogSeperatorA", "SettingsSeparator");
    _rows = themeHelper().styled(column(0, {createSoundRow(), _machineRow, separator, createHelpColumns()}),
                                 UIObjectIDs::SETTINGS_DIALOG_OUTER_VBOX);
    initTitleDialog(_rows, "SETTINGS", {.hasCloseButton = true});
}

std::shared_ptr<UIObject> SettingsDialog::createSoundRow() {
    using app::settings::LocalSettings;
    const auto switches =
        row(0, {
                   createSwitch({"SettingsSfxToggle", "Sound FX", "SettingsSfxOnA", "SettingsSfxOffA",
                                 *LocalSettings::sfxCookie, signalSFXToggleClicked}),
                   createSwitch({"SettingsMusicToggle", "Music", "SettingsMusicOnA", "SettingsMusicOffA",
                                 *LocalSettings::musicCookie, signalMusicToggleClicked}),
                   createSwitch({"SettingsVoiceToggle", "Voice", "VoiceOn", "VoiceOff", *LocalSettings::voiceCookie,
                                 signalVoiceToggleClicked}),
               });
    const auto well =
        with(create<UIBox>(), {IThemeHelper::nineSlice("dialogs.Well", WELL_SLICE),
                               themeHelper().styled(switches, UIObjectIDs::SETTINGS_DIALOG_TOP_LEFT_HBOX)});
    return themeHelper().styled(well, UIObjectIDs::SETTINGS_DIALOG_TOP_HBOX);
}

std::shared_ptr<UIObject> SettingsDialog::createSwitch(const SoundSwitch& sound) {
    // The layout receives only the box from getUI(), so _toggles is what keeps the IconToggle
    // itself alive. The cookie is just read here for the starting state; a change goes out through
    // the signal.
    const auto toggle = _toggles.emplace_back(
        create<IconToggle>(sound.stored.get().toBool(), settingsTexture(sound.onIcon), settingsTexture(sound.offIcon)));
    toggle->getUI()->id = sound.id;
    toggle->signalUpdated.add(this,
                              [&signal = sound.signal](IconToggle& flipped) { signal.dispatch(flipped.getValue()); });
    const auto label =
        themeHelper().text(_textureGroup, local(sound.label), {.contexts = {StyleContextTypes::SETTINGS_DIALOG}});
    return themeHelper().styled(row(0, {toggle->getUI(), label}), "SettingsLabel");
}

void SettingsDialog::createMachineRow() {
    // Outside a machine there is no pay table entry, but its cell keeps BOX_WIDTH, so Game Info
    // stays in the middle column.
    const auto paytable = _isMachineView ? entry("Paytable", "SettingsPayTableButton", &Dialog::openPays) : nullptr;
    _prizeSystemBox = cell({});
    _machineRow =
        row(COLUMN_GAP,
            {cell({paytable}), cell({entry("Game Info", "SettingsInfoButton", [] { Dialog::openLobbyInfoDialog(); })}),
             _prizeSystemBox});
}

std::shared_ptr<UIBox> SettingsDialog::cell(std::initializer_list<Item> items) {
    const auto made = column(0, items);
    made->setFixedWidth(BOX_WIDTH);
    return themeHelper().styled(made, "SettingsColumn");
}

// Call this before updateUnlockTimeDescription(), which writes to the text created here.
void SettingsDialog::addPrizeSystemToggle(bool isNewSystem) {
    const auto toggle = _toggles.emplace_back(create<IconToggle>(isNewSystem, settingsTexture("SettingsNewSystemOn"),
                                                                 settingsTexture("SettingsNewSystemOff")));
    toggle->getUI()->id = "SettingsPrizeSystemToggle";
    toggle->signalUpdated.add(this, [this, isNewSystem](IconToggle& touched) {
        // IconToggle has already flipped itself, so this puts it back: with isNewSystem true, a
        // touch makes it false and this line true again. Only then are listeners told.
        touched.setValue(isNewSystem);
        signalPrizeSystemToggleClicked.dispatch();
    });
    _prizeSystemText = themeHelper().text(_textureGroup, local("New Prize System"), "SettingsPrizeSystemText");
    _prizeSystemBox->addChild(themeHelper().styled(row(0, {toggle->getUI(), _prizeSystemText}), "SettingsLabel"));
}

void SettingsDialog::updateUnlockTimeDescription(const std::string& description) {
    // An unchanged description leaves the text alone, so repeated calls with the same words cost
    // little.
    if (_prizeSystemText->getText() != description) _prizeSystemText->setText(description);
}

std::shared_ptr<UIObject> SettingsDialog::createHelpColumns() {
    // A null entry means that the button is left out; createSocialButton() does the same when the
    // login is disabled.
    const auto farewell = Core::bootVars["settingsDeleteAccountEnabled"].looselyEquals(1)
                              ? entry("Delete Account", "SettingsDeleteAccountButton", signalDeleteAccountClicked)
                              : nullptr;
    const auto columns = {
        cell({entry("FAQ", "SettingsFAQButton", signalFAQClicked),
              entry("Terms of Service", "SettingsTermsButton", signalTermsClicked)}),
        cell({entry("Contact Support", "SettingsSupportButton", signalReportProblemClicked), createSocialButton(),
              entry("Privacy Policy", "SettingsPrivacyButton", signalPrivacyClicked)}),
        cell({entry("Leave a Review", "SettingsReviewButton", signalLoveClicked), farewell}),
    };
    const auto help = row(COLUMN_GAP, {});
    for (const auto& column : columns) {
        // The columns hold different numbers of entries, so they are attached at the top to line
        // up their first ones.
        column->attachTop();
        help->addChild(column);
    }
    return help;
}

std::shared_ptr<IButton> SettingsDialog::createSocialButton() {
    return Core::isFbLoginEnabled ? entry(socialLabel(), "SettingsFBButton", [this] { socialH(); }) : nullptr;
}

std::shared_ptr<IButton> SettingsDialog::entry(std::string_view label, std::string_view id, Action clickH) {
    const auto made =
        button(local(label), std::move(clickH), {.contexts = {StyleContextTypes::SETTINGS_DIALOG}, .id = id});
    made->setDynamicProperty(ButtonDynamicProperties::FIXED_WIDTH, BOX_WIDTH);
    return made;
}

std::shared_ptr<IButton> SettingsDialog::entry(std::string_view label, std::string_view id, Signal<>& signal) {
    // Captures the signal by reference, so it has to live as long as the button. The callers here
    // pass members of the dialog.
    return entry(label, id, [&signal] { signal.dispatch(); });
}

void SettingsDialog::socialH() {
    // In localMode the dialog stays open and the listener takes over. Otherwise openFbNag() is
    // called and the settings close.
    if (Core::localMode) return signalFacebookClicked.dispatch();
    Dialog::openFbNag();
    close();
}

void SettingsDialog::addInfoPanelCrossPromoApps(const std::vector<InfoPanelCrossPromoVO>& apps) {
    // Only the first call counts, even if it ends up adding no icon.
    if (std::exchange(_hasCrossPromo, true)) return;
    const auto icons = row(COLUMN_GAP, {});
    for (const InfoPanelCrossPromoVO& app : apps) {
        // The names come from the configuration, so a picture may be missing. Such a game is
        // logged and skipped: three games with one picture missing give two icons.
        const auto texture = settingsTexture(app.name, false);
        if (!texture) {
            Log::debug(this, "no cross promo app texture : " + app.name);
            continue;
        }
        const auto icon = create<InternalCrossPromoVOUI>(app, texture);
        icon->signalClicked.add(this, [this](const InfoPanelCrossPromoVO& chosen) {
            internalCrossPromoVOUIClickedSignal.dispatch(chosen);
        });
        icons->addChild(icon);
    }
    // Without icons the caption would stand alone, so the whole row is dropped.
    if (icons->getChildCount() == 0) return;
    const auto caption = themeHelper().text(
        _textureGroup, local("Recommended Slots Apps by Kest Rune"),
        {.contexts = {StyleContextTypes::CHROME_PANEL}, .id = TextStyleIDs::SETTINGS_PANEL_RECOMMENDED});
    _rows->addChild(row(2 * COLUMN_GAP, {caption, icons}));
}

// Appends to the end of _rows, so its place relative to the recommended games depends on which
// method is called first.
void SettingsDialog::addUserAppInfoBox() {
    const auto note = [this](const std::string& label, std::string_view id) {
        return themeHelper().text(_textureGroup, label,
                                  {.mode = TextMode::UNDEFINED,
                                   .contexts = {StyleContextTypes::SETTINGS_DIALOG, StyleContextTypes::UI_SMALL},
                                   .id = id});
    };
    _rows->addChild(themeHelper().picture("dialogs.DialogSeperatorA", "SettingsSeparator"));
    // The uid is escaped so that characters in it are not read as markup. Neither note passes
    // through local().
    _rows->addChild(row(5 * COLUMN_GAP, {note("UID: " + base::text::escapeMarkup(Core::uid), "UIDText"),
                                         note("Version " + Core::settings->versionString, "VersionText")}));
}

}  // namespace client::settings
