/*
 * Shows the opening card and counts the number of hits up on it. init() builds the card and lays a
 * row of words over it, with a box for the number in their midst. setHits() then starts a tween,
 * and tick() turns its progress into whole numbers through count() and showNumber(). Each new
 * number replaces the label in the box and leaves behind an echo, which grows and fades in tick()
 * until it is dropped.
 */
#include "bonus/circus/ui/screens/start/StartScreen.h"

#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::start {

namespace {

constexpr double NUMBER_BOX = 60;
constexpr double COUNT_DELAY = 1;  // seconds
constexpr double NUMBERS_A_SECOND = 3;
constexpr double FIRST_SCALE = 0.5;
constexpr double LAST_SCALE = 1.7;
constexpr double FINAL_BOOST = 1.2;
constexpr std::uint32_t FINAL_COLOR = 0xFFFF00;
constexpr double ECHO_GROWTH = 0.1;  // in each tick
constexpr double ECHO_FADE = 0.08;

}  // namespace

void StartScreen::loadResources(BonusResources& resources) {
    CardStartScreen::loadResources(resources);
    _sounds.load(resources, {{"Tok"}});
}

void StartScreen::init() {
    // The row is not among the pieces of describe(), because its number has to change while the
    // card is up.
    _card.emplace(*this, describe()).getUI()->addChild(createHitsRow());
    setUI(_card->getUI());
}

std::vector<pick::Card::Piece> StartScreen::describe() const {
    XMLLocalString& texts = *Core::localString;
    const TextStyle title(FontCore::ravieFont, 36, GOLDEN, platform::drawing::FilterList{glow(INK, 5)});
    return {
        {.picture = "StartBg"},
        {.text = texts.load("Bonus Game"), .style = title, .at = {0, -172}, .width = 340},
        {.picture = "StartClown", .at = {-235, 110}},
        {.text = texts.load("Clown unlocks next round!"),
         .style = kabel(28),
         .at = {0, 55},
         .width = 244,
         .wraps = true},
        {.picture = "StartStrong", .at = {235, 110}},
        {"StartButton", texts.load("Play"), kabel(32), {0, 165}, 150},
    };
}

// The number stands where the translation has its token, or else behind the sentence.
std::shared_ptr<UIObject> StartScreen::createHitsRow() {
    constexpr std::string_view TOKEN = "{number}";
    const std::string sentence = Core::localString->load("Test your strength! You have {number} hits!");
    // A missing token gives npos, which is cut down to the length, so all the words come first and
    // the number last. Uncut, npos + 8 would wrap round to 7.
    const std::size_t token = std::min(sentence.find(TOKEN), sentence.size());
    const auto row = create<UIHBox>();
    row->setGap(-10);
    row->attachCenterV(-62);
    const auto addWords = [&](const std::string& words) {
        if (!words.empty()) row->addChild(text(words, kabel(28), 440));
    };
    addWords(sentence.substr(0, token));
    _numberBox->setFixedSize(NUMBER_BOX, NUMBER_BOX);
    row->addChild(_numberBox);
    // In the English sentence the token starts at 29, so the rest is read from 29 + 8 = 37: "
    // hits!". Without a token this starts at the very end and gives an empty string, where a start
    // beyond the end would throw.
    addWords(sentence.substr(std::min(token + TOKEN.size(), sentence.size())));

    _numberLabel = addNumber(1, FIRST_SCALE, WHITE, 1);
    return row;
}

std::shared_ptr<Label> StartScreen::addNumber(int number, double scale, std::uint32_t color, double quality) {
    const auto digits = label({}, kabel(62, color), 0, {NUMBER_BOX / 2, NUMBER_BOX / 2});
    digits->setQuality(quality);
    digits->write(std::to_string(number));
    digits->setScale(scale, scale);
    _numberBox->getContainer()->addChild(digits);
    return digits;
}

void StartScreen::setHits(int hits) {
    _numOfHits = hits;
    // Nothing to count, and the tween would have no length. The label comes from init(), which
    // must have run before.
    if (hits == 0) return _numberLabel->write("0");
    // Six hits take 6 / 3 = 2 seconds, after a second in which the label still reads 1.
    _fillTween.emplace(0, 1, hits / NUMBERS_A_SECOND).setDelay(COUNT_DELAY);
}

void StartScreen::tick(double dt) {
    CardStartScreen::tick(dt);
    if (_fillTween) count(dt);
    // Each echo is changed and judged in the same pass. The steps go by ticks and not by dt: from
    // full opacity an echo lasts 13 ticks, as 12 * 0.08 = 0.96 leaves a trace.
    std::erase_if(_echoes, [](const auto& echo) {
        echo->setScale(echo->getScaleX() + ECHO_GROWTH, echo->getScaleY() + ECHO_GROWTH);
        echo->alpha(echo->alpha() - ECHO_FADE);
        if (echo->alpha() <= 0) echo->removeSelf();
        return echo->alpha() <= 0;
    });
}

void StartScreen::count(double dt) {
    _fillTween->tick(dt);
    const double progress = _fillTween->getValue();
    const auto number = static_cast<int>(std::lround(progress * _numOfHits));
    // Many ticks round to the same number, and only a change is drawn. A long tick may skip
    // numbers.
    if (std::exchange(_curNumber, number) != number) showNumber(number, progress);
    if (_fillTween->isComplete()) _fillTween.reset();
}

void StartScreen::showNumber(int number, double progress) {
    const bool isFinal = number == _numOfHits;
    // Rounding brings the last number early: of six hits, it comes at a progress of 5.5 / 6, where
    // the scale is 1.6, boosted to 1.92.
    const double scale = std::lerp(FIRST_SCALE, LAST_SCALE, progress) * (isFinal ? FINAL_BOOST : 1);
    const std::uint32_t color = isFinal ? FINAL_COLOR : WHITE;
    // Added before the new label, so that the echo spreads out beneath it.
    _echoes.push_back(addNumber(number, scale, color, 1));
    std::exchange(_numberLabel, addNumber(number, scale, color, isFinal ? 2 : 1.25))->removeSelf();
    _sounds["Tok"].play();
}

}  // namespace bonus::circus::ui::screens::start
