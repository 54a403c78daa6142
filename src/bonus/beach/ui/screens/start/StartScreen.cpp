/*
 * Lets the player pick one of three detectors, though the number it shows is settled beforehand.
 * setResultObject() stacks the numbers with the awarded one on top, clickedH() gives that one to
 * whichever detector was tapped, and revealTimerH() hands the rest to the others from left to
 * right. Once it finds no closed detector or no number, it dispatches signalComplete a second
 * later. The result has to be set before a tap, as takeNumber() needs a number to take.
 */
#include "bonus/beach/ui/screens/start/StartScreen.h"

#include "bonus/beach/ui/screens/Lettering.h"
#include "bonus/pick/Figure.h"
#include "main/Core.h"
#include "zel/helper/ArrayHelper.h"

namespace bonus::beach::ui::screens::start {

namespace {

constexpr Point DETECTORS[] = {{-145, 88}, {0, 88}, {145, 88}};

}  // namespace

void StartScreen::loadResources(BonusResources& resources) {
    CardStartScreen::loadResources(resources);
    _sounds.load(resources, {{"GameDetector1"}});
}

void StartScreen::setResultObject(const Value& resultObject) {
    const std::int64_t choice = resultObject["choice"].whole();
    for (const Value& number : resultObject["choices"].items()) {
        // Leaves out the awarded number wherever it occurs; it goes on last, so that it is taken
        // first. Choices 4, 6 and 8 with 6 awarded become 8, 4, 6 or 4, 8, 6.
        if (number.whole() != choice) _numbers.push_back(number.whole());
    }
    zel::helper::ArrayHelper::jumble(_numbers);
    _numbers.push_back(choice);
}

std::vector<pick::Card::Piece> StartScreen::describe() const {
    XMLLocalString& texts = *Core::localString;
    return {
        {.picture = "DialogBg"},
        {.text = texts.load("BONUS ROUND!"), .style = beachy(50, SUN), .at = {0, -148}, .width = 420},
        {.text = texts.load("Use a metal detector to search the beach for hidden treasures!"),
         .style = beachy(20),
         .at = {0, -88},
         .width = 400,
         .wraps = true},
        {.text = texts.load("Pick a detector to reveal 4, 6 or 8 hidden items!"),
         .style = beachy(24, SUN),
         .at = {0, -22},
         .width = 400,
         .wraps = true},
        {.picture = "StartBoxes", .at = {0, 88}},
        {.at = {-282, 160}, .animation = "Crab", .act = pick::Figure::IDLE, .scale = 0.6},
        {.at = {282, 160}, .animation = "Crab", .act = pick::Figure::IDLE, .scale = -0.6},
    };
}

void StartScreen::init() {
    // The card comes first because the detectors are put into its container, over the pictured
    // boxes.
    _card.emplace(*this, describe());
    for (const Point& place : DETECTORS) {
        // Read before the item is added, so it is the item's own index, 0 at the left.
        const int number = static_cast<int>(_itemList.size());
        StartItem& item = *_itemList.emplace_back(create<StartItem>(*this));
        item.signalClicked.add(this, [this, number] { clickedH(number); });
        item.getUI()->setPosition(place.x, place.y);
        _card->getUI()->getContainer()->addChild(item.getUI());
    }
    setAdvancedUI(_card->getUI());
}

void StartScreen::tick(double dt) {
    CardStartScreen::tick(dt);
    for (const auto& item : _itemList) item->tick(dt);
}

void StartScreen::clickedH(int number) {
    _picked = number;
    _itemList[number]->clickResult(takeNumber());
    // One tap settles it: a second would take another number and change _picked.
    for (const auto& each : _itemList) each->disable();
    _sounds["GameDetector1"].play();
    // With three numbers the others open after 1 and 1.5 seconds, and the screen completes after
    // 3.
    _tickTimeout.add(1, this, &StartScreen::revealTimerH);
}

void StartScreen::revealTimerH() {
    const auto left = std::ranges::find_if(_itemList, [](const auto& item) { return !item->isOpen(); });
    if (left == _itemList.end() || _numbers.empty()) {
        return _tickTimeout.add(1, this, [this] { signalComplete.dispatch(); });
    }
    (*left)->revealResult(takeNumber());
    _tickTimeout.add(0.5, this, &StartScreen::revealTimerH);
}

std::int64_t StartScreen::takeNumber() {
    const std::int64_t number = _numbers.back();
    _numbers.pop_back();
    return number;
}

}  // namespace bonus::beach::ui::screens::start
