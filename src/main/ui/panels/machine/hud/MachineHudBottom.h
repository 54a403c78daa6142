#pragma once
#include "machine/Forward.h"
#include "main/jackpots/models/Jackpot.h"
#include "main/ui/panels/hud/HudControls.h"
#include "platform/Loop.h"

namespace client::doubleyourwin::views {
class DoubleYourWinHudButton;
}
namespace client::ui::panels::hud {
class BalanceXpPanel;
}

namespace client::ui::panels::machine::hud {

class MachineSpinDisplay;
namespace betselector {
class BetSelectorPanel;
}
namespace buttons {
class MainMachineButton;
}

// The strip at the foot of a machine: the bet, the balance and the main button, with labels and the count of free spins
// above it, and the controls of HudBars at its left and in its middle. It turns touches of the main button into wishes
// to spin, to stop and to spin on, and counts the win up.
class MachineHudBottom : public UIBox {
public:
    static constexpr double BACKGROUNDHEIGHT = 42.8125;
    static constexpr const char* RULES_BUTTON_CONTAINER_ID = "RULES_BUTTON_CONTAINER_ID";  // lit in the tutorial

    MachineHudBottom(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup,
                     const std::optional<Jackpot>& jackpot, bool hideAutoSpin);

    Signal<> signalSpinClicked;
    Signal<> signalStopClicked;

    buttons::MainMachineButton& getMainMachineButton() const { return *_mainButton; }
    betselector::BetSelectorPanel& getBetSelector() const { return *_betSelector; }
    const panels::hud::BalanceXpPanel& getBalancePanel() const { return *_balancePanel; }
    Point getBetPosition() const;  // on the screen: the stars of a bet start there

    void resizeH();
    void tick(double dt);
    void destroy();

    // A spin
    void reelSpinStarted();
    void machineReelSpinCompleteH();
    void setAllButtonsActive(bool active);  // false for the length of a turn
    void setSpinButtonsActive(bool active);
    void disableStop();  // it shows, dark, until it is powered up
    void cancelAutoSpin();

    // Its win
    void setWin(std::int64_t win);  // nothing below 1
    void showWinState(bool isWin);
    void enabledTakeWin(bool active);
    void deferCountUp(bool defer) { _deferCountUp = defer; }  // an announcement counts the win up itself
    void playRespin();
    void setGamePay(std::int64_t amount, bool forceVisible, double hudInactivityDelay);
    void startHudInActivityTimer(double delay);

    // Free spins and the bet
    void setFreeSpins(int freeSpins);
    void decrementFreeSpins();
    void updateBet();
    void updateLabelsVisibility();

protected:
    void setUp() override;

private:
    void listenToMainButton();
    void listenToGamble();
    void spinPressedH();
    void spinClickedH();
    void autoClickedH();
    void autoSpinHoldH();
    void setAutoSpinMode(bool autoSpinMode);
    void dialogAddedH(const DisplayDialog& dialog);

    void winAmountH();
    void tickCountUp(double dt);
    bool isRespinPending() const;

    void updateBetLabel();
    void fadeInfoOut();
    void fadeInfoIn();
    void tickInfo(double dt);

    MachineBase& _machine;
    const bool _hideAutoSpin;
    const std::shared_ptr<UIQuad> _background;
    const std::shared_ptr<UIQuad> _quilt;
    const std::shared_ptr<UIBox> _subHudInfo = create<UIBox>();
    const std::shared_ptr<UIHBox> _labels = create<UIHBox>();  // over what they name
    const std::shared_ptr<UIHBox> _leftLabels = create<UIHBox>();
    const std::shared_ptr<UIBox> _betLabelBox = create<UIBox>();
    const std::shared_ptr<IText> _betLabel;
    HudControls _left;
    HudControls _center;
    HudControls _shelf;
    const std::shared_ptr<UIBox> _shelfFoot = create<UIBox>();  // from which it grows
    const std::shared_ptr<MachineSpinDisplay> _spinDisplay;
    const std::shared_ptr<betselector::BetSelectorPanel> _betSelector;
    const std::shared_ptr<panels::hud::BalanceXpPanel> _balancePanel;
    const std::shared_ptr<buttons::MainMachineButton> _mainButton;
    const std::shared_ptr<doubleyourwin::views::DoubleYourWinHudButton> _doubleButton;

    platform::Timer _autoSpinHoldTimer;
    std::optional<GameTween> _fillTween;  // of the win
    std::optional<GameTween> _infoTween;  // of the labels' alpha
    int _freeSpins = 0;                   // as the band counts them: a spin is taken off when its reels stop
    bool _autoSpinMode = false;
    bool _buttonsActive = true;
    bool _deferCountUp = false;
};

}  // namespace client::ui::panels::machine::hud
