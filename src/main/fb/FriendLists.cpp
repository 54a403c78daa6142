/*
 * Makes sure of the permission, asking for the profile first if need be, and then sends one friend
 * request that is kept for further tries. Its success sends off the second list and reports ready
 * without waiting for that one. Its failure reports ready too if some friends are known, or else
 * asks the player. _isUnderWay stays set during that question, so no other load can start beside
 * it.
 */
#include "main/fb/FriendLists.h"

#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "zel/fb/FbNxManager.h"

namespace client::fb {

using data::user::FbData;
using zel::fb::FbNxManager;
using zel::fb::FbNxRequest;

namespace {

constexpr int FRIENDS_A_PAGE = 100;
constexpr int INVITABLE_A_PAGE = 1000;
constexpr int TRY_AGAIN = 1;

}  // namespace

// Who comes back is signed in without a word, and his profile is not there yet.
void FriendLists::loadIfAllowed() {
    FbData& player = Core::userData->getFbData();
    if (player.hasPermission(FbNxManager::PERMISSION_USER_FRIENDS)) return load();
    // Permissions that are known but lack this one are an answer already, so nothing more is
    // asked.
    if (player.hasData(FbData::PERMISSIONS) || !Core::fb->isSessionValid()) return;
    const auto question = create<FbNxRequest>("me", Value::object({{"fields", FbData::getMeFieldList()}}));
    question->disableRetry();
    question->signalComplete.add(this, [this, &player](const FbNxRequest& answered) {
        player.parseGraph(FbData::ALL, answered.getSuccessData(), true);
        if (player.hasPermission(FbNxManager::PERMISSION_USER_FRIENDS)) load();
    });
    Core::fb->graph(question);
}

void FriendLists::load() {
    if (isLoaded() || std::exchange(_isUnderWay, true)) return;
    // Created once, so its listeners are added once, and sending the same object again makes it a
    // retry.
    if (!_friends) {
        _friends = create<FbFriendListRequest>(*Core::userData, true, FRIENDS_A_PAGE);
        _friends->signalError.add(this, &FriendLists::failH);
        _friends->signalComplete.add(this, [this] {
            _isUnderWay = false;
            // Afterwards: who is on both lists plays the game.
            Core::fb->graph(create<FbFriendListRequest>(*Core::userData, false, INVITABLE_A_PAGE));
            signalReady.dispatch();
        });
    }
    Core::fb->graph(_friends);
}

void FriendLists::failH() {
    if (Core::userData->getFriendList().empty()) return askAgain();
    // isLoaded() is still false here, so a later load() may try again.
    _isUnderWay = false;
    signalReady.dispatch();
}

void FriendLists::askAgain() {
    const auto question = Dialog::openVar(
        "", Core::localString->load("Unable to connect with Facebook to load friend info"),
        {{Core::localString->load("Continue without friends")}, {Core::localString->load("Try again")}});
    question->signalPreClose.add(this, [this, question = question.get()] {
        // Cleared before load(), which would otherwise return at once.
        _isUnderWay = false;
        if (question->getButtonClicked() == TRY_AGAIN) return load();
        signalCancelled.dispatch();
    });
}

}  // namespace client::fb
