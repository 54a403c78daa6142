#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::machine::hud {

class FreeSpinsDisplay;

namespace buttons {

class AutoButton;
class SpinButton;
class StopButton;
class WinButton;

// The one large control of a machine. As the turn moves on it is SPIN, STOP, AUTO or the win, and the total of the last
// turn stands on a plate above it. It decides nothing: the bottom bar listens to its parts and sets its state.
class MainMachineButton : public UIBox {
public:
    enum class State { SPIN_AGAIN, STOP, WIN, DOUBLE_YOUR_WIN };
    enum class Mode { STD, FREESPINS };

    static constexpr const char* CONTAINER_ID = "MainMachineButtonContainerID";
    static constexpr const char* GAME_PAYS_ID = "GamePaysContainerID";

    MainMachineButton(const std::shared_ptr<TextureGroup>& textureGroup, bool hideAutoSpin);

    Signal<std::string> signalWinUpdated;  // the text, whenever it is set

    SpinButton& spinButton() const { return *_spinButton; }
    WinButton& winButton() const { return *_winButton; }
    StopButton& stopButton() const { return *_stopButton; }
    AutoButton& autoButton() const { return *_autoButton; }

    State state() const { return _state; }
    void setState(State state);
    Mode mode() const { return _mode; }
    void setMode(Mode mode);
    void setAutoSpinMode(bool autoSpinMode);  // AUTO stands for both SPIN and STOP
    void setActive(bool active);
    void startInactivityTimer(double delay);  // seconds until it is SPIN again
    void tick(double dt);

    void powerUpStopButton(bool delay = true);
    void powerDownStopButton();
    void forceStopButton();  // also over the win of free spins, until resetForSpin()
    void resetForSpin();

    void setWin(const std::string& text);
    void setGamePay(std::int64_t amount, bool forceVisible = false);
    void addToGamePay(std::int64_t amount) { setGamePay(_gamePay + amount); }
    void hideGamePays();
    void startFreeSpinCount();

protected:
    void setUp() override;

private:
    void showGamePays(const std::string& text);
    void fadeGamePays(double alpha);

    const std::shared_ptr<SpinButton> _spinButton;
    const std::shared_ptr<AutoButton> _autoButton;
    const std::shared_ptr<StopButton> _stopButton;
    const std::shared_ptr<WinButton> _winButton;
    const std::shared_ptr<FreeSpinsDisplay> _freeSpinsDisplay;
    const std::shared_ptr<UIBox> _gamePaysPlate = create<UIBox>(nullptr, "GamePays");
    const std::shared_ptr<IText> _gamePaysText;

    State _state = State::SPIN_AGAIN;
    Mode _mode = Mode::STD;
    bool _autoSpinMode = false;
    std::int64_t _gamePay = 0;
    std::optional<GameTween> _gamePaysFade;
    std::optional<TickDelay> _inactivityDelay;
};

}  // namespace buttons
}  // namespace client::ui::panels::machine::hud

using client::ui::panels::machine::hud::buttons::MainMachineButton;
