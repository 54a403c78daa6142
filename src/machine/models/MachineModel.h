#pragma once
#include "machine/Forward.h"

namespace machine::models {

struct MachineStateTypes {
    static constexpr const char* STATE_SALE = "MachineStateTypes_SALE";
};

// The state of the open machine: its mode, its bets, and what kind of spin is under way.
class MachineModel {
public:
    // Configurations name the modes, so they are texts.
    static constexpr std::string_view MODE_DEFAULT = "MachineModel_default";
    static constexpr std::string_view MODE_FREESPINS = "MachineModel_freespins";

    struct Bet {
        std::int64_t total = 0;
        int level = 0;  // from which it may be played
    };

    explicit MachineModel(EventDispatcher& eventBus) : _eventBus(eventBus) {}

    std::string_view mode() const { return _mode; }  // empty until it is first set
    void setMode(std::string_view mode);             // one of the two; the change is announced before it is made
    const std::map<std::string, bool>& states() const { return _states; }
    void activateState(const std::string& stateType) { _states[stateType] = true; }
    void reset();  // announces nothing

    std::int64_t getCurrentTotalBet() const { return bets.empty() ? 0 : bets[betIndex].total; }
    std::int64_t getMaxBet() const;  // whatever the level
    int getMaxLines() const { return linesCount; }

    std::vector<Bet> bets;  // ascending
    int betIndex = 0;
    int linesCount = -1;

    bool wasFreeSpin = false;  // the current spin
    bool giftFreeSpinActive = false;
    std::int64_t turnFreeSpinPayout = 0;
    bool stopUponSpinResult = false;  // the player asked to stop before the reply
    bool destroyed = false;

private:
    EventDispatcher& _eventBus;
    std::string_view _mode;
    std::map<std::string, bool> _states;
};

}  // namespace machine::models
