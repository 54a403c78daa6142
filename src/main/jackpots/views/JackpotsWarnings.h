#pragma once
#include "main/jackpots/models/Jackpot.h"

namespace client::jackpots::views {

// A speech bubble over the bet: whether it plays for the jackpot, and if not, which one does. It goes with the next
// spin.
class JackpotsWarnings : public UIBox {
public:
    explicit JackpotsWarnings(std::shared_ptr<TextureGroup> textureGroup);

    // Says nothing where no bet of the machine is high enough.
    void showWarning(const Jackpot& jackpot, const std::vector<std::int64_t>& bets, std::int64_t currentBet);
    void hideWarning();
    void spinStarted();
    void tick(double dt);

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::optional<GameTween> _fade;
};

}  // namespace client::jackpots::views

using client::jackpots::views::JackpotsWarnings;
