#pragma once
#include "machine/Forward.h"
#include "machine/IMachineHud.h"
#include "main/jackpots/models/Jackpot.h"
#include "main/ui/panels/hud/IHudPanel.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::ui::panels::machine::hud {

class MachineHudBottom;
class MachineHudTop;
namespace betselector {
class BetSelectorPanel;
}
namespace buttons {
class MainMachineButton;
}

// The controls of an open machine, as all the rest of the game sees them. It owns the two bars and their textures; what
// it is told of a turn it hands to the bottom bar, which says what each call does.
class MachineHudPanel : public zel::layout::MediatedUIBox, public IHudPanel, public IMachineHud {
public:
    static constexpr double INACTIVITY_DELAY = 5;  // seconds for which a win stands in the place of SPIN

    MachineHudPanel(MachineBase& machine, const std::optional<Jackpot>& jackpot, bool hideAutoSpin);

    void release();  // while a bonus game has the screen
    void restore();
    void destroy() override;
    void resizeH();
    void tick(double dt);

    Signal<>& signalSpinClicked() const;
    Signal<>& signalStopClicked() const;

    std::shared_ptr<UIGroup> getUI() const override;
    std::shared_ptr<UIObject> getCoinIcon() const override;
    Point getCoinIconPoint() const override;
    Point getBetPosition() const;
    MachineHudTop& topHud() const { return *_top; }
    buttons::MainMachineButton& getMainMachineButton() const;
    betselector::BetSelectorPanel& getBetSelector() const;

    // A spin
    void resetMainMachineButtonForSpin();
    void reelSpinStarted();
    void machineReelSpinCompleteH();
    void setAllButtonsActive(bool active);
    void setSpinButtonsActive(bool active);
    void disableStop();
    void powerUpStopButton(bool delay = true);
    void powerDownStopButton();
    void forceStopButton();
    void cancelAutoSpin();

    // Its win
    void setWin(std::int64_t win);
    void showWinState(bool isWin);
    void enabledTakeWin(bool active);
    void deferCountUp(bool defer);
    void playRespin();
    void setGamePay(std::int64_t amount, bool forceVisible = false) override;
    void setGamePay(std::int64_t amount, bool forceVisible, double hudInactivityDelay);
    void addToGamePay(std::int64_t amount);
    void hideGamePays();
    void startHudInActivityTimer(double delay = INACTIVITY_DELAY);

    // Free spins and the bet
    void setFreeSpins(int freeSpins);
    void decrementFreeSpins();
    void updateBet();
    void updateBetAmounts();
    void updateBottomHudLabels();

    // The tutorial
    void setInfoStepStage();
    void clearTutorialStage();

protected:
    void setUp() override;

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<MachineHudBottom> _bottom;
    const std::shared_ptr<MachineHudTop> _top;
};

}  // namespace client::ui::panels::machine::hud

using client::ui::panels::machine::hud::MachineHudPanel;
