/*
 * Registers one console command and one button for each row of a table of changes, for the balance
 * the constructor is given. A press computes the new amount, sets it on the local player data,
 * then sends that same amount to the server.
 */
#include "debug/groups/BalanceGroup.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/data/UserData.h"
#include "main/net/GameRequestManager.h"

namespace debug::groups {

namespace {

struct BalanceChange {
    const char* label;
    const char* command;
    bool isRelative;
    std::int64_t amount;
};

constexpr BalanceChange BALANCE_CHANGES[] = {
    {"0", "zero", false, 0},        {"+10", "ten", true, 10},          {"+1000", "plus", true, 1000},
    {"-1000", "subt", true, -1000}, {"999999", "high", false, 999999},
};

void apply(const BalanceChange& change, ActiveNumber& balance, const char* key) {
    const std::int64_t from = change.isRelative ? base::number::toInt64(balance.get()) : 0;
    // From 300, +1000 gives 1300, while -1000 gives -700 and is raised to 0, so no balance goes
    // below zero.
    const std::int64_t wanted = std::max<std::int64_t>(0, from + change.amount);
    balance.set(static_cast<double>(wanted));
    Core::gameRequestManager->sendEach("updateUser", {{"newVals", Value::object({{key, wanted}})}});
}

}  // namespace

BalanceGroup::BalanceGroup(Balance balance, const std::string& word, const char* key) {
    for (const BalanceChange& change : BALANCE_CHANGES) {
        // The table is static, so the reference to its row outlives this constructor.
        Console::addCommand(change.command, [&change, balance, key](auto) {
            if (Core::app->isPreloaded()) apply(change, *(Core::userData->getPlayerData().*balance)(), key);
        });
        button({0, getHeight(), 4}, change.label + (" " + word), change.command + std::string("()"));
    }
}

}  // namespace debug::groups
