/*
 * Passes time to one badge alone and moves on when that badge's tick reports the end of its turn.
 */
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemIconRotator.h"

namespace client::ui::panels::lobby::machineselector::tiles {

void PlayableTileItemIconRotator::addIcon(Icon icon) {
    icon->getUI().alpha(_icons.empty() ? 1 : 0);
    _icons.push_back(std::move(icon));
}

void PlayableTileItemIconRotator::removeIcon(const Icon& icon) {
    std::erase(_icons, icon);
    // If the last of three goes while _active is 2, two are left and index 2 would lie past the
    // end.
    if (_active >= _icons.size()) _active = 0;
    for (const Icon& left : _icons) left->getUI().alpha(0);  // the one whose turn it is shows with the next tick
    if (_icons.size() == 1) _icons.front()->showStill();
}

void PlayableTileItemIconRotator::tick(double dt) {
    if (_icons.size() == 1) _icons.front()->tickIdle(dt);
    // With three badges the turn runs 0, 1, 2 and back to 0.
    if (_icons.size() > 1 && _icons[_active]->tick(dt)) _active = (_active + 1) % _icons.size();
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
