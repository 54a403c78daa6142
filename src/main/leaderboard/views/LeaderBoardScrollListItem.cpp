/*
 * Builds one row of the board: rank badge, portrait, name, score and reward on a plate, with a
 * frame if the row is the player's own. The constructor fixes the size first and then adds the
 * parts, some of which are placed by it. Movement, the number of stages a player would go up or
 * down, chooses the colours throughout. A click anywhere on the row's display sends the stored row
 * out through touchedSignal.
 */
#include "main/leaderboard/views/LeaderBoardScrollListItem.h"

#include "main/Core.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::leaderboard::views {

namespace {

constexpr double PORTRAIT_SIZE = 34;
constexpr double ROW_SLICE = 13;
// Kept free to the left of the plate for the badge.
constexpr double RANK_ROOM = 46;
constexpr double NAME_LEFT = 98;
constexpr double NAME_RIGHT = 252;  // from there on stand points and rewards

// The badge's picture and the text style of the number on it. Both only point to their text, so
// they need strings that last, such as literals.
struct RankLook {
    const char* badge;
    std::string_view number;
};

RankLook rankLookOf(int rank, int movement) {
    constexpr std::array MEDALS{"leaderboard.top3_gold", "leaderboard.top3_silver", "leaderboard.top3_bronze"};
    // The first three get medals whatever their movement. Rank must be at least 1: 0 would turn
    // into a huge index, for which at throws.
    if (rank <= std::ssize(MEDALS)) {
        return {MEDALS.at(static_cast<std::size_t>(rank) - 1),
                TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_TEXT_TOP3_TEXT};
    }
    switch (movement) {
        case 2:
            return {"leaderboard.rankFrameAdvance",
                    TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_TEXT_RANK_ADVANCE_2_TEXT};
        case 1:
            return {"leaderboard.rankFrameAdvance",
                    TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_TEXT_RANK_ADVANCE_1_TEXT};
        case -1:
            return {"leaderboard.rankFrameRegress", TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_TEXT_RANK_REGRESS_TEXT};
        // Staying, and also a movement without a look of its own.
        default:
            return {"leaderboard.rankFrameAdvance1",
                    TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_TEXT_RANK_ADVANCE_0_TEXT};
    }
}

// Has one picture for both kinds of promotion; only the number's style in rankLookOf tells them
// apart.
const char* rowPictureOf(int movement) {
    return movement > 0     ? "leaderboard.entry_advance"
           : movement == -1 ? "leaderboard.entry_regress"
                            : "leaderboard.entry_advance_1";
}

std::string envelopeOf(std::string_view prize) {  // empty for one that isn't known
    constexpr std::array<std::string_view, 5> FROM_THE_BEST{"epic", "gold", "silver", "bronze", "common"};
    const auto found = std::ranges::find(FROM_THE_BEST, prize);
    // The order of the list makes the picture's number: "silver" is found at 2 and gives
    // Envelope3. A new prize therefore belongs where its number is.
    return found == FROM_THE_BEST.end()
               ? ""
               : "leaderboard.envelopes.Envelope" + std::to_string(found - FROM_THE_BEST.begin() + 1);
}

}  // namespace

LeaderBoardScrollListItem::LeaderBoardScrollListItem(const IThemeHelper& theme,
                                                     const std::shared_ptr<TextureGroup>& textureGroup,
                                                     LeaderBoardItemVO row, int rank, double width)
    : _theme(theme),
      _textureGroup(textureGroup),
      _row(std::move(row)),
      _picture(create<ProfilePicture>(theme, textureGroup, PORTRAIT_SIZE)),
      _button(create<BaseButton>(getDisplay())) {
    // The parameter row has been moved from, so everything from here on reads _row.
    id = "Rank_" + std::to_string(rank);
    setFixedSize(width, HEIGHT);
    const auto plate = with(create<UIBox>(), {_theme.nineSlice(rowPictureOf(_row.movement), ROW_SLICE)});
    // At a width of 600 the plate takes the right 554.
    plate->setFixedSize(width - RANK_ROOM, HEIGHT);
    plate->attachRight();
    addChild(plate);
    addRank(rank);
    addPlayer();
    addReward();
    if (_row.naid == Core::naid) markAsOwn();
    _button->signalClicked.add(this, [this] { touchedSignal.dispatch(_row); });
}

void LeaderBoardScrollListItem::add(const std::string& label, std::string_view styleId) {
    addChild(_theme.text(_textureGroup, label, styleId));
}

void LeaderBoardScrollListItem::addRank(int rank) {
    const RankLook look = rankLookOf(rank, _row.movement);
    const auto badge = with(
        create<UIBox>(), {_theme.picture(look.badge), _theme.text(_textureGroup, std::to_string(rank), look.number)});
    badge->attachLeft();
    addChild(badge);
}

void LeaderBoardScrollListItem::addPlayer() {
    _picture->show(base::number::toInt32(_row.picSupplied));
    addChild(_theme.styled(_picture, UIObjectIDs::LEADER_BOARD_SCROLL_LIST_ITEM_AVATAR_UIQUAD));
    const auto name = _theme.text(_textureGroup, base::text::escapeMarkup(_row.name),
                                  TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_NAME_TEXT);
    // A long name is squeezed into what lies between portrait and points: 600 - 98 - 252 leaves
    // 250. The row's size must be set before this.
    name->setDynamicProperty(zel::ui::text::TextDynamicProperties::SCALE_X_TEXT_FIT,
                             getWidth() - NAME_LEFT - NAME_RIGHT);
    name->attachLeft(NAME_LEFT);
    addChild(name);
    add(_row.formattedScore, TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_SCORE_TEXT);
}

void LeaderBoardScrollListItem::addReward() {
    if (!_row.prizePoolCr.empty()) {
        const auto share = _theme.styled(create<UIHBox>(), "LeaderBoardScrollListItem_share");
        addChild(with(share, {_theme.picture("shop.Coin", UIObjectIDs::LEADER_BOARD_SCROLL_LIST_ITEM_PRIZE_POOL_UIQUAD),
                              _theme.text(_textureGroup, _row.prizePoolCr,
                                          TextStyleIDs::LEADER_BOARD_SCROLL_LIST_ITEM_PRIZE_POOL_TEXT)}));
    }
    // A prize box takes precedence, and then no envelope shows. An unknown envelope is left out as
    // well, rather than asking the theme for a picture without a name.
    const std::string envelope = _row.prizeBox.empty() ? envelopeOf(_row.prizeEnvelope) : "";
    if (!envelope.empty()) {
        addChild(_theme.picture(envelope, UIObjectIDs::LEADER_BOARD_SCROLL_LIST_ITEM_ENVELOPE_UIQUAD));
    }
}

void LeaderBoardScrollListItem::markAsOwn() {
    constexpr double FRAME_SLICE = 17;
    constexpr double OVERHANG = 3;
    const auto frame = with(create<UIBox>(), {_theme.nineSlice("leaderboard.profiles.frame", FRAME_SLICE)});
    // The frame is larger than the row by OVERHANG and must not count towards its size.
    frame->setIgnoreSize();
    frame->setFixedSize(getWidth() + OVERHANG, HEIGHT + OVERHANG);
    addChild(frame);
    // Who stays in his stage gets the frame but no arrow.
    if (_row.movement == 0) return;
    addChild(_theme.picture(_row.movement > 0 ? "leaderboard.advanceArrow" : "leaderboard.regressArrow",
                            UIObjectIDs::LEADER_BOARD_SCROLL_LIST_ITEM_MOVEMENT_ARROW_UIQUAD));
}

}  // namespace client::leaderboard::views
