/*
 * Shows the open requests in one scrolling list and answers them from its buttons. Opening it
 * groups the inbox's requests into rows; a tap on a row comes back as a signal, goes to the inbox
 * as an answer, and the row then collapses while its requests leave the inbox. A collapsing row
 * stays in the list until its animation ends, so code that looks for open rows skips it. Rows are
 * made only on opening; a later refresh can only take them away.
 */
#include "main/ui/dialogs/requests/RequestsDialog.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/net/FbDataRequest.h"
#include "main/ui/dialogs/requests/InboxLook.h"
#include "zel/fb/FbNxManager.h"

namespace client::ui::dialogs::requests {

using client::fb::RequestCall;
using client::fb::Requests;

namespace {

constexpr double ROW_GAP = 6;
constexpr double VISIBLE_ROWS = 3.5;

}  // namespace

void RequestsDialog::initialise() {
    enableDefaultClose();
    Core::requestInManager->userCheckRequests();
    // Must exist before createHead places it and showIdle writes its first text.
    _status =
        themeHelper().text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .id = "Requests_status", .dynamic = true});
    _collectAll = mainButton(local("Collect and Send All"), [this] { acceptAllCoins(); });
    const auto send = button(local("Send Gifts"), [this] {
        Core::requestOutManager->sendGift();
        close();
    });
    const auto list = createList();
    showIdle();
    initTitleDialog(column(InboxLook::GAP, {createHead(), list, row(20, {send, _collectAll})}), "Collect Gifts",
                    {.hasCloseButton = true});
    // Needs the empty text from createList and the collect button, so it comes after both;
    // dropGone ends in update too and is connected last.
    update();
    Core::requestInManager->requestsRefreshedSignal.add(this, &RequestsDialog::dropGone);
}

// What comes in on the left, what goes out on the right.
std::shared_ptr<UIObject> RequestsDialog::createHead() const {
    const auto left = themeHelper().picture("requests.LeftIcon");
    const auto right = themeHelper().picture("requests.RightIcon");
    left->attachLeft();
    right->attachRight();
    const auto head = with(create<UIBox>(), {left, _status, right});
    head->setFixedWidth(SCROLL_WIDTH);
    return head;
}

std::shared_ptr<UIObject> RequestsDialog::createList() {
    _list->setupGrid(SCROLL_WIDTH, RequestsDialogItem::HEIGHT, true, VISIBLE_ROWS, ROW_GAP);
    const auto profiles = create<FbDataRequest>();
    // No group is empty, so front() is valid, and it stands for the whole row because a group has
    // a single sender.
    for (const Requests& requests : grouped()) {
        profiles->addUserData(RequestInManager::getSender(*requests.front()));
        addRow(requests);
    }
    Core::fb->graph(profiles);
    _list->initialise();
    _emptyText = column(6, {themeHelper().picture("dialogs.emblem.Gift"),
                            text(local("This area will show gifts your friends have sent you."), 18, ACCENT),
                            text(local("Send some gifts now to start the cycle!"), 18, ACCENT)});
    return inWell({_list->getUI(), _emptyText});
}

// Sender by sender: his coins, each invitation, the prizes that he has sent, and those that he asks for.
std::vector<Requests> RequestsDialog::grouped() const {
    const auto kind = [](const RequestsInItem& request) {
        if (RequestType::isInvite(request.type)) return 1;
        return RequestType::isPrizeSent(request.type) ? 2 : RequestType::isPrizeAsk(request.type) ? 3 : 0;
    };
    // Kept beside the map because the map sorts by uid, while the rows follow the order in which
    // senders first turn up in the inbox.
    std::vector<std::string> senders;
    std::map<std::pair<std::string, int>, std::vector<Requests>> groups;
    for (const auto& request : Core::requestInManager->getRequestsList()) {
        if (std::ranges::find(senders, request->senderUid) == senders.end()) senders.push_back(request->senderUid);
        auto& its = groups[{request->senderUid, kind(*request)}];
        // Coins A, coins B, coins A, invite A, invite A give four rows: both coins of A together,
        // A's two invites apart, then B's coins.
        if (its.empty() || RequestType::isInvite(request->type)) {
            its.push_back({request});
        } else {
            its.front().push_back(request);
        }
    }
    std::vector<Requests> all;
    for (const std::string& sender : senders) {
        for (int each = 0; each < 4; ++each) {
            // Indexing makes an empty entry for a kind that a sender has not sent, which adds no
            // row.
            for (const Requests& requests : groups[{sender, each}]) all.push_back(requests);
        }
    }
    return all;
}

void RequestsDialog::addRow(const Requests& requests) {
    const auto row = create<RequestsDialogItem>(_textureGroup, requests, SCROLL_WIDTH);
    row->signalAcceptClicked.add(this, &RequestsDialog::acceptH);
    row->signalIgnoreClicked.add(this, &RequestsDialog::ignoreH);
    row->signalHideComplete.add(this, [this](RequestsDialogItem& hidden) { _list->removeItem(hidden); });
    _list->addItem(row, -1, true);
}

