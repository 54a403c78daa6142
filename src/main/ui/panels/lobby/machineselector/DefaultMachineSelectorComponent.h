/*
 * Declares the lobby's standard machine selector, which is a panel and also the
 * IMachineSelectorComponent that mediators work with. Most of its parts appear only in setUp, and
 * the active view only with the first list, so calls on the navigator or the hand need setUp to
 * have run.
 */
#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/lobby/machineselector/FilterSelectionView.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"
#include "main/ui/panels/lobby/machineselector/navigation/HorizontalNavigator.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileView.h"

namespace client::ui::panels::lobby::machineselector {

// Filters, pages of tiles with their arrows and numbers, and the hand of the tutorial.
class DefaultMachineSelectorComponent : public BasePanel, public IMachineSelectorComponent {
public:
    static constexpr const char* CONTAINER_ID = "DefaultMachineSelectorComponent";

    DefaultMachineSelectorComponent(const IThemeHelper& theme, theme::factories::IThemeViewFactory& views,
                                    const MachinesModel& machines);

    // The interface declares getUI and show as pure virtual, and a method inherited from BasePanel
    // doesn't implement them, so both are forwarded by hand.
    std::shared_ptr<UIGroup> getUI() const override { return BasePanel::getUI(); }
    void show() override { BasePanel::show(); }
    void tick(double dt) override;
    void resize(double width) override;
    void destroy() override;
    void restoreTextureGroups() override;
    void releaseTextureGroups() override;

    void addLobbyContents(MachineList list) override;
    // Null until addLobbyContents; callers test it to learn whether there are tiles to refresh.
    ILobbyView* activeView() const override { return _activeView; }
    void refresh() override;
    void setPage(int page) override { _horizNavigator->switchPage(page); }
    navigation::INavigator& getNavigator() const override { return *_horizNavigator; }
    void toggleHandVisibility(bool visible) override { _handAnimation->setVisible(visible); }

    void launchTheme(int machineId) override;

protected:
    void setUp() override;

private:
    void spread();  // over the height of the screen
    void themeClickedH(const std::shared_ptr<PlayableMachineThemeData>& machine);

    // Held by reference, like the machines below, so both must outlive this component.
    const IThemeHelper& _theme;
    const MachinesModel& _machines;
    // Both groups are declared before _tileView because members are initialised in this order, and
    // the tile view's constructor is given _tileTextures.
    const std::shared_ptr<TextureGroup> _tileTextures;
    const std::shared_ptr<TextureGroup> _filterTextures;  // and those of the navigation
    const std::shared_ptr<tiles::TileView> _tileView;
    std::shared_ptr<FilterSelectionView> _filters;
    // Doesn't own the view; _tileView keeps it alive.
    ILobbyView* _activeView = nullptr;
    std::shared_ptr<navigation::HorizontalNavigator> _horizNavigator;
    std::shared_ptr<AtlasAnimation2d> _handAnimation;
};

}  // namespace client::ui::panels::lobby::machineselector
