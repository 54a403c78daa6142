#include <ctime>

#include "base/Number.h"
#include "server/Game.h"
#include "server/features/Features.h"

namespace server::features {

using base::Value;

namespace {

constexpr const char* NEWEST_VERSION = "3.8.5";
constexpr const char* OLDEST_VERSION = "3.8.0";
constexpr const char* HOSTESS = "queen";  // names her drawings among the content files
constexpr const char* DEFAULT_LANGUAGE = "en_US";
constexpr std::size_t MAX_UID = 64;

// Who logs in: a player known by signature, or by the social network's token; anyone else gets a new account, also
// one whose old account this server never had.
Player logIn(Players& players, const HttpRequest& request) {
    const std::string uid = request.variable("fb_sig_user");
    const std::string signature = request.variable("ssig");
    const std::string installId = request.variable("installId").substr(0, MAX_UID);
    const std::optional<Player> known = players.find(uid);

    if (request.variable("fb_sig_network") == "fallback_sn") {
        if (!known) return players.create(installId);
        if (!players.hasSignature(*known, signature)) throw Refusal("MSG_UNRECOGNISED_USER");
        return *known;
    }

    const std::string token = request.variable("access_token");
    if (known) {
        if (!players.hasSignature(*known, signature) && !(known->isSocial && players.hasToken(*known, token))) {
            throw Refusal("MSG_UNRECOGNISED_USER");
        }
        return *known;
    }
    if (uid.empty() || uid.size() > MAX_UID || token.empty()) throw Refusal("MSG_UNRECOGNISED_USER");
    Player player = players.createSocial(uid, token, installId);
    // What was played on this device before the first social login goes on in the new account.
    const std::optional<Player> local = players.find(request.variable("snuid"));
    if (request.variable("action") == "snmerge" && local && players.hasSignature(*local, request.variable("snssig"))) {
        player.setRecord(local->record());
        players.save(player);
    }
    return player;
}

const Content::File* textsOf(Game& game, const std::string& language) {
    return game.content.find("locale/" + language + "/basic.xlf");
}

HttpAnswer startUp(Game& game, const HttpRequest& request) {
    Players& players = game.players;
    if (request.variable("ac_check") == "true" && !players.find(request.variable("fb_sig_user")) &&
        players.isSocialInstall(request.variable("installId"))) {
        return Pages::json(Value::object({{"response_type", "social"}}));  // the client asks for the social login
    }

    Database::Transaction transaction(game.database);
    Player player = logIn(players, request);
    players.openSession(player);
    const std::string signature = request.variable("ssig");
    Value configuration = game.configuration.of(player);
    configuration.set("ssig", players.hasSignature(player, signature) ? signature : players.newSignature(player));
    const std::string language = request.variable("lang") == "fr_FR" ? "fr_FR" : DEFAULT_LANGUAGE;
    const Content::File* texts = textsOf(game, language);
    configuration.set("locale", language);
    configuration.set("xlf_path", configuration["http_path"].text() + "remote/trans.mob.xml?lang=" + language);
    configuration.set("xlf_checksum", texts ? texts->checksum : language);
    transaction.commit();
    return Pages::json(configuration);
}

// The present values of the members that the client names in "vars[]" or "vars[0]", "vars[1]", ...
HttpAnswer latest(Game& game, const HttpRequest& request) {
    const std::optional<Player> player = game.players.find(request.variable("fb_sig_user"));
    if (!player || !game.players.hasSignature(*player, request.variable("ssig"))) {
        throw Refusal("MSG_UNRECOGNISED_USER");
    }
    if (request.variable("fid") != base::number::toText(player->session)) throw Refusal("MSG_OLD_SESSION");
    const Value configuration = game.configuration.of(*player);
    Value values = Value::object();
    for (const auto& [name, value] : request.query.members()) {
        const std::string member = value.text();
        if (name.starts_with("vars[") && configuration.has(member)) values.set(member, configuration[member]);
    }
    return Pages::json(values);
}

// An installed program may be older than these texts. A server without content has none.
HttpAnswer texts(Game& game, const HttpRequest& request) {
    const Content::File* file = textsOf(game, request.variable("lang"));
    return {.type = "application/xml", .body = file ? Content::read(*file, 0, file->size) : "<list></list>"};
}

void addIdentity(const Player& player, Value& configuration) {
    configuration.set("uid", player.uid);
    configuration.set("naid", base::number::toText(player.id));
    configuration.set("id", player.isSocial ? player.uid : std::string());
    configuration.set("fid", player.session);
    configuration.set("geoip_cc", "US");
    configuration.set("teammates", Value::object());
    configuration.set("requests", Value::list());
    const std::int64_t now = std::time(nullptr);
    configuration.set("time", now);
    configuration.set("realtime", now);
}

void addAddresses(Game& game, Value& configuration) {
    configuration.set("gb_host", game.host);
    configuration.set("gb_port", game.port);
    configuration.set("http_path", game.address() + std::string(Pages::GAME));
    configuration.set("cdnAssetPath", game.address() + std::string(Pages::CONTENT));
    configuration.set("allowHttp", 1);
    configuration.set("allowHttpFailover", 1);
    configuration.set("bootvarstimeout", 60);
    configuration.set("httptimeout", 60);
}

void addContent(Game& game, Value& configuration) {
    Value checksums = Value::object();
    for (const auto& [name, file] : game.content.files()) checksums.set(name, file.checksum);
    configuration.set("boot_checksums", checksums);
    configuration.set("zinnia", HOSTESS);
    configuration.set("zinnia_default", HOSTESS);
    configuration.set("latestVersion", NEWEST_VERSION);
    configuration.set("minVersion", OLDEST_VERSION);
}

}  // namespace

void addStartUp(Game& game) {
    game.pages.add("remote/bootvars.php", [&game](const HttpRequest& request) { return startUp(game, request); });
    game.pages.add("remote/latestBootvars.php", [&game](const HttpRequest& request) { return latest(game, request); });
    game.pages.add("remote/trans.mob.xml", [&game](const HttpRequest& request) { return texts(game, request); });
    game.configuration.add([&game](const Player& player, Value& configuration) {
        addIdentity(player, configuration);
        addAddresses(game, configuration);
        addContent(game, configuration);
    });
}

}  // namespace server::features
