#include "main/ui/dialogs/invite/InviteDialogControl.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/fb/GameFbManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "zel/data/Cookie.h"
#include "zel/fb/FbNxManager.h"

namespace client::ui::dialogs::invite {

namespace {

constexpr auto EXCLUSION_TICK = 1s;
constexpr double SENT_TIP_TIME = 3;  // seconds
constexpr double SENT_TIP_SIZE = 30;

bool belongsToWord(char32_t c) {
    if (c < 0x80) return std::isalnum(static_cast<int>(c)) || c == '_';
    const bool isPunctuation = c < 0xC0 || c == 0xD7 || c == 0xF7 || (c >= 0x2000 && c < 0x2070);
    return !isPunctuation && !base::text::isBlank(c);
}

std::u32string foldCase(std::string_view text) {
    return base::text::decode(base::text::toLower(text));
}

// Each piece at the beginning of a word, and all in their order.
bool matches(const std::u32string& name, const std::vector<std::u32string>& pieces) {
    std::size_t from = 0;
    for (const std::u32string& piece : pieces) {
        std::size_t at = name.find(piece, from);
        while (at != name.npos && at > 0 && belongsToWord(name[at - 1])) at = name.find(piece, at + 1);
        if (at == name.npos) return false;
        from = at + piece.size();
    }
    return true;
}

bool isAmong(const std::vector<std::string>& uids, const InviteFriendData& sought) {
    return std::ranges::find(uids, sought.userData.getId()) != uids.end();
}

}  // namespace

Seconds InviteFriendData::exclusionLeft() const {
    return std::max<Seconds>(0s, exclusionExpireTime - std::chrono::round<std::chrono::seconds>(Core::getTimeMS()));
}

InviteDialogControl::InviteDialogControl(std::string requestType, int subType)
    : _requestType(std::move(requestType)), _subType(subType) {}

void InviteDialogControl::load() {
    client::fb::FriendLists& lists = Core::gameFb->friends();
    const bool isAllowed = Core::userData->getFbData().hasPermission(zel::fb::FbNxManager::PERMISSION_USER_FRIENDS);
    if (!isAllowed || lists.isLoaded()) return initSelectorList();
    _isLoaded = false;
    lists.signalReady.addOnce(this, &InviteDialogControl::initSelectorList);
    lists.signalCancelled.addOnce(this, [this] { signalFinished.dispatch(); });
    lists.load();
}

void InviteDialogControl::initSelectorList() {
    _isLoaded = true;
    _friends.clear();
    _chosen.clear();
    for (UserData* const each : Core::userData->getFriendList()) {
        const Friend& added = _friends.emplace_back(create<InviteFriendData>(*each));
        added->signalClicked.add(this, &InviteDialogControl::clickedH);
    }
    std::ranges::stable_sort(_friends, {}, [](const Friend& each) { return each->fullName(); });
    readExclusions();
    const std::vector<std::string> preselected = Core::requestOutManager->getPreselectUidsByType(_requestType);
    for (const Friend& each : _friends) {
        if (isAmong(preselected, *each)) choose(each);
    }
    signalChanged.dispatch();
}

void InviteDialogControl::readExclusions() {
    if (RequestType::isInvite(_requestType)) return;
    const auto exclusions = Core::requestOutManager->getSendExclusionsByType(_requestType);
    for (const Friend& each : _friends) {
        const auto found = exclusions.find(each->userData.getId());
        if (found != exclusions.end()) each->exclusionExpireTime = found->second;
    }
    _exclusionTimer.every(EXCLUSION_TICK, [this] { tickExclusions(); });
}

void InviteDialogControl::tickExclusions() {
    const Hold hold(*this);
    bool hasEnded = false;
    for (const Friend& each : Friends(_friends)) {
        if (each->exclusionExpireTime == 0s) continue;
        if (!each->isTimeExcluded()) {
            each->exclusionExpireTime = 0s;
            hasEnded = true;
        }
        each->signalChanged.dispatch();
    }
    if (hasEnded) signalChanged.dispatch();
}

InviteDialogControl::Friends InviteDialogControl::selectorList() const {
    Friends listed;
    std::ranges::copy_if(_friends, std::back_inserter(listed),
                         [this](const Friend& each) { return !each->isChosen && passesSelectorFilter(*each); });
    return listed;
}

bool InviteDialogControl::passesSelectorFilter(const InviteFriendData& candidate) const {
    const bool hasApp = candidate.userData.getFbData().hasApp();
    const bool fitsTab = _tab == Tab::ALL || hasApp == (_tab == Tab::APP);
    return fitsTab && matches(foldCase(candidate.fullName()), _searchedPieces);
}

void InviteDialogControl::setTab(Tab tab) {
    if (std::exchange(_tab, tab) != tab) signalChanged.dispatch();
}

void InviteDialogControl::search(const std::string& text) {
    _searchText = text;
    _searchedPieces.clear();
    for (const std::string& part : base::text::split(text, " ")) {
        const std::string_view piece = base::text::trim(part);
        if (!piece.empty()) _searchedPieces.push_back(foldCase(piece));
    }
    signalChanged.dispatch();
}

void InviteDialogControl::clickedH(InviteFriendData& clicked) {
    const Hold hold(*this);
    if (clicked.isChosen) {
        unchoose(clicked);
    } else {
        choose(std::static_pointer_cast<InviteFriendData>(sharedFrom(&clicked)));
    }
    signalChanged.dispatch();
}

void InviteDialogControl::choose(const Friend& chosen) {
    if (chosen->isChosen || chosen->isTimeExcluded()) return;
    chosen->isChosen = true;
    _chosen.push_back(chosen);
    _isSending = false;  // nobody knows what has become of the last request
}

void InviteDialogControl::unchoose(const InviteFriendData& unchosen) {
    const auto found = std::ranges::find(_chosen, &unchosen, &Friend::get);
    if (found == _chosen.end()) return;
    (*found)->isChosen = false;
    _chosen.erase(found);
    _isSending = false;
}

bool InviteDialogControl::canSelectAll() const {
    const Friends listed = selectorList();
    return listed.empty() ? !_chosen.empty()
                          : std::ranges::any_of(listed, [](const Friend& each) { return each->isActive(); });
}

void InviteDialogControl::selectAll() {
    const Friends listed = selectorList();
    for (const Friend& each : listed) {
        if (!each->isFull()) choose(each);
    }
    if (listed.empty()) {
        for (const Friend& each : Friends(_chosen)) unchoose(*each);
    }
    signalChanged.dispatch();
}

std::shared_ptr<client::fb::RequestCall> InviteDialogControl::send() {
    constexpr const char* TAB_TYPES[] = {"allUsersTab", "appUsersTab", "nonAppUsersTab"};
    const Hold hold(*this);
    Core::cookie->getData("InviteDialog_tab")->set(TAB_TYPES[static_cast<int>(_tab)]);
    const bool isInvitation = RequestType::isInvite(_requestType);
    std::vector<std::string> uids;
    for (const Friend& each : std::span(_chosen).first(recipientCount())) {
        const std::string& uid = uids.emplace_back(each->userData.getId());
        if (isInvitation) {
            Core::analyticsManager->logEvent("invite_sent", Value::object({{"recipient", uid}}));
        } else {
            Core::analyticsManager->logEvent("gift_sent",
                                             Value::object({{"gift_type", _requestType}, {"recipient", uid}}));
        }
    }
    if (uids.empty()) return nullptr;
    const auto call = Core::requestOutManager->sendRequest(_requestType, uids, std::to_string(_subType));
    if (!call) return nullptr;
    _isSending = true;
    call->signalComplete.add(this, &InviteDialogControl::completeH);
    call->signalCancelled.add(this, [this] {
        _isSending = false;
        signalChanged.dispatch();
    });
    signalChanged.dispatch();
    return call;
}

void InviteDialogControl::completeH(const client::fb::RequestCall& call) {
    const Hold hold(*this);
    _isSending = false;
    if (!call.getRecipUids().empty()) {
        Gui::touchTip->openTip(Core::localString->load("Sent"), SENT_TIP_TIME, SENT_TIP_SIZE);
    }
    for (const Friend& each : Friends(_chosen)) {
        if (isAmong(call.getTargetUids(), *each)) unchoose(*each);
    }
    readExclusions();
    signalChanged.dispatch();
    const bool isNobodyLeft =
        _chosen.empty() && std::ranges::all_of(_friends, [](const Friend& each) { return each->isTimeExcluded(); });
    if (isNobodyLeft) signalFinished.dispatch();
}

}  // namespace client::ui::dialogs::invite
