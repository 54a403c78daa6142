#pragma once
#include "main/ui/panels/BasePanel.h"
#include "zel/rigwork/extensions/mediation/IBasePanelUI.h"

namespace client::ui::panels {

// The root box of a panel that has a mediator for as long as the box is on the screen.
class MediatedPanelUI : public UIBox, public zel::rigwork::extensions::mediation::IBasePanelUI {
public:
    explicit MediatedPanelUI(BasePanel* panel, std::string id = {}) : UIBox(nullptr, std::move(id)), _panel(panel) {}

    rigwork::View& getBasePanel() override { return *_panel; }

protected:
    void setUp() override { setFillMode(); }

private:
    BasePanel* const _panel;
};

}  // namespace client::ui::panels
