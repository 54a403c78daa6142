#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::shop::views::balancebar {

// One of the player's balances. It counts up as it grows, and its icon jumps at every change.
class BalanceField : public UIBox {
public:
    struct Look {
        const char* icon;
        std::string_view iconId;
        std::string_view boxId;
        std::string_view textId;
    };

    BalanceField(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                 std::shared_ptr<ActiveNumber> balance, const Look& look);

    void tick(double dt);
    Point iconPlace() const;  // on the screen

protected:
    void setUp() override;

private:
    void balanceH();
    void show(double amount);

    const std::shared_ptr<ActiveNumber> _balance;
    const std::shared_ptr<UIBox> _icon;
    const IThemeHelper::Text _text;
    std::optional<GameTween> _count;
    std::optional<GameTween> _pulse;
    double _shown = UNSET;
};

}  // namespace client::shop::views::balancebar
