// Videos that pay coins. The client reports each until it is confirmed, and anything but "ok" would restart it at every
// start; so whatever doesn't count is confirmed too, and brings nothing.
#include "server/features/Videos.h"

#include <chrono>

#include "server/Economy.h"
#include "server/features/Features.h"
#include "server/features/Language.h"

namespace server::features {

namespace {

constexpr const char* PROVIDER = "fyberVideo";
constexpr int REWARD_TYPE = 164;
constexpr std::int64_t KEPT_DAYS = 15;  // The client reports a video for two weeks.
constexpr std::size_t MAX_TRANSACTION = 100;
constexpr std::size_t MAX_ACKNOWLEDGED = 20;  // at a time

struct Videos {
    static constexpr std::string_view KEY = "videos";

    std::map<std::string, std::int64_t> paid;  // the day, by the transaction
    std::set<std::string> waiting;             // those of which the player has not been told

    void fields(auto&& field) {
        field("paid", paid);
        field("waiting", waiting);
    }
    std::int64_t paidOn(std::int64_t day) const {
        return std::ranges::count_if(paid, [&](const auto& video) { return video.second == day; });
    }
};

std::int64_t videoDay(const Game& game) {
    return (game.clock.now() - economy::VIDEO_DAY_BEGINS) / Clock::DAY;
}

Value completeVideo(Game& game, Player& player, const HttpRequest& request) {
    const Value confirmed = Value::object({{"status", "ok"}});
    const std::string id = request.variable("trans_id");
    if (!game.surprises.contains(Surprise::BARGAINS) || request.variable("type") != "coins" || id.empty() ||
        id.size() > MAX_TRANSACTION) {
        return confirmed;
    }
    if (!countVideo(game, player, id)) return confirmed;
    player.record<Videos>().waiting.insert(id);
    player.coins.add(economy::COINS_FOR_A_VIDEO);
    return confirmed;
}

std::string dateOf(std::int64_t day, const Language& language) {
    const std::chrono::year_month_day date{std::chrono::sys_days(std::chrono::days(day))};
    const std::string inMonth = std::to_string(unsigned(date.day()));
    const std::string month = std::to_string(unsigned(date.month()));
    return (language.isFrench() ? inMonth + "/" + month : month + "/" + inMonth) + "/" +
           std::to_string(int(date.year()));
}

Value listWaiting(Player& player) {
    const Videos& videos = player.record<Videos>();
    const Language& language = player.record<Language>();
    Value rewards = Value::list();
    for (const std::string& id : videos.waiting) {
        rewards.push(Value::object({{"date", dateOf(videos.paid.at(id), language)},
                                    {"type_id", REWARD_TYPE},
                                    {"desc", language.choose("Video reward", "Récompense vidéo")},
                                    {"val", economy::COINS_FOR_A_VIDEO},
                                    {"transId", id}}));
    }
    return rewards;
}

// Also those that the server doesn't list, so that the client forgets them. It tells again what isn't given back; the
// reply is stored, so it has only what may be an id, and of them a few.
Value acknowledge(Game&, Player& player, const Value& message) {
    const Value ids = message["transIds"];
    Value acknowledged = Value::list();
    for (const Value& told : ids.items()) {
        const std::string id = told.toText();
        if (id.size() > MAX_TRANSACTION || acknowledged.size() == MAX_ACKNOWLEDGED) continue;
        player.record<Videos>().waiting.erase(id);
        acknowledged.push(id);
    }
    return Value::object({{"transIds", acknowledged}, {"pendingTrans", listWaiting(player)}});
}

void configureVideos(Game& game, Player& player, Value& configuration) {
    if (!game.surprises.contains(Surprise::BARGAINS)) return;
    const Value limits = Value::object({{"maxPerSession", economy::VIDEOS_A_DAY},
                                        {"maxPerSequence", economy::VIDEOS_IN_A_ROW},
                                        {"timeInterval", economy::VIDEO_PAUSE_MINUTES * 60 * 1000}});
    const Videos& videos = player.record<Videos>();
    Value paid = Value::list();  // He may still report some of them: no answer has reached him.
    for (const auto& [id, day] : videos.paid) paid.push(id);
    const Value settings =
        Value::object({{"highXpSettings", limits}, {"lowCoinSettings", limits}, {"elseSettings", limits}});
    configuration.set("rewardedVideoSettings", Value::object({{"highXpThreshold", 0},
                                                              {"lowCoinThreshold", 0},
                                                              {"payerSettings", settings},
                                                              {"nonpayerSettings", settings},
                                                              {"paidToday", videos.paidOn(videoDay(game))},
                                                              {"paid", paid}}));
    configuration.set("videoOfferProvider", PROVIDER);
    configuration.set("offerProvider", PROVIDER);
    configuration.set("promote_videos_to_watch_again", 1);
    configuration.set("transToAck", listWaiting(player));
}

}  // namespace

bool countVideo(Game& game, Player& player, const std::string& id) {
    Videos& videos = player.record<Videos>();
    const std::int64_t today = videoDay(game);
    std::erase_if(videos.paid, [&](const auto& video) {
        return video.second < today - KEPT_DAYS && !videos.waiting.contains(video.first);
    });
    return videos.paidOn(today) < economy::VIDEOS_A_DAY && videos.paid.emplace(id, today).second;
}

void addVideos(Game& game) {
    game.pages.add("remote/clientFyberCompletion.php", completeVideo);
    game.messages.add("ackTrans", acknowledge);
    game.configuration.add(configureVideos);
    game.userData.add([](Game& all, Player&, Value& udata) {
        if (all.surprises.contains(Surprise::BARGAINS)) udata.set("rvc", economy::COINS_FOR_A_VIDEO);
    });
}

}  // namespace server::features