std::vector<RequestsDialog::Row> RequestsDialog::rows() const {
    std::vector<Row> all;
    for (const auto& item : _list->itemList()) {
        if (!item->isRemoved) all.push_back(std::static_pointer_cast<RequestsDialogItem>(item));
    }
    return all;
}

void RequestsDialog::acceptH(RequestsDialogItem& row) {
    const Hold hold(*this);
    const Row answered = std::static_pointer_cast<RequestsDialogItem>(sharedFrom(&row));
    // collect removes the rows itself, so this branch must not reach the remove below.
    if (row.isCoinType()) return collect({answered}, *row.getCollectButton());
    RequestInManager& inbox = *Core::requestInManager;
    if (RequestType::isPrizeAsk(row.getType())) {
        // Sending prizes is a call with a reply, so its closing status waits for success; the
        // other two kinds show theirs at once.
        showSending(inbox.sendPrizeItems(row.getRequests()).get(), statusAfter(row));
    } else {
        if (row.isPrizeType()) {
            inbox.acceptPrizeItems(row.getRequests());
        } else {
            inbox.acceptInviteItems(row.getRequests());
        }
        showStatus(statusAfter(row));
    }
    remove({answered});
}

void RequestsDialog::ignoreH(RequestsDialogItem& row) {
    Core::requestInManager->queueRequestResponses(row.getRequests(), false);
    remove({std::static_pointer_cast<RequestsDialogItem>(sharedFrom(&row))});
}

void RequestsDialog::acceptAllCoins() {
    std::vector<Row> coins = rows();
    std::erase_if(coins, [](const Row& row) { return !row->isCoinType(); });
    if (!coins.empty()) collect(coins, *_collectAll->getUI());
    Core::requestOutManager->offerToSendMore();
}

void RequestsDialog::collect(const std::vector<Row>& coins, const UIObject& from) {
    Requests requests;
    for (const Row& row : coins) {
        requests.insert(requests.end(), row->getRequests().begin(), row->getRequests().end());
    }
    // The middle of the button is read before remove, because update may then take the collect
    // button off the dialog.
    showSending(Core::requestInManager->acceptCoinItems(requests, from.getGlobalBounds().middle()).get(),
                local("Coins sent"));
    remove(coins);
}

void RequestsDialog::remove(const std::vector<Row>& answered) {
    for (const Row& row : answered) {
        // Marks the row, so that update below no longer counts it. The row keeps its own list of
        // requests, so taking them out of the inbox leaves the inner loop intact.
        row->closeItem();
        for (const auto& request : row->getRequests()) Core::requestInManager->removeRequest(*request);
    }
    update();
}

// If only some of a row is gone, the rest stays in the inbox for the next visit.
void RequestsDialog::dropGone() {
    const Requests& open = Core::requestInManager->getRequestsList();
    const auto isLeft = [&](const auto& request) { return std::ranges::find(open, request) != open.end(); };
    // rows() leaves out what is collapsing, so no row is closed a second time, which would start
    // its animation again.
    for (const Row& row : rows()) {
        if (!std::ranges::all_of(row->getRequests(), isLeft)) row->closeItem();
    }
    update();
}

void RequestsDialog::update() {
    const std::vector<Row> left = rows();
    _emptyText->setVisible(left.empty());
    // Never put back, which fits because no coin row is added after opening.
    if (std::ranges::none_of(left, &RequestsDialogItem::isCoinType)) _collectAll->getUI()->remove();
}

std::string RequestsDialog::statusAfter(const RequestsDialogItem& row) {
    if (row.isInviteType()) return local("Invite sent");
    // Counts prize codes, not requests: two requests with two codes and one code give the plural
    // for 3.
    return Core::localString->loadPlural(RequestType::isPrizeAsk(row.getType()) ? "Prize sent" : "Prize accepted",
                                         static_cast<double>(row.subtype_ids().size()));
}

void RequestsDialog::showSending(RequestCall* reply, const std::string& done) {
    if (!reply) return;
    // The timer of an earlier status would otherwise replace this text with the idle one.
    _statusTimer.stop();
    _status->setText(local("Sending..."));
    reply->signalComplete.add(this, [this] { showIdle(); });  // maybe nobody has got it
    reply->signalSuccess.add(this, [this, done] { showStatus(done); });
    reply->signalCancelled.add(this, [this] { showIdle(); });
}

void RequestsDialog::showStatus(const std::string& status) {
    _status->setText(status);
    _statusTimer.once(3s, [this] { showIdle(); });
}

void RequestsDialog::showIdle() {
    _status->setText(local("Find and collect your gifts here!"));
}

void RequestsDialog::tick(double dt) {
    TitleDialog::tick(dt);
    _list->tick(dt);
    // A copy, because a row that finishes collapsing is removed from the list during its own tick.
    const auto items = _list->itemList();
    bool isCollapsing = false;
    for (const auto& item : items) {
        // Read before the tick, so the scroll is updated once more in the frame in which the row
        // leaves.
        isCollapsing |= item->isRemoved;
        static_cast<RequestsDialogItem&>(*item).tick(dt);
    }
    if (isCollapsing) _list->updateScroll();
}

}  // namespace client::ui::dialogs::requests
