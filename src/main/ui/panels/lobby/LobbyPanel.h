#pragma once
#include "machine/fountain/IPrizeScreen.h"
#include "main/ui/panels/BasePanel.h"

namespace theme::factories {
class IThemeSoundFactory;
class IThemeViewFactory;
}  // namespace theme::factories

namespace client::ui::panels::lobby {

namespace machineselector {
class IMachineSelectorComponent;
}
class LobbyHudPanel;

// The player's home screen, with its music. It lasts from a log-in to the next restart, and is only hidden while a
// machine is open. It opens none itself: it tells which was chosen.
class LobbyPanel : public BasePanel, public ::machine::fountain::IPrizeScreen {
public:
    LobbyPanel(theme::factories::IThemeViewFactory& views, theme::factories::IThemeSoundFactory& sounds,
               EventDispatcher& eventBus);

    void show() override;
    void hide() override;
    void destroy() override;
    void pause();  // under a dialog that fills the screen
    void unPause();
    void tick(double dt);
    void resizeH();

    void setLoopEnabled(bool enabled);
    void playAmbientSound();

    LobbyHudPanel& getLobbyHudPanel() const { return *_hud; }
    machineselector::IMachineSelectorComponent& lobbyMachineSelectComponent() const { return *_selector; }

    std::optional<Point> getPrizePoint(int machineId) const override;
    void triggerPrizeBurst(int machineId) override;
    std::optional<Point> getCardButtonPoint() const override;
    std::optional<Point> getAwardedBoxPoint() const override;

    Signal<std::shared_ptr<PlayableMachineThemeData>> signalThemeSelected;

protected:
    void setUp() override;

private:
    void createPlayList() const;
    void comeToFront();
    void startSoundsH();

    theme::factories::IThemeSoundFactory& _sounds;
    EventDispatcher& _eventBus;
    const std::shared_ptr<TextureGroup> _generalTextureGroup;
    const std::shared_ptr<LobbyHudPanel> _hud;
    const std::shared_ptr<machineselector::IMachineSelectorComponent> _selector;
    std::shared_ptr<BasePanel> _saleBanner;
    std::shared_ptr<SoundItem> _musicLoop;
    std::shared_ptr<SoundItem> _ambientLoop;
    bool _paused = false;
};

}  // namespace client::ui::panels::lobby
