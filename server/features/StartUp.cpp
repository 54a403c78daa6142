/*
 * Fills the configuration that a client reads as it starts, and serves two pages beside it:
 * present values of chosen members, and the texts of a language. addStartUp registers one step
 * each for the connection, the content, the texts and the welcome, and all of them write into the
 * same object. greet gathers messages and coins in two shared members, so several greetings can
 * meet in one configuration.
 */
#include "server/features/StartUp.h"
#include "base/Url.h"
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/Language.h"

namespace server::features {

namespace {

constexpr const char* OLDEST_VERSION = "3.8.0";
constexpr const char* HOSTESS = "queen";  // names her drawings among the content files

const Content::File* textsOf(Game& game, const std::string& locale) {
    // For "fr" this looks up "locale/fr/basic.xlf". Callers must expect null.
    return game.content.find("locale/" + locale + "/basic.xlf");
}

// The present values of the members that the client names in "vars[]" or "vars[0]", "vars[1]", ..., also in a form.
Value latestConfiguration(Game& game, Player& player, const HttpRequest& request) {
    // The whole configuration is made, with the mark that the client runs already, and then
    // filtered by the names asked for.
    const Value configuration = game.configuration.of(player, Value::object({{IS_LATEST, true}}));
    Value values = Value::object();
    for (const Value& variables : {request.query, request.form()}) {
        for (const auto& [name, value] : variables.members()) {
            const std::string member = value.text();
            // The name needs only the prefix, so the numbering may have gaps; the value names the
            // member. One that the configuration lacks is left out of the answer.
            if (name.starts_with("vars[") && configuration.has(member)) values.set(member, configuration[member]);
        }
    }
    return values;
}

// An installed program may be older than these texts. A server without content has none.
HttpAnswer latestTexts(Game& game, const HttpRequest& request) {
    const Content::File* file = textsOf(game, request.variable("lang"));
    // Still well-formed XML, so a client that asks for an unknown language reads an empty list
    // instead of meeting an error.
    if (!file) return {.type = "application/xml", .body = "<list></list>"};
    return {.type = "application/xml", .file = FileRest{*file}};
}

void configureChannel(Game& game, Player&, Value& configuration) {
    configuration.set("time", game.clock.now());
    configuration.set("realtime", game.clock.now());
    configuration.set("gb_host", game.host);
    configuration.set("gb_port", game.port);
    configuration.set("http_path", game.pageAddress());
    configuration.set("cdnAssetPath", game.address().append(Pages::CONTENT));
    configuration.set("allowHttp", 1);
    configuration.set("allowHttpFailover", 1);
    configuration.set("bootvarstimeout", 60);
    configuration.set("httptimeout", 60);
}

void configureContent(Game& game, Player&, Value& configuration) {
    Value checksums = Value::object();
    for (const auto& [name, file] : game.content.files()) checksums.set(name, file.checksum);
    configuration.set("boot_checksums", checksums);
    for (const char* key : {"zinnia", "zinnia_default"}) configuration.set(key, HOSTESS);
    configuration.set("latestVersion", NEWEST_VERSION);
    configuration.set("minVersion", OLDEST_VERSION);
}

void configureTexts(Game& game, Player& player, Value& configuration) {
    const std::string& locale = player.record<Language>().locale;
    const Content::File* texts = textsOf(game, locale);
    configuration.set("locale", locale);
    // The language travels in the address, where latestTexts reads it back as `lang`.
    configuration.set("xlf_path", game.pageAddress("remote/trans.mob.xml?lang=" + locale));
    // Without a file the locale itself serves as the checksum, so the value still changes when the
    // player changes his language.
    configuration.set("xlf_checksum", texts ? texts->checksum : locale);
}

void configureWelcome(Game& game, Player& player, Value& configuration) {
    // Only in the first session, and not for a player whose isSocial is set.
    if (!game.surprises.contains(Surprise::WELCOME) || player.session > 1 || player.isSocial) return;
    const std::string_view welcome =
        player.record<Language>().choose("Welcome to the salon!\nYour first coins are on the house.",
                                         "Bienvenue au salon !\nLa maison offre vos premières pièces.");
    greet(configuration, welcome, economy::FIRST_COINS);
}

}  // namespace

void greet(Value& configuration, std::string_view message, std::int64_t coins) {
    std::string all = configuration["onload_message"].text();
    // The member holds encoded text, so the separator is encoded before it is joined. Encoding the
    // joined text instead would encode the earlier messages twice.
    if (!all.empty()) all += base::url::encode("\n\n");
    configuration.set("onload_message", all + base::url::encode(message));
    // Coins of several greetings are summed: 1000 from one and 500 from another show as 1500.
    configuration.set("onload_coins", configuration["onload_coins"].whole() + coins);
}

void addStartUp(Game& game) {
    // This page works on a player's configuration and so gets the player; the texts below are open
    // and need nothing but the request.
    game.pages.add("remote/latestBootvars.php", latestConfiguration);
    game.pages.addOpen("remote/trans.mob.xml", latestTexts);
    game.configuration.add(configureChannel);
    game.configuration.add(configureContent);
    game.configuration.add(configureTexts);
    game.configuration.add(configureWelcome);
}

}  // namespace server::features
