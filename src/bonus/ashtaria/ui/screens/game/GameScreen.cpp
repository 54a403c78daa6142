/*
 * Plays up to five picks in a row from one result, each on a page with its own merchant. init
 * builds the pages hidden, shows the first and puts sacks on that one only. openItem notes the
 * value of the pick, and finish decides by it whether to end or to turn the page. The whole result
 * is kept, because each later page reads its script from it.
 */
#include "bonus/ashtaria/ui/screens/game/GameScreen.h"

#include "bonus/ashtaria/ui/screens/Lettering.h"
#include "bonus/ashtaria/ui/screens/game/GameItem.h"

namespace bonus::ashtaria::ui::screens::game {

namespace {

constexpr int PAGES = 5;
constexpr Point PAGE{740, 460};
// One less than the width of a page, so that two pages overlap by a unit as they slide and no gap
// opens between them.
constexpr double SLIDE = PAGE.x - 1;
constexpr double SLIDE_SECONDS = 0.3;

// From the middle of the page.
constexpr int SACKS = 5;
// Five sacks in steps of 120 reach from -240 to 240, and so are centred on the page.
constexpr Point FIRST_SACK{-240, 160};
constexpr double SACK_STEP = 120;
constexpr Point MERCHANT{0, 112};
constexpr Point TALLY{-232, -194};
constexpr Point TOTAL{204, -194};
constexpr double FIRST_TICK = -88;  // from the middle of the tally
constexpr double TICK_STEP = 44;

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = SACKS,
                      .stop = {.kind = pick::PickBoard::StopRule::PICKS, .count = 1},
                      .progress = Rules::Progress::AT_TAP,
                      .ending = Rules::Ending::AT_TAP,
                      .revealDelay = 1,
                      .revealStep = 0.5,
                      .finishDelay = 1.5}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"GameWin"}, {"GameLose"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    _result = resultObject;
    PickGameScreen::setResultObject(resultObject);
}

pick::PickScript::Entries GameScreen::readScript(const Value& resultObject) const {
    // Each page has its own list of symbols, while the pay table is common to them. The result
    // depends on _page, which must be right before this is called.
    return pick::PickScript::read(resultObject["symbols"][_page], resultObject["payTable"]);
}

void GameScreen::init() {
    PickGameScreen::init();
    addAnimation("Night");
    // Cuts off whatever of a page lies outside the window while it slides.
    _area->setScissorRectangle(Rectangle{-PAGE.x / 2, -PAGE.y / 2, PAGE.x, PAGE.y});
    scene().addChild(_area);
    for (int page = 0; page < PAGES; ++page) addPage();
    _pages.front()->setVisible(true);
    addSacks();

    // Frame, tally and total come after the area, so that the pages pass beneath them.
    scene().addChild(_resources->createQuad("GameFrame"));
    const auto tally = create<Container2d>();
    tally->setPosition(TALLY.x, TALLY.y);
    tally->addChild(_resources->createQuad("GameLives"));
    for (int page = 0; page < PAGES; ++page) {
        const auto tick = _passed.emplace_back(_resources->createQuad("GameLifeTick"));
        tick->setPosition(FIRST_TICK + page * TICK_STEP, 0);
        tick->setVisible(false);
        tally->addChild(tick);
    }
    scene().addChild(tally);
    const auto board = _resources->createQuad("GameTotal");
    board->setPosition(TOTAL.x, TOTAL.y);
    scene().addChild(board);
    addTotal(plain(24, SAFFRON), TOTAL, 254);
}

void GameScreen::addPage() {
    const std::string number = std::to_string(_pages.size());
    const auto page = _pages.emplace_back(create<Container2d>());
    page->addChild(_resources->createQuad("GameBg" + number));
    page->addChild(addFigure("Merchant" + number, MERCHANT, 0.9));
    page->setVisible(false);
    _area->addChild(page);
}

void GameScreen::addSacks() {
    for (int sack = 0; sack < SACKS; ++sack) {
        // The sacks are children of the page, and leave with it when it slides away.
        addItem(create<GameItem>(*this, _page), {FIRST_SACK.x + sack * SACK_STEP, FIRST_SACK.y}, 1, 1, *_pages[_page]);
    }
}

void GameScreen::openItem(std::size_t item, const Entry& entry) {
    _payout = entry.value;
    if (entry.isStrike()) addProgress(0);  // the server hears of each pick
    PickGameScreen::openItem(item, entry);
    _sounds[_payout != 0 ? "GameWin" : "GameLose"].play();
}

void GameScreen::finish() {
    const bool isLast = _page + 1 == PAGES;
    _didWin = isLast && _payout != 0;
    // The game ends on the last page, after a pick without value, or where the result has no
    // symbols for the next page. isLast is tested first, so that _page + 1 is looked up only while
    // there is such a page. A prize on an earlier page does not count as a win, even if the game
    // ends there.
    if (isLast || _payout == 0 || _result["symbols"][_page + 1].size() == 0) return signalComplete.dispatch();
    turnPage();
}

void GameScreen::turnPage() {
    const auto left = _pages[_page];
    _passed[_page]->setVisible(true);
    // Takes the page itself and not its index, since _page has moved on by the time the slide
    // ends.
    _timeline.move(left, {-SLIDE, 0}, SLIDE_SECONDS, TweenFcn::outSine).call(this, [left] { left->setVisible(false); });

    // _page advances here, before deal and addSacks, which use it to choose the script, the ware
    // and the page that gets the sacks.
    const auto next = _pages[++_page];
    next->setVisible(true);
    next->setPosition(SLIDE, 0);
    _timeline.move(next, {0, 0}, SLIDE_SECONDS, TweenFcn::outSine);
    deal(readScript(_result));
    addSacks();
}

}  // namespace bonus::ashtaria::ui::screens::game
