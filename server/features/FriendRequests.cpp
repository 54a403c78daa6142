/*
 * Holds the fixed table of request kinds and turns it into what the server and the client need.
 * The server looks a kind up by its code when the client records what a player has sent, and
 * learns from it whether the friend answers. For the start-up configuration the same table gives
 * the client its words, in the player's language, and the coins that go with a kind. The table is
 * constant, so a pointer into it stays valid while the program runs.
 */
#include "server/features/FriendRequests.h"

#include <algorithm>
#include <iterator>

#include "server/Economy.h"
#include "server/Fields.h"

namespace server::features {

namespace {

using economy::COINS_FROM_A_FRIEND;
using economy::COINS_TO_SHARE;
using economy::COINS_TO_SHARE_OF_A_JACKPOT;

constexpr FriendRequest::Words INVITE{"Invite your friends", "Invitez vos amis"};
constexpr FriendRequest::Words GIVE{"Send coins", "Envoyez des pièces"};
constexpr FriendRequest::Words SHARE{"Share your luck", "Partagez votre chance"};
// Nothing here fills in the name: the placeholder goes out as it stands.
constexpr FriendRequest::Words INVITATION{"{user name} invites you to Velvet Queens Dovadu!",
                                          "{user name} vous invite à Velvet Queens Dovadu !"};

// An entry that ends after its words brings no coins and no answer in coins, as with 1, 2, 14, 18
// and 20. Code 9 has 0 coins but is answered, because asking brings the coins back from the
// friend. Codes 15 and 16 have 0 because their coins depend on the tier, and gifts() adds them.
// Each code may stand here just once: find() stops at the first match, and texts() uses it as a
// key.
constexpr FriendRequest REQUESTS[] = {
    {"1", INVITE, INVITATION},
    {"2", INVITE, INVITATION},
    {"8",
     GIVE,
     {"{user name} sends you free coins!", "{user name} vous offre des pièces !"},
     COINS_FROM_A_FRIEND,
     true},
    {"9",
     {"Ask for coins", "Demandez des pièces"},
     {"{user name} asks you for some coins.", "{user name} vous demande quelques pièces."},
     0,
     true},
    {"10",
     SHARE,
     {"{user name} got five in a row, and shares coins with you!",
      "{user name} a aligné cinq symboles et partage des pièces avec vous !"},
     COINS_TO_SHARE,
     true},
    {"11",
     SHARE,
     {"{user name} has won a bonus game, and shares coins with you!",
      "{user name} a gagné un jeu bonus et partage des pièces avec vous !"},
     COINS_TO_SHARE,
     true},
    {"12",
     SHARE,
     {"{user name} has reached a new level, and shares coins with you!",
      "{user name} a atteint un nouveau niveau et partage des pièces avec vous !"},
     COINS_TO_SHARE,
     true},
    {"13",
     SHARE,
     {"{user name} has found free coins, and shares them with you!",
      "{user name} a trouvé des pièces gratuites et les partage avec vous !"},
     COINS_TO_SHARE,
     true},
    {"14", {"Send a prize", "Envoyez un lot"}, {"{user name} sends you a prize!", "{user name} vous envoie un lot !"}},
    {"15",
     SHARE,
     {"{user name} has completed a set of prizes, and shares coins with you!",
      "{user name} a complété une série de lots et partage des pièces avec vous !"},
     0,
     true},
    {"16",
     SHARE,
     {"{user name} has completed a collection of prizes, and shares coins with you!",
      "{user name} a complété une collection de lots et partage des pièces avec vous !"},
     0,
     true},
    {"18", GIVE, {"{user name} thanks you for the coins!", "{user name} vous remercie pour les pièces !"}},
    {"20",
     {"Ask for a prize", "Demandez un lot"},
     {"{user name} needs a prize. Can you help?", "{user name} a besoin d’un lot. Pouvez-vous l’aider ?"}},
    {"21",
     SHARE,
     {"{user name} has won with free spins, and shares coins with you!",
      "{user name} a gagné aux tours gratuits et partage des pièces avec vous !"},
     COINS_TO_SHARE,
     true},
    {"22",
     SHARE,
     {"{user name} has won a jackpot, and shares coins with you!",
      "{user name} a gagné un jackpot et partage des pièces avec vous !"},
     COINS_TO_SHARE_OF_A_JACKPOT,
     true},
};

}  // namespace

// The code has to match exactly. One that the table lacks, such as "17", gives nullptr, and
// recordRequests() then ignores the whole message.
const FriendRequest* FriendRequest::find(std::string_view type) {
    const FriendRequest* request = std::ranges::find(REQUESTS, type, &FriendRequest::type);
    return request == std::end(REQUESTS) ? nullptr : request;
}

base::Value FriendRequest::texts(const Language& language, std::string_view address) {
    base::Value all = base::Value::object();
    for (const FriendRequest& request : REQUESTS) {
        // The address must come without a query, since "?" is appended here: type 8 gets the
        // address followed by "?inv_type=8".
        all.set(request.type,
                base::Value::object({{"url", std::string(address).append("?inv_type=").append(request.type)},
                                     {"prompt", request.title.in(language)},
                                     {"message", request.message.in(language)}}));
    }
    return all;
}

base::Value FriendRequest::gifts() {
    base::Value coins = base::Value::object();
    for (const FriendRequest& request : REQUESTS) {
        if (request.coins > 0) coins.set(request.type, request.coins);
    }
    int number = 0;  // of the tier, which is the subtype of these two
    for (const economy::CollectionTier& tier : economy::COLLECTION_TIERS) {
        // Tiers count from 1 in the order of COLLECTION_TIERS, so the first gives "15_1" and
        // "16_1". Reordering the tiers would change which coins a subtype stands for.
        const std::string subtype = "_" + keyOf(++number);
        coins.set("15" + subtype, tier.coinsForSharingSet);
        coins.set("16" + subtype, tier.coinsForSharingTier);
    }
    return coins;
}

}  // namespace server::features
