#pragma once
#include "Vocabulary.h"
#include "main/data/CanGiftActiveBoolean.h"
#include "main/data/CollectionUserMachineProgress.h"

namespace client::data {

// The player's prize collections of all machines. Every log-in makes them anew from the server's record.
class CollectionUserProgress : public Object {
public:
    CollectionUserProgress(const CollectionData& collections, const MachinesModel& machines)
        : _collections(collections), _machines(machines) {}

    void initData(const Value& userProgress);  // after the tiers and the catalogue
    std::shared_ptr<CollectionUserMachineProgress> getMachineProgress(int machineId) const;  // null: no such machine

    // A prize is registered when it is won, and counted when the screen shows it arrive. Who has paid for a surplus
    // prize himself awards it without coins.
    void registerPendingPrize(int machineId, int symbolId) { _pendingPrizes.push_back({machineId, symbolId}); }
    bool hasPendingPrize(int machineId, int symbolId) const;
    void awardPendingPrize(int machineId, int symbolId, bool awardCoins = true);
    void awardAllPendingPrizes();  // when a machine's screen ends

    // Asking friends for prizes
    const std::shared_ptr<CanGiftActiveBoolean>& getCanGift() const { return _canGift; }
    bool isAskFriendsEnabled() const;
    Milliseconds getTimeTillAskFriendsEnabled() const { return _canGift->waitTimeRemaining(); }

private:
    struct PrizeData {
        int machineId;
        int symbolId;
        bool operator==(const PrizeData&) const = default;
    };

    void addPrize(PrizeData prize, bool awardCoins) const;
    void setCompleteH() const;

    const CollectionData& _collections;
    const MachinesModel& _machines;
    std::map<int, std::shared_ptr<CollectionUserMachineProgress>> _machineProgressById;
    std::vector<PrizeData> _pendingPrizes;
    std::shared_ptr<CanGiftActiveBoolean> _canGift = std::make_shared<CanGiftActiveBoolean>(true);
};

}  // namespace client::data
