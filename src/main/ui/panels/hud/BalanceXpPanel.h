#pragma once
#include "Vocabulary.h"
#include "main/theming/texts/IThemeTextFactory.h"
#include "zel/data/RangeNumber.h"

namespace client::ui::panels::tip::mousetip {
class MouseTipItem;
}

namespace client::ui::panels::hud {

// The balance, the level and the experience bar at the right of every bottom bar. The balance counts up; where
// experience is followed, the bar fills and rolls over, and what is left within the new level goes back to the player.
class BalanceXpPanel : public UIBox {
public:
    BalanceXpPanel(std::shared_ptr<TextureGroup> textureGroup, const IThemeTextFactory& textFactory,
                   bool enableXpHandler);

    void tick(double dt);
    void xptick(double dt);  // the experience alone
    void reset();            // shows level and experience as the player has them now
    // For a HUD that is left: ends the fill at once and in silence, and follows the experience no longer.
    void finishXp();

    const std::shared_ptr<UIBox>& getCoinIcon() const { return _coinsIconBox; }
    Point getCoinIconPoint() const { return _coinsIconBox->getGlobalPosition(); }

protected:
    void setUp() override;

private:
    IThemeTextFactory::Text createText(std::string_view id) const;
    void createToolTip();
    void coinsH();
    void showCoins(double coins);
    void xpH();
    void startFill();
    void rollOver();
    void settle();
    void showXp(UIQuad& bar, double xp) const;
    void updateToolTip();
    void touchH(const SwipeEvent& event);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeTextFactory& _textFactory;
    const bool _enableXpHandler;

    std::shared_ptr<ActiveNumber> _coins;
    std::optional<GameTween> _coinsFillTween;
    double _shownCoins = UNSET;

    std::shared_ptr<zel::data::RangeNumber> _xp;
    int _level = 0;
    double _levelXpRequired = 0;
    double _oldXp = 0;      // settled, within the level shown
    double _newXp = 0;      // where the running fill ends
    double _pendingXp = 0;  // from the start of the level shown
    double _rolledXp = 0;   // of the levels rolled over, which the player's value holds until the write-back
    bool _isWritingBack = false;
    std::optional<GameTween> _xpFillTween;

    IThemeTextFactory::Text _coinsText;
    IThemeTextFactory::Text _xpLevelText;
    std::shared_ptr<UIBox> _coinsIconBox;
    std::shared_ptr<UIQuad> _xpQuad;
    std::shared_ptr<UIQuad> _ghostXpQuad;
    std::shared_ptr<SoundItem> _levelupDingSfx;

    std::shared_ptr<tip::mousetip::MouseTipItem> _xpToolTip;
    bool _toolTipVisible = false;  // when the finger came down, and not only since the click before
    Milliseconds _toolTipOpenedAt = 0ms;
    Signal<> _signalActivateBubble;
    Signal<> _signalDeactivateBubble;
};

}  // namespace client::ui::panels::hud

using client::ui::panels::hud::BalanceXpPanel;
