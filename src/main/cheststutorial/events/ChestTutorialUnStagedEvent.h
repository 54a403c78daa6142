/*
 * Tells listeners on the event bus that a one-off hint should appear, should go, or is complete.
 * Activation and deactivation come in pairs, which the mediators find through the hint's
 * activateEventType and deactivateEventType instead of naming a constant from here. The event also
 * carries the hint itself.
 */
#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial {
namespace enums {
// Enough for the reference below; code that reads the hint's members has to include the enum's
// header.
struct ChestTutorialUnStagedLocalHintsEnum;
}

namespace events {

// A one-off hint shows, goes, or has been understood.
class ChestTutorialUnStagedEvent : public Event {
public:
    using Type = EventType<ChestTutorialUnStagedEvent>;

    static constexpr Type UNSTAGED_GAMEICON_ACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_GAMEICON_ACTIVATE"};
    static constexpr Type UNSTAGED_GAMEICON_DEACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_GAMEICON_DEACTIVATE"};
    static constexpr Type UNSTAGED_CARDHEADER_ACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_CARDHEADER_ACTIVATE"};
    static constexpr Type UNSTAGED_CARDHEADER_DEACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_CARDHEDAER_DEACTIVATE"};
    static constexpr Type UNSTAGED_ANYCARDHEADER_ACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_ANYCARDHEADER_ACTIVATE"};
    static constexpr Type UNSTAGED_ANYCARDHEADER_DEACTIVATE{
        "ChestTutorialUnStagedEvent_UNSTAGED_ANYCARDHEDAER_DEACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_PROFILE_ACTIVATE{
        "ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_PROFILE_ACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_PROFILE_DEACTIVATE{
        "ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_PROFILE_DEACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_DAILY_ACTIVATE{
        "ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_DAILY_ACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_DAILY_DEACTIVATE{
        "ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_DAILY_DEACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_ACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_ACTIVATE"};
    static constexpr Type UNSTAGED_LEADERBOARD_DEACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_LEADERBOARD_DEACTIVATE"};
    static constexpr Type UNSTAGED_HOME_BUTTON_ACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_HOME_BUTTON_ACTIVATE"};
    static constexpr Type UNSTAGED_HOME_BUTTON_DEACTIVATE{"ChestTutorialUnStagedEvent_UNSTAGED_HOME_BUTTON_DEACTIVATE"};
    // One type serves all hints, unlike the pairs above, so a listener has to look at the event's
    // hint to know which is meant.
    static constexpr Type UNSTAGED_HINT_COMPLETE{"ChestTutorialUnStagedEvent_UNSTAGED_HINT_COMPLETE"};

    // A hint is required here, whereas the staged event may go without its step.
    ChestTutorialUnStagedEvent(Type type, const enums::ChestTutorialUnStagedLocalHintsEnum& hint)
        : Event(type), unstagedLocalHint(hint) {}

    Value fields() const override;

    // TutorialHintUIMediator tells hints apart by address, so pass the shared constant and not a
    // copy.
    const enums::ChestTutorialUnStagedLocalHintsEnum& unstagedLocalHint;
};

}  // namespace events
}  // namespace client::cheststutorial
