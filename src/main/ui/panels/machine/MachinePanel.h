#pragma once
#include "machine/Forward.h"
#include "machine/fountain/IPrizeScreen.h"
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/machine/MachinePanelState.h"
#include "platform/Loop.h"

namespace client::cheststutorial::models {
struct ChestTutorialModel;
}

namespace client::ui::panels::hud {
class RightHUDBox;
}

namespace client::ui::panels::machine {

class MachineLoader;
class MachineLoadingPanel;
namespace hud {
class MachineHudPanel;
}

// The screen of one visit to a machine: it has the machine loaded, builds the HUD around it, turns the player's touches
// into spins, and shows what follows a turn. Each concern has a source file of its own, named at its block.
class MachinePanel : public BasePanel, public ::machine::fountain::IPrizeScreen {
public:
    MachinePanel();
    ~MachinePanel() override;

    // Opening and leaving: MachinePanel.cpp
    void loadMachine(std::shared_ptr<PlayableMachineThemeData> themeData, bool pendingBonus);
    void tick(double dt);
    void resizeH();
    void slowDestroy();       // for the lobby: it lives on until the reply to its last spin
    void destroy() override;  // at once, also after slowDestroy()
    Signal<> signalDestroyComplete;
    Signal<> signalClearMachine;  // a given name, which nobody hears

    const std::shared_ptr<PlayableMachineThemeData>& getTheme() const { return _themeData; }
    // None while it loads, and none after its end. The HUD is made inside the machine's signalLoadComplete.
    const std::shared_ptr<MachineBase>& getMachine() const { return _machine; }
    const std::shared_ptr<hud::MachineHudPanel>& getHud() const { return _machineHud; }

    std::optional<Point> getPrizePoint(int machineId) const override;
    void triggerPrizeBurst(int machineId) override;
    std::optional<Point> getCardButtonPoint() const override;
    std::optional<Point> getAwardedBoxPoint() const override;
    std::shared_ptr<CoreTexture> getStaticSymbolTexture(int symbolId) const override;
    double getMachineScale() const override;

    // A turn: MachinePanelTurn.cpp
    void executeSpinProgress();
    void setMainMachineButtonClickable(bool clickable) { _mainMachineButtonClickable = clickable; }
    void playerMakeBetH() { _mainMachineButtonClickable = true; }
    void machineTurnComplete();
    bool showEndFreeSpin() const { return _showEndFreeSpin; }  // the total of the free spins is still to be shown

    // The bonus game: MachinePanelBonus.cpp
    bool awaitsBonus() const { return _bonusPanel != nullptr; }  // he has won one that has not started yet
    void setForceBonusResult(Value data) { _forcedBonusData = std::move(data); }  // for the next request
    void restoreFromBonus(bool share, std::int64_t payout);
    std::shared_ptr<DisplayDialog> showBonusShare();  // none: nothing opened

protected:
    void setUp() override;

private:
    // How long the device's screen stays on.
    static constexpr auto AWAKE_WHILE_LOADING = 20min;
    static constexpr auto AWAKE_WHILE_SPINNING = 2min;
    static constexpr auto AWAKE_AT_REST = 1min;

    bool isSpinOffered() const;
    void setLoadProgress(double progress);
    void createMachine(const XmlSection& configuration);
    void machineLoadedH();
    void createHud();
    void placeFirstBet();
    void stopPlaying();
    void endLoadingScreen();
    void endHud();
    void machineDestroyCompleteH();
    void postDestroyCleanup();

    void listenToMachine();
    void displayTouchH(const SwipeEvent& event);
    void hudPanelSpinClickedH();
    void executeStop();
    void pauseBackgroundDownloads();
    void resumeBackgroundDownloads();
    void turnStartedH();
    void machineSpinStartedH();
    void creditPendingXp();
    void freeSpinCountH(bool gift, int count, std::int64_t totalBet);
    void startSpinRequestH();
    void fiveInARowH(const ::machine::MachineSymbol* symbol);
    void machineReelSpinCompleteH();
    void machineTakeWinH();
    void planFollowUps();
    void turnCycleCompleteH();
    void processPostTurnCycle();
    void showEndOfFreeSpins();
    void takeOverLevelUps();
    void showLevelUps();

    void loadBonusGame();
    void startBonusGame();
    void resumeAfterBonus();

    const cheststutorial::models::ChestTutorialModel& _tutorial;
    const std::shared_ptr<TextureGroup> _generalTextureGroup;
    const std::shared_ptr<UIBox> _machineBox = create<UIBox>();
    const std::shared_ptr<UIBox> _machineOverlayBox = create<UIBox>();

    std::shared_ptr<PlayableMachineThemeData> _themeData;
    std::shared_ptr<MachinePanelState> _state;  // shared with all visits of this machine
    std::shared_ptr<MachineLoader> _loader;
    std::shared_ptr<MachineLoadingPanel> _machineLoadingPanel;
    std::shared_ptr<MachineBase> _machine;
    std::shared_ptr<hud::MachineHudPanel> _machineHud;  // these two draw on the machine
    std::shared_ptr<panels::hud::RightHUDBox> _rightHUDBox;
    std::shared_ptr<BonusPanel> _bonusPanel;  // from the reply that wins a bonus until the game starts

    platform::Timer _bgPreloadTimer;
    platform::Timer _starTimer;
    std::int64_t _pendingXp = 0;  // waits for its stars
    Value _forcedBonusData;
    bool _pendingBonus = false;
    bool _destroying = false;
    bool _mainMachineButtonClickable = true;
    bool _swipeSpinStart = false;
    std::map<int, bool> _stops;  // what each finger that is down is to do to the reels
    bool _tapStops = false;      // what the last that left was to do
    bool _showEndFreeSpin = false;
    bool _awaitsEndCard = false;  // a theme may draw a curtain first; what else is due opens after it
    std::optional<Milliseconds> _fiveInARowLastShownTime;  // on the server's clock; a new visit starts afresh
};

}  // namespace client::ui::panels::machine
