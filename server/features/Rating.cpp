// The player is asked to rate the game after a good win. Thanks go to who rates it well, or says what he misses.
#include "server/Economy.h"
#include "server/Game.h"
#include "server/features/Features.h"
#include "server/features/StartUp.h"

namespace server::features {

namespace {

constexpr int FROM_STARS = 4;
constexpr int MAX_STARS = 5;
constexpr std::size_t MAX_DATE = 40;

struct Rating {
    static constexpr std::string_view KEY = "rating";

    std::string paidVersion;
    std::string paidReport;        // when it began
    std::int64_t paidSession = 0;  // the player's log-in then

    void fields(auto&& field) {
        field("paidVersion", paidVersion);
        field("paidReport", paidReport);
        field("paidSession", paidSession);
    }
};

// The client calls "3.8.0" and "3.8.5" one version.
std::string presentVersion(const Game& game) {
    const std::string version = game.configuration.chosen("latestVersion", NEWEST_VERSION).text();
    return version.substr(0, version.rfind('.'));
}

// The client credits what the reply names. Where that got lost, it sends the same report again; after another log-in
// the coins are in the balance that it has read.
Value takeRating(Game& game, Player& player, const HttpRequest& request) {
    const auto credit = [](std::int64_t coins) { return Value::object({{"addedCredits", coins}}); };
    const Value form = request.form();
    const std::int64_t stars = form["rating"].whole();
    const bool isGood = stars >= FROM_STARS && stars <= MAX_STARS;
    const bool hasFeedback = form["sent_feedback"].text() == "1" && !form["feedback_message"].text().empty();
    if (!isGood && !hasFeedback) return credit(0);

    const std::string version = presentVersion(game);
    const std::string report = form["flow_start_date"].text().substr(0, MAX_DATE);
    Rating& rating = player.record<Rating>();
    if (rating.paidVersion == version) {
        const bool isRepeated = !report.empty() && rating.paidReport == report && rating.paidSession == player.session;
        return credit(isRepeated ? economy::COINS_FOR_RATING : 0);
    }
    rating = {version, report, player.session};
    player.coins.add(economy::COINS_FOR_RATING);
    return credit(economy::COINS_FOR_RATING);
}

// The client reports each that is missing as an error. It only knows of the ratings on its own device.
void configureRating(Game& game, Player& player, Value& configuration) {
    configuration.set("hasPlayedPreviousVersion", false);  // there has been no other yet
    configuration.set("rateAppEnable", player.record<Rating>().paidVersion != presentVersion(game));
    configuration.set("rateAppSpinTriggers", Value::list({economy::SPINS_TO_RATING, economy::SPINS_TO_RATING}));
    configuration.set("rateAppCoins", economy::COINS_FOR_RATING);
    configuration.set("appStoreId", 0);     // no store has it,
    configuration.set("fbAppPageURL", "");  // and no network a page about it
}

}  // namespace

void addRating(Game& game) {
    game.pages.add("remote/rate.php", takeRating);
    game.configuration.add(configureRating);
}

}  // namespace server::features
