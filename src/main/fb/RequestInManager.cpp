/*
 * Keeps the inbox of friends' requests in step with the server and answers them in batches.
 * addRequests() merges each list, dropping what has gone and skipping ids it knows. Accepting
 * coins or prizes queues answers, which a timer gathers, and sendNextBatch() sends one batch at a
 * time, with each reply starting the next. Answering doesn't take a request out of the inbox:
 * removeRequest() does, and leaves its id known so that a later list can't bring it back. The
 * count of collected gifts runs beside this, within a period of its own.
 */
#include "main/fb/RequestInManager.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/settings/AppSettings.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/Record.h"
#include "main/data/UserManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/net/GameRequestManager.h"
#include "main/net/SaveRequest.h"
#include "main/net/ServerManager.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::fb {

using platform::Clock;

namespace {

constexpr auto BATCH_DELAY = 2s;  // after the last answer
constexpr auto POLL_INTERVAL = 5min;

// The game's time, by which the gift period is measured. Polling goes by Clock::now() instead.
Seconds now() {
    return Core::getTimeMS();
}

// What one sender has sent of such a kind stands in one row.
std::string rowOf(const RequestsInItem& request) {
    // Two gifts of coins from sender 7 share the row "coins 7", while a prize from him stands in
    // "prize 7". A request of another kind has a row to itself, under its id.
    const char* const kind = RequestType::isCoin(request.type)        ? "coins"
                             : RequestType::isPrizeAsk(request.type)  ? "ask"
                             : RequestType::isPrizeSent(request.type) ? "prize"
                                                                      : nullptr;
    return kind ? kind + (" " + request.senderUid) : request.id;
}

}  // namespace

RequestInManager::RequestInManager(const Value& bootVars) : _maxCollect(data::toInt(bootVars["gimaxcol"])) {
    // The server names the start of the period, but the end is what is kept. Without a positive
    // start _periodEnd stays as it was initialised.
    if (const double start = bootVars["gfcp"].number(); start > 0) _periodEnd = Seconds(start) + PERIOD;
    _collected = data::toInt(bootVars["gncp"]);
}

RequestInManager::~RequestInManager() = default;

UserData& RequestInManager::getSender(const RequestsInItem& request) {
    return Core::userManager->getUserData(request.senderUid);
}

void RequestInManager::addRequests(const Value& records) {
    // Anything but a list is no news. Taken as an empty one, it would clear the whole inbox in
    // dropGone().
    if (!records.isList()) return;
    dropGone(records);
    std::set<std::string> rows;
    // The rows begin with what is open already, so a new request that joins an old row counts as a
    // duplicate too.
    for (const auto& request : _requests) rows.insert(rowOf(*request));
    bool hasAdded = false;
    bool hasDuplicate = false;
    for (const Value& record : records.items()) {
        const std::string id = record["id"].toText();
        // This skips both what an earlier list has brought and an id that stands twice in this
        // one.
        if (!_knownIds.insert(id).second) continue;
        // A negative value becomes 0, so it can't lessen the sum in acceptCoinItems().
        const auto request = std::make_shared<const RequestsInItem>(
            RequestsInItem{.id = id,
                           .senderUid = record["sender_uid"].toText(),
                           .type = record["inv_type"].toText(),
                           .subType = record["inv_subtype"].text(),
                           .value = std::max<std::int64_t>(record["v"].whole(), 0)});
        _requests.push_back(request);
        hasAdded = true;
        hasDuplicate |= !rows.insert(rowOf(*request)).second;
    }
    if (hasDuplicate) signalChangedDuplicate.dispatch();
    if (hasAdded) signalChanged.dispatch(false);
}

// The server lists all that is open: what it leaves out was answered on another device.
void RequestInManager::dropGone(const Value& records) {
    std::set<std::string> open;
    // The ids are read with toText(), as in addRequests(), so that both sides compare the same
    // form.
    for (const Value& record : records.items()) open.insert(record["id"].toText());
    const auto gone = [&](const auto& request) { return !open.contains(request->id); };
    // The ids are forgotten while the requests are still there to name them. If the next list has
    // such a request again, it is then taken in as new.
    for (const auto& request : _requests) {
        if (gone(request)) _knownIds.erase(request->id);  // an older list may have come late
    }
    if (std::erase_if(_requests, gone) > 0) signalChanged.dispatch(true);
}

