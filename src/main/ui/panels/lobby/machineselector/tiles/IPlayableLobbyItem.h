#pragma once
#include "main/data/PlayableMachineThemeData.h"
#include "main/jackpots/models/Jackpot.h"
#include "main/ui/panels/lobby/machineselector/tiles/ILobbyItem.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// The tile of a machine. It tells of a click only when that machine may open.
class IPlayableLobbyItem : public ILobbyItem {
public:
    virtual const std::shared_ptr<PlayableMachineThemeData>& getThemeData() const = 0;
    const std::string& getMachineId() const { return getThemeData()->getIdName(); }

    virtual void triggerBurst() = 0;  // a prize of its machine has landed on it
    virtual void unlock() = 0;
    virtual void setNextUnlockLevel(double level) = 0;
    virtual void setArrowVisible(bool visible) = 0;

    virtual void jackpotActivated(const Jackpot& jackpot) = 0;
    virtual void jackpotUpdated(const Jackpot& jackpot) = 0;
    virtual void jackpotDeactivated() = 0;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
