#pragma once
#include "main/jackpots/models/Jackpot.h"
#include "main/theming/IThemeHelper.h"

namespace client::jackpots::views {

// What a machine's jackpot holds, beside a badge that moves. Its owner places it by a style row of his own.
class JackpotCounter : public UIBox {
public:
    JackpotCounter(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double coins);

    void setCoins(double coins) { _amount->setText(format(coins)); }
    void tick(double dt) { _badge->tick(dt); }

    static std::string format(double coins);  // to whole coins

protected:
    void setUp() override;

private:
    const std::shared_ptr<AtlasAnimation2d> _badge;
    const IThemeHelper::Text _word;
    const IThemeHelper::Text _amount;
};

}  // namespace client::jackpots::views

using client::jackpots::views::JackpotCounter;
