/*
 * Ties the three screens of the bonus to the slot machine beneath it. First a still copy of the
 * machine's symbols is laid out with a shade over it; the shade fades in when the result arrives
 * and is taken away when the game screen opens. The music loop runs from the background's set-up
 * until the end screen.
 */
#include "bonus/leprechaun/BonusLeprechaun.h"

#include "bonus/leprechaun/Wishes.h"
#include "debug/Console.h"
#include "machine/MachineBase.h"
#include "machine/MachineSymbol.h"
#include "machine/settings/MachineSettings.h"

namespace bonus::leprechaun {

namespace {

constexpr const char* LOOP = "GameLoop";
constexpr Point SHADED{2400, 1600};  // more than any screen

}  // namespace

void BonusLeprechaun::setUp() {
    setStartScreen(create<ui::screens::start::StartScreen>());
    setGameScreen(create<ui::screens::game::GameScreen>());
    setEndScreen(create<ui::screens::end::EndScreen>());
}

void BonusLeprechaun::loadBaseResources(BonusResources& resources) {
    _sounds.load(resources, {{.name = LOOP, .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}});
}

// The symbols of the spin that won the game, where the machine shows them.
void BonusLeprechaun::setupBonusBg() {
    const auto machine = MachineBase::open();
    const MachineSettings& grid = machine->getMachineSettings();
    const auto reels = create<UIBox>();
    reels->setFixedSize(0, 0);
    for (int reel = 0; reel < grid.reelCount; ++reel) {
        const auto symbols = machine->getReelMachineSymbols(reel, grid.rowCount);
        for (int row = 0; row < std::ssize(symbols); ++row) {
            // Places without a symbol stay empty.
            if (!symbols[row]) continue;
            const auto still = symbols[row]->getStaticQuad();
            still->setPosition(grid.reelOffset.x + grid.getSymbolX(reel, true),
                               grid.reelOffset.y + grid.getSymbolY(row, true));
            reels->getContainer()->addChild(still);
        }
    }
    _shade = _resources->createQuad("StartShade");
    // Stretches the picture to the wanted size whatever its own: one 240 wide would get a
    // horizontal scale of 10.
    _shade->setScale(SHADED.x / _shade->getWidth(), SHADED.y / _shade->getHeight());
    reels->getContainer()->addChild(_shade);
    _ui->addChild(reels);
    _sounds[LOOP].play();
}

void BonusLeprechaun::setResultObject(const Value& resultObject) {
    // With the switch on, the arriving result is dropped and the fixed one shown in its place.
    const bool isShown = debug::Console::get(MAX_WIN_REGISTER).toBool();
    BaseBonusGame::setResultObject(isShown ? Wishes::demonstration() : resultObject);
    // Needs the shade, so setupBonusBg() has to come before the result.
    _timeline.fadeIn(_shade, 1, TweenFcn::linear);
}

void BonusLeprechaun::tick(double dt) {
    // The shade's fade runs on this timeline, and would stand still without it.
    _timeline.tick(dt);
    BaseBonusGame::tick(dt);
}

void BonusLeprechaun::gotoGameScreen() {
    // Ends a fade that may still be running, before its shade is taken off the screen.
    _timeline.clear();
    _shade->removeSelf();
    BaseBonusGame::gotoGameScreen();
}

void BonusLeprechaun::gotoEndScreen() {
    _sounds.stopLoops();
    BaseBonusGame::gotoEndScreen();
}

}  // namespace bonus::leprechaun
