/*
 * Leads the player through the races whose outcome Race::read() has already fixed. A pick puts the
 * lanes into their order of arrival, the countdown starts their motions, and each arrival shows
 * its coins until the last one calls raceOver(). From there then() leads to nextRound(), which
 * leaves only the qualified lanes, or to finish(). _pool is what ties these steps together: its
 * order decides who gets which motion, who fades and who stays.
 */
#include "bonus/rurazazazude/ui/screens/game/GameScreen.h"

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/rurazazazude/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::rurazazazude::ui::screens::game {

namespace {

constexpr const char* MESSAGES[] = {"RACE 1: Pick a Duck", "RACE 2: Pick a Duck", "FINAL RACE: Pick a Duck"};
constexpr const char* QUALIFY[] = {"Top 3 qualify for next race", "Top 2 qualify for next race", nullptr};

constexpr double BETWEEN_ROUNDS_DELAY = 2;  // seconds
constexpr double FINISH_DELAY = 3;
constexpr double HEADING = -247;  // on the board above the water
constexpr double BOARD = 346;     // how much room it has

}  // namespace

void GameScreen::loadResources(BonusResources& resources) {
    BaseGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "BackgroundWaiting", .playCount = SoundTable::LOOP, .isMusic = true},
                             {.name = "BackgroundRacing", .playCount = SoundTable::LOOP, .isMusic = true},
                             {.name = "DuckSplash1", .playCount = SoundTable::LOOP},
                             {"GunShot"},
                             {"Cheer1"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    BaseGameScreen::setResultObject(resultObject);
    // There is at least one race in what read() returns, and totalPlace() relies on that. The
    // result has to be set before a duck can be picked.
    _races = Race::read(resultObject);
}

void GameScreen::init() {
    _box->setFixedSize(0, 0);
    Container2d& scene = *_box->getContainer();
    _poolside = create<Poolside>(*_resources);
    scene.addChild(_poolside);
    for (std::size_t number = 0; number < Race::POOL[0]; ++number) {
        const auto lane = create<DuckLane>(*this, number);
        // The third of the five lanes lies in the middle: number 0 is at -154, number 2 at 0 and
        // number 4 at 154.
        lane->setPosition(-DuckLane::LENGTH / 2, DuckLane::HEIGHT * (static_cast<double>(number) - 2));
        lane->signalPicked.add(this, [this, number] { onDuckSelected(number); });
        lane->signalFinish.add(this, [this, number] { onDuckFinish(number); });
        scene.addChild(lane);
        _lanes.push_back(lane);
        _pool.push_back(number);
    }
    scene.addChild(_words);
    // Far larger than the pool and added above the lanes, it catches taps anywhere, but only once
    // then() has switched it on.
    _modal->setTounchBounds(Rectangle{-2000, -2000, 4000, 4000});
    onClick(*_modal, this, [this] {
        // The tap takes the place of the timer. Without the clear, what still waits in _pause,
        // such as the fading of the losers, would run on into the next race.
        _pause.clear();
        // _next is emptied before the call, so a step runs once, and may itself set another.
        if (_next) (this->*std::exchange(_next, nullptr))();
    });
    _modal->setTouch(false);
    scene.addChild(_modal);
    setUI(_box);
    showInto();
}

std::shared_ptr<Label> GameScreen::write(const std::string& words, const TextStyle& style, double y, double room) {
    const auto written = label(words, style, room, {0, y});
    _words->addChild(written);
    return written;
}

void GameScreen::showInto() {
    _sounds["BackgroundWaiting"].play();
    write(Core::localString->load(MESSAGES[_raceIndex]), stencilled(28, YELLOW), HEADING, BOARD);
    if (QUALIFY[_raceIndex]) write(Core::localString->load(QUALIFY[_raceIndex]), stencilled(18), HEADING + 23, BOARD);
}

// The picked duck is put where the server wants it, and the others around it by chance.
void GameScreen::onDuckSelected(std::size_t lane) {
    if (_next) return;
    for (const auto& each : _lanes) each->lock(true);
    _lanes[lane]->placeHat();
    // The picked lane is taken out, the others are shuffled from the back, and then it is put in
    // at its place. If lane 1 is to be third and the others come out as 3, 0, 4, 2, the pool
    // becomes 3, 0, 1, 4, 2.
    std::erase(_pool, lane);
    for (std::size_t left = _pool.size(); left > 1; --left) {
        std::swap(_pool[left - 1], _pool[static_cast<std::size_t>(base::random() * static_cast<double>(left))]);
    }
    // With four others left, place 4 is the end of the pool, the furthest at which a lane can be
    // inserted.
    const std::size_t place = std::min(_races[_raceIndex].place, _pool.size());
    _pool.insert(_pool.begin() + static_cast<std::ptrdiff_t>(place), lane);
    _words->removeChildren();
    write(Core::localString->load("DUCK RACE BONUS GAME"), stencilled(26, YELLOW), HEADING + 10, BOARD);
    countDown();
}

void GameScreen::countDown() {
    constexpr double SIZE = 64;
    constexpr double DUCKS = -245;  // they wait up to here
    constexpr double WISH = 130;    // from here on, a lane wishes its duck good luck
    _poolside->raiseFlag();
    const auto call = [this](const char* words, std::uint32_t color, double lane) {
        const auto called =
            write(Core::localString->load(words), stencilled(SIZE, color), lane * DuckLane::HEIGHT, WISH - DUCKS);
        // The text stays centred on 0 as long as its right edge does not pass 130. One that is 300
        // wide moves to -20, and so leaves the wishes free.
        called->setX(std::min(0.0, WISH - called->getTextWidth() / 2));
        return called;
    };
    const auto ready = call("READY", RED, -1);
    const auto steady = call("STEADY", YELLOW, 0);
    const auto go = call("GO!", GREEN, 1);
    steady->setAlpha(0);
    go->setAlpha(0);
    // All three words are there from the beginning, two of them unseen. After one second STEADY
    // appears while READY fades. After two, GO! appears and the race starts, in the same moment as
    // the steward's flag falls.
    _timeline.wait(1).call(this, [steady] { steady->setAlpha(1); });
    _timeline.wait(1).fadeOut(ready, 1);
    _timeline.wait(2).call(this, [this, go] {
        go->setAlpha(1);
        onReadySteadyGoStart();
    });
    _timeline.wait(2).fadeOut(steady, 0.5);
    _timeline.wait(3).fadeOut(go, 1);
}

void GameScreen::onReadySteadyGoStart() {
    _sounds["BackgroundWaiting"].stop();
    // raceOver() has faded this music out after the race before, so it needs its full volume
    // again.
    _sounds["BackgroundRacing"].setVolume(1);
    for (const char* sound : {"BackgroundRacing", "DuckSplash1", "GunShot"}) _sounds[sound].play();
    _poolside->cheer();
    _arrived = 0;
    std::vector<DuckMotion> motions = DuckMotion::forRace(_pool.size());
    // Motions and pool are both ordered from the first to arrive to the last, so the same index
    // brings each lane to its place.
    for (std::size_t place = 0; place < _pool.size(); ++place) {
        _lanes[_pool[place]]->start(std::move(motions[place]));
    }
}

void GameScreen::onDuckFinish(std::size_t lane) {
    // The place is counted from the arrivals themselves, and picks the coins and the mark.
    const std::size_t place = _arrived++;
    if (place == 0) {
        _sounds["DuckSplash1"].stop();
        _sounds["Cheer1"].play();
        _poolside->greetFirst();
    }
    const std::int64_t coins = _races[_raceIndex].coins[place];
    // After the final there is no next pool, and only the first counts as a winner.
    const std::size_t qualifiers = _raceIndex + 1 < std::size(Race::POOL) ? Race::POOL[_raceIndex + 1] : 1;
    if (place < qualifiers) {
        _lanes[lane]->markWinner(place, coins);
    } else {
        _lanes[lane]->markLooser(place, coins);
    }
    if (_arrived == _pool.size()) raceOver();
}

void GameScreen::raceOver() {
    _sounds["BackgroundRacing"].fadeStop(2);
    // The list holds only the races that are run, so its last one ends the game, be it the final
    // or the one in which the duck dropped out.
    if (_raceIndex + 1 == _races.size()) return then(FINISH_DELAY, &GameScreen::finish);
    for (std::size_t place = Race::POOL[_raceIndex + 1]; place < _pool.size(); ++place) {
        // The lane is copied into the call, since nextRound() shortens the pool.
        _pause.wait(BETWEEN_ROUNDS_DELAY).call(this, [this, lane = _pool[place]] { _lanes[lane]->fadeLoser(); });
    }
    // The losers start to fade after two seconds and take one, so the next round comes at three.
    // If the time of DuckLane::fadeLoser() changes, this has to follow.
    then(BETWEEN_ROUNDS_DELAY + 1, &GameScreen::nextRound);
}

// Whichever comes first, the end of the wait or a tap on _modal, takes _next and runs it.
void GameScreen::then(double seconds, void (GameScreen::*next)()) {
    _next = next;
    _modal->setTouch(true);
    _pause.wait(seconds).call(this, [this] {
        if (_next) (this->*std::exchange(_next, nullptr))();
    });
}

void GameScreen::nextRound() {
    _modal->setTouch(false);
    _words->removeChildren();
    ++_raceIndex;
    // The pool is in the order of arrival, so cutting its end drops those who lost: from five
    // lanes the first three stay.
    _pool.resize(Race::POOL[_raceIndex]);
    // All are hidden first, since the pool no longer knows the lanes that have dropped out.
    for (const auto& lane : _lanes) lane->setVisible(false);
    for (const std::size_t lane : _pool) {
        _lanes[lane]->setVisible(true);
        _lanes[lane]->toStartPosition();
        // onDuckSelected() has locked all the lanes. Only those still in the race can be picked
        // again.
        _lanes[lane]->lock(false);
    }
    showInto();
}

void GameScreen::finish() {
    _modal->setTouch(false);
    signalComplete.dispatch();
}

void GameScreen::tick(double dt) {
    BaseGameScreen::tick(dt);
    // The waits between races have a timeline of their own, so that a tap can clear them and
    // nothing else.
    _pause.tick(dt);
    _poolside->tick(dt);
    for (const auto& lane : _lanes) lane->tick(dt);
}

}  // namespace bonus::rurazazazude::ui::screens::game
