/*
 * Turns each pick, and the end of the gamble, into a request and hands back the promise of its
 * answer. It keeps no record of the gamble: the machine id is read anew for each request, and
 * everything else comes from the caller.
 */
#pragma once
#include "Vocabulary.h"
#include "main/common/machines/MachinesModel.h"
#include "main/doubleyourwin/helpers/ClientServerCardIdConverter.h"
#include "main/doubleyourwin/models/CardPickTypes.h"
#include "main/net/GameRequestManager.h"

namespace client::doubleyourwin::services {

// Tells the server of each pick, which it settles at once, and of the gamble's end.
class DoubleYourWinService {
public:
    static constexpr const char* CARD_PICKED_ENDPOINT = "doubleYourWinCardPicked";
    static constexpr const char* CLOSE_DOUBLE_YOUR_WIN_ENDPOINT = "closeDoubleYourWin";

    DoubleYourWinService(GameRequestManager& requests, const MachinesModel& machines)
        : _requests(requests), _machines(machines) {}

    // The stake isn't part of the request, only the card, in the server's own id, and the
    // multiplier of the pick.
    Promise<Value> cardPicked(models::Card card, const models::CardPickVO& pick) {
        return _requests.sendEach(CARD_PICKED_ENDPOINT,
                                  {{"sm", _machines.getCurrentMachineId()},
                                   {"cardId", helpers::ClientServerCardIdConverter::getServerId(card)},
                                   {"gamble", pick.multiplier}});
    }

    Promise<Value> closeDoubleYourWin(std::int64_t collectAmount) {
        return _requests.send(CLOSE_DOUBLE_YOUR_WIN_ENDPOINT,
                              {{"sm", _machines.getCurrentMachineId()}, {"collectAmount", collectAmount}});
    }

private:
    // Both are references, not owned, so they must outlive the service.
    GameRequestManager& _requests;
    const MachinesModel& _machines;
};

}  // namespace client::doubleyourwin::services
