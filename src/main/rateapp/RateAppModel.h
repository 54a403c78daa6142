#pragma once
#include "Vocabulary.h"

namespace client::rateapp {

// What the server says about ratings, and how the player stands to the present version. A new version asks anew.
struct RateAppModel {
    static constexpr const char* RATE_APP_COOKIE_NAME = "rateTheApp";
    static constexpr int NOT_RATED = -1;
    static constexpr int UNKNOWN = 0;  // he went to the store without giving stars
    static constexpr std::int64_t DATE_TO_PROMPT_AGAIN_NEVER = -1;

    // From the start-up configuration
    bool hasPlayedPreviousVersion = false;
    bool rateAppEnabled = false;
    Value spinTriggers;  // spins before the question: of new players, and of others
    std::string httpPath;
    std::int64_t rewardCoins = 0;

    Value allVersionsObj;           // the record as it was last found, for the staff
    std::string lastPlayedVersion;  // without its patch number, like those of the record
    std::int64_t spinsThisVersion = 0;
    int rating = NOT_RATED;
    std::int64_t dateToPromptAgain = DATE_TO_PROMPT_AGAIN_NEVER;  // server time

    // While he is asked, or is about to be, no spin starts.
    std::weak_ptr<DisplayDialog> prompt;
    bool isRating() const { return !prompt.expired(); }
};

// What the server is told of his answers. It grows as long as the program runs.
struct RateAppMetricsModel {
    enum FlowType { NONE, FORCE_SHOW, NEW_USER, EXISTING_USER };

    FlowType flowType = NONE;
    std::int64_t metricsStartDate = 0;  // server time of the last rating
    bool rated = false;
    bool cancelledRating = false;
    bool sentFeedback = false;
    bool cancelledFeedback = false;
};

}  // namespace client::rateapp
