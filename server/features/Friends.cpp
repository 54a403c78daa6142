// Gifts come by the clock alone, and are worked out at the player's next request: three friends send some every few
// hours, and whoever gets a gift or a share answers it after some minutes. A friend sends nothing while his last coins
// still wait in the inbox, so an inbox that nobody looks into does not grow.
#include "server/features/Friends.h"

#include <algorithm>

#include "base/Json.h"
#include "base/Number.h"
#include "base/Text.h"
#include "server/Digest.h"
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/FriendPrizes.h"
#include "server/features/FriendRequests.h"
#include "server/features/PrizeSystem.h"

namespace server::features {

namespace {

using economy::FRIENDS_PERIOD;

constexpr int FASTEST_ANSWER = 2 * 60;  // seconds
constexpr std::size_t DIGEST = 8;

// The client's periods begin with a tap, ours when we hear of it: it gathers answers for as long as he taps on.
constexpr std::int64_t FORGIVEN_SECONDS = 60;

bool hasFriends(const Game& game) {
    const bool isDue = game.surprises.contains(Surprise::FRIENDS);
    return game.configuration.chosen("fbGiftingSharingEnabled", isDue ? "1" : "").toText() == "1";
}

// How many gifts a player may collect in a period; 0 for all.
int limitOf(const Game& game) {
    return int(game.configuration.chosen("gimaxcol", economy::GIFTS_TO_COLLECT).whole());
}

bool hasCoinsWaiting(const Friends& friends, std::string_view sender) {
    return std::ranges::any_of(
        friends.inbox, [&](const Friends::Request& request) { return request.sender == sender && request.coins > 0; });
}

void sendCoins(Friends& friends, const std::string& sender) {
    friends.inbox.push_back({.id = ++friends.lastId, .sender = sender, .coins = economy::COINS_FROM_A_FRIEND});
}

void sendAnswers(Friends& friends, std::int64_t now) {
    for (auto& [uid, contact] : friends.contacts) {
        if (contact.due == 0 || contact.due > now || hasCoinsWaiting(friends, uid)) continue;
        contact.due = 0;
        sendCoins(friends, uid);
    }
}

// They take turns.
void sendGifts(Friends& friends) {
    int givers = 0;
    for (int asked = 0; asked < ComputerFriend::COUNT && givers < economy::FRIENDS_WHO_GIVE; ++asked) {
        const std::string uid = ComputerFriend::uid(friends.nextGiver);
        friends.nextGiver = (friends.nextGiver + 1) % ComputerFriend::COUNT;
        if (hasCoinsWaiting(friends, uid)) continue;
        sendCoins(friends, uid);
        ++givers;
    }
}

// With all that has come until now.
Friends& presentFriends(Game& game, Player& player) {
    Friends& friends = player.record<Friends>();
    if (!player.isSocial) return friends;
    const std::int64_t now = game.clock.now();
    sendAnswers(friends, now);
    FriendPrizes::sendAnswers(friends, now);
    if (friends.nextGifts == 0) friends.nextGifts = now;
    // After so many periods everybody has had his turn.
    constexpr std::int64_t PERIODS = ComputerFriend::COUNT / economy::FRIENDS_WHO_GIVE;
    friends.nextGifts = std::max<std::int64_t>(friends.nextGifts, now - (PERIODS - 1) * FRIENDS_PERIOD);
    for (; friends.nextGifts <= now; friends.nextGifts = friends.nextGifts + FRIENDS_PERIOD) {
        sendGifts(friends);
        FriendPrizes::sendOne(game, player, friends);
    }
    return friends;
}

// Counts a gift towards the limit, unless that is reached.
bool mayCollect(const Game& game, Friends& friends) {
    const int limit = limitOf(game);
    if (limit <= 0) return true;
    const std::int64_t now = game.clock.now();
    const std::int64_t end = friends.periodStart + FRIENDS_PERIOD;
    if (now >= end || (friends.collected >= limit && now >= end - FORGIVEN_SECONDS)) {
        friends.periodStart = now;
        friends.collected = 0;
    }
    if (friends.collected >= limit) return false;
    ++friends.collected;
    return true;
}

// An answer may come twice, and a gift beyond the limit waits for the next period: neither is worth a refusal.
void answerRequest(const Game& game, Player& player, std::string_view id, bool isAccepted) {
    Friends& friends = player.record<Friends>();
    const auto request =
        std::ranges::find(friends.inbox, id, [](const Friends::Request& open) { return keyOf(open.id); });
    if (request == friends.inbox.end()) return;
    if (isAccepted && request->coins > 0) {
        if (!mayCollect(game, friends)) return;
        player.coins.add(request->coins);
    }
    if (isAccepted && request->type == FriendPrizes::GIFT) FriendPrizes::accept(game, player, *request);
    friends.inbox.erase(request);
}

Value answerRequests(Game& game, Player& player, const HttpRequest& request) {
    if (!hasFriends(game)) return {};
    const Value batch = base::json::parse(request.form()["req_batch"].text()).value_or(Value());
    for (const Value& answers : batch.items()) {
        for (const auto& [name, isAccepted] : {std::pair("accept_req_ids", true), {"ignore_req_ids", false}}) {
            for (const std::string& id : base::text::split(answers[name].text(), ",")) {
                answerRequest(game, player, id, isAccepted);
            }
        }
    }
    return {};
}

// Whether the friend had not got the same lately. The client sends a record again if it has heard nothing.
bool receive(Game& game, Friends::Contact& contact, const FriendRequest& request, const std::string& id) {
    const std::int64_t now = game.clock.now();
    Friends::Sent& last = contact.sent[std::string(request.type)];
    const auto hasPassed = [&](std::int64_t since) { return now >= since + FRIENDS_PERIOD - FORGIVEN_SECONDS; };
    const std::string digest = sha256(id).substr(0, DIGEST);  // an id may be long, and there are many
    if (digest == last.id || !hasPassed(last.time)) return false;
    last = {digest, now};
    if (!request.isAnswered || contact.due > 0 || !hasPassed(contact.promised)) return true;
    contact.promised = now;
    contact.due = Friends::answerTime(game);
    return true;
}

Value recordRequests(Game& game, Player& player, const HttpRequest& request) {
    const FriendRequest* kind = FriendRequest::find(request.variable("request_data[type]"));
    if (!hasFriends(game) || !player.isSocial || !kind || kind->isInvitation()) return {};
    // A period limits what friends bring in coins, but not in prizes.
    const bool isForPrize = kind->type == FriendPrizes::QUESTION;
    const int count = isForPrize ? ComputerFriend::COUNT : ComputerFriend::CROWD;
    for (int number = 0;; ++number) {
        const std::string index = "[" + keyOf(number) + "]";
        const std::string uid = request.variable("recip_ids" + index);
        const std::string id = request.variable("request_ids" + index);
        if (uid.empty()) return {};
        if (!ComputerFriend::has(uid, count) || id.empty()) continue;
        Friends::Contact& contact = player.record<Friends>().contacts[uid];
        if (!receive(game, contact, *kind, id) || !isForPrize) continue;
        FriendPrizes::ask(game, player, contact, request.variable("request_data[url]"));
    }
}

// Without prizes of the old system, if he doesn't have that.
Value openRequests(Player& player, const Friends& friends) {
    std::vector<Friends::Request> open = friends.inbox;
    if (!hasCollections(player)) std::erase_if(open, FriendPrizes::isOne);
    return toValue(open);
}

// Whom the player can't send the same again yet, by type.
Value recentSends(const Friends& friends, std::int64_t now) {
    Value all = Value::object();
    for (const auto& [uid, contact] : friends.contacts) {
        for (const auto& [type, sent] : contact.sent) {
            if (now >= sent.time + FRIENDS_PERIOD) continue;
            if (!all.has(type)) all.set(type, Value::list());
            Value(all[type]).push(Value::list({uid, sent.time}));
        }
    }
    return all;
}

void configureFriends(Game& game, Player& player, Value& configuration) {
    if (!hasFriends(game)) return configuration.set("requests", Value::list());
    const Friends& friends = presentFriends(game, player);
    const Language& language = player.record<Language>();
    const std::int64_t now = game.clock.now();
    const bool isPeriodOver = now >= friends.periodStart + FRIENDS_PERIOD;
    configuration.set("fbGiftingSharingEnabled", "1");
    configuration.set("requests", openRequests(player, friends));
    configuration.set("gimaxcol", limitOf(game));
    configuration.set("gncp", isPeriodOver ? 0 : friends.collected);
    configuration.set("gfcp", friends.periodStart);
    configuration.set("shareRecentSends", recentSends(friends, now));
    configuration.set("invite_data", FriendRequest::texts(language, game.pageAddress()));
    configuration.set("giftvals", FriendRequest::gifts());
    configuration.set("referralCoins", 0);
    configuration.set("referralMsg", language.choose("Come and play Velvet Queens Dovadu with me!",
                                                     "Venez jouer à Velvet Queens Dovadu avec moi !"));
    configuration.set("referralDisclaimer",
                      language.choose("This game runs on your own device: nobody is really invited.",
                                      "Ce jeu tourne sur votre appareil : personne n’est vraiment invité."));
}

}  // namespace

bool ComputerFriend::has(std::string_view uid, int count) {
    const std::int64_t number = base::number::wholeFromText(uid).value_or(0);
    return number >= FIRST && number < FIRST + count && keyOf(number) == uid;
}

std::int64_t Friends::answerTime(Game& game) {
    return game.clock.now() + FASTEST_ANSWER + game.chance.below(SLOWEST_ANSWER - FASTEST_ANSWER);
}

void addFriends(Game& game) {
    game.pages.add("requestcenter/remote/query.php", answerRequests);
    game.pages.add("remote/add_requests.php", recordRequests);
    game.pages.add("remote/create_share.php", [](Game&, Player&, const HttpRequest&) { return Value(); });
    game.configuration.add(configureFriends);
}

}  // namespace server::features
