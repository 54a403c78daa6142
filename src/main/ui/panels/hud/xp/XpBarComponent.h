#pragma once
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/ui/panels/hud/xp/BlueBar.h"
#include "main/ui/panels/hud/xp/RedBar.h"
#include "main/ui/panels/tip/mousetip/MouseTipItem.h"
#include "zel/data/RangeNumber.h"

namespace client::ui::panels::hud::xp {

// An upright experience bar under a star with the level, for the slot of the persistent HUD: blue, or red while double
// experience runs. Like the balance panel it writes the experience back, so only one of the two may follow that.
class XpBarComponent : public UIBox {
public:
    XpBarComponent(std::shared_ptr<TextureGroup> textureGroup, MultiXpManager& booster);

    void tick(double dt);
    void setXPScaleFactor(double value);
    double getXPScaleFactor() const { return _xpScaleFactor; }
    double getInternalOffset() const { return 15 - 21 * _xpScaleFactor; }
    void setStateAnim(bool toRed);
    void doubleButtonClickedH();  // sells double experience

protected:
    void setUp() override;

private:
    std::array<XpBarSkin*, 2> skins() const { return {_blueBar.get(), _redBar.get()}; }
    void createToolTip();
    void touchH(const SwipeEvent& event);
    void xpH();
    void fillNextSegment();
    void tickFill(double dt);
    void settle();
    void showXp(double xp);
    void showLevel();
    void tickSkinSwitch(double dt);
    void showSkin(bool red);
    void tickBoosterTime(double dt);

    MultiXpManager& _booster;
    const std::shared_ptr<zel::data::RangeNumber> _xp;
    int _level;
    double _levelXpMax;
    double _displayXp = 0;
    double _rolledXp = 0;  // of the levels rolled over, which the player's value holds until the write-back
    std::optional<GameTween> _fillTween;

    const std::shared_ptr<BlueBar> _blueBar;
    const std::shared_ptr<RedBar> _redBar;
    const std::shared_ptr<UIBox> _scaledBox = create<UIBox>();
    std::shared_ptr<AtlasAnimation2d> _fireExplodeAtlas;
    std::optional<GameTween> _barAlphaTween;
    double _xpScaleFactor = 1;
    TickDelay _blink{0};
    bool _collon = true;

    std::shared_ptr<tip::mousetip::MouseTipItem> _xpToolTip;
    Signal<> _signalActivateBubble;
    std::shared_ptr<SoundItem> _levelupDingSfx;
    std::shared_ptr<SoundItem> _riseSfx;
};

}  // namespace client::ui::panels::hud::xp
