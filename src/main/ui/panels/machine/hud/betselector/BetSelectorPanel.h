#pragma once
#include "machine/Forward.h"
#include "main/jackpots/views/JackpotsWarnings.h"
#include "main/ui/buttons/IButton.h"
#include "platform/Loop.h"

namespace client::ui::panels::machine::hud::betselector {

class BetSelectorPopout;

// Minus, the total bet, plus; a tap on the bet opens a grid of bets. It keeps neither bet nor options: it asks the
// machine to change the bet, and shows what the machine has.
class BetSelectorPanel : public UIBox {
public:
    static constexpr const char* ROW_ID = "betSelector.HUI";  // others place themselves by it

    BetSelectorPanel(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup,
                     const std::optional<Jackpot>& jackpot);

    static std::string formatBetAmount(std::int64_t amount);  // 9,999,999  12.5M  1B

    Signal<std::int64_t> signalBetValueChanged;  // whenever the total bet is shown anew
    Signal<> signalUserInteracted;               // a tap on the bet
    Signal<> signalUserAdjusted;                 // another bet than the one that he chose last

    void setFixedWidth(double width) override;
    void setActive(bool active);
    void tick(double dt);
    void onMachineLoaded();
    void updateBetAmount();   // the machine has another bet
    void updateBetAmounts();  // or other options: the last spin's bet is set, or the next that the balance covers
    void setJackpot(const std::optional<Jackpot>& jackpot);
    void show();  // the grid
    void hide();
    void cleanup();

protected:
    void setUp() override;

private:
    enum Direction { DOWN = -1, UP = 1 };

    struct Press {
        Direction direction;
        bool isHeld = false;
        int repeats = 0;
    };

    void pressedH(Direction direction);
    void stageTouchH(const SwipeEvent& event);
    void releasedH();
    void heldH();
    void repeatH();
    void endPress();
    void incOrDecBetAmount(Direction direction);
    void hitZoneTouchH(const SwipeEvent& event);
    void chosenH(std::int64_t bet);
    void setBetAmount(std::int64_t bet);
    void updateButtons();
    void playNote(Direction direction);
    void updateWarning();

    int currentIndex() const;
    int highestEligibleIndex() const;  // -1: none

    MachineBase& _machine;
    std::optional<Jackpot> _jackpot;
    const std::shared_ptr<BetSelectorPopout> _popout;
    const std::shared_ptr<JackpotsWarnings> _warnings;
    const std::shared_ptr<IButton> _background;
    const std::shared_ptr<UIQuad> _hitZone;
    const std::shared_ptr<IButton> _minus;
    const std::shared_ptr<UIText> _betText;
    const std::shared_ptr<IButton> _plus;
    const std::shared_ptr<UIHBox> _row = create<UIHBox>(ROW_ID);

    std::int64_t _betAmount = 0;  // that it set last
    std::optional<Press> _press;
    platform::Timer _holdTimer;
    bool _isClosing = false;  // by the finger that is down
    std::optional<TickDelay> _closeDelay;
    int _currentNoteIndex = -1;
    bool _isActive = true;
    bool _hasFocus = false;  // the back key closes the grid
};

}  // namespace client::ui::panels::machine::hud::betselector

using client::ui::panels::machine::hud::betselector::BetSelectorPanel;
