/*
 * Shows one board at a time, chosen by filter buttons, under a row with the prize pool and the
 * countdown. Choosing a filter sends a LeaderBoardFilterEvent; when a LeaderBoardDataEvent for the
 * same type comes, the board is drawn anew from the rows in the model. Timer events move the
 * countdown and let the prize pool grow. Views and listeners last from activate() to deactivate(),
 * and only the time last told is kept beyond that.
 */
#include "main/leaderboard/views/TabPageLeaderboard.h"

#include "main/Core.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/FBLeaderboardProfileImageEvent.h"
#include "main/leaderboard/events/LeaderBoardFilterEvent.h"
#include "main/leaderboard/events/LeaderBoardProfileOtherDialogEvent.h"
#include "zel/convert/TimeConvert.h"

namespace client::leaderboard::views {

using events::FBLeaderboardProfileImageEvent;
using events::LeaderBoardDataEvent;
using events::LeaderBoardFilterEvent;
using events::LeaderBoardTimerEvent;

namespace {

constexpr double TOP_ROW_HEIGHT = 42;
constexpr double BOARD_GAP = 5;
// Taken off the width twice, for both sides, but off the height once, for the bottom.
constexpr double BOARD_MARGIN = 12;
constexpr double NOTICE_HEIGHT = 14;

}  // namespace

TabPageLeaderboard::TabPageLeaderboard(LeaderBoardModel& model, EventDispatcher& eventBus)
    : AbstractTabPageView({LeaderPages::BOARD, "Tournament", SpecialisedButtonTypes::ICON_TEXT_LEADERB}),
      _model(model),
      _eventBus(eventBus) {}

void TabPageLeaderboard::activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) {
    _theme = &theme;
    _textureGroup = textureGroup;
    _board = create<UIVBox>();
    _board->setGap(BOARD_GAP);
    _board->attachTop(TOP_ROW_HEIGHT);
    addChild(createTopRow());
    addChild(_board);
    // The order matters: the handlers write to the views made above, so those must exist first,
    // and showFilter() asks for data, so its answer must already find a listener.
    listen();
    showFilter(LeaderBoardTypesEnum::DAILY);
}

void TabPageLeaderboard::deactivate() {
    // Done first, so that no event reaches a handler whose views are gone: timerH() uses _timer
    // and _pool without a check.
    _eventBus.removeOwner(*this);
    _filters.clear();
    _pool.reset();
    _timer.reset();
    _board.reset();
    _list.reset();
    AbstractTabPageView::deactivate();
}

void TabPageLeaderboard::listen() {
    _eventBus.add(LeaderBoardDataEvent::LEADERS_UPDATED, this, [this](const LeaderBoardDataEvent& event) {
        // An answer for a board that the player has left meanwhile is dropped.
        if (event.leadersType == _filter) showBoard(event.msg);
    });
    _eventBus.add(LeaderBoardTimerEvent::UPDATE, this, &TabPageLeaderboard::timerH);
    _eventBus.add(FBLeaderboardProfileImageEvent::IMAGE_LOADED, this,
                  [this](const FBLeaderboardProfileImageEvent& event) {
                      for (const auto& image : event.images) {
                          // There is no list before the first rows have come, nor while the board
                          // is empty. Each image is offered to the list, which has to find the
                          // rows it belongs to.
                          if (_list) _list->onImageLoaded(image);
                      }
                  });
}

std::shared_ptr<UIObject> TabPageLeaderboard::createTopRow() {
    constexpr double GAP = 6;
    const auto text = [this](const std::string& label, std::string_view id) {
        return _theme->text(_textureGroup, label, {.mode = TextMode::UNDEFINED, .id = id, .dynamic = true});
    };
    const auto row = create<UIBox>();
    const auto filters = create<UIHBox>();
    const auto countdown = create<UIHBox>();
    _pool = create<LeaderBoardPrizePool>(*_theme, _textureGroup);
    // Starts with the time last told, so that on a later visit the clock is not blank until the
    // next timer event.
    _timer = text(_timeLeft, TextStyleIDs::LEADER_BOARD_TIER_HEADER_TIMER_TEXT);
    filters->setGap(GAP);
    countdown->setGap(GAP);
    filters->attachLeft();
    countdown->attachRight();
    addFilter(*filters, LeaderBoardTypesEnum::DAILY);
    addFilter(*filters, LeaderBoardTypesEnum::GLOBAL);
    row->setFixedSize(getWidth() - 2 * BOARD_MARGIN, TOP_ROW_HEIGHT);
    row->attachTop();
    return with(row, {filters, _theme->styled(_pool, UIObjectIDs::TAB_PAGE_LEADER_BOARD_PRIZE_POOL_UIBOX),
                      with(countdown, {text(Core::localString->load("Ends in:"),
                                            TextStyleIDs::LEADER_BOARD_TIER_HEADER_TIMER_LABEL_TEXT),
                                       _timer})});
}

void TabPageLeaderboard::addFilter(UIBox& row, LeaderBoardTypesEnum type) {
    const std::string_view name = enums::nameOf(type);
    const auto button = create<FilterButton>(_theme->buttonFactory(), name, Core::localString->load(name));
    button->init(_textureGroup, ButtonIDs::TAB_PAGE_LEADER_BOARD_ACTIVE_FILTER_BUTTON,
                 ButtonIDs::TAB_PAGE_LEADER_BOARD_INACTIVE_FILTER_BUTTON);
    button->clickSignal.add(this, [this, type] {
        // A click on the filter that is already active asks for nothing.
        if (_filter != type) showFilter(type);
    });
    _filters[type] = button;
    row.addChild(button);
}

