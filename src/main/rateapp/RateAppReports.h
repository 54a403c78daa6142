#pragma once
#include "main/net/ServerManager.h"
#include "main/rateapp/RateAppModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::rateapp {

// What the player has answered, on its way to the server. Each report is kept on the device until there is a reply, so
// its coins survive a restart and a lost connection.
class RateAppReports : public Object {
public:
    static constexpr const char* RATE_URL = "remote/rate.php";

    RateAppReports(const RateAppModel& model, ServerManager& server, zel::data::IPersistanceManager& store,
                   EventDispatcher& eventBus);

    void add(const Value& report);
    void sendNext();  // one at a time, the oldest first

private:
    void repliedH(const Value& reply);
    Value::List left() const;
    void keep(Value::List reports);

    const RateAppModel& _model;
    ServerManager& _server;
    zel::data::IPersistanceManager& _store;
    std::shared_ptr<ServerRequest> _request;
};

}  // namespace client::rateapp
