#pragma once
#include "Vocabulary.h"
#include "main/appnews/AppNewsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/externalnews/ExternalNewsModel.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "main/rateapp/RateAppModel.h"

namespace client::app::commands {

// Who logged in last.
struct KnownPlayer {
    std::string uid;
};

// What a log-in does not name stays as the last one has left it. That was meant for its player, and is forgotten as
// soon as another one comes.
class ForgetPlayerCommand : public Command {
public:
    ForgetPlayerCommand(const common::bootvars::BootvarsEvent& event, KnownPlayer& known, appnews::AppNewsModel& news,
                        externalnews::ExternalNewsModel& page, prizes::PrizeRewardModel& prizes,
                        ChestTutorialModel& tutorial, rateapp::RateAppMetricsModel& rating)
        : _uid(event.vars["uid"].text()),
          _known(known),
          _news(news),
          _page(page),
          _prizes(prizes),
          _tutorial(tutorial),
          _rating(rating) {}

    void execute() override {
        if (_known.uid == _uid) return;
        _known.uid = _uid;
        _news = {};
        _page = {};
        _prizes = {};
        _tutorial.assetSourceID.clear();
        _rating = {};
    }

private:
    const std::string _uid;
    KnownPlayer& _known;
    appnews::AppNewsModel& _news;
    externalnews::ExternalNewsModel& _page;
    prizes::PrizeRewardModel& _prizes;
    ChestTutorialModel& _tutorial;
    rateapp::RateAppMetricsModel& _rating;
};

}  // namespace client::app::commands
