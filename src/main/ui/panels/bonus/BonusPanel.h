#pragma once
#include "bonus/IBonusGame.h"
#include "main/ui/panels/BasePanel.h"

namespace client::ui::panels::bonus {

// Hosts a bonus game in the place of its machine. It is made hidden while the reels still turn, so that the result is
// there when the game's turn comes.
class BonusPanel : public BasePanel {
public:
    BonusPanel(std::shared_ptr<::bonus::IBonusGame> game, std::shared_ptr<MachineBase> machine,
               std::shared_ptr<ResourceCacheRequest> assetsRequest, bool pendingBonus);

    Signal<bool, std::int64_t> signalEnded;  // whether he wants to share, and the win; the listener ends the panel

    void requestResult(const Value& forcedBonusData);
    void loadBonus();  // it shows once the result is there as well
    const Value& getResultObject() const { return _result; }
    void tick(double dt);
    void resizeH();  // after its machine
    void destroy() override;

protected:
    void setUp() override;

private:
    void resultH(const Value& reply);
    void checkRequestLoad();
    void showLoading();
    void bonusResourcesLoadedH();
    std::shared_ptr<CoreTexture> findBackground() const;
    std::shared_ptr<UIBox> createBackground(double fit);
    void endH(bool share);

    const std::shared_ptr<MachineBase> _machine;
    const std::shared_ptr<ResourceCacheRequest> _assetsRequest;
    const bool _pendingBonus;
    const std::shared_ptr<UIBox> _backgroundBox = create<UIBox>();
    std::shared_ptr<TextureGroup> _generalTextureGroup;
    std::shared_ptr<TextureGroup> _bonusAllocator;
    std::shared_ptr<::bonus::IBonusGame> _bonus;  // none once it has ended

    double _scale = 1;
    Value _result;
    bool _hasResult = false;
    bool _loading = false;
    bool _initialised = false;
};

}  // namespace client::ui::panels::bonus
