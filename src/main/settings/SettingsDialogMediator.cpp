/*
 * Connects the controls of the settings dialog to bus events, web pages and other dialogs, and
 * fills in the parts that depend on the player and the session. The sound toggles only send
 * events, so storing and applying the choice happens outside. The prize system toggle is added on
 * conditions, and while the player has to wait for a switch, a timer keeps rewriting its text. A
 * click on it works out the waiting time afresh and doesn't rely on that text.
 */
#include "main/settings/SettingsDialogMediator.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/deepcut/PrizeSystemDialogs.h"
#include "main/rateapp/RateAppDialogs.h"
#include "main/settings/SettingsDialogs.h"
#include "main/settings/SwitchEvent.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "platform/web/Browser.h"
#include "zel/convert/TimeConvert.h"

namespace client::settings {

using platform::web::Browser;

void SettingsDialogMediator::initialize() {
    _view.signalSFXToggleClicked.add(this, &SettingsDialogMediator::switchedH<SettingsSoundSettingEvent>);
    _view.signalMusicToggleClicked.add(this, &SettingsDialogMediator::switchedH<SettingsMusicSettingEvent>);
    _view.signalVoiceToggleClicked.add(this, &SettingsDialogMediator::switchedH<SettingsVoiceSettingEvent>);
    _view.signalTermsClicked.add(this, &SettingsDialogMediator::termsH);
    _view.signalPrivacyClicked.add(this, &SettingsDialogMediator::privacyH);
    _view.internalCrossPromoVOUIClickedSignal.add(this, &SettingsDialogMediator::crossPromoH);
    leaveFor(_view.signalFAQClicked, [] { Dialog::openFaq(); });
    leaveFor(_view.signalReportProblemClicked, [] { Dialog::openErrorReport(); });
    leaveFor(_view.signalLoveClicked, [] { Dialog::openRateAppDirectFlowDialog(); });
    // Added directly and not through leaveFor, so the settings stay open when the prompt comes.
    _view.signalDeleteAccountClicked.add(this, [] { Dialog::openSettingsDeleteAccountPromptDialog(); });
    leaveFor(_view.signalFacebookClicked, [] { Dialog::openFBLoadingDialog(); });

    // While tutorial stages are active the toggle stays away, even if the model offers it.
    if (_prizeSystem.offersToggle() && !_tutorial.stagesActive()) addPrizeSystem();
    _view.addInfoPanelCrossPromoApps(_model.infoPanelCrossPromoApps);
    _view.addUserAppInfoBox();
}

void SettingsDialogMediator::addPrizeSystem() {
    _view.addPrizeSystemToggle(!_users.currentPlayer()->hasLegacyPrizes());
    _view.signalPrizeSystemToggleClicked.add(this, &SettingsDialogMediator::prizeSystemH);
    // Below 0 the player may switch at once, so neither text nor timer is needed. Exactly 0 still
    // counts as waiting, here as in prizeSystemH.
    if (secondsUntilSwitch() < 0) return;
    countDown();
    _countdown.every(200ms, [this] { countDown(); });
}

// With a minimum of 3600 s, a last switch at 10000 and a server time of 12000, 1600 s are left. At
// 13601 the result is -1, and the switch is allowed.
double SettingsDialogMediator::secondsUntilSwitch() const {
    return _prizeSystem.minSecsBetweenPrizeSystemChange + _users.currentPlayer()->lastPrizeSystemCohortSwitchDate() -
           static_cast<double>(_time.serverTimeSec());
}

void SettingsDialogMediator::countDown() {
    std::string description = Core::localString->load("New Prize System");
    if (const double left = secondsUntilSwitch(); left >= 0) {
        description += "\n" + zel::convert::TimeConvert::formatTime(left);
    } else {
        // The wait is over, so this last update leaves the title alone in the text.
        _countdown.stop();
    }
    _view.updateUnlockTimeDescription(description);
}

void SettingsDialogMediator::prizeSystemH() {
    if (secondsUntilSwitch() >= 0) return Dialog::openLegacyPrizeSystemPromptInfoDialog();
    Dialog::openLegacyPrizeSystemTogglePromptDialog(_users.currentPlayer()->hasLegacyPrizes());
}

void SettingsDialogMediator::leaveFor(Signal<>& signal, void (*open)()) {
    signal.add(this, [this, open] {
        open();
        _view.close();
    });
}

void SettingsDialogMediator::termsH() {
    Browser::open(_bootvars.vars()["termsURL"].text());
}

void SettingsDialogMediator::privacyH() {
    // With a consent page the choice is made in a dialog and the settings close. Without one the
    // browser shows the policy and the settings stay.
    const std::string consentPage = _bootvars.vars()["gdprConsentURL"].text();
    if (consentPage.empty()) {
        Browser::open(_bootvars.vars()["privacyURL"].text());
        return;
    }
    Dialog::openGDPR(consentPage);
    _view.close();
}

void SettingsDialogMediator::crossPromoH(const InfoPanelCrossPromoVO& app) {
    Browser::open(app.clickURL);
    _view.close();
}

}  // namespace client::settings
