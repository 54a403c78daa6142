#include "bonus/bridalbliss/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/bridalbliss/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::bridalbliss::ui::screens::game {

namespace {

constexpr int PAPERS = 4;
constexpr double TILT = 0.07;  // at most
constexpr double SHAKE = 0.1;  // seconds
constexpr double GROWTH = 1 / 3.0;
constexpr double TIME_TO_READ = 2;
constexpr double WIDTH = 124;  // of its words, which lie over its neighbours

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _cover = addPicture("Present" + std::to_string(1 + static_cast<int>(base::random() * PAPERS)));
    _cover->setAngle(TILT * (2 * base::random() - 1));
    _display->setTounchBounds(Rectangle{-HALF_SIZE, -HALF_SIZE, 2 * HALF_SIZE, 2 * HALF_SIZE});
}

void GameItem::tick(double dt) {
    PickItem::tick(dt);
    _flight.tick(dt);
}

void GameItem::runClickResult(const Entry& entry) {
    _gift = _gifts[static_cast<std::size_t>(entry.id)];
    _timeline.move(_cover, {-5, 0}, SHAKE)
        .move(_cover, {5, 0}, SHAKE)
        .move(_cover, {-5, 0}, SHAKE)
        .move(_cover, {0, 0}, SHAKE)
        .call(this, [this] { play("BB_GiftPick"); })
        .scale(_cover, 0, GROWTH)
        .call(this, [this] { showContent(true); });
}

void GameItem::showContent(bool isActive) {
    if (_content) _content->removeSelf();
    _content = create<Container2d>();
    _display->addChild(_content);
    const auto add = [this](const std::shared_ptr<Display2d>& piece) { _content->addChild(piece); };
    switch (_gift.wheel) {
        case Gift::Wheel::CAKE:
            add(_screen.resources().createQuad("GiftCake"));
            break;
        case Gift::Wheel::SECOND_CHANCE:
            add(_screen.label(Core::localString->load("SECOND\nCHANCE"), vowed(22, PEACH), WIDTH));
            break;
        default:
            add(_screen.label(_gift.words(), vowed(_gift.win > 0 ? 27 : 20, _gift.win > 0 ? GOLD : MINT), WIDTH));
    }
    if (!isActive) return _content->setAlpha(0.5);

    auto& after = _timeline.popUp(_content, GROWTH);
    if (_gift.wheel != Gift::Wheel::NONE) {
        play("BB_GiftCake");
        after.wait(TIME_TO_READ).call(this, [this] { signalShowWheel.dispatch(_gift); });
        return;
    }
    if (_gift.multiplierIncrement > 0) flyMultiplier();
    if (_gift.collects) play("BB_GiftCollect");
    const bool isSeenAtOnce = _gift.win > 0 || _gift.isAnotherChance;
    after.wait(isSeenAtOnce ? 0 : TIME_TO_READ).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::showOutcome() {
    _gift.wheel = Gift::Wheel::NONE;
    showContent(true);
}

void GameItem::flyMultiplier() {
    play("BB_GiftMultiplier");
    const auto copy = _screen.label(_gift.words(), vowed(20, MINT), WIDTH);
    _display->addChild(copy);
    _flight.wait(GROWTH)
        .scale(copy, 1.3, 0.5)
        .scale(copy, 1, 0.5)
        .move(copy, _multiplierBox, 1)
        .call(this, [this] { signalAddMultiplier.dispatch(_gift.multiplierIncrement); })
        .fade(copy, 0, 0.1);
}

void GameItem::revealResult(const Entry& entry) {
    _gift = entry.isStrike() ? Gift() : _gifts[static_cast<std::size_t>(entry.id)];  // the script may be too short
    _timeline.scale(_cover, 0, GROWTH);
    showContent(false);
}

}  // namespace bonus::bridalbliss::ui::screens::game
