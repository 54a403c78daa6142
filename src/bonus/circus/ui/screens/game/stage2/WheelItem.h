#pragma once
#include "bonus/circus/CircusResult.h"
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game::stage2 {

// What stands in a slot of the wheel, with its x axis towards the hub. It pulses while the wheel rests on it.
class WheelItem : public Container2d {
public:
    WheelItem(const Props& props, const SymbolData& symbol) : _props(props), _symbol(symbol) {}

    Signal<> signalAnimFinished;  // once for each animate(), when it has first swollen

    void animate() { _pulseTime = 0; }
    void tick(double dt);
    void reset();  // a value keeps the light that it has

protected:
    void setUp() override;

private:
    void addWords(const std::string& words, double towardsHub);
    void addValue(double size);

    const Props _props;
    const SymbolData _symbol;
    const std::shared_ptr<Container2d> _offsetclip = create<Container2d>();
    std::shared_ptr<Label> _glowText;
    std::optional<double> _pulseTime;
};

}  // namespace bonus::circus::ui::screens::game::stage2
