#pragma once
#include "main/ui/panels/lobby/ILobbyHudPanelTop.h"
#include "main/ui/panels/tip/mousetip/MouseTipItem.h"
#include "main/unlocking/KeyMeterUI.h"

namespace client::ui::panels::lobby {

// The row of buttons at the top right of the lobby. A product adds its own decoration.
class DefaultLobbyHudPanelTop : public zel::layout::MediatedUIBox, public ILobbyHudPanelTop {
public:
    DefaultLobbyHudPanelTop(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                            EventDispatcher& eventBus)
        : _theme(theme), _textureGroup(std::move(textureGroup)), _eventBus(eventBus) {}

    std::shared_ptr<UIObject> getUIObject() override { return sharedFrom(this); }
    void resizeH() override;
    void tick(double dt) override { _keyMeter->tick(dt); }
    void destroy() override;

    void updateKeysTooltip(int keysTotal);
    void setTutorialPickStage() { arrangeButtons(true); }  // only signing in and the settings
    void deactivateTutorialPickStage() { arrangeButtons(false); }

protected:
    void setUp() override;

    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _fixedWidthHUD = create<UIBox>();  // as wide as the screen

private:
    void arrangeButtons(bool isTutorial);
    void addButton(std::string_view id, std::string_view type, const char* containerId, std::function<void()> clickH);

    const std::shared_ptr<TextureGroup> _textureGroup;
    EventDispatcher& _eventBus;
    const std::shared_ptr<UIHBox> _rightBox = create<UIHBox>();
    std::shared_ptr<unlocking::KeyMeterUI> _keyMeter;
    std::shared_ptr<tip::mousetip::MouseTipItem> _keysTooltip;
};

}  // namespace client::ui::panels::lobby
