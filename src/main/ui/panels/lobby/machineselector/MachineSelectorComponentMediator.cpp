/*
 * Carries the model's filtered list into the selector and keeps the tutorial hand in step with
 * scrolling. The first list arrives with the preload event; until then there is no active view,
 * and filter changes are ignored. Later lists go through refreshView. The model remembers the
 * machine that headed the recent list, which tells a returning lobby whether to go back to page 1.
 */
#include "main/ui/panels/lobby/machineselector/MachineSelectorComponentMediator.h"

#include "main/app/events/PreloadInitEvent.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorEvent.h"

namespace client::ui::panels::lobby::machineselector {

void MachineSelectorComponentMediator::initialize() {
    _eventBus.add(MachineSelectorEvent::FILTER_CHANGED, this, &MachineSelectorComponentMediator::filterChangedH);
    _eventBus.add(app::events::PreloadInitEvent::POST, this, &MachineSelectorComponentMediator::preloadedH);
    _view.getNavigator().scrollingSignal.add(this, &MachineSelectorComponentMediator::scrollingH);
    _model.unlocking = false;  // an unlock that a restart or a machine cut short never reports
    // Sets the hand for a lobby at rest, before any scrolling is reported.
    scrollingH(false);
    // Without a view the preload is still to come, and preloadedH will supply the list.
    if (!_view.activeView()) return;
    refreshView();
    // The page is left alone unless another machine now leads the recent list.
    if (noteMostRecent()) _view.setPage(1);
}

void MachineSelectorComponentMediator::preloadedH() {
    _view.addLobbyContents(_model.filteredList());
    // Only records the leader, so that a later initialize has something to compare with.
    noteMostRecent();
    _eventBus.dispatchEvent(MachineSelectorEvent(MachineSelectorEvent::START));
}

void MachineSelectorComponentMediator::filterChangedH() {
    if (!_view.activeView()) return;
    refreshView();
    noteMostRecent();
    _view.setPage(1);
}

void MachineSelectorComponentMediator::refreshView() {
    _view.activeView()->setFilteredList(_model.filteredList());
    _view.refresh();
}

bool MachineSelectorComponentMediator::noteMostRecent() {
    if (_model.filterType != MachineSelectorFilterTypes::RECENT || _model.filteredList().empty()) return false;
    const std::string& first = _model.filteredList().front()->getIdName();
    // exchange stores the new leader and returns the old one. With "a" stored and "b" in front it
    // stores "b" and returns true; the next call returns false.
    return std::exchange(_model.lastMostRecentMachineIdName, first) != first;
}

void MachineSelectorComponentMediator::scrollingH(bool scrolling) {
    _model.scrolling = scrolling;
    const bool isPicking = _tutorial.currentStage() == cheststutorial::enums::ChestTutorialStageTypeEnum::MACHINEPICK;
    const bool showsFiveReels = _model.filterType == MachineSelectorFilterTypes::FIVE_REEL ||
                                _model.filterType == MachineSelectorFilterTypes::ALL;
    // The hand shows only in the pick stage, at rest, on the first page, under a filter that lists
    // the five-reel machines.
    _view.toggleHandVisibility(isPicking && showsFiveReels && _view.getNavigator().getPage() <= 1 && !scrolling);
}

}  // namespace client::ui::panels::lobby::machineselector
