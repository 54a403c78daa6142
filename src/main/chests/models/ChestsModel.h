#pragma once
#include <array>

#include "main/chests/vos/ChestSlotVO.h"

namespace client::chests::models {

// The tray of prize boxes. It lives as long as the program; each log-in fills it anew.
struct ChestsModel {
    static constexpr int SLOTS = 4;

    ChestSlotVO* getSlotVOById(int slotId) {
        return slotId >= 0 && slotId < SLOTS ? &chestSlots[static_cast<std::size_t>(slotId)] : nullptr;
    }
    void putAwardedChest() { chestSlots[static_cast<std::size_t>(awardedChestSlotVO->slotId)] = *awardedChestSlotVO; }
    // Also at a restart, which ends its way: the next log-in finds it in the tray.
    void reset() {
        isAwardedChestPending = isAwardedChestInProgress = false;
        awardedChestSlotVO.reset();
    }

    std::array<ChestSlotVO, SLOTS> chestSlots{{{.slotId = 0}, {.slotId = 1}, {.slotId = 2}, {.slotId = 3}}};
    int bakingSlotInProgress = -1;  // the slot whose box unlocks
    bool isTrayFull = false;
    bool isTrayOpen = false;  // shown

    // The next box, and the one that a spin has brought, until it is in the tray
    std::string nextBoxAwardedType;     // empty: unknown
    std::string spinCounterString;      // "2/3"
    bool isFSInProgress = false;        // free spins, which bring it no nearer
    bool isSpinCounterEnabled = false;  // a given name, which nobody reads
    std::optional<ChestSlotVO> awardedChestSlotVO;
    bool isAwardedChestPending = false;     // it waits to be announced, and its place looks empty
    bool isAwardedChestInProgress = false;  // it flies to the tray

    // What the HUD's button tells
    bool notificationOpenActive = false;   // a box is ready
    bool notificationStartActive = false;  // an unlock can start
};

}  // namespace client::chests::models

using client::chests::models::ChestsModel;
