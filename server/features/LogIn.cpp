#include <algorithm>

#include "base/Text.h"
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/AccountDeletion.h"
#include "server/features/Collections.h"
#include "server/features/Features.h"
#include "server/features/Friends.h"
#include "server/features/Language.h"
#include "server/features/Profiles.h"
#include "server/features/Purchases.h"
#include "server/features/Spins.h"
#include "server/features/StartUp.h"
#include "server/features/Stickers.h"

namespace server::features {

namespace {

constexpr std::size_t MAX_UID = 64;

// The coins for connecting to the social network: a local account has them paid as it moves into a social one. The
// player is told until a game of his has started with it.
struct ConnectGift {
    static constexpr std::string_view KEY = "connectGift";

    bool isNews = false;
    bool isOver = false;  // for a guest who has an account already, and would go on there

    void fields(auto&& field) {
        field("isNews", isNews);
        field("isOver", isOver);
    }
};

std::string installOf(const HttpRequest& request) {
    return request.variable("installId").substr(0, MAX_UID);
}

// Nothing else may become an account's name: "-1" is how every new install calls itself.
bool isSocialNumber(std::string_view uid) {
    return !uid.empty() && uid.size() <= MAX_UID && uid.find_first_not_of("0123456789") == uid.npos;
}

// Who has a key has an account, though his number may be damaged: the client then tries its other copy, and would lose
// that to a new account.
Player localPlayer(Players& players, const HttpRequest& request) {
    const std::string key = request.variable("ssig");
    const std::string uid = request.variable("fb_sig_user");
    const std::optional<Player> known = players.find(uid);
    const bool isGone = !known && (key.empty() || players.wasRemoved(uid, key) || players.wasForgotten(uid));
    if (isGone) {
        Player guest = players.create(installOf(request));
        guest.record<ConnectGift>().isOver = players.isSocialInstall(installOf(request));
        return guest;
    }
    if (!known || !players.hasSignature(*known, key)) throw Refusal("MSG_UNRECOGNISED_USER");
    return *known;
}

std::optional<Player> accountToMerge(Players& players, const HttpRequest& request) {
    if (request.variable("action") != "snmerge") return std::nullopt;
    std::optional<Player> local = players.find(request.variable("snuid"));
    if (!local || local->isSocial || !players.hasSignature(*local, request.variable("snssig"))) return std::nullopt;
    return local;
}

// Whether he has nothing but the coins and chips that come without a spin.
bool isUnplayed(Player& player) {
    const Books atFirst;
    return player.record<Spins>().count == 0 && !player.record<Customer>().hasPaid && player.gems >= atFirst.gems &&
           player.keys == atFirst.keys && player.level == atFirst.level && player.xp == atFirst.xp &&
           player.vipPoints == atFirst.vipPoints && player.record<Stickers>().held.empty() &&
           player.record<Collections>().machines.empty();
}

// The account keeps what is no part of a game: its friends with their gifts, coins and chips that he found there, and
// his profile, unless he has one as a guest.
void moveGame(Players& players, const Player& guest, Player& account) {
    const Books atFirst;
    const std::int64_t coins = account.coins - atFirst.coins;
    const bool hadGift = coins >= economy::COINS_FOR_CONNECTING;  // he can't have spent it
    const std::int64_t gems = account.gems - atFirst.gems;
    const Friends friends = account.record<Friends>();
    const Profile profile = account.record<Profile>();
    players.merge(guest, account);
    account.coins.add(hadGift ? coins : coins + economy::COINS_FOR_CONNECTING);
    account.gems.add(gems);
    account.record<Friends>() = friends;
    if (account.record<Profile>() == Profile()) account.record<Profile>() = profile;
    account.record<ConnectGift>() = {.isNews = true};
}

// What was played on this device goes on in a social account that nobody has played; any other stays as it is.
Player socialPlayer(Players& players, const HttpRequest& request) {
    const std::string uid = request.variable("fb_sig_user");
    const std::string token = request.variable("access_token");
    std::optional<Player> player = players.find(uid);
    const bool isProven =
        player ? player->isSocial &&
                     (players.hasSignature(*player, request.variable("ssig")) || players.hasToken(*player, token))
               : isSocialNumber(uid) && !ComputerFriend::has(uid) && !token.empty() && !players.isTaken(uid);
    if (!isProven) throw Refusal("MSG_UNRECOGNISED_USER");
    std::optional<Player> local = accountToMerge(players, request);
    if (player && !(local && isUnplayed(*player) && !isLeaving(*player) && !isUnplayed(*local))) return *player;

    if (!player) player = players.createSocial(uid, token, installOf(request));
    if (local) moveGame(players, *local, *player);
    return *player;
}

// The client asks for the social login: this device's account has gone there, or the device is known to belong there.
bool belongsToSocialAccount(Players& players, const HttpRequest& request) {
    const std::string uid = request.variable("fb_sig_user");
    if (players.wasMerged(uid, request.variable("ssig"))) return true;
    return request.variable("ac_check") == "true" && !players.find(uid) && players.isSocialInstall(installOf(request));
}

// His account has not moved: the client keeps its key, and logs in with it once he has signed out.
void tellOfGuest(Players& players, Player& guest, const Language& language, Value& configuration) {
    configuration.set("guestStays", true);
    guest.record<ConnectGift>().isOver = true;
    players.save(guest);
    if (guest.record<Spins>().count == 0) return;
    const std::string_view message = language.choose(
        "This account goes on where you left it.\nYour guest game stays on this device.\nLog out to return to it.",
        "Ce compte reprend là où vous l’aviez laissé.\nVotre partie d’invité reste sur cet appareil.\n"
        "Déconnectez-vous pour la retrouver.");
    greet(configuration, message);
}

HttpAnswer logIn(Game& game, const HttpRequest& request) {
    Players& players = game.players;
    game.clock.askSystem();
    removeLeavers(game);
    const bool isLocal = request.variable("fb_sig_network") == "fallback_sn";
    if (isLocal && belongsToSocialAccount(players, request)) {
        return Pages::json(Value::object({{"response_type", "social"}}));
    }

    Player player = isLocal ? localPlayer(players, request) : socialPlayer(players, request);
    player.record<Language>() = Language::of(request);
    players.openSession(player);
    game.atLogIn.run(game, player);
    std::string signature = request.variable("ssig");
    if (!players.hasSignature(player, signature)) signature = players.newSignature(player);
    Value configuration = game.configuration.of(player, Value::object({{"ssig", signature}}));
    if (std::optional<Player> guest = accountToMerge(players, request); guest && player.isSocial) {
        tellOfGuest(players, *guest, player.record<Language>(), configuration);
    }
    players.save(player);
    return Pages::json(configuration);
}

void configureIdentity(Game&, Player& player, Value& configuration) {
    configuration.set("uid", player.uid);
    configuration.set("naid", keyOf(player.id));
    configuration.set("id", player.isSocial ? player.uid : std::string());
    configuration.set("fid", player.session);
    configuration.set("geoip_cc", "US");
    configuration.set("teammates", Value::object());
    if (!player.isSocial && player.record<ConnectGift>().isOver) return;
    configuration.set("fbcc", economy::COINS_FOR_CONNECTING);
    if (!player.isSocial) configuration.set("ac_check", true);  // the settings offer those coins
}

// Signing in leaves the machine, perhaps in the middle of a round.
std::string freeSpinsThatWait(Game& game, Player& player) {
    std::vector<std::string> machines;
    for (const auto& [id, round] : player.record<Spins>().freeSpins) {
        const Machine* machine = game.catalogue.find(id);
        if (machine && round.left > 0) machines.push_back(base::text::replaceAll(machine->title, " ", "\u00a0"));
    }
    if (machines.empty()) return {};
    const std::string_view words = player.record<Language>().choose("\nYour free spins wait for you: ",
                                                                    "\nVos tours gratuits vous attendent\u00a0: ");
    return std::string(words) + base::text::join(machines, ", ");
}

void tellConnectGift(Game& game, Player& player, Value& configuration) {
    if (!player.record<ConnectGift>().isNews) return;
    const Language& language = player.record<Language>();
    const std::string coins = language.amount(economy::COINS_FOR_CONNECTING);
    const std::string message = language.isFrench()
                                    ? "Connexion réussie !\nVoici " + coins + " pièces pour vous remercier."
                                    : "You are connected!\nHere are " + coins + " coins as a thank-you.";
    greet(configuration, message + freeSpinsThatWait(game, player), economy::COINS_FOR_CONNECTING);
}

}  // namespace

void addLogIn(Game& game) {
    game.pages.addOpen("remote/bootvars.php", logIn);
    game.configuration.add(configureIdentity);
    game.configuration.add(tellConnectGift);
    game.initData.add([](Game&, Player& player, Value&) { player.record<ConnectGift>().isNews = false; });
}

}  // namespace server::features
