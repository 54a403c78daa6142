/*
 * Declares a tab whose views live from activate() to deactivate(), while the place the player had
 * reached lasts as long as the page object.
 */
#pragma once
#include "main/ui/components/subpages/SubpageHolder.h"
#include "main/ui/tabs/AbstractTabPageView.h"

namespace client::leaderboard::views {

// Explains the tournament, one page at a time.
class TabPageInfo : public ui::tabs::AbstractTabPageView {
public:
    TabPageInfo();

    void activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) override;
    void deactivate() override;

private:
    std::shared_ptr<ui::components::subpages::SubpageHolder> _holder;
    std::shared_ptr<TextureGroup> _subpageTextureGroup;
    // Not reset by deactivate(), so the next activate() opens the same subpage.
    int _lastShown = 0;
};

}  // namespace client::leaderboard::views
