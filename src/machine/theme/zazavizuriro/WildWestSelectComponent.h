#pragma once
#include "machine/component/themefeature/IThemeFeatureComponent.h"
#include "machine/theme/zazavizuriro/SackAward.h"
#include "machine/theme/zazavizuriro/WildWestSelectSfx.h"

namespace machine::theme::zazavizuriro {

// The two stages of the choice of sacks: its trigger symbols are shown off, and then its dialog opens. Every machine
// has it; it stays idle unless the settings ask for it.
class WildWestSelectComponent : public IThemeFeatureComponent {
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
    void initialise() override;

    // The choice announces its own award, and does not interrupt a round of free spins.
    void plan(Turn& turn) override;
    bool run(Stage stage) override;
    bool hasAward() const override { return hasWildWestSelect(); }

    void processSpinResult();
    bool hasWildWestSelect() const { return _option != SackAward::NONE; }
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
