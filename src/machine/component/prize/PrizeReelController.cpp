/*
 * Drives the prize show from tick as a chain of steps. The card lifts the last reel and turns, the
 * end of that turn starts the prize reel, and its landing shows the won symbol's movie and sets a
 * timeout. That timeout releases the prize and turns the card back, after which finish restores
 * the machine and signals that the prize is out. The optional members mark what is under way, so a
 * set _flip means a turning card. A flip needs an earlier setup with prizes, which creates the
 * card and the prize reel.
 */
#include "machine/component/prize/PrizeReelController.h"

#include "machine/MachineTextureGroup.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/prize/PrizeMachineReel.h"
#include "machine/component/prize/PrizeReelCard.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/resultdisplay/SymbolMovie.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine::component::prize {

namespace {

constexpr double BACK_UP = 180;     // degrees
constexpr double CARD_MARGIN = 10;  // by which it is wider than a symbol

// Seconds
constexpr double FLIP_TIME = 1;
constexpr double MOVIE_PAUSE = 0.3;
// Counted from the landing and not from the end of the movie, so releasePrize cuts a longer movie
// short.
constexpr double RELEASE_AFTER_MOVIE = 2;
constexpr double RELEASE_AFTER_STILL = 0.5;

}  // namespace

PrizeReelController::PrizeReelController(PrizeComponent& prizeComponent, const XmlSection& xml,
                                         const MachineSettings& settings, BackgroundComponent& background,
                                         ReelsComponent& reels, DisplayComponent& display,
                                         LockedFreeSpinComponent& lockedWilds)
    : _prizeComponent(prizeComponent),
      _xml(xml),
      _settings(settings),
      _background(background),
      _reels(reels),
      _display(display),
      _lockedWilds(lockedWilds),
      _overlay(create<SymbolOverlay>(settings)) {}

// Stands here because the header only forward-declares PrizeReelCard, and a unique_ptr needs the
// complete type to delete it.
PrizeReelController::~PrizeReelController() = default;

// Without a CutOut the area is a symbol plus the margin wide and a reel high. The centre mirrors
// that of the first reel, which gives the last one on an evenly laid out machine: with no offsets,
// a first reel at -300 and a width of 110 give a centre of 300 and a left edge of 245.
Rectangle PrizeReelController::flippedArea() const {
    const XmlSection cutOut = _xml["CutOut"];
    const double width = cutOut ? cutOut["Width"].number() : _settings.symbolWidth + CARD_MARGIN;
    const double height = cutOut ? cutOut["Height"].number() : _settings.getReelHeight();
    const double x = _settings.reelOffset.x - _settings.getSymbolX(0, true) + cutOut["X"].number();
    const double y = _settings.reelOffset.y + cutOut["Y"].number();
    return {x - width / 2, y - height / 2, width, height};
}

void PrizeReelController::setup(MachineTextureGroup& textureGroup, const Symbols& prizes) {
    if (prizes.empty()) return;  // then no prize can be won that it could show
    const XmlSection dynamics = _xml["ReelDynamics"];
    _dynamics = dynamics ? ReelDynamics::turningFromXml(dynamics) : _reels.getStandardReelDynamics();

    _prizeReel = create<PrizeMachineReel>(_settings, prizes, _xml["UseStandardSpinSnd"].flag(true));
    _prizeReel->init();
    _prizeReel->signalStopStarted.add(this, [this] { signalPrizeReelStopPowerDown.dispatch(true); });
    _prizeReel->signalSpinComplete.add(this, &PrizeReelController::landedH);
    _card = std::make_unique<PrizeReelCard>(textureGroup, flippedArea(), *_prizeReel, _settings.rowCount);

    _overlay->addLowerLayer(_reels);
    _display.setPrizeDisplay(_overlay->getDisplay());
    _display.setReelFlipDisplay(_card->getDisplay());
}

void PrizeReelController::destroy() {
    if (_prizeReel) _prizeReel->stopWhir();
}

void PrizeReelController::startPrizeFlip() {
    _canStop = false;
    _prizeFlipping = true;
    _prizeRow = _prizeComponent.prizeRow();
    _background.setOverlayVisible(true);
    _card->lift(_reels.getLastReel(), _background);
    _lockedWilds.hidePrizeReelLockedSymbols();
    startFlip(0, BACK_UP);
    signalPrizeReelFliping.dispatch();
}