void RequestInManager::removeRequest(const RequestsInItem& request) {
    // Addresses are compared, not ids, so the caller must pass the very item from the inbox and no
    // copy. The erase may destroy that item, so the reference must not be used after it.
    std::erase_if(_requests, [&](const auto& open) { return open.get() == &request; });
    signalChanged.dispatch(true);
}

// With a limit every gift has a row, and those beyond it don't count.
int RequestInManager::getNumRequests() const {
    // With a limit of 3, five gifts of coins and two prizes from one sender give 3 + 1 = 4.
    // Without a limit, five gifts from one sender would share a row and count as 1.
    std::set<std::string> rows;
    int gifts = 0;
    for (const auto& request : _requests) {
        if (_maxCollect > 0 && RequestType::isCoin(request->type)) {
            gifts = std::min(gifts + 1, _maxCollect);
        } else {
            rows.insert(rowOf(*request));
        }
    }
    return gifts + static_cast<int>(rows.size());
}

void RequestInManager::checkForNewRequests(bool force) {
    if (Core::localMode || !RequestOutManager::isSharingEnabled()) return;
    // Force passes over the interval, but not over the conditions above.
    if (!force && Clock::now() < _lastPoll + POLL_INTERVAL) return;
    // Set when asking and not when answered, so a failed poll also waits out the interval unless
    // the next is forced.
    _lastPoll = Clock::now();
    Core::server->askConfiguration({"requests"})
        .then(this,
              [this](const Value& reply) {
                  addRequests(reply["requests"]);
                  requestsRefreshedSignal.dispatch();
              })
        .otherwise(this, [this] { signalCheckFailed.dispatch(); });
}

std::shared_ptr<RequestCall> RequestInManager::acceptCoinItems(const Requests& requests, Point from) {
    // The result may be null, when there was nobody to send coins back to or no call came about;
    // the gifts are accepted all the same.
    std::int64_t coins = 0;
    for (const auto& request : requests) coins += request->value;
    // A sum of 0 is logged but stops nothing: the requests are still counted and answered, and
    // just the swarm is left out.
    if (coins == 0) Core::logError("acceptCoinItems coins are ZERO", "ACPT_COINS_ZERO_VAL");
    // The limit is on the number of gifts, not on the coins in them.
    countCollected(static_cast<int>(requests.size()));
    const auto reply = sendCoinsBack(requests);
    // The icons carry the amount, so it is booked once, whatever becomes of the inbox meanwhile.
    if (coins > 0) Gui::iconSwarm->coinSwarm(from, coins);
    queueRequestResponses(requests, true);
    return reply;
}

std::shared_ptr<RequestCall> RequestInManager::sendCoinsBack(const Requests& requests) {
    std::vector<std::string> targets;
    std::string subType;
    for (const auto& request : requests) {
        PlayerData& sender = getSender(*request).getPlayerData();
        if (!sender.canGift(RequestType::FREE_CREDITS)) continue;
        // Closed at once, so that a sender with three gifts in the list becomes a target once.
        sender.getCanGift(RequestType::FREE_CREDITS).set(false);
        targets.push_back(request->senderUid);
        // One call goes to all targets, so a single share among the requests sets the subtype for
        // everybody.
        if (RequestType::isShare(request->type)) subType = "1";
    }
    if (targets.empty()) return nullptr;
    const auto call = Core::requestOutManager->sendReplyRequest(RequestType::FREE_CREDITS, targets, subType);
    if (!call) return nullptr;
    // If the player cancels, the senders can be sent a gift again. The list is copied, since this
    // runs after the method has returned.
    call->signalCancelled.add(this, [targets] {
        for (const std::string& uid : targets) {
            Core::userManager->getUserData(uid).getPlayerData().getCanGift(RequestType::FREE_CREDITS).set(true);
        }
    });
    return call;
}

std::shared_ptr<RequestCall> RequestInManager::sendPrizeItems(const Requests& requests) {
    std::string codes;
    // Each subtype is followed by a comma, the last one too: "3" and "8" give "3,8,".
    for (const auto& request : requests) codes += request->subType + ",";
    // All the prizes go to the sender of the first request, so the list must not be empty and
    // should hold one sender's requests.
    const auto call = Core::requestOutManager->sendReplyRequest(RequestType::COLLECTIONS_SYMBOL,
                                                                {requests.front()->senderUid}, codes);
    queueRequestResponses(requests, true);
    return call;
}

