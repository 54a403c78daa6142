#pragma once
#include "Vocabulary.h"
#include "main/fb/RequestsInItem.h"
#include "platform/Loop.h"

namespace client::net {
class SaveRequest;
}

namespace client::fb {

class RequestCall;

// The inbox: what friends have sent during a log-in and before, and what the player answers. Answers go to the game
// server in batches, a moment after the last one. Coins are paid there as they are collected here: some gifts a period,
// or all of them where there is no limit.
class RequestInManager : public Object {
public:
    static constexpr auto PERIOD = 4h;

    explicit RequestInManager(const Value& bootVars);
    ~RequestInManager() override;

    const Requests& getRequestsList() const { return _requests; }  // in order of arrival
    int getNumRequests() const;                                    // as the counter has it: one for what is one row
    static UserData& getSender(const RequestsInItem& request);

    bool canDoServerRequest() const { return true; }
    void addRequests(const Value& records);
    void removeRequest(const RequestsInItem& request);
    void checkForNewRequests(bool force = false);  // with the server; not more than every few minutes unless forced
    void userCheckRequests() { userCheckRequestsSignal.dispatch(); }

    // Each answers, and leaves the inbox as it is. Coins fly from where they are collected; whoever has sent some is
    // sent some back, if he may have them. Null where nothing is sent.
    std::shared_ptr<RequestCall> acceptCoinItems(const Requests& requests, Point from);
    std::shared_ptr<RequestCall> sendPrizeItems(const Requests& requests);  // to the one friend who has asked
    void acceptPrizeItems(const Requests& requests);
    void acceptInviteItems(const Requests& requests) { queueRequestResponses(requests, true); }
    void queueRequestResponses(const Requests& requests, bool accept);
    void sendNextBatch();  // without the wait
    bool isRequestInProgress() const { return _batch != nullptr; }

    // How many gifts may be collected in a period; 0: there is no limit.
    int giftInboxMaxCollect() const { return _maxCollect; }
    int getRemainingGiftsnumber() const;
    int getRequestSessionExpiryTimeRemaining() const;  // seconds until the next period; 0: none has begun

    Signal<bool> signalChanged;        // whether one went; else some have come
    Signal<> signalChangedDuplicate;   // of what has come, something joins a row; just before the other
    Signal<> userCheckRequestsSignal;  // the player has opened the inbox
    Signal<> requestsRefreshedSignal;
    Signal<> signalCheckFailed;
    Signal<> signalSaveRequestComplete;  // the server has taken the answers that were under way

private:
    struct Answer {
        std::shared_ptr<const RequestsInItem> request;
        bool isAccepted;
    };

    void dropGone(const Value& records);
    bool hasPeriodEnded() const;
    void countCollected(int gifts);
    std::shared_ptr<RequestCall> sendCoinsBack(const Requests& requests);
    void batchSavedH(const Value& reply);

    Requests _requests;
    std::set<std::string> _knownIds;  // also those answered
    const int _maxCollect;
    int _collected = 0;
    Seconds _periodEnd = 0s;  // on the server's clock
    bool _startsPeriod = false;
    Milliseconds _lastPoll = 0ms;  // on the program's clock

    std::vector<Answer> _answers;
    platform::Timer _batchTimer;
    std::shared_ptr<net::SaveRequest> _batch;  // under way
};

}  // namespace client::fb

using client::fb::RequestInManager;
