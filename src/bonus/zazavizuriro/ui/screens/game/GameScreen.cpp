/*
 * Runs the shooting: setResultObject() turns the result into a list of shots, init() lays out the
 * scene from it, and tick() keeps cards in the air while bullets are left. A touched card comes
 * back through cardClickedH(), which takes the next shot and updates the texts. _shotsFired is the
 * shared state: it picks the gun, the prize and the number of the shot. The last bullet leads
 * through endShooting() and showGameOver() to signalComplete.
 */
#include "bonus/zazavizuriro/ui/screens/game/GameScreen.h"

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/pick/Amount.h"

namespace bonus::zazavizuriro::ui::screens::game {

namespace {

// The position is the suit: it must match the order of FACES in the card, so 10 belongs to spades
// and 1 to diamonds. The meter's rows follow it too.
constexpr std::int64_t SUIT_MULTIPLIERS[] = {10, 4, 2, 1};
constexpr int GUNSHOTS = 5;
constexpr int CARDS_IN_FLIGHT = 5;
constexpr int TICKS_BETWEEN_FIRST_CARDS = 100;

std::string gunshot(int index) {
    return "GunShot" + std::to_string(index + 1);
}

}  // namespace

void GameScreen::loadResources(BonusResources& resources) {
    BaseGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "Ambient", .playCount = SoundTable::LOOP}});
    _sounds.load(resources, {{"DrawGuns"}, {"CardLand"}, {"CardSpinSlow"}, {"CardSpinMedium"}, {"CardSpinFast"}});
    for (int index = 0; index < GUNSHOTS; ++index) _sounds.load(resources, {{gunshot(index)}});
}

// There are no more bullets than the script has prizes, or the cylinders chambers.
void GameScreen::setResultObject(const Value& resultObject) {
    BaseGameScreen::setResultObject(resultObject);
    _totalBet = base::number::toInt64(resultObject["betAmount"].number() * resultObject["payLines"].number());
    // The cap also keeps the bullets left after a shot at 11 or less, within the card's table of
    // holes, and gives each gun six at most.
    const auto bullets = std::min<std::int64_t>(resultObject["shootingBullets"].whole(), GameItem::MOST_SHOTS);
    for (const Value& prize : resultObject["shootingPrizes"].items()) {
        if (std::ssize(_script) >= bullets) break;
        // The size is read before the push, so it is the index of this prize and picks the
        // multiplier that belongs to it.
        _script.push_back({prize.whole(), resultObject["shootingMultipliers"][_script.size()].whole()});
    }
}

void GameScreen::init() {
    Container2d& root = *_box->getContainer();
    const auto bgQuad = _resources->createQuad("GameBg");
    const Rectangle scene{-bgQuad->getWidth() / 2, BACKGROUND_Y - bgQuad->getHeight() / 2, bgQuad->getWidth(),
                          bgQuad->getHeight()};
    // Cuts off whatever is outside the background, such as cards on their way in or out.
    root.setScissorRectangle(scene);
    addMeter(scene);
    addTexts();
    // The layers are drawn in the order in which they are added: the row of landed cards, the
    // flying cards, the shots, then the guns.
    _cardsLineUpContainer = addLayer(root);
    _cardsContainer = addLayer(root);
    makeShootingRange(*_cardsContainer, scene);
    const auto shotLayer = addLayer(root);
    const auto gunLayer = addLayer(root);
    // The right gun fires first, so it takes the odd bullet: nine are split into five and four.
    _guns.emplace_back(*shotLayer, *gunLayer, *_resources, 1, (bulletsLeft() + 1) / 2);
    _guns.emplace_back(*shotLayer, *gunLayer, *_resources, -1, bulletsLeft() / 2);
    setUI(_box);

    _sounds["Ambient"].play();
    _sounds["DrawGuns"].play();
    if (bulletsLeft() == 0) endShooting();
}

std::shared_ptr<Label> GameScreen::write(const std::string& label, const TextStyle& style, Point middle,
                                         double fitWidth) const {
    return addLabel(*_box->getContainer(), _textureGroup, label, style, middle, fitWidth);
}

void GameScreen::addMeter(const Rectangle& scene) {
    const auto meter = addPicture(*_box->getContainer(), *_resources, "GameMeter");
    meter->setPosition(scene.x + scene.width - meter->getWidth() - 30, -222);
    for (int row = 0; const std::int64_t multiplier : SUIT_MULTIPLIERS) {
        const auto coins = base::number::toInt64(static_cast<double>(multiplier) * static_cast<double>(_totalBet));
        write(pick::amountText(coins), Lettering::style(26, Lettering::PAPER, false),
              {meter->x() + 72, -185.0 + 37 * row++}, 112);
    }
}

void GameScreen::addTexts() {
    XMLLocalString& texts = *Core::localString;
    _heading = write(texts.load("TAP TO SHOOT"), Lettering::style(56), {-30, -190}, 400);
    _footer = write(texts.load("BULLETS LEFT"), Lettering::style(32), {0, 208}, 220);
    _livesText = write(livesText(), Lettering::style(60, Lettering::BRASS), {0, 160}, 200);
    _livesText->setId("BulletsLeft");
    write(texts.load("WON"), Lettering::style(40), {-342, -192}, 112);
    _totalWinText = write("0", Lettering::style(44, Lettering::BRASS), {-342, -146}, 136);
    _totalWinText->setId("TotalWin");
}

