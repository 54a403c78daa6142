/*
 * Sends requests to friends and remembers until when each friend is closed to another of the same
 * type. Both ways of sending meet in send(), which keeps the call, listens for its end and starts
 * it; completeH() then turns the targets into exclusions. The constructor fills the same map from
 * the boot values, so earlier sends count as well. Pickers read the result through
 * getSendExclusionsByType() and getPreselectUidsByType().
 */
#include "main/fb/RequestOutManager.h"

#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/Record.h"
#include "main/data/UserManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace client::fb {

RequestOutManager::RequestOutManager(const Value& bootVars)
    : _contents(bootVars["invite_data"]), _rewards(bootVars["giftvals"]) {
    for (const Value& uid : bootVars["sharePreselectUids"].items()) _preselectUids.push_back(uid.toText());
    if (const int count = data::toInt(bootVars["sharePreselectNum"]); count > 0) _preselectCount = count;
    // Must be read before the recent sends below, which add this wait to their times. A missing,
    // zero or negative value leaves the default of four hours.
    if (const double wait = bootVars["shareWT"].number(); wait > 0) _resendWait = Seconds(wait);
    for (const auto& [type, sends] : bootVars["shareRecentSends"].members()) {
        for (const Value& send : sends.items()) {
            const Seconds time(send[1].number());
            // An entry is a pair of friend and time of sending; those of another length are
            // skipped. With a wait of 14400 seconds, a send at 1000 expires at 15400. A time of
            // zero or less is stored as it is, without the wait.
            if (send.size() == 2) addSendExclusion(send[0].toText(), type, time > 0s ? time + _resendWait : time);
        }
    }
}

bool RequestOutManager::isSharingEnabled() {
    return Core::bootVars["fbGiftingSharingEnabled"].looselyEquals(1);
}

bool RequestOutManager::adminIgnoreExcludeIds() {
    return Core::isAdmin && Core::bootVars.has("showall");
}

void RequestOutManager::addSendExclusion(const std::string& uid, const std::string& type, Seconds expiry) {
    if (adminIgnoreExcludeIds()) return;
    // Filed under the normalised type, as the lookup does it, so a send of "2" also blocks "1". A
    // later send to the same friend overwrites the earlier expiry.
    _sendExclusions[RequestType::normaliseSendExclusion(type)][uid] = expiry;
    if (RequestType::isPrizeAsk(type)) {
        Core::collectionUserProgress->getCanGift()->setAllowTimer(expiry);  // one ask, whoever it goes to
    } else {
        Core::userManager->getUserData(uid).getPlayerData().getCanGift(type).setAllowTimer(expiry);
    }
}

std::shared_ptr<RequestCall> RequestOutManager::sendRequest(const std::string& type,
                                                            std::vector<std::string> targetUids,
                                                            const std::string& subType) {
    return send(type, std::move(targetUids), subType, true);
}

std::shared_ptr<RequestCall> RequestOutManager::sendReplyRequest(const std::string& type,
                                                                 std::vector<std::string> targetUids,
                                                                 const std::string& subType) {
    return send(type, std::move(targetUids), subType, false);
}

std::shared_ptr<RequestCall> RequestOutManager::send(const std::string& type, std::vector<std::string> targetUids,
                                                     const std::string& subType, bool showsWait) {
    if (Core::localMode) {
        Dialog::openFBLoadingDialog();
        return nullptr;
    }
    const auto call = create<RequestCall>(type, std::move(targetUids), subType);
    // The list holds a share in the call, so it lives on when the caller drops the returned
    // pointer.
    _calls.push_back(call);
    call->signalComplete.add(this, &RequestOutManager::completeH);  // first: the others read whom they can't ask again
    call->start(_contents[type], showsWait);
    return call;
}

void RequestOutManager::completeH(const RequestCall& call) {
    // Rounded to whole seconds before the wait is added: 1000600 ms becomes 1001 s, and with four
    // hours 15401 s.
    const Seconds expiry = std::chrono::round<std::chrono::seconds>(Core::getTimeMS()) + _resendWait;
    for (const std::string& uid : call.getTargetUids()) {
        addSendExclusion(uid, call.getType(), expiry);
        // Whoever has just been sent something, of whichever type, leaves the preselection, so the
        // next picker moves on to those behind him.
        std::erase(_preselectUids, uid);
    }
}

void RequestOutManager::sendGift(const std::string& uid, const std::string& type) {
    if (uid.empty()) {
        Dialog::openInviteAppFriends(type);
    } else {
        sendRequest(type, {uid});
    }
}

void RequestOutManager::offerToSendMore() {
    _offer.once(1500ms, [] { Dialog::openInviteAppFriends(RequestType::FREE_CREDITS, "Send more coins?"); });
}

std::vector<std::string> RequestOutManager::getPreselectUidsByType(const std::string& type) const {
    if (RequestType::isInvite(type)) return {};
    // The smaller number keeps the end of the range inside the list: of eight friends the first
    // five are taken, of three all three.
    const std::size_t count = std::min<std::size_t>(_preselectCount, _preselectUids.size());
    return {_preselectUids.begin(), _preselectUids.begin() + static_cast<std::ptrdiff_t>(count)};
}

std::map<std::string, Seconds> RequestOutManager::getSendExclusionsByType(const std::string& type) const {
    const auto found = _sendExclusions.find(RequestType::normaliseSendExclusion(type));
    return found == _sendExclusions.end() ? std::map<std::string, Seconds>() : found->second;
}

std::int64_t RequestOutManager::getRewardAmount(const std::string& type, int subType) const {
    // The subtype becomes part of the key only when it isn't 0: type "8" is looked up as "8", with
    // subtype 3 as "8_3".
    return _rewards[subType == 0 ? type : type + "_" + std::to_string(subType)].whole();
}

}  // namespace client::fb
