/*
 * Plays a scene in timed steps: copies of the trigger symbols fly to the centre and become sacks,
 * and a pick reveals the award that was fixed when the dialog was made. In followAward() the path
 * splits: a bonus game closes at once, coins go through a counter to the closing buttons, and free
 * spins go through two wheels to a sign. Most steps schedule the next through _timeouts, which
 * tick() drives along with the motions. On each path signalContinue goes through
 * letMachineContinue(), which sends it once.
 */
#include "machine/theme/zazavizuriro/BonusSelectDialog.h"

#include <numbers>

#include "machine/ComponentManager.h"
#include "machine/MachineBase.h"
#include "machine/MachineSounds.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/theme/zazavizuriro/Lettering.h"
#include "machine/theme/zazavizuriro/Pictures.h"
#include "machine/theme/zazavizuriro/SkipShareButton.h"
#include "machine/theme/zazavizuriro/WildWestSelectComponent.h"
#include "main/Core.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace machine::theme::zazavizuriro {

namespace {

constexpr Point SCENE_SIZE{860, 500};  // that must be seen; it shrinks to the screen
constexpr double SACK_FOOT = 125;
constexpr double ITEM_Y = 20;

struct AwardLook {
    const char* picture;  // with "Grey" behind it when it was missed
    const char* won;
    const char* missed;
    WildWestSelectSfx::Sound WildWestSelectSfx::*sound;
    std::array<SackAward, 2> others;  // in the order in which they are revealed
};

const AwardLook& lookOf(SackAward award) {
    using enum SackAward;
    // Indexed by the enum's value, so the rows must stand in the order of SackAward. No row lists
    // its own award among the others, which reveal() relies on to tell the prize from the missed
    // ones.
    static constexpr AwardLook LOOKS[] = {
        {"CoinsItem", "COINS!", "COINS", &WildWestSelectSfx::bagCoins, {FREE_SPINS, BONUS}},
        {"FreeSpinsItem", "FREE SPINS!", "FREE SPINS", &WildWestSelectSfx::bagFreeSpin, {COINS, BONUS}},
        {"BonusItem", "BONUS GAME!", "BONUS GAME", &WildWestSelectSfx::bagBonus, {FREE_SPINS, COINS}},
    };
    return LOOKS[static_cast<std::size_t>(award)];
}

}  // namespace

// The results are copied now, so that the later steps need no machine. It is held weakly, and only
// setUp() and liftSymbols() lock it; both need it alive.
BonusSelectDialog::BonusSelectDialog(MachineBase& machine, SackAward award)
    : _machine(weakFrom(&machine)),
      _pictures(sharedFrom(&machine.getMachineTextureGroup())),
      _sounds(machine.machineInjector()
                  .getInstance<ComponentManager>()
                  .getComponent<WildWestSelectComponent>()
                  .getSelectDialogSfx()),
      _award(award),
      _prize(machine.getSpinResultComponent().getBag().winAmount),
      _totalBet(machine.getSpinResultComponent().getBetTotalAmount()),
      _spins(machine.getSpinResultComponent().getFreeSpins()),
      _multiplier(base::number::toInt32(machine.getSpinResultComponent().getRawResult()["fsm"].number(1))),
      _symbolWidth(machine.getMachineSettings().symbolWidth) {}

void BonusSelectDialog::setUp() {
    GameDialog::setUp();
    _machine.lock()->signalDestroyComplete.add(this, [this] { closeAndCancelPending(); });
    // For coins and the bonus game, closing is what lets the machine go on; only fadeAway() does
    // so earlier.
    signalPostClose.add(this, &BonusSelectDialog::letMachineContinue);
}

void BonusSelectDialog::initialise() {
    Core::multiXpManager->pause();
    _backdrop = GpuHelper::colorQuad(*_textureGroup, 0x1A0610, 0.7);
    _root->addChild(_backdrop);
    _root->addChild(_scene);
    _root->addChild(_result);
    _root->signalTouch.add(this, &BonusSelectDialog::touchedH);
    initialiseDisplay(_root);
    resizeH();

    _motions.fadeIn(_backdrop, 0.5);
    _rays = addPicture(*_scene, *_pictures, "BonusSelectRays", {0, ITEM_Y});
    _motions.fadeIn(_rays, 2);
    liftSymbols();
    flySymbol(0);
    _timeouts.add(0.3, this, [this] { MachineSounds::play(_sounds.wildWestDrum); });
}

