/*
 * Defines the hints and ties each to the events that show and remove it, and to a spoken line if
 * it has one. HintCommand reads these rows: show sends the first event and the line, complete
 * sends the second. The nameID is also the key under which a hint is marked as seen, so a hint
 * whose id is changed no longer matches its old mark.
 */
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"

namespace client::cheststutorial {

using enums::ChestTutorialSoundEnum;
using events::ChestTutorialUnStagedEvent;
using Hint = enums::ChestTutorialUnStagedLocalHintsEnum;

constexpr Hint Hint::GAME_ICON{"gameicon", ChestTutorialUnStagedEvent::UNSTAGED_GAMEICON_ACTIVATE,
                               ChestTutorialUnStagedEvent::UNSTAGED_GAMEICON_DEACTIVATE,
                               &ChestTutorialSoundEnum::GAME_ICON};
constexpr Hint Hint::CARD_HEADER{"cardheader", ChestTutorialUnStagedEvent::UNSTAGED_CARDHEADER_ACTIVATE,
                                 ChestTutorialUnStagedEvent::UNSTAGED_CARDHEADER_DEACTIVATE,
                                 &ChestTutorialSoundEnum::CARD_HEADER};
constexpr Hint Hint::ANYCARD_HEADER{"anycardheader", ChestTutorialUnStagedEvent::UNSTAGED_ANYCARDHEADER_ACTIVATE,
                                    ChestTutorialUnStagedEvent::UNSTAGED_ANYCARDHEADER_DEACTIVATE,
                                    &ChestTutorialSoundEnum::ANY_CARD_HEADER};
constexpr Hint Hint::LEADERBOARD_PROFILE{"profile", ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_PROFILE_ACTIVATE,
                                         ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_PROFILE_DEACTIVATE,
                                         &ChestTutorialSoundEnum::HELLO_WHAT_IS_YOUR_NAME};
constexpr Hint Hint::LEADERBOARD_DAILY{"leaders", ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_DAILY_ACTIVATE,
                                       ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_DAILY_DEACTIVATE,
                                       &ChestTutorialSoundEnum::THIS_IS_THE_DAILY_TOURNAMENT};
// With no fourth value line stays null, and show then sends the hint without a sound event.
constexpr Hint Hint::LEADERBOARD_INTRO{"tournaments", ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_ACTIVATE,
                                       ChestTutorialUnStagedEvent::UNSTAGED_LEADERBOARD_DEACTIVATE};
constexpr Hint Hint::HOME_BUTTON{"home", ChestTutorialUnStagedEvent::UNSTAGED_HOME_BUTTON_ACTIVATE,
                                 ChestTutorialUnStagedEvent::UNSTAGED_HOME_BUTTON_DEACTIVATE};

// Holds addresses, not copies. The size is written both here and in the header, so a further hint
// changes both.
constexpr std::array<const Hint*, 7> Hint::LIST{&GAME_ICON,           &CARD_HEADER,       &ANYCARD_HEADER,
                                                &LEADERBOARD_PROFILE, &LEADERBOARD_DAILY, &LEADERBOARD_INTRO,
                                                &HOME_BUTTON};

// Stands here because it reads nameID, for which the hint's type must be complete. Only the id
// goes out: for HOME_BUTTON, unstagedLocalHint has the value "home".
Value ChestTutorialUnStagedEvent::fields() const {
    return Value::object({{"unstagedLocalHint", unstagedLocalHint.nameID}});
}

}  // namespace client::cheststutorial
