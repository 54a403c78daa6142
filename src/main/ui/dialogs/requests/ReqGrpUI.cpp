/*
 * Keeps a scrolling list of rows in step with the requests it is given. fill() compares groups of
 * requests with the rows present, drops what is outdated and adds what is new. An answered row
 * goes in two steps: remove() starts its collapse and takes its requests from the manager, then
 * tick() drives the collapse until the row's signal leads to drop(). In between the row is still
 * in the list, but rows() leaves it out.
 */
#include "main/ui/dialogs/requests/ReqGrpUI.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/ui/dialogs/requests/InboxLook.h"
#include "main/ui/dialogs/requests/RefreshItem.h"

namespace client::ui::dialogs::requests {

using client::fb::Requests;

namespace {

constexpr double ROW_HEIGHT = ReqGrpUIScrollItemI::HEIGHT;

std::shared_ptr<UIObject> createEmptyText(const std::shared_ptr<TextureGroup>& textureGroup, const char* message) {
    const auto lines = with(
        create<UIVBox>(),
        {InboxLook::theme().picture("dialogs.emblem.Gift"),
         InboxLook::theme().text(textureGroup, Core::localString->load(message), "Requests_empty"),
         InboxLook::theme().text(textureGroup, Core::localString->load("Pull down to refresh"), "Requests_emptyHint")});
    lines->setGap(6);
    return lines;
}

}  // namespace

ReqGrpUI::ReqGrpUI(std::shared_ptr<TextureGroup> textureGroup, double width, double height, const char* emptyMessage)
    : _textureGroup(std::move(textureGroup)),
      _width(width),
      _refreshItem(create<RefreshItem>(InboxLook::theme(), _textureGroup, width, ROW_HEIGHT)),
      _emptyText(createEmptyText(_textureGroup, emptyMessage)) {
    // The last argument is the number of rows that fit: a height of 300 gives 300 / 50 = 6.
    _list->setupGrid(width, ROW_HEIGHT, true, height / ROW_HEIGHT);
    _list->addRefreshItem(_refreshItem);
    _list->initialise();  // which leaves it above the window, until it is pulled down
    setFixedSize(width, height);
}

void ReqGrpUI::setUp() {
    UIBox::setUp();
    with(sharedFrom(this), {_emptyText, _list->getUI()});
    _refreshItem->signalRefresh.add(this, [this] { signalRefreshRequests.dispatch(); });
    _list->signalStartInteraction.add(this, [this] {
        _emptyText->setVisible(false);
        signalTouched.dispatch();
    });
    _list->signalInteractionFinished.add(this, &ReqGrpUI::updateEmptyText);
}

// The cast leaves out whatever else the list holds, such as the refresh item or a subclass's
// headers. The result is a copy, so callers may drop rows while they loop over it.
std::vector<ReqGrpUI::Row> ReqGrpUI::rows() const {
    std::vector<Row> rows;
    for (const auto& item : _list->itemList()) {
        const auto row = std::dynamic_pointer_cast<ReqGrpUIScrollItemI>(item);
        if (row && !row->isRemoved) rows.push_back(row);
    }
    return rows;
}

// Requests are compared by pointer, so a request that was created anew counts as a new one even if
// its id is the same.
void ReqGrpUI::fill(const Requests& requests) {
    for (const Row& row : rows()) {
        // Looking up the first request is enough here: a row whose other requests have changed no
        // longer equals its group and is replaced below.
        if (std::ranges::find(requests, row->getRequests().front()) == requests.end()) drop(*row);
    }
    std::vector<Requests> groups;
    for (const auto& request : requests) {
        // Comparing with the first of each group suffices as long as sharesRow() is an
        // equivalence. Where it is always false, every request gets a group of its own.
        const auto group =
            std::ranges::find_if(groups, [&](const Requests& others) { return sharesRow(*others.front(), *request); });
        if (group == groups.end()) {
            groups.push_back({request});
        } else {
            group->push_back(request);
        }
    }
    bool hasNew = false;
    for (const Requests& group : groups) {
        // Only an identical list, order included, keeps its row. If a row holds [a] and the group
        // is now [b, a], no row matches: the row of [a] is dropped and a new one is made for both.
        if (rowOf(group)) continue;
        for (const Row& row : rows()) {
            if (sharesRow(*row->getRequests().front(), *group.front())) drop(*row);  // the new one has all of its
        }
        const auto row = ReqGrpUIScrollItemI::create(_textureGroup, group.front(), _width);
        // The further requests must join before the list shows the row, because its contents are
        // built once, at that moment.
        for (std::size_t i = 1; i < group.size(); ++i) row->addAssociatedRequestInItem(group[i]);
        row->signalAcceptClicked.add(this, [this](ReqGrpUIScrollItemI& tapped) { acceptH(tapped); });
        row->signalIgnoreClicked.add(this, &ReqGrpUI::ignoreH);
        row->signalHideComplete.add(this, &ReqGrpUI::drop);
        _list->addItem(row, FIRST, true);
        hasNew = true;
    }
    // Runs even if nothing was added, since the drops above may have left a section without rows.
    arrange();
    if (hasNew) _list->initialise();
    _list->updateScroll();
    updateEmptyText();
    if (hasNew) signalChanged.dispatch();
}

ReqGrpUI::Row ReqGrpUI::rowOf(const Requests& requests) {
    const std::vector<Row> all = rows();
    const auto found = std::ranges::find(all, requests, [](const Row& row) { return row->getRequests(); });
    return found == all.end() ? nullptr : *found;
}

void ReqGrpUI::acceptH(ReqGrpUIScrollItemI& row) {
    Core::requestInManager->acceptInviteItems(row.getRequests());
    remove({std::static_pointer_cast<ReqGrpUIScrollItemI>(sharedFrom(&row))});
}

void ReqGrpUI::ignoreH(ReqGrpUIScrollItemI& row) {
    Core::requestInManager->queueRequestResponses(row.getRequests(), false);
    remove({std::static_pointer_cast<ReqGrpUIScrollItemI>(sharedFrom(&row))});
}

// Closing comes first: it marks the rows as removed, so arrange(), the listeners of signalChanged
// and any fill() set off by the manager no longer count them. Their objects stay in the list until
// they have collapsed.
void ReqGrpUI::remove(const std::vector<Row>& answered) {
    const Hold hold(*this);
    for (const Row& row : answered) row->closeItem();
    arrange();
    for (const Row& row : answered) {
        for (const auto& request : row->getRequests()) Core::requestInManager->removeRequest(*request);
    }
    signalChanged.dispatch();
    Core::requestInManager->checkForNewRequests(true);
}

void ReqGrpUI::drop(ReqGrpUIScrollItemI& row) {
    _list->removeItem(row);
    updateEmptyText();
}

void ReqGrpUI::endRefresh() {
    if (_refreshItem->state() == RefreshItem::STATE_REFRESHING) _list->retreatRefresh();
}

void ReqGrpUI::updateEmptyText() {
    // Collapsing rows still count here, unlike in rows(), so the text for an empty list waits
    // until the last of them is gone.
    const bool isEmpty = _list->itemList().size() == FIRST;
    _emptyText->setVisible(isEmpty && !_refreshItem->isBusy());
    if (isEmpty) _list->setAwaitingInteraction();
}

void ReqGrpUI::tick(double dt) {
    _list->tick(dt);
    _refreshItem->tick(dt);
    bool isCollapsing = false;
    // A copy, because a row that finishes its collapse in tick() is dropped from the list during
    // this loop.
    const auto items = _list->itemList();
    for (const auto& item : items) {
        const auto row = std::dynamic_pointer_cast<ReqGrpUIScrollItemI>(item);
        if (!row) continue;
        // Read before the row's tick, so the list is also laid out in the frame in which the
        // collapse ends.
        isCollapsing |= row->isRemoved;
        row->tick(dt);
    }
    if (isCollapsing) _list->updateScroll();
}

}  // namespace client::ui::dialogs::requests