void BonusSelectDialog::resizeH() {
    // Before initialise() there is nothing to lay out; it calls this itself once the backdrop
    // exists. The origin is the middle of the screen, so the backdrop starts half a screen up and
    // to the left.
    if (!_backdrop) return;
    _backdrop->setDimensions(Core::screenWidth, Core::screenHeight);
    _backdrop->setPosition(-Core::screenWidth / 2, -Core::screenHeight / 2);
    for (const auto& layer : {_scene, _result}) layer->setScale(sceneScale(), sceneScale());
}

double BonusSelectDialog::sceneScale() const {
    // The smaller ratio wins, so the whole scene fits: a 1720 by 750 screen gives min(2, 1.5) =
    // 1.5.
    return std::min(Core::screenWidth / SCENE_SIZE.x, Core::screenHeight / SCENE_SIZE.y);
}

double BonusSelectDialog::placeOf(std::size_t sack) const {
    // Sack 1 stands in the middle. With symbols 150 wide the places are -310, 0 and 310.
    return (static_cast<double>(sack) - 1) * (2 * _symbolWidth + 10);
}

BonusSelectDialog::Node BonusSelectDialog::addText(const std::string& label, const TextStyle& style, Point middle,
                                                   double fitWidth) {
    const auto text = addLabel(*_scene, _textureGroup, label, style, middle, fitWidth);
    _motions.popUp(text);
    return text;
}

void BonusSelectDialog::tick(double dt) {
    const Hold hold(*this);
    GameDialog::tick(dt);
    _age += dt;
    _rays->setAngle(0.15 * _age);
    for (double phase = 0; const Sack& sack : _sacks) {
        // The phases 0, 2 and 4 keep the sacks from swaying in step. The swaying ends with the
        // pick, as pickedH() then sets the angle of the picked sack itself.
        if (sack.button && !_picked) sack.button->getDisplay()->setAngle(0.035 * std::sin(3 * _age + phase));
        phase += 2;
    }
    _motions.tick(dt);
    if (_counter) _counter->tick(dt);
    if (_wheels) _wheels->tick(dt);
    _timeouts.tick(dt);
}

// While the whole dialog takes taps, its buttons get none.
void BonusSelectDialog::awaitTap(Action tapH) {
    // Has to be read before the move below, which hands the action over.
    _root->setTouch(tapH != nullptr);
    _tapH = std::move(tapH);
}

void BonusSelectDialog::touchedH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK || !_tapH) return;
    // Copied and cleared before the call, so a tap action runs once and may install the next one.
    // Clearing afterwards would wipe out the tap that wheelsStoppedH() sets, if stopping the
    // wheels leads there directly.
    const Action tapH = _tapH;
    awaitTap({});
    tapH();
}

void BonusSelectDialog::letMachineContinue() {
    // With free spins fadeAway() gets here first and the closing second; the flag drops the second
    // call.
    if (!std::exchange(_hasContinued, true)) signalContinue.dispatch();
}

void BonusSelectDialog::destroy() {
    // The pending callbacks hold a bare pointer to this dialog, so they must go before it does.
    _timeouts.clearTimeOuts();
    _sounds.stopLoops();
    GameDialog::destroy();
}

// Each copy starts on its symbol; if its reel shows none, in the middle row.
void BonusSelectDialog::liftSymbols() {
    const auto machine = _machine.lock();
    const DisplayComponent& display = machine->getDisplayComponent();
    const ReelState& grid = machine->getSpinResultComponent().getReelState(SpinResultComponent::STATE_RAW);
    for (std::size_t index = 0; const auto [reel, symbolId] : WildWestSelectComponent::TRIGGERS) {
        int row = 1;
        for (int each = 0; each < machine->getMachineSettings().rowCount; ++each) {
            if (grid.getSymbolId(reel, each) == symbolId) row = each;
        }
        const MachineSymbol* const symbol = machine->getSymbolList().getMachineSymbolById(symbolId);
        // A symbol missing from the list becomes an empty container, so the later steps can move
        // and remove it like the others.
        const Node copy = symbol ? Node(symbol->getStaticQuad()) : create<Container2d>();
        const Point middle{Core::screenWidth / 2, Core::screenHeight / 2};
        // Turns screen coordinates into those of the centred, scaled scene. At a scene scale of 2,
        // a symbol 200 to the right of the screen's middle gets x = 100. The copy's scale is
        // divided likewise, so it starts at the size it has on the reels.
        const Point at = (display.getGlobalSymbolPosition(reel, row) - middle) * (1 / sceneScale());
        copy->setPosition(at.x, at.y);
        copy->setScale(display.getScale() / sceneScale(), display.getScale() / sceneScale());
        _scene->addChild(copy, 1);  // over the rays, and under the copies before it
        _sacks[index++].symbol = copy;
    }
}

