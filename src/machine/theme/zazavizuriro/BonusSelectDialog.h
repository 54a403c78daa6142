#pragma once
#include "machine/theme/zazavizuriro/FreeSpinWheels.h"
#include "machine/theme/zazavizuriro/PrizeCounter.h"
#include "machine/theme/zazavizuriro/SackAward.h"
#include "main/ui/dialogs/GameDialog.h"
#include "zel/anim/Timeline.h"

namespace machine::theme::zazavizuriro {

// The trigger symbols leave the reels and turn into three sacks. The one that is picked holds the award, the others
// what was missed; coins are then counted, and free spins drawn on two wheels. It closes when the machine is left.
class BonusSelectDialog : public GameDialog {
public:
    static constexpr const char* SACK_ID = "BonusSelectSack";

    BonusSelectDialog(MachineBase& machine, SackAward award);

    Signal<> signalContinue;  // once: when it has closed, or with free spins while its last words fade

    void initialise() override;
    void resizeH() override;

protected:
    void setUp() override;
    void tick(double dt) override;
    void destroy() override;

private:
    using Node = std::shared_ptr<Display2d>;

    struct Sack {
        Node symbol;  // that it is made of
        std::shared_ptr<BaseButton> button;
        Node item;
        Node caption;
    };

    Node addText(const std::string& label, const TextStyle& style, Point middle, double fitWidth);
    double sceneScale() const;
    double placeOf(std::size_t sack) const;

    void liftSymbols();
    void flySymbol(std::size_t sack);
    void dropSacks();
    void pickedH(std::size_t sack);
    void reveal(std::size_t sack, SackAward award);
    Node createWagon();
    void followAward();

    void startCounter();
    void showGameOver();
    void addSharing(UIObject& skip);

    void growWagon();
    void startWheels();
    void wheelsStoppedH();
    void fadeAway();

    void awaitTap(Action tapH);
    void touchedH(const SwipeEvent& event);
    void letMachineContinue();

    const std::weak_ptr<MachineBase> _machine;
    const std::shared_ptr<TextureGroup> _pictures;
    const WildWestSelectSfx _sounds;
    const SackAward _award;
    const std::int64_t _prize;
    const std::int64_t _totalBet;
    const int _spins;
    const int _multiplier;
    const double _symbolWidth;

    const std::shared_ptr<Container2d> _root = create<Container2d>();
    const std::shared_ptr<Container2d> _scene = create<Container2d>();
    const std::shared_ptr<Container2d> _result = create<Container2d>();  // outlasts the scene
    std::shared_ptr<Quad2d> _backdrop;
    std::array<Sack, 3> _sacks;
    std::optional<std::size_t> _picked;
    Node _hint;
    Node _highlight;
    Node _rays;
    Node _wagonBody;
    std::array<Node, 2> _wagonWheels;
    std::shared_ptr<PrizeCounter> _counter;
    std::shared_ptr<FreeSpinWheels> _wheels;
    std::shared_ptr<UIBox> _buttons;

    Action _tapH;     // what the next tap anywhere does
    double _age = 0;  // seconds
    bool _hasContinued = false;
    Timeline _motions;
    TickTimeout _timeouts;
};

}  // namespace machine::theme::zazavizuriro
