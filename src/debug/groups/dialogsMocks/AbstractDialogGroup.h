#pragma once
#include "debug/groups/ToolGroup.h"
#include "debug/groups/dialogsMocks/ConcreteDialogsList.h"
#include "platform/window/PointerEvent.h"

namespace debug::groups::dialogsMocks {

// The menu over the gallery: opens the dialog that was picked from a list, or one after the other.
class AbstractDialogGroup : public ToolGroup {
protected:
    explicit AbstractDialogGroup(ConcreteDialogsList::Names names)
        : _menuItemList(std::move(names)), _dialogName(_menuItemList.front()) {}

    void setUp() override;

private:
    void testDialog(const std::string& name);
    void nextDialog();
    void prevDialog();
    std::ptrdiff_t findDialogIndex() const;  // of the current entry; -1: it is not in this list
    void keyH(const platform::window::KeyEvent& event);

    const ConcreteDialogsList::Names _menuItemList;
    std::string _dialogName;  // opened last
    ViewMenu* _menu = nullptr;
};

struct DialogLobbyGroup : AbstractDialogGroup {
    DialogLobbyGroup() : AbstractDialogGroup(ConcreteDialogsList::getLobbyDialogList()) {}
};

struct DialogMachineGroup : AbstractDialogGroup {
    DialogMachineGroup() : AbstractDialogGroup(ConcreteDialogsList::getMachineDialogList()) {}
};

struct DialogDebugGroup : AbstractDialogGroup {
    DialogDebugGroup() : AbstractDialogGroup(ConcreteDialogsList::getDebugDialogList()) {}
};

struct DialogDefaultStyleGroup : AbstractDialogGroup {
    DialogDefaultStyleGroup() : AbstractDialogGroup(ConcreteDialogsList::getDefauldStyleDialogList()) {}
};

}  // namespace debug::groups::dialogsMocks