// Schedules itself for the next sack after 0.45 seconds, so the three start at 0, 0.45 and 0.9.
// The last one calls for the sacks 2.25 seconds after its start, at 3.15; its own final scaling
// has ended at 2.15.
void BonusSelectDialog::flySymbol(std::size_t sack) {
    const Node copy = _sacks[sack].symbol;
    _motions.scale(copy, 1, 0.3);
    _motions.move(copy, {placeOf(sack), 0}, 0.4);
    _timeouts.add(0.45, this, [this, copy] { _motions.scale(copy, 1.7, 0.3); });
    _timeouts.add(0.75, this, [this, copy] { _motions.scale(copy, 1.25, 0.5, TweenFcn::outBack); });
    if (sack + 1 < _sacks.size()) {
        _timeouts.add(0.45, this, &BonusSelectDialog::flySymbol, sack + 1);
    } else {
        _timeouts.add(2.25, this, &BonusSelectDialog::dropSacks);
    }
}

void BonusSelectDialog::dropSacks() {
    constexpr double DROP_TIME = 0.2;
    _hint = addText(local("PICK A SACK"), Lettering::style(60), {0, -180}, 700);
    _highlight = addPicture(*_scene, *_pictures, "BonusSelectSackHighlight");
    _highlight->setVisible(false);
    for (std::size_t index = 0; index < _sacks.size(); ++index) {
        const auto sack = addPicture(*_scene, *_pictures, SACK_ID, {placeOf(index), -100});
        _sacks[index].symbol->removeSelf();
        _sacks[index].button = create<BaseButton>(sack);
        _sacks[index].button->signalClicked.add(this, [this, index] { pickedH(index); });
        _motions.move(sack, {placeOf(index), SACK_FOOT}, DROP_TIME, TweenFcn::outExpo);
        // The sine starts and ends at 0, so the sack returns to its normal shape; at its peak the
        // sack is 1.12 wide and 0.7 high. The squash lasts twice as long as the fall.
        _motions.add(GameTween(0, std::numbers::pi, 2 * DROP_TIME),
                     [sack](double phase) { sack->setScale(1 + 0.12 * std::sin(phase), 1 - 0.3 * std::sin(phase)); });
    }
    MachineSounds::play(_sounds.bagFallingSfx);
}

void BonusSelectDialog::pickedH(std::size_t sack) {
    if (_picked) return;
    _picked = sack;
    _hint->removeSelf();
    for (const Sack& each : _sacks) each.button->setActive(false);
    _highlight->setPosition(placeOf(sack), SACK_FOOT);
    _motions.fadeIn(_highlight, 0.15);
    _motions.move(_rays, {placeOf(sack), ITEM_Y}, 0.5);
    _motions.add(GameTween(0, 1, 0.5), [shaken = _sacks[sack].button->getDisplay()](double t) {
        shaken->setAngle(0.12 * t * std::sin(30 * t));
    });

    constexpr double MISSED_AT[] = {2, 2.8};  // seconds after the pick
    // The pick decides where the award appears, not what it is. If sack 1 is picked and the award
    // is COINS, it shows there at 0.5 seconds, FREE_SPINS in sack 0 at 2 and BONUS in sack 2 at
    // 2.8.
    _timeouts.add(0.5, this, &BonusSelectDialog::reveal, sack, _award);
    for (std::size_t other = 0, missed = 0; other < _sacks.size(); ++other) {
        if (other == sack) continue;
        _timeouts.add(MISSED_AT[missed], this, &BonusSelectDialog::reveal, other, lookOf(_award).others[missed]);
        ++missed;
    }
    _timeouts.add(4.8, this, &BonusSelectDialog::followAward);
}

