/*
 * Lays out another player's profile from one row of the board: portrait, name, details, tier,
 * status message and UID. Facts that are missing become null items, so the helpers decide what
 * appears and initialise only arranges it. Text from the row is escaped before it goes into a
 * label, since line takes its label as markup.
 */
#include "main/leaderboard/views/LeaderBoardProfileOtherDialog.h"

#include "main/Core.h"
#include "main/leaderboard/enums/LeaderBoardTierTypesEnum.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::leaderboard::views {

using base::text::escapeMarkup;

void LeaderBoardProfileOtherDialog::initialise() {
    enableDefaultClose();
    const IThemeHelper& theme = themeHelper();
    // setFBImage uses this portrait without a check, so it may be called only after initialise.
    _portrait = create<ProfilePortrait>(theme, _textureGroup, escapeMarkup(_row.xpl));
    _portrait->show(base::number::toInt32(_row.picSupplied), nullptr);
    const auto facts = column(8, {line(escapeMarkup(_row.name), TextStyleIDs::LB_PROFILE_OTHER_NAME_TEXT),
                                  line(detailsOf(_row), TextStyleIDs::LB_PROFILE_OTHER_AGE_TEXT), createTier()});
    for (const auto& fact : facts->childList()) fact->attachLeft();
    initTitleDialog(column(14, {row(24, {_portrait, facts}), createStatus(),
                                line(_row.uid.empty() ? "" : "UID : " + escapeMarkup(_row.uid),
                                     TextStyleIDs::LB_PROFILE_OTHER_UID_TEXT)}),
                    "Player Profile", {.hasCloseButton = true});
}

// With "male", "34" and "Paris" the parts are joined to "male, 34" and then set into the pattern
// with the place. If only one side is given, it stands alone or after "from"; with neither the
// result is empty and line makes no item.
std::string LeaderBoardProfileOtherDialog::detailsOf(const LeaderBoardItemVO& row) {
    std::vector<std::string> facts;
    const std::string gender(base::text::trim(row.gender));
    if (!gender.empty()) facts.push_back(Core::localString->loadExt(gender, "gender"));
    // "0" stands for an age that wasn't given, just as an empty one does.
    if (!row.age.empty() && row.age != "0") facts.push_back(Core::localString->loadString("{age}", row.age, "{age}"));
    const std::string details = escapeMarkup(base::text::join(facts, ", "));
    const std::string location = escapeMarkup(row.location);
    if (location.empty()) return details;
    if (details.empty()) return Core::localString->loadString("from {string}", location);
    // replaceStrings gets no pattern of its own and works on the one loaded here, so no other
    // lookup may come between the two.
    Core::localString->load("{player} from {location}");
    return Core::localString->replaceStrings({details, location}, {"{player}", "{location}"});
}

GameDialog::Item LeaderBoardProfileOtherDialog::line(const std::string& label, std::string_view styleId) const {
    if (label.empty()) return std::shared_ptr<UIObject>();
    return themeHelper().text(_textureGroup, label, styleId);
}

GameDialog::Item LeaderBoardProfileOtherDialog::createTier() const {
    const auto* const tier = LeaderBoardTierTypesEnum::getTypeById(_row.tier);
    // A tier id that the enum doesn't know leaves the line out.
    if (!tier) return std::shared_ptr<UIObject>();
    const std::string stage = local(tier->name) + " " + local("Stage") + " " + escapeMarkup(_row.stage);
    return row(8, {themeHelper().picture("leaderboard.leaderboardIconShort"),
                   line(stage, TextStyleIDs::LB_PROFILE_OTHER_TIER_STAGE_TEXT)});
}

GameDialog::Item LeaderBoardProfileOtherDialog::createStatus() const {
    constexpr double STATUS_MESSAGE_MULTILINE_LINE_WIDTH = 500;
    if (_row.message.empty()) return std::shared_ptr<UIObject>();
    return text("\"" + escapeMarkup(_row.message) + "\"", 18, CREAM, STATUS_MESSAGE_MULTILINE_LINE_WIDTH);
}

}  // namespace client::leaderboard::views
