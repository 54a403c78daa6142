#pragma once
#include <deque>

#include "main/jackpots/views/JackpotWinnerNotificationView.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::jackpots::views {

// In the corner of every screen: the winners of jackpots, one after another. It takes no touches. While a machine's
// meter is explained in that corner, they wait.
class JackpotWinnerNotificationsContainer : public zel::layout::MediatedUIBox {
public:
    JackpotWinnerNotificationsContainer(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    void jackpotWon(const JackpotWinner& winner) {
        Log::debug(this, "Opening new jackpot won");
        _waiting.push_back(winner);
    }
    void tick(double dt);

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::deque<JackpotWinner> _waiting;
    std::shared_ptr<JackpotWinnerNotificationView> _shown;
};

}  // namespace client::jackpots::views

using client::jackpots::views::JackpotWinnerNotificationsContainer;
