/*
 * Shows a row of page toggles, reports the chosen page and leaves the turning to its listener.
 */
#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/ui/button/CheckButton.h"

namespace client::ui::panels::lobby::machineselector::navigation {

// The row of numbered buttons below the tiles, one a page.
class PageSelectionButtons : public UIBox {
public:
    PageSelectionButtons(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : _theme(theme), _textureGroup(std::move(textureGroup)) {}

    void start(int numPages);
    // Pages count from 1; this only marks, without sending signalPageChosen.
    void updatePageSwitchButtons(int activePageNumber);
    void resize();

    // Carries the page, from 1, also when it is the one already shown.
    Signal<int> signalPageChosen;

protected:
    void setUp() override;

private:
    void addToggle(int page);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<UIHBox> _row = create<UIHBox>();
    std::vector<std::shared_ptr<zel::ui::button::CheckButton>> _toggles;
};

}  // namespace client::ui::panels::lobby::machineselector::navigation
