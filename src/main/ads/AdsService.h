#pragma once
#include "main/ads/AdsModel.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/data/UserManager.h"
#include "main/net/ServerManager.h"

namespace client::ads {

// The maker's advert service: how often the player may see adverts, and those for the maker's other apps. Where the
// start-up configuration names no address there is none, and no advert either.
class AdsService : public Object {
public:
    AdsService(ServerManager& server, const common::bootvars::BootvarsModel& bootvars, const UserManager& users,
               const TimeManager& time)
        : _server(server), _bootvars(bootvars), _users(users), _time(time) {}

    bool isAvailable() const { return !_bootvars.vars()["xpromo_url"].text().empty(); }

    // Their replies' data; rejected with a reason, and never settled where no reply comes.
    Promise<Value> loadSettings() { return ask("get-settings", describePlayer()); }
    Promise<Value> getNextAd();

    // Of the advert with this id.
    void recordImpression(const std::string& requestId) { record("impression", requestId); }
    void recordAdClick(const std::string& requestId) { record("click", requestId); }

private:
    Promise<Value> ask(const std::string& page, Value fields);
    Value describePlayer() const;
    void record(const std::string& what, const std::string& requestId);

    ServerManager& _server;
    const common::bootvars::BootvarsModel& _bootvars;
    const UserManager& _users;
    const TimeManager& _time;
};

}  // namespace client::ads
