#pragma once
#include "Vocabulary.h"

namespace platform::drawing {
class Bitmap;
}

namespace client::leaderboard::vos {

// Somebody's picture in the social network: as it is asked for, and with the picture once that has come.
struct FBLeaderboardProfileImageVO {
    // In layout units
    static constexpr double LARGE_FB_IMAGE_SIZE = 111.825;
    static constexpr double SMALL_FB_IMAGE_SIZE = 40;
    static constexpr auto WEEK = 7 * 24h;
    static constexpr auto THREE_DAYS = 3 * 24h;

    // What a profile shows in place of an avatar, and the pictures that belong to everybody.
    static constexpr int PIC_SUPPLIED_VAL_FOR_FB_IMG = 0;
    static constexpr int DEFAULT_ANON_PIC_MALE_ID = 10001;
    static constexpr int DEFAULT_ANON_PIC_FEMALE_ID = 10002;
    static constexpr int DEFAULT_ANON_PIC_GENDERLESS_ID = 10003;
    static constexpr bool isReservedID(int id) {
        return id == PIC_SUPPLIED_VAL_FOR_FB_IMG ||
               (id >= DEFAULT_ANON_PIC_MALE_ID && id <= DEFAULT_ANON_PIC_GENDERLESS_ID);
    }

    std::string fbID;
    double size = SMALL_FB_IMAGE_SIZE;
    Seconds expiryTime = THREE_DAYS;  // for how long the file is good
    std::shared_ptr<platform::drawing::Bitmap> displaySource;
};

}  // namespace client::leaderboard::vos

using client::leaderboard::vos::FBLeaderboardProfileImageVO;
