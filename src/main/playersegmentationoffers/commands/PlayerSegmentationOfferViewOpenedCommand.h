#pragma once
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferActionEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferViewEvent.h"
#include "main/playersegmentationoffers/helpers/TemplateFormatHelper.h"

namespace client::playersegmentationoffers::commands {

// Serves a view of an offer as long as it is there: fills its texts in, counts down, and runs what the offer does when
// it opens and when it runs out.
class PlayerSegmentationOfferViewOpenedCommand : public Command {
public:
    PlayerSegmentationOfferViewOpenedCommand(const events::PlayerSegmentationOfferViewEvent& event,
                                             const helpers::TemplateFormatHelper& texts, const TimeManager& time,
                                             TickProvider& ticks, EventDispatcher& eventBus, Context& context)
        : _offer(event.vo),
          _view(event.view),
          _texts(texts),
          _time(time),
          _ticks(ticks),
          _eventBus(eventBus),
          _context(context) {}

    void execute() override;

private:
    void startCountdown();
    void stopCountdown();
    void tickH();
    void fillTexts(bool timersOnly) const;
    void run(const models::PlayerSegmentationOfferVO::Actions& actions) const;
    double secondsLeft() const;

    const models::Offer _offer;
    const events::PlayerSegmentationOfferViewEvent::View _view;
    const helpers::TemplateFormatHelper& _texts;
    const TimeManager& _time;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    Context& _context;
    double _shownSeconds = NAN;
};

}  // namespace client::playersegmentationoffers::commands
