/*
 * Builds a wheel of symbols, spins it to a known target and hands the prize to the fountain. The
 * constructor fixes the segments and the target angle, so the result is settled before the first
 * frame. From then on tick() drives everything: the growth, the spin through WheelDynamics, the
 * pause on the prize and the fade. When the spin ends, showPrize() starts a timeout, whose
 * spawnPrize() sends off the prize and closes the dialog. The stop button only shortens the spin
 * and cannot change where it ends.
 */
#include "main/ui/dialogs/prizewheel/PrizeWheelDialog.h"

#include <numbers>

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/panels/machine/hud/buttons/StopButton.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::prizewheel {

using ::machine::MachineSymbol;
using textures::DrawnAsset;
namespace sfx = vq::sfx;

namespace {

constexpr double WHEEL_RADIUS = 220;  // to the middle of its symbols
// The hub stays at least this far below the upper edge, which leaves room for the radius, 220, and
// the symbols on it.
constexpr double ROOM_ABOVE_HUB = 330;
constexpr double SYMBOL_SIZE = 86;
constexpr double LAST_REEL_X = 250;
constexpr double PRIZE_SHOW_TIME = 3;  // seconds

constexpr sfx::SoundAsset TICKS[] = {
    sfx::WheelSpinTick1S, sfx::WheelSpinTick2S, sfx::WheelSpinTick3S, sfx::WheelSpinTick4S, sfx::WheelSpinTick5S,
    sfx::WheelSpinTick6S, sfx::WheelSpinTick7S, sfx::WheelSpinTick8S, sfx::WheelSpinTick9S, sfx::WheelSpinTick10S};

}  // namespace

PrizeWheelDialog::PrizeWheelDialog(::machine::Symbols symbolList,
                                   const data::CollectionUserMachineProgress& machineProgress,
                                   const MachineSymbol& targetSymbol, std::shared_ptr<SoundItem> targetSymbolSfx,
                                   double reelOffset)
    : _machineId(machineProgress.getMachineId()),
      _targetSymbolId(targetSymbol.getId()),
      _targetSymbolSfx(std::move(targetSymbolSfx)),
      _offset{LAST_REEL_X, reelOffset},
      _target(addSegments(std::move(symbolList), machineProgress, targetSymbol)) {
    // Spoke i is turned back by i segments, so turning the wheel forward by as much brings it
    // upright. With 8 segments, place 2 needs 2 * 45 = 90 degrees.
    _spin->setTargetAngle(static_cast<double>(_target) * segmentAngle());
    if (targetSymbol.getMovie()) _targetSymbolMovie = create<FrameMovie2d>(targetSymbol.getMovie());
}

// Answers the target's place.
std::size_t PrizeWheelDialog::addSegments(::machine::Symbols symbols,
                                          const data::CollectionUserMachineProgress& progress,
                                          const MachineSymbol& target) {
    std::erase(symbols, nullptr);
    // Compares addresses, not ids: the target must be the very object in the list, or it gets a
    // further segment.
    if (std::ranges::find(symbols, &target) == symbols.end()) symbols.push_back(&target);
    std::size_t place = 0;
    for (const MachineSymbol* symbol : symbols) {
        // The size before the push is the index that this symbol is about to get. Were the target
        // listed twice, its last place would count.
        if (symbol == &target) place = _segments.size();
        // Symbols whose prizes are no longer needed turn gray, but only where a gray picture
        // exists.
        const bool isGray = !progress.needsPrizes(symbol->getId()) && symbol->getGray();
        const auto quad = GpuHelper::quad2dFromTexture(isGray ? symbol->getGray() : symbol->getStatic());
        // Shrinks but never enlarges: a picture of 172 by 100 is halved, one of 60 by 60 keeps its
        // size.
        const double scale = std::min(1.0, SYMBOL_SIZE / std::max(quad->getWidth(), quad->getHeight()));
        quad->setScale(scale, scale);
        _segments.push_back(quad);
    }
    return place;
}

double PrizeWheelDialog::segmentAngle() const {
    // Never divides by zero once addSegments() has run, as that adds at least the target.
    return 2 * std::numbers::pi / static_cast<double>(_segments.size());
}

void PrizeWheelDialog::initialise() {
    if (isOpenCancelled()) return;
    const auto background = DrawnAsset::quad("PrizeWheelBgA", *_textureGroup);
    background->setAngle(std::numbers::pi);
    _root->addChild(background);

    const auto seat = DrawnAsset::texture("PrizeWheelSeatA", *_textureGroup);
    for (std::size_t i = 0; i < _segments.size(); ++i) {
        const auto spoke = create<Container2d>();
        // The symbol sits straight above the spoke's centre, so the angle of the spoke alone
        // places it on the rim.
        spoke->setAngle(-static_cast<double>(i) * segmentAngle());
        spoke->addChild(GpuHelper::quad2dFromTexture(seat));
        spoke->addChild(_segments[i]);
        _segments[i]->setY(-WHEEL_RADIUS);
        _wheelContainer->addChild(spoke);
    }
    _root->addChild(_wheelContainer);
    _root->addChild(DrawnAsset::quad("PrizeWheelHubA", *_textureGroup));
    const auto marker = DrawnAsset::quad("PrizeWheelMarkerA", *_textureGroup);
    marker->setY(-WHEEL_RADIUS);
    // The marker belongs to the root and not to the wheel, so it stands still at the top while the
    // segments pass below it.
    _root->addChild(marker);

    _stopButton = create<panels::machine::hud::buttons::StopButton>(_textureGroup);
    _stopButton->signalClicked.add(this, [this] { _spin->brakeSoftly(); });
    _stopButton->setVisible(true);
    // Inactive until the wheel cruises; allowStop() then switches it on.
    _stopButton->setActive(false);
    _rootUI = zel::layout::core::with(create<UIBox>(), {_stopButton->getUI()});
    _rootUI->setFixedSize(0, 0);
    _root->addChild(_rootUI->getDisplay());

    Core::sfxEngine->playQuickSfx(sfx::WheelGrowS);
    initialisePopup(_root, false);
}

// On a low screen only its upper part shows.
void PrizeWheelDialog::processBounds() {
    // Pivot and position shift by the same offset, which cancels out at full scale and leaves the
    // hub in the middle. At a smaller scale everything shrinks towards the offset, the point on
    // the last reel. With bounds 600 high the hub lies 330 down, not 300.
    _root->setPivot(_offset.x, _offset.y);
    _root->setPosition(_bounds.x + _bounds.width / 2 + _offset.x,
                       _bounds.y + std::max(_bounds.height / 2, ROOM_ABOVE_HUB) + _offset.y);
}

void PrizeWheelDialog::startOpen(bool /*animated*/) {
    // Hidden at once, so that no full-sized wheel shows before the first tick of the growth.
    _root->setScale(0, 0);
    _growth = GameTween::fromTo(0, 1, 0.5, TweenFcn::outQuad);
    GameDialog::startOpen(true);
}

void PrizeWheelDialog::startClose(bool /*animated*/) {
    // A repeated call keeps the running fade instead of starting it afresh.
    if (!_fade) _fade = GameTween::fromTo(1, 0, 0.5, TweenFcn::inQuad);
    GameDialog::startClose(!isOpenCancelled());  // cancelled, its pictures go with their machine
}

void PrizeWheelDialog::tick(double dt) {
    if (_spin->spinning()) {
        tickWheel(dt);
    } else if (_targetSymbolMovie) {
        _targetSymbolMovie->tick(dt);
    }
    _stopButton->tick(dt);
    if (_growth) {
        _growth->tick(dt);
        _root->setScale(_growth->getValue(), _growth->getValue());
        // Cleared before endOpen(), so that the opening ends only once.
        if (_growth->isComplete()) _growth.reset(), endOpen();
    }
    // The timeout runs only while there is no fade, so a closing dialog spawns no prize.
    if (!_fade) return _tickTimeout.tick(dt);
    _fade->tick(dt);
    _root->setAlpha(_fade->getValue());
    if (_fade->isComplete()) endClose();
}

void PrizeWheelDialog::tickWheel(double dt) {
    // Must come first: getAngle() moves the time on, and the questions below ask about the new
    // state. The call that reaches the end also clears spinning(), so showPrize() runs once.
    const double angle = _spin->getAngle(dt);
    _wheelContainer->setAngle(angle);
    allowStop(_spin->isCruising());
    playTicks(angle);
    if (!_spin->spinning()) showPrize();
}

void PrizeWheelDialog::allowStop(bool allowed) {
    // This is called on each tick of the spin; only a change may start the button's power
    // animation.
    if (allowed == _stopButton->isActive()) return;
    if (allowed) {
        _stopButton->powerUp(false);
    } else {
        _stopButton->powerDown();
    }
    _stopButton->setActive(allowed);
}

void PrizeWheelDialog::playTicks(double angle) {
    // A tick falls due every half segment. The loop skips those already passed, so a long frame
    // makes one sound: with 10 segments the step is 18 degrees, and a jump from 0 to 50 moves the
    // mark to 54.
    if (angle <= _nextTickSfxPosition) return;
    while (_nextTickSfxPosition < angle) _nextTickSfxPosition += segmentAngle() / 2;
    Core::sfxEngine->playQuickRandomSfx(TICKS, 0.3);
}

void PrizeWheelDialog::showPrize() {
    if (_targetSymbolSfx) _targetSymbolSfx->play();
    Core::sfxEngine->playQuickSfx(sfx::WheelStopS);
    _tickTimeout.add(PRIZE_SHOW_TIME, this, &PrizeWheelDialog::spawnPrize);
    if (!_targetSymbolMovie) return;
    // The target now stands upright under the marker, so the movie can take its place from the
    // root, with the same scale and height. The still picture is hidden so that it does not show
    // behind the movie.
    Quad2d& still = *_segments[_target];
    _targetSymbolMovie->setScale(still.getScaleX(), still.getScaleY());
    _targetSymbolMovie->setY(-WHEEL_RADIUS);
    _root->addChild(_targetSymbolMovie);
    still.setVisible(false);
}

void PrizeWheelDialog::spawnPrize() {
    constexpr double BELOW_MARKER = 60;
    // The root's position contains the offset, so taking it off gives the hub. A hub at 330 puts
    // the marker at 110 and the spawn at 170.
    const double markerY = _root->y() - _offset.y - WHEEL_RADIUS;
    Gui::fountainOverlay->spawnPrize(
        {.symbolId = _targetSymbolId, .machineId = _machineId, .spawnY = markerY + BELOW_MARKER});
    Core::sfxEngine->playQuickSfx(sfx::CollectionEmitS);
    close();
}

}  // namespace client::ui::dialogs::prizewheel
