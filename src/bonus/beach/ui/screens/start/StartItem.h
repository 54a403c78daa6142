#pragma once
#include "bonus/Click.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::beach::ui::screens::start {

// One of the pictured detectors: it takes touches, and shows a number.
class StartItem : public Object {
public:
    static constexpr const char* ID = "Detector";

    explicit StartItem(const BaseScreen& screen) : _screen(screen) {}  // which outlives it

    Signal<> signalClicked;

    void clickResult(std::int64_t number);
    void revealResult(std::int64_t number);  // of one that was left
    bool isOpen() const { return _isOpen; }
    void disable() { _ui->setTouch(false); }
    void tick(double dt) { _timeline.tick(dt); }
    const std::shared_ptr<Container2d>& getUI() const { return _ui; }

protected:
    void setUp() override;

private:
    std::shared_ptr<Label> write(std::int64_t number, double size, std::uint32_t color);

    const BaseScreen& _screen;
    const std::shared_ptr<Container2d> _ui = create<Container2d>();
    bool _isOpen = false;
    Timeline _timeline;
};

}  // namespace bonus::beach::ui::screens::start
