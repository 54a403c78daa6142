#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial::events {

// What the hints about the tournament wait for.
class LeaderboardTutorialEvent : public Event {
public:
    using Type = EventType<LeaderboardTutorialEvent>;

    static constexpr Type SHOW_BUTTON_INTRO{"LeaderboardTutorialEvent_SHOW_BUTTON_INTRO"};  // he has a rank
    static constexpr Type LB_BUTTON_CLICKED{"LeaderboardTutorialEvent_LB_BUTTON_CLICKED"};
    static constexpr Type SHOW_PROFILE_TUTORIAL{"LeaderboardTutorialEvent_SHOW_PROFILE_TUTORIAL"};  // it is open
    static constexpr Type PROFILE_CLICKED{"LeaderboardTutorialEvent_PROFILE_CLICKED"};              // his picture
    static constexpr Type PROFILE_TAB_CLOSED{"LeaderboardTutorialEvent_PROFILE_TAB_CLOSED"};

    using Event::Event;
};

}  // namespace client::cheststutorial::events
