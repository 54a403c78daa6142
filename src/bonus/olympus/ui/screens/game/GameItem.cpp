/*
 * Shows what a vase holds, once it is picked or when the rest are revealed at the end. A picked
 * vase plays a movie whose labels and last frame drive the sounds, the strike of Zeus and the
 * signal that the reveal is over. An unpicked one shows its content at once and sends no such
 * signal. An entry with value 0 is the cyclops, any other a lover with her amount.
 */
#include "bonus/olympus/ui/screens/game/GameItem.h"

#include "base/ClassName.h"
#include "bonus/olympus/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"
#include "main/ui/dialogs/Anchor.h"

namespace bonus::olympus::ui::screens::game {

namespace {

constexpr double FOOT = 180;  // of the vase
constexpr double AMOUNT_WIDTH = 200;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _vase = addPicture("GameItem");
    _display->setTounchBounds(Rectangle{-60, 10, 120, 175});
}

// The movie does not loop, so it has a true last frame. It holds a part for each lover, and the
// handlers leave only one visible: with _lover 1 that is Lover1.
void GameItem::showResult(const char* animation) {
    _result = _screen.resources().createAnimation(animation, false);
    _result->setPosition(0, FOOT);
    for (int each = 0; each < LOVERS; ++each) {
        _result->registerUpdateHandler("Lover" + std::to_string(each), this,
                                       [isHer = each == _lover](Container2d& part) { part.setVisible(isHer); });
    }
    _display->addChild(_result);
}

void GameItem::runClickResult(const Entry& entry) {
    showResult(entry.value != 0 ? "GameLover" : "GameCyclops");
    // Frames count from 0.
    const int last = _result->getFrameCount() - 1;
    if (entry.value != 0) return _result->setFrameCallback(last, this, &GameItem::loverGone, entry.value);

    _result->setLabelCallback("EMERGE", this, [this] { play("BadPick"); });
    _result->setLabelCallback("ZEUS_START", this, [this] { signalStruck.dispatch(); });
    _result->setLabelCallback("DEATH", this, [this] {
        play("ZeusBadPick");
        play("CyclopsDeath");
    });
    _result->setLabelCallback("EYE_FALL", this, [this] { play("CyclopsDeathEnd"); });
    // The cyclops' movie stays on its last frame, while that of a lover is removed.
    _result->setFrameCallback(last, this, [this] {
        _result->stop();
        fadeVase();
        signalRevealed.dispatch();
    });
}

void GameItem::loverGone(std::int64_t value) {
    _result->removeSelf();
    _result = nullptr;
    showAmount(value, classic(50, GOLD), {0, 22}, "itemPickedCoinsText");
    signalRevealed.dispatch();
}

// An unpicked cyclops is not shown at all: its vase just fades. A lover stops at RESULT_VIEW and
// stays in sight, with her amount smaller and lower than a picked one.
void GameItem::revealResult(const Entry& entry) {
    if (entry.value == 0) return fadeVase();
    showResult("GameLover");
    _result->setLabelCallback("RESULT_VIEW", this, [this] { _result->stop(); });
    showAmount(entry.value, classic(30), {0, 70}, "itemUnpickedCoinsText");
}

// As the machine's style sheet has it.
void GameItem::showAmount(std::int64_t value, const TextStyle& style, Point at, const char* id) {
    _amount = client::ui::dialogs::anchor({_screen.text(pick::amountText(value), style, AMOUNT_WIDTH, id)});
    _screen.styleLike(base::className(*this), *_amount);
    _amount->getDisplay()->setPosition(at.x, at.y);
    _overlay->addChild(_amount->getDisplay());
    _timeline.fadeIn(_amount->getDisplay(), 0.3, TweenFcn::linear);
}

void GameItem::fadeVase() {
    _timeline.fade(_vase, 0.2, 1, TweenFcn::linear);
}

void GameItem::tick(double dt) {
    // The copy keeps the movie alive during its own tick, because loverGone may be called from its
    // last frame and clears _result.
    if (const auto result = _result) result->tick(dt);
    PickItem::tick(dt);
}

}  // namespace bonus::olympus::ui::screens::game
