#pragma once
#include "main/ui/panels/lobby/machineselector/ILobbyView.h"
#include "main/ui/panels/lobby/machineselector/navigation/INavigator.h"

namespace client::ui::panels::lobby::machineselector {

// The middle of the lobby, where the player picks a machine.
class IMachineSelectorComponent {
public:
    virtual ~IMachineSelectorComponent() = default;

    virtual std::shared_ptr<UIGroup> getUI() const = 0;
    virtual void show() = 0;
    virtual void tick(double dt) = 0;
    virtual void resize(double width) = 0;
    virtual void destroy() = 0;
    virtual void restoreTextureGroups() = 0;
    virtual void releaseTextureGroups() = 0;

    virtual void addLobbyContents(MachineList list) = 0;  // the first
    virtual ILobbyView* activeView() const = 0;           // none before
    virtual void refresh() = 0;                           // with the view's present list
    virtual void setPage(int page) = 0;
    virtual navigation::INavigator& getNavigator() const = 0;
    virtual void toggleHandVisibility(bool visible) = 0;

    virtual void launchTheme(int machineId) = 0;  // picks it for the player, whatever the filter

    Signal<std::shared_ptr<PlayableMachineThemeData>> signalMachineSelected;
};

}  // namespace client::ui::panels::lobby::machineselector
