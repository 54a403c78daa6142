#pragma once
#include "Vocabulary.h"
#include "main/common/purchasing/ItemBuyerPayoutTxn.h"

namespace client::common::bootvars {

// Made-up data in the place of the server's and the social network's, for a build whose DevConfig::id names it. What
// ships has no id: there everything passes as it came.
struct Spoof {
    using Txns = std::vector<purchasing::Txn>;

    static inline std::int32_t endVipDate = 0;  // a given name, which nobody reads

    static void overrideBootVars(Value vars);  // in place
    static void overrideLatestBootVars(const Value& /*vars*/) {}
    static void addSpoofRequests() {}  // to an inbox that takes none of the server's

    static Txns addSpoofDelayTransaction(Txns txns) { return txns; }
    static CookieData& addSpoofFailedTranactions(CookieData& attempts) { return attempts; }

    static std::string getFbAccessToken() { return {}; }
    static Value getFbGraphResponse(std::string_view path, const Value& parameters = {});

    static void setSpoofSpinTest(Value spin, int testCount);  // into what the spin request sends
    static void setSpoofSpinTestServerResult(GameRequest& /*spin*/, int /*testCount*/) {}
    static Value processUsersInfoData(const Value& data);
    static double getMysterPrizeTransactionAmount() { return 0; }

private:
    static void appendObject(Value target, const Value& source);
};

}  // namespace client::common::bootvars

using client::common::bootvars::Spoof;
