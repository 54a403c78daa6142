/*
 * Joins the jackpots in the model with the catalogue of machines, working on a copy so that
 * filtering and sorting leave the model's list alone.
 */
#include "main/jackpots/helpers/JackpotsHelpers.h"

#include "main/data/Record.h"

namespace client::jackpots::helpers {

Jackpots JackpotsHelpers::getPlayableJackpots() const {
    Jackpots playable = _model.jackpots();
    std::erase_if(playable, [this](const Jackpot& jackpot) {
        const auto machine = _machines.getPlayableMachineDataByMachineIdName(jackpot.machineId);
        return !machine || !machine->isVisibleInLobby();
    });
    return playable;
}

Jackpots JackpotsHelpers::getLatestPlayableJackpots(std::size_t count) const {
    Jackpots playable = getPlayableJackpots();
    // Stable, so jackpots with equal start dates keep the order they have in the model.
    std::ranges::stable_sort(playable, std::greater(), &Jackpot::startDate);
    // Without the size check, resize() would pad a short list with empty jackpots.
    if (playable.size() > count) playable.resize(count);
    return playable;
}

std::string JackpotsHelpers::getMachineId(const Value& number) const {
    const auto machine = _machines.getThemeDataById(data::toInt(number));
    return machine ? machine->getIdName() : "";
}

}  // namespace client::jackpots::helpers
