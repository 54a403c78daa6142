#pragma once
#include "main/ui/panels/lobby/machineselector/ILobbyView.h"
#include "main/ui/panels/lobby/machineselector/navigation/HorizontalButtons.h"
#include "main/ui/panels/lobby/machineselector/navigation/INavigator.h"
#include "main/ui/panels/lobby/machineselector/navigation/PageSelectionButtons.h"

namespace client::ui::panels::lobby::machineselector::navigation {

// Turns the lobby's pages: by a drag, a flick, the arrows or the numbers. It lies over the tiles and lets their taps
// through. Every slide ends with the pages refilled around the new one, and the position back at 1.
class HorizontalNavigator : public UIBox, public INavigator {
public:
    HorizontalNavigator(ILobbyView& lobbyView, const IThemeHelper& theme,
                        const std::shared_ptr<TextureGroup>& textureGroup);

    void start();  // whenever the view has new tiles; the page stays as far as it can
    void tick(double dt);
    void resize(double width);

    int getPage() const override { return _currentPage; }
    void switchPage(int pageNumber);

protected:
    void setUp() override;

private:
    void arrowH(int direction);
    void touchH(const SwipeEvent& event);
    void dragH(const SwipeEvent& event);
    void flickH(const SwipeEvent& event);
    bool turnPage(int direction, double speed);  // false at either end
    void doScroll(double position, double speed);
    void setScrollTween(std::optional<GameTween> tween);
    void redraw();
    void updateButtons();

    ILobbyView& _lobbyView;
    const std::shared_ptr<UIBox> _touchArea = create<UIBox>();
    const std::shared_ptr<HorizontalButtons> _navigatorButtons;
    const std::shared_ptr<PageSelectionButtons> _pageSwitchButtons;
    std::optional<GameTween> _scrollTween;  // touches and arrows do nothing while it runs
    int _currentPage = 1;
    int _numberOfPages = 0;
    bool _swiping = false;
    bool _movedThisFrame = false;
};

}  // namespace client::ui::panels::lobby::machineselector::navigation
