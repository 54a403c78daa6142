#include "bonus/floral/ui/screens/game/GameScreen.h"

#include <numeric>

#include "bonus/floral/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "zel/helper/ArrayHelper.h"

namespace bonus::floral::ui::screens::game {

namespace {

// From left to right, which is how those that are left are revealed.
constexpr Point POTS[] = {{126, 183}, {166, 57}, {177, 304}, {316, 57}, {326, 304},
                          {384, 183}, {516, 57}, {522, 304}, {591, 184}};
constexpr int FLOWER_KINDS = 12;
constexpr int LIVES = 2;
constexpr double GAME_OVER_DELAY = 3;  // seconds

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(POTS),
                      .stop = {pick::PickBoard::StopRule::LIVES, LIVES},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::ALL_PICKS,
                      .revealDelay = 2.1,
                      .revealStep = 0.5,
                      .finishDelay = 3}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "GameLoop", .playCount = SoundTable::LOOP}});
    _sounds.load(resources, {{"BadPick"}, {"GoodPick"}, {"Dig"}, {"Water"}, {"Spray"}, {"Fertilise"}});
}

void GameScreen::init() {
    _box->setFixedSize(760, 410);
    setUI(_box);
    const auto glasshouse = picture("GameBoard");
    glasshouse->attachLeft();
    glasshouse->attachTop(-57);
    _box->addChild(glasshouse);
    addTexts();
    addPots();
}

void GameScreen::addPots() {
    std::vector<int> kinds(FLOWER_KINDS);
    std::iota(kinds.begin(), kinds.end(), 0);
    zel::helper::ArrayHelper::jumble(kinds);
    for (const Point& place : POTS) {
        const std::size_t index = _itemList.size();
        const auto pot = create<GameItem>(*this, *_resources, _sounds, kinds[index]);
        pot->signalClicked.add(this, [this, index] { optionClickedH(index); });
        pot->signalRevealed.add(this, [this, index] { optionRevealedH(index); });
        pot->getDisplay()->setPosition(place.x, place.y);
        _box->getContainer()->addChild(pot->getDisplay());
        _itemList.push_back(pot);
    }
}

void GameScreen::addTexts() {
    const TextStyle style = script(
        24, WHITE, {platform::drawing::GlowFilter{.color = 0, .blurX = 7, .blurY = 7, .strength = 1, .quality = 2}});
    const auto add = [&](const std::string& label, Point fromMiddle, double width, const char* id) {
        const auto line = text(label, style, width, id);
        line->attachCenterH(fromMiddle.x);
        line->attachCenterV(fromMiddle.y);
        _box->addChild(line);
        return line;
    };
    add(Core::localString->load("Tap on pots until they grow into flowers"), {0, 177}, 600, "Heading");
    _livesText = add(getLifeText(), {-200, 215}, 250, "Strikes");
    _totalWinText = add(getTotalWinText(), {200, 215}, 250, "TotalWin");
}

std::string GameScreen::getLifeText() const {
    XMLLocalString& texts = *Core::localString;
    texts.loadNumber("{current_lives_number} OUT OF {total_lives_number} STRIKES", board().getStrikes(), false,
                     "{current_lives_number}");
    return base::text::toLower(texts.replaceNumber(LIVES, false, "{total_lives_number}"));
}

std::string GameScreen::getTotalWinText() const {
    return base::text::toUpper(Core::localString->load("Total win")) + ": " + pick::amountText(getProgress());
}

void GameScreen::start() {
    _sounds["GameLoop"].play();
    PickGameScreen::start();
}

void GameScreen::tick(double dt) {
    for (const auto& pot : _itemList) pot->tick(dt);
    if (_gameOverText) _gameOverText->tick(dt);
    PickGameScreen::tick(dt);
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    if (board().isDecided() && !didWin()) std::ranges::for_each(_itemList, &GameItem::disable);
    _itemList[item]->runClickResult(entry.value);
}

void GameScreen::itemShown(const Entry& entry) {
    entry.value == 0 ? _livesText->setText(getLifeText()) : _totalWinText->setText(getTotalWinText());
}

void GameScreen::endingStarted() {
    _tickTimeout.add(GAME_OVER_DELAY, this, &GameScreen::showGameOver);
}

void GameScreen::showGameOver() {
    struct Verdict {
        const char* words;
        std::uint32_t color, light, glow;
    };
    const auto [words, color, light, glow] = didWin() ? Verdict{"Well Done!", 0x30D600, 0x74FF10, 0x04300A}
                                                      : Verdict{"Game Over!", 0xFF0000, 0xFF737C, 0x3A0410};
    const TextStyle style =
        script(60, color,
               {platform::drawing::BevelFilter{.distance = 2,
                                               .angle = 90,
                                               .highlightColor = light,
                                               .shadowColor = glow,
                                               .shadowAlpha = 0.5,
                                               .blurX = 2,
                                               .blurY = 2},
                platform::drawing::GlowFilter{.color = glow, .blurX = 10, .blurY = 10, .strength = 8, .quality = 2}});
    _gameOverText =
        create<pick::FloatingText>(text(Core::localString->load(words), style, 600), Point{380, 240}, 100, 1);
    _box->getContainer()->addChild(_gameOverText);
}

}  // namespace bonus::floral::ui::screens::game
