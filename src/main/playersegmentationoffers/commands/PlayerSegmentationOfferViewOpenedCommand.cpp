/*
 * Stays with a view until it is destroyed and keeps its texts up to date. All texts are filled
 * once at the start; later, a change in the seconds left refills only those with a timer, and at
 * zero the expire actions are sent out. The countdown pauses while the view is inactive, and goes
 * on from the server's time, not from a count of ticks.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferViewOpenedCommand.h"

#include "main/common/time/TimeManager.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

using events::PlayerSegmentationOfferActionEvent;

void PlayerSegmentationOfferViewOpenedCommand::execute() {
    // Signals and ticks call back after execute has returned, so the command is kept until the
    // view is destroyed.
    _context.detain(*this);
    _view->signalViewDestroy.add(this, [this] { _context.release(*this); });
    _view->signalViewDeActivate.add(this, &PlayerSegmentationOfferViewOpenedCommand::stopCountdown);
    _view->signalViewActivate.add(this, &PlayerSegmentationOfferViewOpenedCommand::startCountdown);
    fillTexts(/*timersOnly=*/false);
    startCountdown();
    run(_offer->activateActions);
}

double PlayerSegmentationOfferViewOpenedCommand::secondsLeft() const {
    return _offer->secondsLeft(_time.serverTimeSec());
}

void PlayerSegmentationOfferViewOpenedCommand::startCountdown() {
    // First, so that activating twice doesn't register tickH twice.
    stopCountdown();
    // Written so that NaN fails as well as a negative number; 0 still starts and leaves the expiry
    // to tickH.
    if (!(secondsLeft() >= 0)) return;
    _ticks.tickSignal.add(this, &PlayerSegmentationOfferViewOpenedCommand::tickH);
}

void PlayerSegmentationOfferViewOpenedCommand::stopCountdown() {
    _ticks.tickSignal.remove(this, &PlayerSegmentationOfferViewOpenedCommand::tickH);
}

void PlayerSegmentationOfferViewOpenedCommand::tickH() {
    const double left = secondsLeft();
    // NaN equals nothing, so the very first tick gets through; then ticks at 5, 5 and 4 seconds
    // left refill the timers twice, not three times.
    if (std::exchange(_shownSeconds, left) == left) return;
    if (left > 0) return fillTexts(/*timersOnly=*/true);
    stopCountdown();
    run(_offer->expireActions);
}

void PlayerSegmentationOfferViewOpenedCommand::fillTexts(bool timersOnly) const {
    const auto each = [&](const models::PlayerSegmentationOfferVO::Texts& texts, const auto& replace) {
        for (const auto& [id, text] : texts) {
            if (timersOnly && !helpers::TemplateFormatHelper::hasTimer(text)) continue;
            replace(id, _texts.fill(text, *_offer, secondsLeft()));
        }
    };
    each(_offer->texts(), [this](const std::string& id, const std::string& text) { _view->replaceText(id, text); });
    each(_offer->buttonTexts(),
         [this](const std::string& id, const std::string& text) { _view->replaceButtonText(id, text); });
}

void PlayerSegmentationOfferViewOpenedCommand::run(const models::PlayerSegmentationOfferVO::Actions& actions) const {
    for (const auto& action : actions) {
        _eventBus.dispatchEvent(
            PlayerSegmentationOfferActionEvent(PlayerSegmentationOfferActionEvent::EXECUTE, _offer, _view, action));
    }
}

}  // namespace client::playersegmentationoffers::commands
