#pragma once
#include "debug/groups/ToolGroup.h"
#include "main/data/PlayerData.h"

namespace debug::groups {

// Sets one of the player's balances, here at once and on the server, which does so for staff only.
class BalanceGroup : public ToolGroup {
protected:
    using Balance = const std::shared_ptr<ActiveNumber>& (PlayerData::*)() const;

    BalanceGroup(Balance balance, const std::string& word, const char* key);
};

struct SetCoinsGroup : BalanceGroup {
    SetCoinsGroup() : BalanceGroup(&PlayerData::getCoins, "coins", "cr") {}
};

struct SetGemsGroup : BalanceGroup {
    SetGemsGroup() : BalanceGroup(&PlayerData::getGems, "chips", "gems") {}
};

struct SetKeysGroup : BalanceGroup {
    SetKeysGroup() : BalanceGroup(&PlayerData::keysCollected, "keys", "kc") {}
};

}  // namespace debug::groups
