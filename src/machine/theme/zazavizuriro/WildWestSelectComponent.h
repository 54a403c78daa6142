#pragma once
#include "machine/IMachineComponent.h"
#include "machine/theme/zazavizuriro/SackAward.h"
#include "machine/theme/zazavizuriro/WildWestSelectSfx.h"

namespace machine {
struct Turn;
enum class Stage;
}  // namespace machine

namespace machine::theme::zazavizuriro {

// The two stages of the choice of sacks: its trigger symbols are shown off, and then its dialog opens. Every machine
// has it; it stays idle unless the settings ask for it.
class WildWestSelectComponent : public IMachineComponentTickable {
public:
    struct Trigger {
        int reel;
        int symbolId;
    };
    static constexpr Trigger TRIGGERS[] = {{1, 0}, {2, 0}, {3, 2}};  // WILD, WILD, WEST

    WildWestSelectComponent(MachineBase& machine, ExpandingSymbolComponent& expandingSymbol)
        : _machine(machine), _expandingSymbol(expandingSymbol) {}

    Signal<> signalPlayComplete;
    Signal<> signalSelectComplete;

    void loadResources(MachineResources& resources) override;

    // What the machine asks in the course of a turn. The choice announces its own award, and does not interrupt a round
    // of free spins.
    void plan(Turn& turn);
    void run(Stage stage);
    bool hasWildWestSelect() const { return _option != SackAward::NONE; }
    bool tellsFreeSpins() const;  // so that nobody else has to

    void processSpinResult();
    SackAward getOption() const { return _option; }
    void playWildWest(double seconds);
    void showSelect();
    void tick(double dt) override { _timeouts.tick(dt); }
    const WildWestSelectSfx& getSelectDialogSfx() const { return _dialogSfx; }

private:
    static constexpr double TRIGGER_SECONDS = 2;

    bool isInRound() const;
    void selectCompleteH();

    MachineBase& _machine;
    ExpandingSymbolComponent& _expandingSymbol;
    SackAward _option = SackAward::NONE;
    TickTimeout _timeouts;
    std::shared_ptr<SoundItem> _triggerSound;
    WildWestSelectSfx _dialogSfx;
};

}  // namespace machine::theme::zazavizuriro
