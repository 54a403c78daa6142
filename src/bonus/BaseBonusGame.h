#pragma once
#include "bonus/IBonusGame.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"
#include "bonus/ui/screens/start/BaseStartScreen.h"

namespace bonus {

// Leads through the screens of a bonus game, reports its progress and collects its win. A game sets its screens in
// setUp(); without a start screen it opens on its game screen. The screens live as long as the game, so a later one may
// read an earlier one.
class BaseBonusGame : public IBonusGame {
public:
    void loadResources(ResourceCacheRequest& assetsRequest, TextureGroup& bonusAllocator) override;
    bool isResourcesLoaded() const override { return _resources && _resources->isLoaded(); }
    void setId(int machineId) override { _id = machineId; }
    void setPendingBonus(bool pendingBonus) override { _pendingBonus = pendingBonus; }
    void init() override;
    void setResultObject(const Value& resultObject) override;  // turns the points of its pay table into coins
    std::shared_ptr<UIObject> getUI() const override { return _ui; }
    void start() override;
    void tick(double dt) override;
    void destroy() override;

    int getId() const { return _id; }
    std::int64_t getPayout() const { return _payout; }

protected:
    void setStartScreen(std::shared_ptr<BaseStartScreen> screen);
    void setGameScreen(std::shared_ptr<BaseGameScreen> screen);
    void setEndScreen(std::shared_ptr<BaseEndScreen> screen);

    virtual void gotoGameScreen();
    virtual void gotoEndScreen();
    virtual void setupBonusBg() {}  // what it adds to the root lies under all screens
    virtual void loadBaseResources(BonusResources&) {}

    const std::shared_ptr<UIBox> _ui = create<UIBox>(nullptr, "BonusGame");
    std::shared_ptr<BonusResources> _resources;
    std::shared_ptr<TextureGroup> _textureGroup;  // of the screens' texts

private:
    std::vector<BaseScreen*> screens() const;
    void enter(BaseScreen& screen);
    void leaveScreen();
    void startCompleteH();
    void progressH(std::int64_t progress);
    void gameCompleteH();
    void endH(Signal<>& signal);

    std::shared_ptr<BaseStartScreen> _startScreen;
    std::shared_ptr<BaseGameScreen> _gameScreen;
    std::shared_ptr<BaseEndScreen> _endScreen;
    BaseScreen* _stage = nullptr;  // none before the start and after the end
    int _id = 0;
    bool _pendingBonus = false;
    std::int64_t _payout = 0;
};

}  // namespace bonus
