#pragma once
#include "main/jackpots/models/Jackpot.h"

namespace client::ui::panels::machine::hud::betselector {

// One bet of the grid: its amount, the level that it waits for, and a frame while it is the machine's bet.
class PopoutItem : public BaseButton {
public:
    static constexpr double WIDTH = 130;
    static constexpr double HEIGHT = 50;

    struct Bet {
        int index;  // among the machine's options
        std::int64_t value;
        std::optional<int> missingLevel;
    };

    PopoutItem(const Bet& bet, const std::shared_ptr<TextureGroup>& textureGroup, const std::optional<Jackpot>& jackpot)
        : PopoutItem(create<UIBox>(nullptr, "Bet_" + std::to_string(bet.value)), bet, textureGroup, jackpot) {}

    const Bet& bet() const { return _bet; }
    const std::shared_ptr<UIBox>& getUI() const { return _ui; }
    void setItemActive(bool active);
    void setSelected(bool selected) { _frame->setVisible(selected); }

protected:
    void setUp() override;

private:
    struct Look;

    PopoutItem(std::shared_ptr<UIBox> ui, const Bet& bet, const std::shared_ptr<TextureGroup>& textureGroup,
               const std::optional<Jackpot>& jackpot);

    static const Look& lookOf(std::int64_t value, const std::optional<Jackpot>& jackpot);

    const Bet _bet;
    const Look& _look;
    const std::shared_ptr<UIBox> _ui;
    const std::shared_ptr<UIQuad> _frame;
    const std::shared_ptr<IText> _amount;
};

}  // namespace client::ui::panels::machine::hud::betselector