void BonusSelectDialog::reveal(std::size_t index, SackAward award) {
    const AwardLook& look = lookOf(award);
    const Point at{placeOf(index), ITEM_Y};
    Sack& sack = _sacks[index];
    sack.button->getDisplay()->removeSelf();
    _highlight->removeSelf();
    if (award == _award) {
        // The wagon is built from separate parts, since growWagon() moves its wheels and its body
        // apart.
        sack.item = award == SackAward::FREE_SPINS ? createWagon() : addPicture(*_scene, *_pictures, look.picture);
        sack.caption = addText(local(look.won), Lettering::style(55, Lettering::BRASS), {0.85 * at.x, -150}, 390);
        _motions.popUp(sack.item, 0.5);
        MachineSounds::play(_sounds.*look.sound);
    } else {
        sack.item = addPicture(*_scene, *_pictures, std::string(look.picture) + "Grey");
        sack.caption = addText(local(look.missed), Lettering::style(40, 0xCCCCCC), {at.x, 150}, 245);
        MachineSounds::play(_sounds.bagFallingSfx);
    }
    sack.item->setPosition(at.x, at.y);
    _motions.fadeIn(sack.item, 0.5);
}

BonusSelectDialog::Node BonusSelectDialog::createWagon() {
    const auto wagon = addLayer(*_scene);
    _wagonBody = addPicture(*wagon, *_pictures, lookOf(SackAward::FREE_SPINS).picture);
    for (double side = -1; Node & wheel : _wagonWheels) {
        wheel = addPicture(*wagon, *_pictures, "FreeSpinsWagonWheel", {side * 70, 50});
        wheel->setScale(0.2, 0.2);
        side = 1;
    }
    return wagon;
}

void BonusSelectDialog::followAward() {
    if (_award == SackAward::BONUS) return close();
    // By now, 4.8 seconds after the pick, all three reveals have run, so every sack has an item
    // and a caption.
    const Node item = _sacks[*_picked].item;
    for (const Sack& sack : _sacks) {
        _motions.fadeOut(sack.caption, 0.5);
        if (sack.item != item) _motions.fadeOut(sack.item, 0.5);
    }
    if (_award == SackAward::FREE_SPINS) return growWagon();

    addText(local("COINS PRIZE"), Lettering::style(62), {0, -190}, 700);
    _motions.move(item, {0, 56}, 1);
    _motions.scale(item, 1.15, 1);
    _motions.move(_rays, {0, 56}, 1);
    MachineSounds::play(_sounds.coinsStart);
    _timeouts.add(1, this, &BonusSelectDialog::startCounter);
}

// A tap hurries the count once. The buttons follow one second after the counter signals that it is
// locked.
void BonusSelectDialog::startCounter() {
    _counter = create<PrizeCounter>(_textureGroup, _sounds, _prize, _totalBet);
    _counter->signalLocked.add(this, [this] { _timeouts.add(1, this, &BonusSelectDialog::showGameOver); });
    _counter->getDisplay()->setY(-104);
    _scene->addChild(_counter->getDisplay());
    awaitTap([this] { _counter->hurry(); });
}

void BonusSelectDialog::showGameOver() {
    // If the count ended without a tap, its action is still set and would keep taps from the
    // buttons.
    awaitTap({});
    const auto skip = SkipShareButton::createSkip(*_pictures, _textureGroup);
    skip->signalClicked.add(this, [this] { close(); });
    enableDefaultClose();
    _buttons = client::ui::dialogs::anchor({skip->getUI()});
    if (Dialog::canShare()) addSharing(*skip->getUI());
    const auto place = addLayer(*_scene, {0, 205});
    place->addChild(_buttons->getDisplay());
    _motions.popUp(place);
}

