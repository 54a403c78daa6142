/*
 * Sends out taps on an item's display as signalClicked, and puts pictures and rising amounts on
 * that display for the games.
 */
#include "bonus/pick/PickItem.h"

#include "bonus/Click.h"
#include "bonus/pick/Amount.h"

namespace bonus::pick {

void PickItem::setUp() {
    _display->setId(ID);
    onClick(*_display, this, [this] { signalClicked.dispatch(); });
}

std::shared_ptr<Quad2d> PickItem::addPicture(const std::string& id, Point at) {
    const auto quad = _screen.resources().createQuad(id);
    quad->setPosition(at.x, at.y);
    _display->addChild(quad);
    return quad;
}

std::shared_ptr<Label> PickItem::addAmount(std::int64_t coins, const TextStyle& style, double width, Point from,
                                           double rise, double seconds) {
    const auto amount = _screen.label(amountText(coins), style, width, from);
    _display->addChild(amount);
    _timeline.fadeIn(amount, seconds, TweenFcn::linear);
    // The rise is subtracted because y grows downwards: from y 50 with a rise of 30 it ends at 20.
    // It moves only while tick() drives the timeline.
    _timeline.move(amount, {from.x, from.y - rise}, seconds, TweenFcn::linear);
    return amount;
}

}  // namespace bonus::pick
