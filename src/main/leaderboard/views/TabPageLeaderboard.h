/*
 * Ties the model of the boards to its views while the tab is up: a filter asks for a board, an
 * event tells that its data has come, and the model supplies the rows. The private methods rely on
 * what activate() sets up, so they may run only until deactivate().
 */
#pragma once
#include "main/leaderboard/events/LeaderBoardDataEvent.h"
#include "main/leaderboard/events/LeaderBoardTimerEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/views/LeaderBoardScrollList.h"
#include "main/leaderboard/views/LeaderBoardTierHeader.h"
#include "main/ui/panels/lobby/machineselector/FilterButton.h"
#include "main/ui/tabs/AbstractTabPageView.h"

namespace client::leaderboard::views {

// The boards: that of the player's group, and that of everybody. It asks for the first whenever it comes up.
class TabPageLeaderboard : public ui::tabs::AbstractTabPageView {
public:
    TabPageLeaderboard(LeaderBoardModel& model, EventDispatcher& eventBus);

    void activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) override;
    void deactivate() override;

private:
    using FilterButton = ui::panels::lobby::machineselector::FilterButton;

    void listen();
    std::shared_ptr<UIObject> createTopRow();
    void addFilter(UIBox& row, LeaderBoardTypesEnum type);
    // Marks the button and asks for the data; the board itself changes only when the answer comes.
    void showFilter(LeaderBoardTypesEnum type);
    // Rebuilds the whole board. A message that is not empty takes the place of the tier header and
    // the column labels.
    void showBoard(const std::string& message);
    std::shared_ptr<UIObject> createLabels(double width) const;
    void timerH(const events::LeaderBoardTimerEvent& event);

    // Not const, since timerH() lets the prize pool grow in it. Model and bus are references and
    // must outlive the page.
    LeaderBoardModel& _model;
    EventDispatcher& _eventBus;
    std::string _timeLeft;  // as it was told last

    // Between activate() and deactivate()
    const IThemeHelper* _theme = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;
    std::map<LeaderBoardTypesEnum, std::shared_ptr<FilterButton>> _filters;
    // Decides as well which answers are taken, as those for another type are ignored.
    LeaderBoardTypesEnum _filter = LeaderBoardTypesEnum::DAILY;
    std::shared_ptr<LeaderBoardPrizePool> _pool;
    IThemeHelper::Text _timer;
    std::shared_ptr<UIVBox> _board;
    // Null until rows have come, and again whenever the board turns out empty.
    std::shared_ptr<LeaderBoardScrollList> _list;
};

}  // namespace client::leaderboard::views
