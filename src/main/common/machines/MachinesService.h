/*
 * Sends the request that unlocks a machine over the game's channel, and returns the promise of the
 * server's reply.
 */
#pragma once
#include "Vocabulary.h"
#include "main/net/GameRequestFactory.h"
#include "main/net/GameRequestManager.h"

namespace client::common::machines {

// Asks the server to unlock a machine.
class MachinesService {
public:
    static constexpr const char* ENDPOINT = "unlockMachine";

    MachinesService(net::GameRequestManager& channel, net::GameRequestFactory& requests)
        : _channel(channel), _requests(requests) {}

    // The catalogue's entry isn't touched here, so acting on the reply is up to the caller.
    Promise<Value> unlockMachine(int machineId) {
        return _channel.executeRequest(_requests.produceRequest(Value::object({{"m", ENDPOINT}, {"id", machineId}})));
    }

private:
    net::GameRequestManager& _channel;
    net::GameRequestFactory& _requests;
};

}  // namespace client::common::machines
