/*
 * Shows one present, from the wrapped picture to the opened gift. A tap leads through
 * runClickResult to showContent, which either reports the gift as revealed or first asks the
 * screen for a wheel; the screen then calls showOutcome, and the same path runs again without the
 * wheel. The flight of a multiplier has a timeline of its own, so it can be finished early without
 * touching the rest. revealResult shows the content dimmed and reports nothing.
 */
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
constexpr double TAG_WIDTH = 90;  // that its words may fill
constexpr double LINE = 23;       // of two

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    // The numbers in the picture names start at 1: a random 0.6 gives 1 + int(2.4), which is
    // Present3.
    _cover = addPicture("Present" + std::to_string(1 + static_cast<int>(base::random() * PAPERS)));
    _cover->setAngle(TILT * (2 * base::random() - 1));
    _display->setTounchBounds(Rectangle{-HALF_SIZE, -HALF_SIZE, 2 * HALF_SIZE, 2 * HALF_SIZE});
}

void GameItem::tick(double dt) {
    PickItem::tick(dt);
    _flight.tick(dt);
}

void GameItem::runClickResult(const Entry& entry) {
    // A copy, because showOutcome later clears its wheel while the shared list has to keep it.
    _gift = _gifts[static_cast<std::size_t>(entry.id)];
    _timeline.move(_cover, {-5, 0}, SHAKE)
        .move(_cover, {5, 0}, SHAKE)
        .move(_cover, {-5, 0}, SHAKE)
        .move(_cover, {0, 0}, SHAKE)
        .call(this, [this] { play("BB_GiftPick"); })
        .scale(_cover, 0, GROWTH)
        .call(this, [this] { showContent(true); });
}

// A cake, or a tag that says what it is.
std::shared_ptr<Container2d> GameItem::createContent() const {
    const auto content = create<Container2d>();
    if (_gift.wheel == Gift::Wheel::CAKE) {
        content->addChild(_screen.resources().createQuad("GiftCake"));
        return content;
    }
    const std::string words =
        _gift.wheel == Gift::Wheel::SECOND_CHANCE ? Core::localString->load("SECOND\nCHANCE") : _gift.words();
    if (words.empty()) return content;
    content->addChild(_screen.resources().createQuad("GiftTag"));
    const auto lines = base::text::split(words, "\n");
    const std::uint32_t color = _gift.multiplierIncrement > 0 && _gift.wheel == Gift::Wheel::NONE ? VIOLET : WINE;
    for (std::size_t line = 0; line < lines.size(); ++line) {
        // Centres the lines around the middle: two of them lie at -11.5 and 11.5, a single one at
        // 0.
        const double y = LINE * (static_cast<double>(line) - static_cast<double>(lines.size() - 1) / 2);
        content->addChild(_screen.label(lines[line], written(lines.size() > 1 ? 23 : 30, color), TAG_WIDTH, {0, y}));
    }
    return content;
}

void GameItem::showContent(bool isActive) {
    if (_content) _content->removeSelf();
    _content = createContent();
    _display->addChild(_content);
    auto& after = _timeline.popUp(_content, GROWTH);
    // A present that is merely revealed stops here, so it plays no sound, adds no multiplier and
    // signals nothing to the screen.
    if (!isActive) return _content->setAlpha(0.5);

    if (_gift.wheel == Gift::Wheel::CAKE) after.call(this, [this] { play("BB_GiftCake"); });
    // This gift is not settled yet, so signalRevealed has to wait until the wheel is done and
    // showOutcome comes back here.
    if (_gift.wheel != Gift::Wheel::NONE) {
        after.wait(TIME_TO_READ).call(this, [this] { signalShowWheel.dispatch(_gift); });
        return;
    }
    if (_gift.multiplierIncrement > 0) flyMultiplier();
    if (_gift.collects) after.call(this, [this] { play("BB_GiftCollect"); });
    const bool isSeenAtOnce = _gift.win > 0 || _gift.isAnotherChance;
    after.wait(isSeenAtOnce ? 0 : TIME_TO_READ).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::showOutcome() {
    // Without this, showContent would ask for the wheel again.
    _gift.wheel = Gift::Wheel::NONE;
    showContent(true);
}

void GameItem::flyMultiplier() {
    const auto copy = createContent();
    copy->setScale(0, 0);
    _display->addChild(copy);
    // The wait lets the tag itself pop up first. The factor is added after 1/3 + 0.5 + 0.5 + 1,
    // about 2.33 seconds.
    _flight.wait(GROWTH)
        .call(this, [this] { play("BB_GiftMultiplier"); })
        .scale(copy, 1.2, 0.5)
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
