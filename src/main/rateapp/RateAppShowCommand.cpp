/*
 * Decides, when a spin is asked for, whether a rating prompt takes its place. The enabled flag,
 * the spin count, the last win and the earlier answer must all allow it. Once a prompt is open, or
 * was already, the spin is cancelled and auto-spin stopped.
 */
#include "main/rateapp/RateAppShowCommand.h"

#include "machine/MachineBase.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "main/rateapp/RateAppDialog.h"
#include "main/rateapp/RateAppDialogs.h"
#include "zel/debug/Debugger.h"

namespace client::rateapp {

namespace {

constexpr int NEW_USER_INDEX = 0;
constexpr int EXISTING_USER_INDEX = 1;
constexpr std::int64_t WIN_TO_BET = 3;

}  // namespace

void RateAppShowCommand::execute() {
    // With a prompt already up, the checks are skipped but the spin is still cancelled.
    if (!_model.isRating()) {
        if (!_model.rateAppEnabled) return;
        _metrics.flowType =
            _model.hasPlayedPreviousVersion ? RateAppMetricsModel::EXISTING_USER : RateAppMetricsModel::NEW_USER;
        if (!hasPlayedEnough() || !hasJustWon() || !mayBeAsked()) return;
        _model.prompt = Dialog::openRateAppDialog(_model.rewardCoins, !_model.hasPlayedPreviousVersion);
    }
    _eventBus.dispatchEvent(SpinEvent(SpinEvent::SPIN_CANCELLED));
    if (const auto machine = MachineBase::open()) machine->cancelAutoSpin();
}

// A trigger that is no number sets no threshold.
bool RateAppShowCommand::hasPlayedEnough() const {
    const int index = _model.hasPlayedPreviousVersion ? EXISTING_USER_INDEX : NEW_USER_INDEX;
    // The count must exceed the trigger: with 50, the question waits for 51 spins.
    return !(static_cast<double>(_model.spinsThisVersion) <= _model.spinTriggers[index].toNumber());
}

bool RateAppShowCommand::hasJustWon() const {
    if (!_event.spinResult) return false;
    const std::int64_t win = _event.spinResult->getTotalWin();
    // On a bet of 100, a win of 300 is enough and 299 isn't. The test for a positive win matters
    // when the bet is 0, as 0 >= 0 would pass.
    return win > 0 && win >= WIN_TO_BET * _event.spinResult->getBetTotalAmount();
}

bool RateAppShowCommand::mayBeAsked() const {
    const auto& skipsWait = zel::debug::Debugger::instance().getRegister("tag_fake_date_toggle_button");
    // UNKNOWN also counts as an answer here. A date of -1 means no wait, and the debug register
    // skips only the wait, not the check of the rating.
    return _model.rating == RateAppModel::NOT_RATED &&
           (_time.serverTimeSec() >= _model.dateToPromptAgain || skipsWait->get().looselyEquals(true));
}

}  // namespace client::rateapp