void RequestInManager::acceptPrizeItems(const Requests& requests) {
    constexpr double TIP_SECONDS = 2;
    for (const auto& request : requests) {
        // One request may carry several codes, and each code yields both a machine and a symbol.
        for (const int code : RequestsInItem::prizeCodes(request->subType)) {
            const int machine = RequestsInItem::machineOf(code);
            const int symbol = RequestsInItem::symbolOf(code);
            Core::collectionUserProgress->registerPendingPrize(machine, symbol);
            Core::collectionUserProgress->awardPendingPrize(machine, symbol);
        }
    }
    Gui::touchTip->openTip(Core::localString->load("Prizes have now been added to your account!"), TIP_SECONDS);
    queueRequestResponses(requests, true);
}

void RequestInManager::queueRequestResponses(const Requests& requests, bool accept) {
    // The answer shares ownership of the request, which may therefore leave the inbox before the
    // batch is sent.
    for (const auto& request : requests) _answers.push_back({request, accept});
    if (!requests.empty()) _batchTimer.once(BATCH_DELAY, [this] { sendNextBatch(); });
}

void RequestInManager::sendNextBatch() {
    // batchSavedH() also comes here, perhaps while the timer still runs. What is queued goes out
    // now, so the timer has nothing left to do.
    _batchTimer.stop();
    if (_batch || _answers.empty()) return;  // the reply to the one under way sends the next
    Requests answered;
    std::vector<std::string> accepted;
    std::vector<std::string> ignored;
    // The queue is emptied in one go, and what is answered from now on waits for the next batch.
    const std::vector<Answer> answers = std::exchange(_answers, {});
    for (const Answer& answer : answers) {
        answered.push_back(answer.request);
        (answer.isAccepted ? accepted : ignored).push_back(answer.request->id);
    }
    // Accepting 4 and 6 and ignoring 9 gives [{"accept_req_ids":"4,6"},{"ignore_req_ids":"9"}]. A
    // side without ids is left out.
    Value lists = Value::list();
    if (!accepted.empty()) lists.push(Value::object({{"accept_req_ids", base::text::join(accepted, ",")}}));
    if (!ignored.empty()) lists.push(Value::object({{"ignore_req_ids", base::text::join(ignored, ",")}}));

    Core::gameRequestManager->resetSocket();
    // The request keeps the answered items, because batchSavedH() needs their senders.
    _batch = create<net::SaveRequest>("requestcenter/remote/query.php", std::move(answered));
    _batch->addGetVar("action", "rc");
    // Goes with the first batch after countCollected() has begun a new period, and is cleared so
    // that the following ones don't carry it.
    if (std::exchange(_startsPeriod, false)) _batch->addGetVar("grst", 1);
    _batch->addPostVar("req_batch", base::json::write(lists));
    Core::server->executeRequest(_batch).then(this, &RequestInManager::batchSavedH);
}

void RequestInManager::batchSavedH(const Value& reply) {
    data::TeamData& team = Core::userData->getTeamData();
    // _batch must be null before sendNextBatch() below, which sends nothing while it is set. The
    // local pointer keeps the items for the loop.
    const auto batch = std::exchange(_batch, nullptr);
    for (const auto& request : batch->items) {
        const Value& record = reply["senders"][request->senderUid];
        // Senders of whom the reply has no record are passed over, and so are team mates. The
        // latter also keeps somebody with two requests in the batch from being added twice.
        if (!record.isObject() || team.findTeamMate(request->senderUid)) continue;
        UserData& sender = getSender(*request);
        sender.getPlayerData().parseTeamData(record);
        team.addTeamMate(sender);
    }
    signalSaveRequestComplete.dispatch();
    sendNextBatch();
}

bool RequestInManager::hasPeriodEnded() const {
    // The moment of the end itself counts as ended.
    return now() >= _periodEnd;
}

void RequestInManager::countCollected(int gifts) {
    // A new period begins with the first collecting after the old one's end, not by the clock
    // alone. The count must be cleared before the new gifts are added.
    if (hasPeriodEnded()) {
        _collected = 0;
        _periodEnd = now() + PERIOD;
        _startsPeriod = true;
    }
    _collected += gifts;
}

int RequestInManager::getRemainingGiftsnumber() const {
    // With a limit of 50 and 20 collected, 30 remain; once the period has ended it is 50 again,
    // though _collected is not cleared until the next collecting. Nothing holds the result at 0,
    // so 55 collected give -5.
    return _maxCollect - (hasPeriodEnded() ? 0 : _collected);
}

int RequestInManager::getRequestSessionExpiryTimeRemaining() const {
    // A period that is over gives 0 and no negative time.
    return base::number::toInt32(std::max<Seconds>(_periodEnd - now(), 0s).count());
}

}  // namespace client::fb