void PrizeReelController::startFlip(double from, double to) {
    _flip = GameTween::fromTo(from, to, FLIP_TIME);
    _card->setPerspective(true);
    Core::sfxEngine->playQuickSfx(vq::sfx::PrizeReelRotateS);
}

void PrizeReelController::tick(double dt) {
    if (!_prizeFlipping) return;
    _timeouts.tick(dt);
    _prizeReel->tick(dt);
    if (_symbolMovieTime) {
        _overlay->tick(dt);
        _symbolMovieTime->tick(dt);
        if (_symbolMovieTime->isComplete()) hideSymbolMovie();
    }
    if (_flip) tickFlip(dt);
}

void PrizeReelController::tickFlip(double dt) {
    _flip->tick(dt);
    _card->turnTo(_flip->getValue());
    if (!_flip->isComplete()) return;
    // _flip is emptied before the next step runs, so a finished turn isn't handled twice. The sign
    // of the delta tells the direction: 0 to 180 gives +180 and spins the prize reel, 180 to 0
    // gives -180 and finishes.
    const bool isBackUp = std::exchange(_flip, std::nullopt)->getDelta() > 0;
    _card->setPerspective(false);
    isBackUp ? spinPrizeReel() : finish();
}

void PrizeReelController::spinPrizeReel() {
    _card->showTarget(_settings.getSymbolY(_prizeRow, true));
    _prizeReel->spin(_dynamics);
    _prizeReel->applyPrizeResult(*_prizeComponent.wonSymbol(), _prizeRow);
    // Stopping is allowed only once the reel is spinning and has its result.
    _canStop = true;
    signalPrizeReelStopEnable.dispatch();
}

// The exchange uses up the permission, so a second call does nothing, and neither does one before
// the spin or after the landing.
void PrizeReelController::stopNow() {
    if (std::exchange(_canStop, false)) _prizeReel->setFinishTime(_prizeReel->getMinStopTime());
}

void PrizeReelController::landedH() {
    _canStop = false;
    const MachineSymbol& won = *_prizeComponent.wonSymbol();
    const int lastReel = _settings.reelCount - 1;
    const auto movie = create<SymbolMovie>(lastReel, _prizeRow, won);
    _overlay->showAnimated(lastReel, _prizeRow, movie);
    _symbolMovieTime.emplace(movie->getDuration() + MOVIE_PAUSE);
    // Hides the reel's own copy of the symbol while the overlay plays the movie in its place;
    // hideSymbolMovie brings it back.
    _prizeReel->hideRow(_prizeRow, false);
    playStopSound();

    // With more than one frame the sound comes now and the prize after 2 seconds. A still symbol
    // waits 0.5 seconds and gets its sound together with the release, hence !moves as the
    // argument.
    const bool moves = won.getMovie() && won.getMovie()->frames.size() > 1;
    if (moves) _prizeComponent.playEmitSound();
    _timeouts.add(moves ? RELEASE_AFTER_MOVIE : RELEASE_AFTER_STILL, this, &PrizeReelController::releasePrize, !moves);
}

void PrizeReelController::playStopSound() const {
    if (_xml["UseProlongedReelStopSnd"].flag()) {
        Core::sfxEngine->playQuickSfx(vq::sfx::WheelStopS);
    } else if (const auto& thud = _reels.reelStopSfx()) {
        // With 5 reels the pan is (5 - 2) / 4.0 = 0.75; the 4.0 keeps the fraction.
        thud->setPan((_settings.reelCount - 2) / 4.0);
        thud->play();
    }
}

void PrizeReelController::releasePrize(bool withSound) {
    _prizeComponent.spawnPrize();
    if (withSound) _prizeComponent.playEmitSound();
    hideSymbolMovie();
    _card->hideTarget();
    startFlip(BACK_UP, 0);
}

void PrizeReelController::hideSymbolMovie() {
    _symbolMovieTime.reset();
    _overlay->clear();
    _prizeReel->showAllRows();
}

void PrizeReelController::finish() {
    _card->putBack(_reels.getLastReel());
    _lockedWilds.show();
    _lockedWilds.showAll();
    _background.setOverlayVisible(false);
    // Cleared before the signal, so that a listener that asks prizeFlipping() gets false.
    _prizeFlipping = false;
    _prizeComponent.signalPrizeDispatched.dispatch();
}

}  // namespace machine::component::prize
