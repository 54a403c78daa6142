#pragma once
#include "machine/IMachineComponent.h"
#include "machine/LineResult.h"
#include "machine/component/linecycle/LineCycleXMLSettingsHelper.h"
#include "machine/component/symbolsfx/ComboWildSound.h"

namespace machine::component::linecycle {

// Presents the line wins of a spin: all at once, then one by one, round and round until it is cleared. It draws
// nothing itself, but tells the highlight.
class LineCycleComponent : public IMachineComponentTickable {
public:
    LineCycleComponent(MachineBase& machine, const LineCycleComponentSettings& settings,
                       const LineCycleXMLSettingsHelper& helper);

    // Once a spin: every line or the stacks were shown, there is none, or endCycle() was called.
    Signal<> signalCycleComplete;
    bool showlinesOverride = false;  // the machine leaves it to others to start the cycle

    void loadResources(MachineResources& resources) override;

    void showNoWin();
    void showAll();
    void checkForEarlyLinesAnimation(int freeSpinCount);
    void startLineCycle();
    void endCycle();     // nobody waits for it any longer; the lines go on
    void clearResult();  // for a new spin
    void clearUI();      // what is shown; a cycle that this cuts short has ended
    void pause(bool paused);
    void tick(double dt) override;

    bool isCycleComplete() const { return _isComplete; }
    bool isPlaying() const { return _isPlaying; }

private:
    struct CycleResult {
        static constexpr int ALL_LINES = -4;

        int type;  // or the index of a line result
        bool played = false;
    };

    void buildCycle();
    void nextCycleResult();
    double getCycleTime(CycleResult entry) const;
    void show(CycleResult entry);
    void showLine(const LineResult& result, bool withSounds);
    void showAllZoomed();
    bool showStacks();
    bool doesSkipFirstCycle() const;
    const std::vector<LineResult>& lineResults() const;
    ISymbolHighlightComponent& highlight() const;

    MachineBase& _machine;
    const LineCycleComponentSettings& _settings;
    const LineCycleXMLSettingsHelper& _helper;
    const DebugRegister& _toggleLines;
    std::shared_ptr<SoundItem> _winGenericSfx;
    symbolsfx::ComboWildSound _comboWild;

    std::vector<CycleResult> _cycle;
    int _index = -1;
    std::optional<double> _secondsLeft;  // of the entry that shows
    std::optional<TickDelay> _earlyStart;
    std::optional<TickDelay> _stacksShown;  // they play on after it, but nobody waits for them any longer
    bool _isPlaying = false;
    bool _isPaused = false;
    bool _isComplete = false;
    bool _showsStacks = false;
};

}  // namespace machine::component::linecycle
