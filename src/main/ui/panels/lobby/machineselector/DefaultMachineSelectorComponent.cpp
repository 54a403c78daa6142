/*
 * Joins the tile view, the navigator, the filters and the tutorial hand into one panel. The
 * constructor makes the texture groups and the tile view, and setUp builds the rest around them.
 * addLobbyContents hands over the first list and makes the tile view active; later lists go
 * straight to that view, followed by refresh. A pick, by click or through launchTheme, leaves
 * through signalMachineSelected.
 */
#include "main/ui/panels/lobby/machineselector/DefaultMachineSelectorComponent.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/machines/MachinesModel.h"
#include "main/ui/panels/MediatedPanelUI.h"
#include "main/ui/panels/lobby/LobbyRoom.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::lobby::machineselector {

DefaultMachineSelectorComponent::DefaultMachineSelectorComponent(const IThemeHelper& theme,
                                                                 theme::factories::IThemeViewFactory& views,
                                                                 const MachinesModel& machines)
    : BasePanel(create<MediatedPanelUI>(this, CONTAINER_ID)),
      _theme(theme),
      _machines(machines),
      _tileTextures(Core::textureManager->createTextureGroup("MachineSelector_TileView_TextureGroup")),
      _filterTextures(Core::textureManager->createTextureGroup("MachineSelector_Filter_TextureGroup")),
      _tileView(create<tiles::TileView>(_tileTextures, theme, views, machines)) {}

// Creates the navigator, the filters and the hand, which are null until this has run. The filters
// stay empty here, as their own start fills them.
void DefaultMachineSelectorComponent::setUp() {
    _tileView->signalThemeSelected.add(this, &DefaultMachineSelectorComponent::themeClickedH);
    _horizNavigator = create<navigation::HorizontalNavigator>(*_tileView, _theme, _filterTextures);

    _handAnimation = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("TutorialHandUIAnim"));
    _handAnimation->setId("TutorialHand");
    // The hand stays hidden until toggleHandVisibility shows it.
    _handAnimation->setVisible(false);
    const auto handBox = create<UIBox>();
    handBox->attachCenterH(-150);
    handBox->getContainer()->addChild(_handAnimation);

    _filters = create<FilterSelectionView>(_theme, _filterTextures);
    with(getUI(), {_tileView, _filters, _horizNavigator, handBox});
    spread();
}

// Reads the distances from LobbyRoom at each call, which is why resize runs it again.
void DefaultMachineSelectorComponent::spread() {
    _tileView->attachCenterV(10 + LobbyRoom::tilesDrop());
    _filters->setOffset(0, -LobbyRoom::filterLift());
}

// The list has to be in the view before refresh, because show makes the tiles from it.
void DefaultMachineSelectorComponent::addLobbyContents(MachineList list) {
    _activeView = _tileView.get();
    _activeView->setFilteredList(std::move(list));
    refresh();
}

void DefaultMachineSelectorComponent::refresh() {
    _tileView->show();
    // Must follow show: the new tiles stand on no page yet.
    _horizNavigator->start();
}

// An id without a machine, or a machine that the lobby hides, does nothing. Otherwise it takes the
// same path as a click on a tile, without asking whether the present filter lists the machine.
void DefaultMachineSelectorComponent::launchTheme(int machineId) {
    const auto machine = _machines.getThemeDataById(machineId);
    if (machine && machine->isVisibleInLobby()) themeClickedH(machine);
}

void DefaultMachineSelectorComponent::themeClickedH(const std::shared_ptr<PlayableMachineThemeData>& machine) {
    signalMachineSelected.dispatch(machine);
}

void DefaultMachineSelectorComponent::tick(double dt) {
    // A hidden hand doesn't advance, so it goes on from the same frame when it is shown again.
    if (_handAnimation->getVisible()) _handAnimation->tick(dt);
    _horizNavigator->tick(dt);
    _tileView->tick(dt);
}

void DefaultMachineSelectorComponent::resize(double width) {
    spread();
    _horizNavigator->resize(width);
    _tileView->resize(width);
}

void DefaultMachineSelectorComponent::restoreTextureGroups() {
    _tileTextures->restore();
    _filterTextures->restore();
}

void DefaultMachineSelectorComponent::releaseTextureGroups() {
    _tileTextures->release();
    _filterTextures->release();
}

void DefaultMachineSelectorComponent::destroy() {
    // The tile view goes before the texture group it was built with.
    _tileView->destroy();
    _tileTextures->destroy();
    _filterTextures->destroy();
}

}  // namespace client::ui::panels::lobby::machineselector
