#pragma once
#include "main/common/purchasing/IClientPayoutInterface.h"
#include "main/common/purchasing/IPurchaseable.h"
#include "main/data/Record.h"
#include "platform/Loop.h"

namespace client::common::purchasing::managers {

// Minutes of double experience that the store sells.
struct MultiXpPricePointData : StockKeepingUnit {
    explicit MultiXpPricePointData(const Value& record)
        : StockKeepingUnit(record, Priority::SECOND), xpMins(data::toInt(record["xp_mins"])) {}

    bool isRoundedHours() const { return xpMins % 60 == 0; }

    const int xpMins;
};

using MultiXpPack = std::shared_ptr<const MultiXpPricePointData>;

// Double experience: a time in which every bet brings twice as much. The server grants it and keeps its clock. This one
// counts along, and has the server's held while free spins or a bonus game run. How much such a pause has kept, the
// server tells as it ends: who only sat before his free spins has lost the time. It lives for one log-in.
class MultiXpManager : public Object, public IPurchaseable {
public:
    // Seconds that are no number were not told: then those count that this device remembers.
    MultiXpManager(const Value& pricePoints, double secondsLeft);

    Signal<> signalMultiXpIncreased;  // it runs, or runs longer
    Signal<> signalMultiXpExpired;

    bool isMultiXpActive() const { return _end || isPaused(); }
    bool isPaused() const { return _held > 0ms; }
    double getSecondsRemaining() const;

    void sendActivateDXpMessage();  // starts all that was won or bought, and ends a pause
    void pause();
    void restart();   // ends a pause, if there is one
    void spinPaid();  // with which the server ends any pause by itself

    MultiXpPack getFirstPack() const { return _packs.empty() ? nullptr : _packs.front(); }
    Skus getInAppPurchasePricePoints() const override { return {_packs.begin(), _packs.end()}; }

private:
    void startedH(const Value& reply);
    void stoppedH();
    void run(Milliseconds time);

    const std::shared_ptr<CookieData> _stored;  // when it ends, by the device's clock
    std::vector<MultiXpPack> _packs;
    std::optional<Milliseconds> _end;  // by the program's clock, while it runs
    Milliseconds _held = 0ms;          // that a pause keeps
    platform::Timer _expiry;

    // The server answers in turn, so a start may be sent behind a stop, and the other way round.
    int _starts = 0;  // that are under way
    int _stops = 0;   // that were ever sent
    int _stop = 0;    // the last of them, until its reply comes, or a start or a paid spin is sent behind it
};

class MultiXpPurchasePayout : public IClientPayoutInterface {
public:
    std::string_view getType() const override { return "addedXPMins"; }
    void doPayout(const Value& reply) override;
    void handleDelayedPayout(const Value& reply, Milliseconds /*transactionTimeMs*/) override { doPayout(reply); }
};

}  // namespace client::common::purchasing::managers

using client::common::purchasing::managers::MultiXpManager;
