// Adverts between two games. There is no advertiser: the kit on the device, the poster and the page behind it say so.
#include "server/Economy.h"
#include "server/features/Features.h"
#include "server/features/Language.h"
#include "server/features/Purchases.h"
#include "server/features/Spins.h"

namespace server::features {

namespace {

constexpr const char* SERVICE = "adverts";  // the address that the client puts "/api/v1/..." behind
constexpr const char* ABOUT = "adverts/about";
constexpr const char* ADVERT_PICTURES = "adverts/externalassets/adverts/";  // below a version, as all content

// Kept for each player and set by removeAdverts alone. The promotion after a spin, the
// configuration and the settings of the service all ask for it.
struct AdvertsRemoved {
    static constexpr std::string_view KEY = "advertsRemoved";

    bool isBought = false;

    void fields(auto&& field) { field("isBought", isBought); }
};

std::string_view standIn(const Language& language) {
    return language.choose("This stands in for an advert.", "Ceci remplace une publicité.");
}

std::string_view nothingToInstall(const Language& language) {
    return language.choose("There is nothing to install.", "Il n’y a rien à installer.");
}

// Both the promoted machines and the advert lead to this page. The locale goes along in the
// address, because an open page is handed no player whose language it could use.
std::string aboutPage(const Game& game, const Language& language) {
    return game.pageAddress(ABOUT) + "?lang=" + language.locale;
}

// The maker's other app has the same machines.
void promoteOtherApp(const Game& game, const Language& language, Value& configuration) {
    const Value content =
        Value::object({{"targetAppName", standIn(language)}, {"newUserCoinsTxt", nothingToInstall(language)}});
    Value promoted = Value::object();
    // Goes through the machines that the configuration already holds, so they must be in it before
    // this runs. The links are filed under a machine's name, not its id.
    for (auto [id, machine] : configuration["machines"].members()) {
        machine.set("onLoadDlg", content);
        promoted.set(machine["name"].text(), Value::object({{"clickUrl", aboutPage(game, language)}}));
    }
    configuration.set("inMachineCrossPromo", promoted);
}

// Now and then, when the spin has brought nothing else.
void promoteAfterSpin(Game& game, Player& player, const Spin& spin, Value& reply) {
    // Only spins whose number is a multiple of SPINS_TO_PROMOTION get past this. If such a spin is
    // then turned down below, the promotion is not made up for at the next one, but waits for the
    // next multiple.
    if (!game.surprises.contains(Surprise::BARGAINS) || player.session == 1 || player.level < economy::ADVERT_LEVEL ||
        player.record<AdvertsRemoved>().isBought || player.record<Spins>().count % economy::SPINS_TO_PROMOTION != 0) {
        return;
    }
    const slots::Outcome& outcome = spin.outcome;
    if (outcome.isFree || outcome.win > 0 || outcome.freeSpinsWon > 0 || outcome.hasBonus) return;
    Value result = reply["spinRes"];
    result.set("xpromonow", 1);
}

// Works in steps, each of which needs the ones before: the kit for everybody, the adverts for
// those who have not bought them away, and last the offer to do so. An early return therefore
// keeps what is already set.
void configureAdverts(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    const bool isFirstEvening = player.session == 1;
    // The kit also brings the videos, which nobody buys away.
    configuration.set("fyber", Value::object({{"account", Value::object({{"appId", "local"}, {"key", "local"}})},
                                              {"ironsrcAppKey", "local"},
                                              {"enableFreeCoinsCollectVideos", !isFirstEvening},
                                              {"enableInHud", 1},
                                              {"enableInShop", 1}}));
    // Leaves out the service's address, the other app and the offer, but keeps the videos set
    // above.
    if (player.record<AdvertsRemoved>().isBought) return;
    configuration.set("xpromo_url", game.pageAddress(SERVICE));
    configuration.set("xpromo_client_id", "local");
    promoteOtherApp(game, player.record<Language>(), configuration);
    // Whoever counts as having paid still gets adverts, but not this offer to remove them.
    if (player.record<Customer>().hasPaid) return;
    // The price shown is that of the first pack, though removeAdverts accepts any pack in the
    // list.
    configuration.set("removeAds", Value::object({{"pricePoint", pricePointOf(game, player, economy::ADVERT_PACKS[0])},
                                                  {"dialogType", 1}}));
}

// Runs after purchases of all kinds, so products outside ADVERT_PACKS must be dropped first.
// Buying a second pack changes nothing in the record.
void removeAdverts(Game&, Player& player, const economy::Product& product, Value& reply) {
    if (!placeIn(economy::ADVERT_PACKS, product)) return;
    player.record<AdvertsRemoved>().isBought = true;
    reply.set("boughtViaRemoveAds", 1);
}

// The envelope shared by the answers of the service. Without data the member is left out
// altogether, which is how the two record pages answer.
HttpAnswer succeed(const Value& data = {}) {
    Value reply = Value::object({{"status", "success"}});
    if (!data.isNothing()) reply.set("data", data);
    return Pages::json(reply);
}

// The first evening has none. Who has bought them away may still play on a device that started before. Nobody else is
// told whether a player is new, or what he has bought.
HttpAnswer tellSettings(Game& game, const HttpRequest& request) {
    // Unlike the handlers that are given a Player, this one has to look him up from the request,
    // and may find nobody.
    std::optional<Player> player = game.players.find(request.variable("fb_sig_user"));
    // The order matters: the player must exist before he is read, and the signature must fit
    // before his session or purchase counts. An unknown player or a wrong signature gives the same
    // answer as a player with adverts.
    const bool isFree = player && game.players.hasSignature(*player, request.variable("ssig")) &&
                        (player->session == 1 || player->record<AdvertsRemoved>().isBought);
    // Whoever is free of adverts gets an empty list of placements, while the other settings stay
    // the same for everybody. The interval is turned from minutes into seconds, so 3 minutes would
    // be sent as 180.
    return succeed(
        Value::object({{"weighting_percent", 50},
                       {"max_ads_per_session", economy::ADVERTS_A_SESSION},
                       {"min_interval", economy::ADVERT_MINUTES * 60},
                       {"min_level_internal_ads", economy::ADVERT_LEVEL},
                       {"min_level_external_ads", economy::ADVERT_LEVEL},
                       {"ad_placements", isFree ? Value::list() : Value::list({"back_to_lobby", "collect_bonus"})}}));
}

HttpAnswer tellAdvert(Game& game, const HttpRequest& request) {
    // Taken from the request, since no player is looked up here. It chooses the texts, the poster
    // and the language of the page behind it.
    const Language language = Language::of(request);
    const std::string pictures = game.address().append(Pages::CONTENT).append(ADVERT_PICTURES);
    const Value texts = Value::list({Value::object({{"id", "TEXT_1"}, {"value", standIn(language)}}),
                                     Value::object({{"id", "TEXT_2"}, {"value", nothingToInstall(language)}})});
    // The request id is only the time of the clock. Nothing here keeps it, so it cannot be matched
    // with a later impression or click.
    return succeed(
        Value::object({{"request_id", keyOf(game.clock.now())},
                       {"target_ad_img_id", 1},
                       {"target_ad_img_url", pictures + (language.isFrench() ? "poster_fr.png" : "poster.png")},
                       {"target_campaign", "stand-in"},
                       {"target_url", aboutPage(game, language)},
                       {"target_app_initials", "VQ"},
                       {"target_app_icon_url", pictures + "icon.png"},
                       {"boot_confirm_data", Value::object({{"text_replacements", texts}})}}));
}

HttpAnswer showAbout(Game&, const HttpRequest& request) {
    return Pages::notice(Language::of(request).choose("This stands in for an advert. There is no advertiser.",
                                                      "Ceci remplace une publicité. Il n’y a pas d’annonceur."));
}

}  // namespace

// The pages answer whether or not the game has Surprise::BARGAINS; of the handlers added here,
// only configureAdverts and promoteAfterSpin ask for it. The paths must begin with SERVICE,
// because configureAdverts sends that address to the client.
void addAdverts(Game& game) {
    const std::string service = std::string(SERVICE) + "/api/v1/";
    game.pages.addOpen(service + "get-settings", tellSettings);
    game.pages.addOpen(service + "get-ad", tellAdvert);
    // Impressions and clicks are answered with success, but not counted or stored.
    for (const char* record : {"record-impression", "record-click"}) {
        game.pages.addOpen(service + record, [](Game&, const HttpRequest&) { return succeed(); });
    }
    game.pages.addOpen(ABOUT, showAbout);
    game.configuration.add(configureAdverts);
    game.afterSpin.add(promoteAfterSpin);
    game.afterPurchase.add(removeAdverts);
}

}  // namespace server::features
