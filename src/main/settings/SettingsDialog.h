#pragma once
#include "main/settings/IconToggle.h"
#include "main/settings/SettingsModel.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::settings {

// The player's one place for preferences, help and his account. Its mediator adds the last rows and answers the
// signals.
class SettingsDialog : public TitleDialog {
public:
    explicit SettingsDialog(bool isMachineView) : _isMachineView(isMachineView) {}

    void initialise() override;

    void addInfoPanelCrossPromoApps(const std::vector<InfoPanelCrossPromoVO>& apps);
    void addUserAppInfoBox();
    void addPrizeSystemToggle(bool isNewSystem);
    void updateUnlockTimeDescription(const std::string& description);  // beside that

    Signal<bool> signalSFXToggleClicked;
    Signal<bool> signalMusicToggleClicked;
    Signal<bool> signalVoiceToggleClicked;
    Signal<> signalPrizeSystemToggleClicked;  // it shows what holds, whatever is touched
    Signal<> signalFAQClicked;
    Signal<> signalTermsClicked;
    Signal<> signalReportProblemClicked;
    Signal<> signalPrivacyClicked;
    Signal<> signalLoveClicked;
    Signal<> signalDeleteAccountClicked;
    Signal<> signalFacebookClicked;  // by a player who is not signed in there
    Signal<const InfoPanelCrossPromoVO&> internalCrossPromoVOUIClickedSignal;

private:
    struct SoundSwitch;

    std::shared_ptr<UIObject> createSoundRow();
    std::shared_ptr<UIObject> createSwitch(const SoundSwitch& sound);
    void createMachineRow();
    std::shared_ptr<UIObject> createHelpColumns();
    std::shared_ptr<UIBox> cell(std::initializer_list<Item> items);  // of the three columns
    std::shared_ptr<IButton> createSocialButton();
    std::shared_ptr<IButton> entry(std::string_view label, std::string_view id, Action clickH);
    std::shared_ptr<IButton> entry(std::string_view label, std::string_view id, Signal<>& signal);
    void socialH();

    const bool _isMachineView;
    std::shared_ptr<UIVBox> _rows;
    std::shared_ptr<UIHBox> _machineRow;
    std::shared_ptr<UIBox> _prizeSystemBox;
    IThemeHelper::Text _prizeSystemText;
    std::vector<std::shared_ptr<IconToggle>> _toggles;
    bool _hasCrossPromo = false;
};

}  // namespace client::settings
