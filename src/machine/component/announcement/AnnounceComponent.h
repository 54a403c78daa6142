#pragma once
#include "machine/BonusResult.h"
#include "machine/IMachineComponent.h"
#include "machine/settings/XmlSection.h"

namespace client::ui::panels::machine::hud {
class MachineHudPanel;
}

namespace machine::component::announcement {

class AnnounceHost;

// Turns what a spin or a bonus game has brought into one announcement at a time, keeps the HUD's win in step with it,
// and tells the machine when its turn may go on. Durations are those of the count, in seconds.
class AnnounceComponent : public IMachineComponent {
public:
    using Hud = client::ui::panels::machine::hud::MachineHudPanel;
    using Announcement = std::shared_ptr<AnnounceBaseDialog>;

    AnnounceComponent(EventDispatcher& eventBus, MachineBase& machine, const SpinResultComponent& spinResult,
                      WinAmountDisplayNumber& winAmountDisplayNumber, const XmlMachineSettings& xml);

    Signal<> signalAnnouncementComplete;
    Signal<> signalAnnouncementAllowContinue;  // the next spin may start while it still shows

    using IMachineComponent::initialise;
    void initialise(Hud& hud);  // before all that follows
    void destroy() override;    // what still shows hurries to its end

    void reelSpinComplete();
    void machineAnnounceWin(double duration);
    void machineAnnounceBonusGame(int bestCount);
    void machineAnnounceBonusWin(const BonusResult& result, double duration);
    void machineAnnounceFiveRow();
    void machineAnnouncePrize();
    Announcement openAnnounceFreeSpins();                     // queues the standard dialog for the next
    void machineAnnounceScatter(const Announcement& dialog);  // one that is queued already; none completes at once
    void machineTurnComplete();

    void machineCloseAnnounceWin();  // at once, and it never completes
    void machineForceFinishAnnounceWin(bool fromGamble = false);
    bool isLastAnnounceDialogForceClosedAfterCountupComplete() const;
    void killWinAnnouncementCountup();
    void executeSpinProgress();  // the player has made a bet

private:
    void announce(const Announcement& dialog);
    void makeCurrent(const Announcement& dialog);
    Announcement dialogToDismiss();
    void completeH(DisplayDialog& dialog);
    void allowContinueH();

    EventDispatcher& _eventBus;
    MachineBase& _machine;
    const SpinResultComponent& _spinResult;
    WinAmountDisplayNumber& _winAmountDisplayNumber;
    const XmlSection _settings;
    const double _defaultWaitTime;
    Hud* _hud = nullptr;
    std::shared_ptr<AnnounceHost> _host;

    Announcement _lastDialog;  // also once it has closed, until the next bet
    bool _hasMystery = false;
    bool _hasPrize = false;
    bool _isLargeWin = false;
    bool _hasFiveRow = false;
    bool _didWin = false;  // the win is counted up
};

}  // namespace machine::component::announcement
