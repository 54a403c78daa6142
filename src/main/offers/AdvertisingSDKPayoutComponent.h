#pragma once
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/time/TimeManager.h"
#include "main/net/ServerManager.h"
#include "main/offers/AdvertisingSDKPayoutTxn.h"

namespace client::offers {

// Has the server pay for the videos that were watched. Each is kept on the device until the server has confirmed it, so
// its reward survives a crash, a restart and a lost connection.
class AdvertisingSDKPayoutComponent : public Object {
public:
    AdvertisingSDKPayoutComponent(ServerManager& server, const common::bootvars::BootvarsModel& bootvars,
                                  const TimeManager& time, EventDispatcher& eventBus)
        : _server(server), _bootvars(bootvars), _time(time), _eventBus(eventBus) {}

    void init();  // at every log-in: takes up what is left of earlier ones

    // The videos of earlier log-ins that the server pays from now on. Those whose ids it gives as `paid` are counted.
    int countUnpaidVideos(const Value& paid) const;

    void addTxn(const std::string& type);
    // One at a time, the youngest first. False: there is none. With `callLatestBootvars` the player is then shown what
    // the server has paid.
    bool sendNextPendingTxn(bool callLatestBootvars = true);

private:
    void send(AdvertisingSDKPayoutTxn& txn, bool callLatestBootvars);
    void repliedH(const std::string& id, const Value& reply);
    static void restart();
    void save() const;

    ServerManager& _server;
    const common::bootvars::BootvarsModel& _bootvars;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
    std::vector<AdvertisingSDKPayoutTxn> _txns;
    int _sessionTransactionSeed = 0;
};

}  // namespace client::offers
