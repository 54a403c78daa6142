/*
 * Lists the lines the hostess can say, as constants that hold a sound file, a delay and whether
 * the line waits for dialogs. Steps pass them by reference to ChestTutorialSoundEvent, while hints
 * keep a pointer to theirs, which may be null. The constants are declared inside the struct and
 * defined below it, since an object of the type can only be made once the type is complete.
 */
#pragma once
#include "Vocabulary.h"

namespace client::cheststutorial::enums {

// What the hostess says.
struct ChestTutorialSoundEnum {
    static const ChestTutorialSoundEnum LETS_PLAY;
    static const ChestTutorialSoundEnum WELCOME;
    static const ChestTutorialSoundEnum WELCOME_TWO_MORE;
    static const ChestTutorialSoundEnum WELCOME_ONE_MORE;
    static const ChestTutorialSoundEnum TWO_MORE;
    static const ChestTutorialSoundEnum ONE_MORE;
    static const ChestTutorialSoundEnum SILVER_STAR_BOX_AWARDED;
    static const ChestTutorialSoundEnum BOXES_TAKE_TIME;
    static const ChestTutorialSoundEnum THIS_FIRST_BOX;
    static const ChestTutorialSoundEnum GREAT_YOUVE_COLLECTED;
    static const ChestTutorialSoundEnum DRAG_MATCHING;
    static const ChestTutorialSoundEnum GREAT_JOB;
    static const ChestTutorialSoundEnum CARD_HEADER;
    static const ChestTutorialSoundEnum GAME_ICON;
    static const ChestTutorialSoundEnum LEGACY_PRIZE;
    static const ChestTutorialSoundEnum ANY_CARD_HEADER;
    static const ChestTutorialSoundEnum HELLO_WHAT_IS_YOUR_NAME;
    static const ChestTutorialSoundEnum THIS_IS_THE_DAILY_TOURNAMENT;

    // Has no default, so each line must name its file. The definitions below go by position, so
    // the order of these three fields must stay.
    const char* fileName;
    double delayTime = 0;          // seconds
    bool waitsForDialogs = false;  // it is about the screen, which one may cover
};

using Line = ChestTutorialSoundEnum;
// Inline, so that many sources can include the header and still share one object with one address.
// Here 2 is delayTime and true is waitsForDialogs: the line asks for a delay of two seconds and
// for waiting on dialogs.
inline constexpr Line Line::LETS_PLAY{"letsplay.somesfx", 2, true};
inline constexpr Line Line::WELCOME{"welcome.somesfx", 0, true};
inline constexpr Line Line::WELCOME_TWO_MORE{"welcometwomore.somesfx", 0, true};
inline constexpr Line Line::WELCOME_ONE_MORE{"welcomeonemore.somesfx", 0, true};
inline constexpr Line Line::TWO_MORE{"twomore.somesfx", 0, true};
inline constexpr Line Line::ONE_MORE{"onemore.somesfx", 0, true};
// Names only its file, so delayTime stays 0 and waitsForDialogs false.
inline constexpr Line Line::SILVER_STAR_BOX_AWARDED{"silverstarboxawarded.somesfx"};
inline constexpr Line Line::BOXES_TAKE_TIME{"boxestaketime.somesfx", 0, true};
inline constexpr Line Line::THIS_FIRST_BOX{"thisfirstbox.somesfx", 0, true};
inline constexpr Line Line::GREAT_YOUVE_COLLECTED{"greatyouvecollected.somesfx", 0, true};
inline constexpr Line Line::DRAG_MATCHING{"dragmatching.somesfx"};
inline constexpr Line Line::GREAT_JOB{"greatjob.somesfx", 0, true};
inline constexpr Line Line::CARD_HEADER{"tap_card_header_to_open_associated_game.somesfx"};
inline constexpr Line Line::GAME_ICON{"tap_game_icon_to_open_associated_game.somesfx"};
// Unlike the lines around it, which go with hints, this one belongs to a step, and it waits for
// dialogs.
inline constexpr Line Line::LEGACY_PRIZE{"tutorial_settings_return_to_old_prizes_system.somesfx", 0, true};
inline constexpr Line Line::ANY_CARD_HEADER{"any_game_card.somesfx"};
inline constexpr Line Line::HELLO_WHAT_IS_YOUR_NAME{"hello_what_is_your_name.somesfx"};
inline constexpr Line Line::THIS_IS_THE_DAILY_TOURNAMENT{"this_is_the_daily_tournament_leaderboard.somesfx"};

}  // namespace client::cheststutorial::enums

using client::cheststutorial::enums::ChestTutorialSoundEnum;
