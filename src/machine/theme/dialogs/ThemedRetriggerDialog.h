#pragma once
#include "machine/theme/dialogs/DialogCardView.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceBaseDialog.h"

namespace machine::theme::dialogs {

// A banner that tells of more free spins on a theme's card: it grows, stays and shrinks away. A tap skips it.
class ThemedRetriggerDialog : public AnnounceBaseDialog {
public:
    ThemedRetriggerDialog(MachineBase& machine, int spins) : _view(*this, machine), _spins(spins) {}

    void initialise() override;
    void forceFinish() override;

protected:
    virtual DialogCard card(int spins) const = 0;
    virtual double holdTime() const { return 2; }        // seconds
    virtual bool takesTouches() const { return false; }  // then a tap on it also begins its shrinking anew

    void setUp() override;
    void tick(double dt) override;

private:
    enum class Phase { GROWING, HOLDING, SHRINKING };

    void enter(Phase phase);
    void touchedH(const SwipeEvent& event);

    DialogCardView _view;
    const int _spins;
    std::shared_ptr<UIBox> _ui;
    Phase _phase = Phase::GROWING;
    std::optional<GameTween> _scale;
};

}  // namespace machine::theme::dialogs