std::string GameScreen::livesText() const {
    XMLLocalString& texts = *Core::localString;
    // The two calls belong together: the first loads the text with the bullets left, the second
    // puts in the total and returns it.
    texts.loadNumber("{current_lives_number}", bulletsLeft(), false, "{current_lives_number}");
    return base::text::toLower(texts.replaceNumber(static_cast<double>(_script.size()), false, "{total_lives_number}"));
}

void GameScreen::tick(double dt) {
    for (const auto& card : _itemList) card->tick(dt);
    for (Revolver& gun : _guns) gun.tick(dt);
    _motions.tick(dt);
    // Launching adds to _itemList, so it has to wait until the loop over that list is done.
    if (bulletsLeft() > 0) launchCards();
    BaseGameScreen::tick(dt);
}

// One after the other at first; then a new one for each that was shot.
void GameScreen::launchCards() {
    // Ticks 0 to 99 want one card, 100 to 199 two, and from 400 on it stays at five. At most one
    // card is made per tick.
    const int wanted = std::min(_ticks++ / TICKS_BETWEEN_FIRST_CARDS + 1, CARDS_IN_FLIGHT);
    if (std::ranges::count_if(_itemList, &GameItem::isMoving) < wanted) createItem();
}

void GameScreen::createItem() {
    GameItem& card = *_itemList.emplace_back(create<GameItem>(_textureGroup, *_resources));
    // The handlers may hold a reference to the card: _itemList keeps it alive, and when the list
    // grows only the pointers move.
    card.signalClicked.add(this, [this, &card] { cardClickedH(card); });
    card.signalStartFly.add(this, &GameScreen::startFlyH);
    card.signalLanded.add(this, [this, &card] { swapCardsDepth(card); });
    _cardsContainer->addChild(card.getDisplay());
}

void GameScreen::cardClickedH(GameItem& card) {
    if (bulletsLeft() == 0) return;
    _heading->removeSelf();
    _guns[_shotsFired % 2].fire();
    // The gun above is chosen with the old count, and so is the prize; after the increment the
    // count is the shot's number from 1, and bulletsLeft() leaves this bullet out. The first of
    // nine shots uses gun 0 and entry 0, and passes number 1 with 8 left.
    const auto [prize, multiplier] = _script[_shotsFired++];
    // A multiplier of 4 gives 1, hearts. One that isn't listed gives 4, which is past the faces.
    const auto suit = std::ranges::find(SUIT_MULTIPLIERS, multiplier) - std::begin(SUIT_MULTIPLIERS);
    card.runClickResult({prize, static_cast<std::size_t>(suit), _shotsFired, bulletsLeft()});
    _cardsContainer->raiseChild(card.getDisplay());

    _totalWin = base::number::toInt64(static_cast<double>(_totalWin) + static_cast<double>(prize));
    _totalWinText->write(pick::amountText(_totalWin));
    _livesText->write(livesText());
    _motions.popUp(_totalWinText);
    _sounds[gunshot(base::randomBelow(GUNSHOTS))].play();
    if (bulletsLeft() == 0) endShooting();
}

void GameScreen::startFlyH(double partOfTurn) {
    _sounds[partOfTurn < 0.3 ? "CardSpinSlow" : partOfTurn < 0.6 ? "CardSpinMedium" : "CardSpinFast"].play();
}

void GameScreen::swapCardsDepth(const GameItem& card) {
    _sounds["CardLand"].play();
    // Both layers have the same origin, so the card keeps its place on the screen while it goes
    // beneath those still flying.
    _cardsLineUpContainer->addChild(card.getDisplay());
}

void GameScreen::endShooting() {
    _heading->removeSelf();
    for (const auto& card : _itemList) {
        if (!card->isActivated()) card->removeItem();
    }
    // The last card needs 0.3 + 1.5 + 1 = 2.8 seconds to show its prize and land, so the texts
    // fade only after that.
    _tickTimeout.add(3, this, [this] {
        _motions.fadeOut(_footer, 0.5);
        _motions.fadeOut(_livesText, 0.5);
    });
    _tickTimeout.add(4, this, &GameScreen::showGameOver);
}

void GameScreen::showGameOver() {
    const auto words = write(Core::localString->load("GAME OVER"), Lettering::style(110, Lettering::BRASS), {}, 640);
    _motions.fadeIn(words, 0.5);
    _motions.popUp(words, 0.5);
    _tickTimeout.add(2, this, [this, words] { _motions.fadeOut(words, 0.5); });
    // Leaves the fade of half a second time to end; the screen completes 6.5 seconds after the
    // last shot.
    _tickTimeout.add(2.5, this, [this] { signalComplete.dispatch(); });
}

}  // namespace bonus::zazavizuriro::ui::screens::game
