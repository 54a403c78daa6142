#include "bonus/egypt/ui/screens/game/GameScreen.h"

#include "bonus/egypt/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"

namespace bonus::egypt::ui::screens::game {

namespace {

struct Place {
    Point at;
    double scale;
};

// From the back row to the front.
constexpr Place STATUES[] = {{{-266, -36}, 0.75}, {{-112, -36}, 0.75}, {{40, -36}, 0.75}, {{193, -36}, 0.75},
                             {{-220, 3}, 0.85},   {{-41, 3}, 0.85},    {{137, 3}, 0.85},  {{-346, 38}, 1},
                             {{-147, 38}, 1},     {{52, 38}, 1},       {{251, 38}, 1}};
constexpr int LIVES = 3;
constexpr Point FIRST_LIFE{-330, -168};
constexpr double LIFE_STEP = 54;
constexpr int JEWELS = 4;
constexpr double FLOOR = 200;

}  // namespace

GameScreen::GameScreen()
    : PickGameScreen({.items = std::size(STATUES),
                      .stop = {.kind = pick::PickBoard::StopRule::LIVES,
                               .count = LIVES,
                               .wins = static_cast<int>(std::size(STATUES)) - LIVES},
                      .progress = Rules::Progress::AT_REVEAL,
                      .ending = Rules::Ending::NEXT_REVEAL,
                      .revealDelay = 2.1,
                      .revealStep = 0.5,
                      .finishDelay = 3,
                      .loop = {{.name = "GameLoop", .playCount = SoundTable::LOOP}},
                      .verdict = {{.lost = "Game Over!",
                                   .wonRibbon = "EndTitleWin",
                                   .lostRibbon = "EndTitleLose",
                                   .font = FontCore::lithosProBlackFont,
                                   .size = 34,
                                   .width = 300,
                                   .at = {0, -100},
                                   .delay = 3}}}) {}

void GameScreen::loadResources(BonusResources& resources) {
    PickGameScreen::loadResources(resources);
    _sounds.load(resources, {{"VaseRocking"}, {"VaseOpenGood"}, {"VaseOpenBad"}, {"CatEmerge"}, {"JewelLand"}});
}

void GameScreen::init() {
    PickGameScreen::init();
    scene().addChild(_resources->createQuad("GameBg"));
    addAnimation("Torches");
    addFigure("Bast", {0, -76}, 0.56);
    for (int life = 0; life < LIVES; ++life) {
        const auto icon = _lives.emplace_back(create<Container2d>());
        icon->setPosition(FIRST_LIFE.x + life * LIFE_STEP, FIRST_LIFE.y);
        icon->addChild(_resources->createQuad("GameLifeCat"));
        scene().addChild(icon);
    }
    for (const Place& place : STATUES) addStatue(place.at, place.scale);
    scene().addChild(_catLayer);
    addLabel(Core::localString->load("Tap on the statues to find treasure!"), carved(24), {0, -214}, 560);
    addTotal(carved(24, GOLD), {262, -168}, 270);
}

void GameScreen::addStatue(Point at, double scale) {
    const auto statue = create<GameItem>(*this);
    statue->signalSpawnCat.add(this, [this, &statue = *statue] { statue.spawnCat(*_catLayer); });
    statue->signalDispense.add(this, [this, at](const Entry& entry) { dropJewel(at, entry); });
    addItem(statue, at, scale, scale);
}

// It floats for a moment, and falls to the floor, where it tells its worth.
void GameScreen::dropJewel(Point statue, const Entry& entry) {
    const double x = statue.x + 45;
    const double y = statue.y - 70;
    const auto jewel = create<Container2d>();
    jewel->setPosition(x, y);
    jewel->addChild(_resources->createQuad("GameJewel" + std::to_string(entry.id % JEWELS + 1)));
    scene().addChild(jewel);

    const auto land = [this] { _sounds["JewelLand"].play(); };
    // All lie in one line, so each row writes at a height of its own.
    const double words = statue.y < 0 ? -56 : statue.y < 20 ? -30 : 34;
    const auto tell = [this, jewel, words, value = entry.value] {
        const auto amount = label(pick::amountText(value), carved(25, GOLD), 120, {0, words});
        jewel->addChild(amount);
        _timeline.wait(3).fade(amount, 0.5, 0.4, TweenFcn::linear);
    };
    _timeline.fadeIn(jewel, 0.5, TweenFcn::linear);
    _timeline.move(jewel, {x, y + 20}, 0.5, TweenFcn::linear)
        .move(jewel, {x, y}, 0.5, TweenFcn::linear)
        .move(jewel, {x, FLOOR}, 1, TweenFcn::inQuad)
        .call(this, land)
        .move(jewel, {x, FLOOR - 6}, 0.2, TweenFcn::outQuad)
        .call(this, tell)
        .move(jewel, {x, FLOOR}, 0.2, TweenFcn::inQuad);
}

void GameScreen::showLives() {
    for (int life = 0; life < std::min(board().getStrikes(), LIVES); ++life) {
        if (_lives[life]->getChildCount() == 1) _lives[life]->addChild(_resources->createQuad("GameLifeCatLost"));
    }
}

}  // namespace bonus::egypt::ui::screens::game
