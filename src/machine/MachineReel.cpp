// A reel's motion: its start, its stop and its bump.
#include "machine/MachineReel.h"

#include "machine/MachineReelLayer.h"
#include "machine/MysteryMovies.h"
#include "machine/ReelBackground.h"
#include "machine/ReelModifier.h"
#include "machine/ReelMotion.h"
#include "machine/settings/MachineSettings.h"

namespace machine {

namespace {

constexpr double STOP_SFX_LEAD = 0.2;  // seconds before the reel stands

}  // namespace

MachineReel::MachineReel(const MachineSettings& settings, Symbols symbolList, int id, int startIndex, int adjust)
    : _machineSettings(settings),
      _reelSymbolList(std::move(symbolList)),
      _id(id),
      _motion(std::make_unique<ReelMotion>()),
      _nextReelIndex(startIndex),
      _adjustReelIndex(adjust),
      _botVisibleSymbolCount(std::max(settings.minimumVisibleBuffer, 0)) {
    buildLayers();
}

// Defined here because the header only declares the motion, layer, background and movie classes,
// and the unique_ptr members need them complete to delete them.
MachineReel::~MachineReel() = default;

void MachineReel::spin(const ReelDynamics& dynamics) {
    // Written as a negation so that NaN is refused too, before any state has changed.
    if (!(dynamics.reelSpeed > 0)) throw base::Error("A reel can't spin without speed");
    _state = STATE_SPINNING;
    if (_mysteryMovies) _mysteryMovies->restart();
    _baseDynamics = _dynamics = dynamics;
    _spinTime = 0;
    _extraDecelAmount = 0;
    _stopStarted = _stopSfxDone = false;
    // The distance of the last spin moves into the absolute start, so getAbsolutePosition()
    // doesn't jump while _position begins again at 0. The whole position of the queue must go back
    // to 0 with it.
    _absoluteSpinStartPosition += std::exchange(_position, 0);
    _lastPositionIndex = 0;
    _motion->start(dynamics,
                   _id * dynamics.reelStaggerStartMultiplier + (_id != 0 ? dynamics.reelStaggerStartOffset : 0));
    _active = true;
}

void MachineReel::applyResult(Symbols symbolList, double finishTime, int resultIndex, bool forceDynamics) {
    // The result is stored first because setFinishTime() queues it. On a reel that stands or
    // already slows down, it is stored and nothing more.
    _resultSymbolList = std::move(symbolList);
    _resultIndex = resultIndex < 0 ? NO_INDEX : wrap(resultIndex);
    setFinishTime(finishTime, forceDynamics);
}

void MachineReel::applyPostBumpResult(Symbols symbolList, int postBumpIndex) {
    _postBumpResultSymbolList = std::move(symbolList);
    _postBumpReelIndex = wrap(postBumpIndex);
    _bumpDelta = _resultIndex == NO_INDEX || postBumpIndex < 0 ? 0 : _resultIndex - _postBumpReelIndex;

    // The short way round the strip.
    const auto length = static_cast<int>(_reelSymbolList.size());
    // On a strip of 40, going from index 0 to 39 gives -39, which becomes 1: one symbol downwards
    // instead of 39 upwards.
    if (std::abs(_bumpDelta) > cellCount()) _bumpDelta += _bumpDelta > 0 ? -length : length;
}

void MachineReel::updateReelDynamics() {
    // Starts afresh from the dynamics given to spin(), so repeated calls don't pile up the
    // modifiers' changes. Each modifier sees what those before it did.
    _dynamics = _baseDynamics.clone();
    for (ReelModifier* modifier : _reelModifierList) modifier->modifyDynamics(*this, _dynamics);
}

double MachineReel::getMinStopTime() {
    updateReelDynamics();
    const double earliest = _motion->earliestFinish(_dynamics, _spinTime);
    makeRoomForResult(earliest);
    return earliest;
}

// However soon it stops, it travels far enough for the result to enter from above.
void MachineReel::makeRoomForResult(double finishTime) {
    // With a queue of 9 and a topCount() of 2, a travel of 4 is too short (4 + 2 + 1 < 9), so 5
    // more are added to make a whole queue; a travel of 6 is enough. The amount stays until the
    // next spin().
    const int travel = _motion->finishPositionFor(_dynamics, finishTime, 0) - _lastPositionIndex;
    if (travel + topCount() + 1 < queueLength()) _extraDecelAmount = queueLength() - travel;
}

void MachineReel::setFinishTime(double finishTime, bool forceDynamics) {
    if (!_active || _stopStarted) return;
    if (!forceDynamics) updateReelDynamics();
    // The order counts: the time is first raised to what can be reached, the extra travel follows
    // from that time, the plan from both, and the result is queued for the position where the plan
    // ends.
    finishTime = std::max(_motion->earliestFinish(_dynamics, _spinTime), finishTime);
    makeRoomForResult(finishTime);
    _motion->planStop(_dynamics, finishTime, _extraDecelAmount);
    queueResult(_motion->finishPosition());
}

double MachineReel::getFinishTime() const {
    return _motion->finishTime();
}

void MachineReel::doBump() {
    _active = true;
    flushCurrentDisplayQueueFromReelIndex();
    // Taking the delta out makes hasBump() false from here on, while isBumping() becomes true.
    _bumpTween.emplace(_position, std::exchange(_bumpDelta, 0), _machineSettings.bumpTime);
}

void MachineReel::tick(double dt) {
    const Hold hold(*this);
    if (_bumpTween) tickBump(dt);
    if (_mysteryMovies) _mysteryMovies->tick(dt);
    _background->tick(dt);
    // Since doBump() sets _active, the first tick of a bump also gets here, finds the spin long
    // finished and comes to rest once more; later ticks of the bump only run the tween.
    if (_active) tickMotion(dt);
}

void MachineReel::tickBump(double dt) {
    _bumpTween->tick(dt);
    _position = _bumpTween->getValue();
    updateSymbolPosition();
    setSymbolOverlayHack(false);
    if (!_bumpTween->isComplete()) return;

    // Cleared before comeToRest(), so that listeners no longer find the reel bumping and read the
    // new result.
    _bumpTween.reset();
    _resultSymbolList = _postBumpResultSymbolList;
    _resultIndex = _postBumpReelIndex;
    flushCurrentDisplayQueueFromReelIndex();
    comeToRest();
}

void MachineReel::tickMotion(double dt) {
    _spinTime += dt;
    if (!_motion->isWaiting(_spinTime)) setSymbolOverlayHack(false);
    if (!_stopStarted && _motion->isSlowing(_spinTime)) {
        // Set before the signal, so a listener can no longer move the stop with setFinishTime().
        _stopStarted = true;
        signalStopStarted.dispatch(*this);
    }

    _position = _motion->positionAt(_spinTime);
    if (_motion->hasFinished(_spinTime)) {
        _stopStarted = true;
        comeToRest();
    } else {
        updateSymbolPosition();
    }

    if (!_stopSfxDone && _motion->finishesWithin(STOP_SFX_LEAD, _spinTime)) {
        _stopSfxDone = true;
        signalPlayStopSfx.dispatch(*this);
    }
}

// Its listeners find the rows as they will stay.
void MachineReel::comeToRest() {
    _active = false;
    settleQueue();
    updateSymbolPosition();
    setSymbolOverlayHack(true);
    signalSpinComplete.dispatch(*this);
}

}  // namespace machine
