/*
 * Takes the tournament's switch and the player's own profile from the boot variables, then asks
 * for his pictures. With the switch off, neither the profile nor the pictures are touched. The
 * profile is read before the check for local mode, so it is filled there too.
 */
#include "main/leaderboard/commands/LeaderboardProcessBootVarsCommand.h"

#include "main/Core.h"
#include "main/data/Record.h"
#include "main/leaderboard/events/FBLeaderboardProfileImageEvent.h"

namespace client::leaderboard::commands {

void LeaderboardProcessBootVarsCommand::execute() {
    _model.enabled = _vars["enableTieredLbs"].toBool();
    if (!_model.enabled) return Log::debug(this, "leaderBoardModel disabled");
    readProfile(_vars["customProfile"]);

    using events::FBLeaderboardProfileImageEvent;
    using Image = FBLeaderboardProfileImageVO;
    if (Core::localMode || !_users.currentUser()) return;
    const std::string& id = _users.currentUser()->getId();
    // Both sizes are asked for in one event. The loading command goes through them in order, so
    // the large one comes first.
    _eventBus.dispatchEvent(FBLeaderboardProfileImageEvent(FBLeaderboardProfileImageEvent::LOAD_IMAGES,
                                                           {{id, Image::LARGE_FB_IMAGE_SIZE, Image::WEEK, nullptr},
                                                            {id, Image::SMALL_FB_IMAGE_SIZE, Image::WEEK, nullptr}}));
}

void LeaderboardProcessBootVarsCommand::readProfile(const Value& record) {
    // The whole record is replaced, which also empties the avatars, so that the loop below doesn't
    // append to those of an earlier run. A missing pic_supplied counts as 1, a missing gender as
    // NO_GENDER.
    _profile = {.name = record["name"].text(),
                .msg = record["msg"].text(),
                .age = data::toInt(record["age"]),
                .gender = record["gender"].text(LeaderboardCustomProfileModel::NO_GENDER),
                .location = record["location"].text(),
                .picSupplied = data::toInt(record["pic_supplied"], 1),
                .profilePicUrl = record["profile_pic_url"].text(),
                .vipStatus = record["vip_status"].text(),
                .vipStatusNext = record["vip_status_next"].text()};
    for (const Value& avatar : record["avatars"].items()) {
        _profile.avatars.push_back(
            {.id = data::toInt(avatar["id"]), .sku = avatar["sku"].text(), .owned = avatar["owned"].toBool()});
    }
}

}  // namespace client::leaderboard::commands