void BonusSelectDialog::addSharing(UIObject& skip) {
    const Node coins = _sacks[*_picked].item;  // they make room for the line
    _motions.move(coins, {0, 47}, 0.3);
    _motions.scale(coins, 1, 0.3);
    addText(local("Share extra bonus coins with your friends!"), Lettering::style(20, Lettering::PAPER, false),
            {0, 156}, 700);
    const auto share = SkipShareButton::createShare(*_pictures, _textureGroup);
    share->signalClicked.add(this, [this] {
        const auto sharing = Dialog::openInviteAppFriends(RequestType::BONUS_GAME_COINS);
        // Without a sharing dialog this one stays open, and the skip button still closes it.
        if (sharing) sharing->signalDestroyed.add(this, [this] { close(); });
    });
    _buttons->addChild(share->getUI());
    client::ui::dialogs::standSideBySide(*share->getUI(), skip);
}

// The small wheels grow from a fifth to full size and move to the hubs of the wheels that will
// replace them. They turn for 1.75 seconds because startWheels() comes at 0.75 and takes the wagon
// away one second later.
void BonusSelectDialog::growWagon() {
    _motions.move(_sacks[*_picked].item, {}, 1);
    _motions.move(_rays, {}, 1);
    for (double side = -1; const Node& wheel : _wagonWheels) {
        _motions.move(wheel, {side * FreeSpinWheels::HUB_X, 0}, 1);
        _motions.scale(wheel, 1, 1);
        _motions.turn(wheel, std::numbers::pi, 1.75);
        side = 1;
    }
    _motions.move(_wagonBody, {0, -100}, 1);
    _motions.scale(_wagonBody, 3.5, 1);
    _timeouts.add(0.5, this, [this] { _motions.fadeOut(_wagonBody, 0.5); });
    _timeouts.add(0.75, this, &BonusSelectDialog::startWheels);
}

void BonusSelectDialog::startWheels() {
    // The numbers are already known; a tap only decides when the wheels are told to stop.
    _wheels = create<FreeSpinWheels>(*_pictures, _sounds, _spins, _multiplier);
    _wheels->signalStopped.add(this, &BonusSelectDialog::wheelsStoppedH);
    _scene->addChild(_wheels->getDisplay());
    _motions.fadeIn(_wheels->getDisplay(), 1);
    _timeouts.add(1, this, [this] { _sacks[*_picked].item->removeSelf(); });

    _motions.popUp(addPicture(*_scene, *_pictures, "FreeSpinsTitlesBg", {0, -208}));
    addText(local("FREE SPINS"), Lettering::style(45, 0x8FCBDF, false), {-160, -208}, 255);
    addText(local("MULTIPLIER"), Lettering::style(45, 0xFEBF00, false), {160, -208}, 255);
    _hint = addText(local("TAP TO STOP"), Lettering::style(55, Lettering::PAPER, false), {0, -136}, 280);
    awaitTap([this] { _wheels->stop(); });
}

void BonusSelectDialog::wheelsStoppedH() {
    XMLLocalString& texts = *Core::localString;
    // Belongs to _result and not to _scene, so that it stays while fadeAway() fades the scene.
    const auto sign = addLayer(*_result, {0, 160});
    addPicture(*sign, *_pictures, "FreeSpinsAwardBg");
    addLabel(*sign, _textureGroup, texts.loadNumber("{number} FREE SPINS", _spins), Lettering::style(54), {0, -30},
             470);
    addLabel(*sign, _textureGroup, texts.loadNumber("ALL WINS {number}X", _multiplier),
             Lettering::style(50, Lettering::BRASS), {0, 30}, 470);
    _motions.popUp(sign);
    _hint->removeSelf();
    MachineSounds::play(_sounds.freeSpinStart);
    _timeouts.add(2, this, &BonusSelectDialog::fadeAway);
    awaitTap([this] { fadeAway(); });
}

void BonusSelectDialog::fadeAway() {
    awaitTap({});
    // After a tap, the call scheduled in wheelsStoppedH() is still pending and would start a
    // second fade. Clearing has to come before the two new timeouts, or it would drop them too.
    _timeouts.clearTimeOuts();
    _motions.fadeOut(_backdrop, 1);
    _motions.fadeOut(_scene, 1);
    _timeouts.add(2, this, [this] { close(); });
    // The machine goes on after one second, while the sign begins to fade; the dialog closes after
    // two.
    _timeouts.add(1, this, [this] {
        _motions.fadeOut(_result, 1);
        letMachineContinue();
    });
}

}  // namespace machine::theme::zazavizuriro