void TabPageLeaderboard::showFilter(LeaderBoardTypesEnum type) {
    // Set before the event goes out, because listen() compares it with the type of the answer,
    // which may come during the dispatch.
    _filter = type;
    for (const auto& [each, button] : _filters) button->active(each == type);
    // Hidden until showBoard() knows whether this board has a pool to show.
    _pool->setVisible(false);
    _eventBus.dispatchEvent(LeaderBoardFilterEvent(type));
}

// A message stands in the place of what the player has not joined yet; the rivals are there to be seen.
void TabPageLeaderboard::showBoard(const std::string& message) {
    const bool isDaily = _filter == LeaderBoardTypesEnum::DAILY;
    // The tier header and the prize pool go together: both need the daily board, no message and a
    // known tier.
    const bool hasHeader = isDaily && message.empty() && _model.tier.type;
    const LeaderBoardRows& rows = _model.getLeadersByType(_filter);
    const double width = getWidth() - 2 * BOARD_MARGIN;
    // The height still free, from which each added item and its gap are taken, so that the list
    // can have the rest. On a page 300 high it starts at 300 - 42 - 12 = 246; a header of 34
    // leaves 207, and labels of 15 leave 187.
    double room = getHeight() - TOP_ROW_HEIGHT - BOARD_MARGIN;
    const auto add = [&](const std::shared_ptr<UIObject>& item) {
        _board->addChild(item);
        room -= item->getHeight() + BOARD_GAP;
    };
    const auto text = [this](const std::string& words, std::string_view style) {
        return _theme->text(_textureGroup, words, style);
    };
    _board->removeChildren();
    // Undoes the shift that an empty board makes below.
    _board->attachTop(TOP_ROW_HEIGHT);
    // Dropped along with its view, so that images that come later do not go to a list no longer on
    // the board.
    _list.reset();
    _pool->setVisible(hasHeader);
    _pool->show(_model.tier.prizePoolCoins);
    if (hasHeader) add(create<LeaderBoardTierHeader>(*_theme, _textureGroup, _model.tier, width));
    if (!message.empty()) add(text(message, TextStyleIDs::TAB_PAGE_LEADER_BOARD_LIST_MESSAGE_TEXT));
    if (rows.empty()) {
        add(_theme->picture("leaderboard.invitation"));
        // Moves the board down by half of what is left, which centres it. If 141 remain after the
        // picture, that is 70.5; if the content is too tall, the maximum with 0 keeps it from
        // moving up into the top row.
        return _board->attachTop(TOP_ROW_HEIGHT + std::max(room, 0.0) / 2);
    }
    if (message.empty()) add(createLabels(width));
    const bool hasNotice = isDaily && !_model.tier.minPlayersNotice.empty();
    // The notice stands below the list but its room is set aside before, since the list takes all
    // that is left: 187 becomes 187 - 14 - 5 = 168.
    if (hasNotice) room -= NOTICE_HEIGHT + BOARD_GAP;
    // The tier goes along for the daily board only; the other one gets null.
    _list = create<LeaderBoardScrollList>(*_theme, _textureGroup, rows, isDaily ? &_model.tier : nullptr, width, room);
    _list->itemTouchedSignal.add(this, [this](const LeaderBoardItemVO& row) {
        _eventBus.dispatchEvent(events::LeaderBoardProfileOtherDialogEvent(row));
    });
    _board->addChild(_list);
    if (!hasNotice) return;
    const auto notice = with(create<UIBox>(), {text(_model.tier.minPlayersNotice, "TabPageLeaderboard_notice")});
    notice->setFixedSize(width, NOTICE_HEIGHT);
    _board->addChild(notice);
}

std::shared_ptr<UIObject> TabPageLeaderboard::createLabels(double width) const {
    constexpr double HEIGHT = 15;
    const auto labels = create<UIBox>();
    const auto label = [this](const char* id, std::string_view style) {
        return _theme->text(_textureGroup, Core::localString->load(id), style);
    };
    labels->setFixedSize(width, HEIGHT);
    labels->addChild(label("Points", "TabPageLeaderboard_points"));
    // The column of rewards has its heading on the daily board only.
    if (_filter == LeaderBoardTypesEnum::DAILY) labels->addChild(label("Rewards", "TabPageLeaderboard_rewards"));
    return labels;
}

// Runs for each timer event, whichever board is shown; the texts are updated even while the pool
// is hidden.
void TabPageLeaderboard::timerH(const LeaderBoardTimerEvent& event) {
    const bool hasEnded = event.secsRemaining <= 0;
    _timeLeft = hasEnded ? Core::localString->load("Ended")
                         : zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(event.secsRemaining));
    _timer->setText(_timeLeft);
    // Once the time is up the pool neither grows nor changes on screen.
    if (hasEnded) return;
    _pool->show(_model.tier.prizePoolCoins);
    // Raised after it was shown, so the new sum appears with the next event: with 1000 coins and a
    // growth of 5 the player sees 1000, then 1005. A negative rate counts as 0. The sum in the
    // model itself grows, so showBoard() goes on from the same number when it draws the board
    // again.
    _model.tier.prizePoolCoins += std::max<std::int64_t>(0, _model.tier.prizePoolGrowthRateSec);
}

}  // namespace client::leaderboard::views
