/*
 * Shows a number on one detector of the start screen and passes on its taps. The picked one gets a
 * large number that grows for a second, the others a smaller one that fades in.
 */
#include "bonus/beach/ui/screens/start/StartItem.h"

#include "bonus/beach/ui/screens/Lettering.h"

namespace bonus::beach::ui::screens::start {

void StartItem::setUp() {
    _ui->setId(ID);
    // The areas are 130 wide and the detectors stand 145 apart, so they do not overlap.
    _ui->setTounchBounds(Rectangle{-65, -65, 130, 130});
    onClick(*_ui, this, [this] { signalClicked.dispatch(); });
}

std::shared_ptr<Label> StartItem::write(std::int64_t number, double size, std::uint32_t color) {
    // Set before the number has fully appeared, so the reveal timer passes over this one at once.
    _isOpen = true;
    const auto text = _screen.label(std::to_string(number), beachy(size, color), 120);
    _ui->addChild(text);
    return text;
}

void StartItem::clickResult(std::int64_t number) {
    const auto text = write(number, 100, SUN);
    text->setScale(0, 0);
    _timeline.scale(text, 1, 1, TweenFcn::linear);
}

void StartItem::revealResult(std::int64_t number) {
    _timeline.fadeIn(write(number, 50, WHITE), 0.5, TweenFcn::linear);
}

}  // namespace bonus::beach::ui::screens::start
