#pragma once
#include "Vocabulary.h"
#include "main/fb/RequestCall.h"
#include "main/fb/RequestType.h"
#include "platform/Loop.h"

namespace client::fb {

// All that the player sends to friends during a log-in. It knows whom he can't send the same again yet, and what his
// gifts are worth.
//
//     const auto call = Core::requestOutManager->sendRequest(RequestType::BONUS_GAME_COINS, {friendUid});
//     if (call) call->signalComplete.add(this, &MyDialog::sentH);
class RequestOutManager : public Object {
public:
    explicit RequestOutManager(const Value& bootVars);

    // Whether friends exchange anything on this server. Without it there are no buttons for it.
    static bool isSharingEnabled();
    static bool adminIgnoreExcludeIds();  // staff may send again at once

    // On a local account they offer the sign-in, which restarts the game, and answer null. The first shows a spinner
    // until the server knows of it; the second is for answers, which nothing waits for.
    std::shared_ptr<RequestCall> sendRequest(const std::string& type, std::vector<std::string> targetUids = {},
                                             const std::string& subType = {});
    std::shared_ptr<RequestCall> sendReplyRequest(const std::string& type, std::vector<std::string> targetUids,
                                                  const std::string& subType = {});
    void sendGift(const std::string& uid = {}, const std::string& type = RequestType::FREE_CREDITS);  // or his choice
    void offerToSendMore();  // a moment after he has collected all

    // Whom a picker chooses by itself; nobody for invitations.
    std::vector<std::string> getPreselectUidsByType(const std::string& type) const;
    // By friend, when he may be sent this type again, on the server's clock; also when that has passed.
    std::map<std::string, Seconds> getSendExclusionsByType(const std::string& type) const;
    std::int64_t getRewardAmount(const std::string& type, int subType = 0) const;  // coins for each friend

private:
    std::shared_ptr<RequestCall> send(const std::string& type, std::vector<std::string> targetUids,
                                      const std::string& subType, bool showsWait);
    void completeH(const RequestCall& call);
    void addSendExclusion(const std::string& uid, const std::string& type, Seconds expiry);

    const Value _contents;  // by type
    const Value _rewards;
    int _preselectCount = 5;
    Seconds _resendWait = 4h;
    std::vector<std::string> _preselectUids;
    std::map<std::string, std::map<std::string, Seconds>> _sendExclusions;  // by type and friend
    std::vector<std::shared_ptr<RequestCall>> _calls;
    platform::Timer _offer;
};

}  // namespace client::fb

using client::fb::RequestOutManager;
