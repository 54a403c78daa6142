#pragma once
#include "main/fb/RequestCall.h"
#include "main/ui/dialogs/invite/InviteFriendData.h"
#include "platform/Loop.h"

namespace client::ui::dialogs::invite {

// Whom a friend picker offers, who is chosen, and how the request gets to them. Its dialog shows all that.
class InviteDialogControl : public Object {
public:
    using Friend = std::shared_ptr<InviteFriendData>;
    using Friends = std::vector<Friend>;

    enum class Tab { ALL, APP, NON };  // all friends, those who play the game, the others

    static constexpr std::size_t MOST_RECIPIENTS = 50;  // of one request

    InviteDialogControl(std::string requestType, int subType);

    void load();  // at once, or when the social network has answered
    bool isLoaded() const { return _isLoaded; }

    Friends selectorList() const;  // to choose from: those whom tab and search let through, by name
    const Friends& senderList() const { return _chosen; }  // the chosen, in that order
    std::size_t recipientCount() const { return std::min(_chosen.size(), MOST_RECIPIENTS); }  // of the next request

    void setTab(Tab tab);
    Tab selectedTab() const { return _tab; }
    void search(const std::string& text);  // by the beginnings of names; empty: ends it
    const std::string& searchText() const { return _searchText; }

    void selectAll();  // or nobody, if there is nobody left to choose from
    bool canSelectAll() const;
    std::shared_ptr<client::fb::RequestCall> send();  // null if nothing was sent
    bool canSend() const { return !_chosen.empty() && !_isSending; }

    Signal<> signalChanged;   // the lists, or what can be done
    Signal<> signalFinished;  // there is nobody left to send to; or the player goes on without friends

private:
    void initSelectorList();
    void readExclusions();
    void tickExclusions();
    void clickedH(InviteFriendData& clicked);
    void choose(const Friend& chosen);
    void unchoose(const InviteFriendData& unchosen);
    bool passesSelectorFilter(const InviteFriendData& candidate) const;
    void completeH(const client::fb::RequestCall& call);

    const std::string _requestType;
    const int _subType;
    Friends _friends;  // by name
    Friends _chosen;
    Tab _tab = Tab::ALL;
    std::string _searchText;
    std::vector<std::u32string> _searchedPieces;
    platform::Timer _exclusionTimer;
    bool _isLoaded = false;
    bool _isSending = false;
};

}  // namespace client::ui::dialogs::invite
