#pragma once
#include "debug/groups/ToolGroup.h"

namespace debug::groups {

// A rewarded video at once, whatever the player's limits, and what may go wrong with it.
class ProviderOfferGroup : public ToolGroup {
public:
    ProviderOfferGroup();
};

// Adverts between two games, without waiting for their moment.
class ProviderAdGroup : public ToolGroup {
protected:
    void setUp() override;

private:
    class DebugCrossPromoAdProvider;

    std::shared_ptr<DebugCrossPromoAdProvider> _advert;
};

}  // namespace debug::groups
