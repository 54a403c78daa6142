#pragma once
#include "Vocabulary.h"
#include "main/net/ServerManager.h"
#include "main/net/ServerRequestFactory.h"

namespace client::rewards {

// Asks the server to pay a once-off reward. The caller books the coins.
class RewardsService {
public:
    static constexpr const char* ENDPOINT = "remote/reward.php";

    RewardsService(net::ServerManager& server, net::ServerRequestFactory& requests)
        : _server(server), _requests(requests) {}

    Promise<Value> collectReward(int typeId, const std::string& reason) {
        const auto request = _requests.produce(ENDPOINT);
        request->addPostVar("reason", reason);
        request->addPostVar("type", typeId);
        return _server.executeRequest(request);
    }

private:
    net::ServerManager& _server;
    net::ServerRequestFactory& _requests;
};

}  // namespace client::rewards
