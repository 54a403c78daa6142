#pragma once
#include "machine/Forward.h"

namespace bonus {

// A bonus game, as the panel that hosts it drives it: in the order of these operations. The server's result settles
// all that it reveals and pays.
class IBonusGame : public Object {
public:
    Signal<> signalResourcesLoaded;
    Signal<> signalAllGamesComplete;  // either of these two ends the game, inside the signal
    Signal<> signalShare;
    Signal<std::int64_t> signalInBonusWin;  // a prize on the way, of the games that tell of theirs

    // The machine's package, and the bonus atlas from it; both outlive the game.
    virtual void loadResources(ResourceCacheRequest& assetsRequest, TextureGroup& bonusAllocator) = 0;
    virtual bool isResourcesLoaded() const = 0;
    virtual void setId(int machineId) = 0;
    virtual void setPendingBonus(bool pendingBonus) = 0;  // it was left unfinished in an earlier session
    virtual void init() = 0;
    virtual void setResultObject(const Value& resultObject) = 0;
    virtual std::shared_ptr<UIObject> getUI() const = 0;
    virtual void start() = 0;
    virtual void tick(double dt) = 0;
    virtual void destroy() = 0;  // at any point, and also once it has ended
};

}  // namespace bonus
