/*
 * Stacks the board's rows in a scroll pane, with bars between the zones when a tier is given, and
 * scrolls to the player's own row. Touches on a row are passed on through itemTouchedSignal. The
 * rows are also kept in _items, so that a photo that arrives later can find its place.
 */
#include "main/leaderboard/views/LeaderBoardScrollList.h"

#include "main/Core.h"

namespace client::leaderboard::views {

using enums::LeaderBoardStageMovementEnum;
using ui::scrollbar::ScrollPane;

LeaderBoardScrollList::LeaderBoardScrollList(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                                             const LeaderBoardRows& rows, const LeaderBoardTierVO* tier, double width,
                                             double height)
    : _theme(theme), _textureGroup(std::move(textureGroup)) {
    constexpr double GAP = 6;
    const double rowWidth = ScrollPane::innerWidth(width);
    const auto column = create<UIVBox>();
    column->setGap(GAP);
    int own = -1;
    for (std::size_t index = 0; index < rows.size(); ++index) {
        const auto item = create<LeaderBoardScrollListItem>(_theme, _textureGroup, rows[index],
                                                            static_cast<int>(index) + 1, rowWidth);
        item->touchedSignal.add(this, [this](const LeaderBoardItemVO& row) { itemTouchedSignal.dispatch(row); });
        // Taken before the row is added, this is its position in the column with the bars counted
        // in, which the scrolling below needs. Only the first match counts.
        if (own < 0 && rows[index].naid == Core::naid) own = column->getChildCount();
        column->addChild(item);
        _items.push_back(item);
        const auto* const zone = tier ? zoneAfter(rows, index) : nullptr;
        if (zone) column->addChild(createZone(*zone, *tier, rowWidth));
    }
    const auto pane =
        create<ScrollPane>(*_textureGroup, column, width, height, LeaderBoardScrollListItem::HEIGHT + GAP);
    addChild(pane);
    const int last = column->getChildCount() - 1;
    // The position as a share of the way down: with ten rows, a bar after the third and the player
    // fifth, 5 / 10 gives the middle. The division is reached only for own above 0, so last is at
    // least 1; an empty board goes to the end.
    if (own != 0) pane->showPart(own < 0 ? 1 : static_cast<double>(own) / last);
}

// For movements 2, 2, 1, 0, -1 bars follow the second, third and fourth row. Where promotion meets
// demotion directly, only the promotion bar appears. A promotion zone that reaches the last row
// still gets its bar, a demotion zone no second one.
const LeaderBoardStageMovementEnum* LeaderBoardScrollList::zoneAfter(const LeaderBoardRows& rows, std::size_t index) {
    constexpr int DEMOTION = -1;
    const int movement = rows[index].movement;
    const bool isLast = index + 1 == rows.size();
    // The test for the last row must come first, as it guards the access to the next one.
    if (!isLast && rows[index + 1].movement == movement) return nullptr;
    if (movement > 0) return LeaderBoardStageMovementEnum::getTypeByMovement(movement);
    const bool demotionFollows = !isLast && rows[index + 1].movement == DEMOTION;
    return demotionFollows ? LeaderBoardStageMovementEnum::getTypeByMovement(DEMOTION) : nullptr;
}

std::shared_ptr<UIObject> LeaderBoardScrollList::createZone(const LeaderBoardStageMovementEnum& zone,
                                                            const LeaderBoardTierVO& tier, double width) const {
    constexpr double HEIGHT = 27;
    constexpr double SLICE = 13;
    // Two steps up from the last stage but one lead out of the tier, as any promotion does from
    // the final stage.
    const bool leadsOut = tier.isFinalStage || (zone.movement == 2 && tier.isPenultimateStage);
    const char* const picture = zone.movement < 0    ? "leaderboard.delimeter_regress"
                                : leadsOut           ? "leaderboard.delimeter_final"
                                : zone.movement == 2 ? "leaderboard.delimeter_advance_2"
                                                     : "leaderboard.delimeter_advance_1";
    const auto bar = with(create<UIBox>(), {_theme.nineSlice(picture, SLICE)});
    bar->setFixedSize(width, HEIGHT);
    if (!tier.isFinalStage) {
        bar->addChild(_theme.text(_textureGroup, Core::localString->load(zone.name), "LeaderBoardScrollList_zone"));
    }
    return bar;
}

void LeaderBoardScrollList::onImageLoaded(const FBLeaderboardProfileImageVO& image) {
    for (const auto& item : _items) {
        const LeaderBoardItemVO& row = item->leaderBoardVO();
        // Only rows with picture number "0" take the photo; a chosen avatar stays. There is no
        // early exit, so each row with this uid is updated.
        if (row.uid == image.fbID && row.picSupplied == "0") item->updateAvatar(image.displaySource);
    }
}

}  // namespace client::leaderboard::views
