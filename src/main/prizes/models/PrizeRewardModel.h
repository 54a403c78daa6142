#pragma once
#include "main/data/CollectionUserSymbolProgress.h"
#include "main/prizes/models/PrizeRewardVO.h"

namespace client::prizes {

// The set whose reward is being collected. There is one at a time.
struct PrizeRewardModel {
    std::shared_ptr<data::CollectionUserSymbolProgress> collectionUserSymbolProgress;
    PrizeReward prizeRewardVO;  // until it is paid out

    std::string prizeSunsetDialogContents;    // tells of the end of the collections; empty: it has not been set
    bool sunSetDialogShownInSession = false;  // since the program started
};

}  // namespace client::prizes
