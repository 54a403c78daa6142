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
    // For a game that brings its own ways; ours take these from Core.
    virtual void setSoundEngine(SFXEngine& /*sfxEngine*/, MusicEngine& /*musicEngine*/) {}
    virtual void setGameRequestManager(GameRequestManager& /*manager*/) {}
    virtual void setCoins(const std::shared_ptr<ActiveNumber>& /*coins*/) {}
    virtual void setLocalString(XMLLocalString& /*localString*/) {}
    virtual void setLocale(const std::string& /*locale*/) {}
    virtual void init() = 0;
    virtual void setResultObject(const Value& resultObject) = 0;
    virtual std::shared_ptr<UIObject> getUI() const = 0;
    virtual void start() = 0;
    virtual void tick(double dt) = 0;
    virtual void destroy() = 0;  // at any point, and also once it has ended

    virtual std::string getBuildString() const { return {}; }
    virtual int getVersion() const { return 0; }
    virtual std::vector<std::shared_ptr<const zel::font::BasicFontItem>> getFontList() const { return {}; }
};

}  // namespace bonus
