#pragma once
#include "main/common/purchasing/IClientPayoutInterface.h"
#include "main/common/purchasing/IPurchaseable.h"
#include "main/data/Record.h"

namespace client::common::purchasing::managers {

// Prizes of a machine's collection that the store sells by the pack.
struct MysteryPPPricePointData : StockKeepingUnit {
    explicit MysteryPPPricePointData(const Value& record)
        : StockKeepingUnit(record, Priority::SECOND),
          machineId(data::toInt(record["machine_id"])),
          tier(data::toInt(record["tier"])),
          prizes(data::toInt(record["prizes"])) {}

    const int machineId;
    const int tier;  // of the collection
    const int prizes;
};

using MysteryPack = std::shared_ptr<const MysteryPPPricePointData>;

class MysteryPrizePackManager : public IPurchaseable {
public:
    void reset(const Value& vars);  // the start-up configuration

    MysteryPack getMPPIAppPP(int machineId, int tier, int prizes) const;  // or null
    std::vector<MysteryPack> getMPPIAppPPForMachine(int machineId, int tier) const;
    // The pack whose price is shown, whichever machine's is then bought.
    MysteryPack loadDfltMPPPricePointData(int tier, int prizes) const;
    Skus getInAppPurchasePricePoints() const override { return {_packs.begin(), _packs.end()}; }

private:
    std::vector<MysteryPack> _packs;
};

class MysteryPrizePackPayout : public IClientPayoutInterface {
public:
    std::string_view getType() const override { return "addedPrizes"; }
    void doPayout(const Value& reply) override;
    void handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) override;
};

}  // namespace client::common::purchasing::managers

using client::common::purchasing::managers::MysteryPrizePackManager;
