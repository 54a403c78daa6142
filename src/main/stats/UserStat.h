#pragma once

namespace client::stats {

// The steps of a new player's first minutes, as the server numbers them: Core::recordUserStat(UserStat::TYPE_...).
enum class UserStat {
    TYPE_START_APP = 1,
    TYPE_FACEBOOK_LOGIN_DIALOG = 2,
    TYPE_FACEBOOK_LOGIN_CLICK = 3,
    TYPE_FACEBOOK_LOGIN_LATER_CLICK = 4,
    TYPE_WELCOME_DIALOG = 5,
    TYPE_CLOSE_WELCOME_DIALOG = 6,
    TYPE_CLICK_LOBBY_MACHINE = 7,  // the caller names the machine
    TYPE_OPEN_MACHINE = 8,
    TYPE_FIRST_SPIN_STARTED = 9,
    TYPE_FIRST_SPIN_ENDED = 10,
    TYPE_FIFTH_SPIN = 11,
    TYPE_FIRST_FREESPIN_SPIN = 12,
    TYPE_FIRST_BONUS_SPIN = 13,
    TYPE_OPEN_BONUS_GAME = 14,
    TYPE_BONUS_GAME_START = 15,
    TYPE_FIRST_5INAROW_SPIN = 16,
    TYPE_FIRST_PRIZE_SPIN = 17,
    TYPE_BONUS_END_DIALOG = 18,
    TYPE_CLOSE_BONUS_END_DIALOG = 19,
    TYPE_REACHED_LEVEL_2 = 20,
    TYPE_FIRST_BIG_SPIN = 21,
    TYPE_FIRST_SUPER_SPIN = 22,
    TYPE_FIRST_MEGA_SPIN = 23,
    TYPE_FIRST_COMET_BONUS_COLLECT = 24,
    TYPE_FIRST_MANUAL_LINE_CHANGE = 25,
    TYPE_FIRST_MANUAL_BET_PER_LINE_CHANGE = 26,
    TYPE_FIRST_MYSTERY_SPIN = 27,
    SPECIAL_SET_ACTIVE_LEVEL = 90,  // no step: from now on reaching level 2 is one
};

}  // namespace client::stats

using client::stats::UserStat;
