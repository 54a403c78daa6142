/*
 * Moves the jackpot values on between server answers and writes them to the model. takeReal()
 * feeds the server's values to one estimator per machine and publishes at once, and tick()
 * publishes again after each period. In smooth mode publish() replaces the values by the
 * estimators' own; otherwise tick() multiplies what the model holds. beginEstimating() chooses the
 * mode, so it has to run before the first real values come.
 */
#include "main/jackpots/controllers/JackpotsEstimationController.h"

#include "main/app/events/AppEvent.h"

namespace client::jackpots::controllers {

namespace {

constexpr double DEFAULT_PERIOD = 5;  // seconds
constexpr double SHORTEST_PERIOD = 0.1;
constexpr double CREEP = 1.00001;  // a step without "jpsmooth"

}  // namespace

JackpotsEstimationController::JackpotsEstimationController(JackpotsModel& model,
                                                           const common::bootvars::BootvarsModel& bootVars,
                                                           const TimeManager& time, TickProvider& ticks,
                                                           EventDispatcher& eventBus)
    : _model(model), _bootVars(bootVars), _time(time), _ticks(ticks) {
    eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _ticks.tickSignal.removeOwner(*this); });
}

void JackpotsEstimationController::beginEstimating() {
    const double smooth = _bootVars.vars()["jpsmooth"].number();
    _isSmooth = smooth > 0;
    // A "jpsmooth" of 0.02 is raised to 0.1 seconds, while zero or less selects the creep every 5
    // seconds.
    _period = _isSmooth ? std::max(smooth, SHORTEST_PERIOD) : DEFAULT_PERIOD;
    _sinceLast = 0;
    _ticks.tickSignal.add(this, &JackpotsEstimationController::tick);
}

void JackpotsEstimationController::tick(double dt) {
    _sinceLast += dt;
    if (_sinceLast < _period) return;
    // Keeps the remainder, so a long frame causes one step and not several: with a period of 5, a
    // sum of 12 leaves 2.
    _sinceLast = std::fmod(_sinceLast, _period);
    Jackpots jackpots = _model.jackpots();
    if (!_isSmooth) {
        // One step turns 1,000,000 coins into 1,000,010.
        for (Jackpot& jackpot : jackpots) jackpot.coinValue *= CREEP;
    }
    publish(std::move(jackpots));
}

void JackpotsEstimationController::takeReal(const Jackpots& jackpots) {
    for (const Jackpot& jackpot : jackpots) {
        _estimators[jackpot.machineId].setLastRealJackpot(jackpot, _time.serverTimeMs());
    }
    publish(jackpots);
}

void JackpotsEstimationController::publish(Jackpots jackpots) {
    if (_isSmooth) {
        for (Jackpot& jackpot : jackpots) {
            jackpot.coinValue = _estimators[jackpot.machineId].estimate(_time.serverTimeMs());
        }
    }
    _model.setJackpots(std::move(jackpots));
}

}  // namespace client::jackpots::controllers
