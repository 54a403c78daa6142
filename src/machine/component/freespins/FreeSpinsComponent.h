/*
 * Declares the configured presentation of free spins, which works on the machine's other
 * components by reference and keeps little state of its own. The settings groups are filled once
 * by initialise() and then only read, while the countdown and the list of open dialogs change
 * during play. Reels, backdrops, music and highlights are told what to do through their
 * components, and the shared model tells whether a round is under way.
 */
#pragma once
#include <set>

#include "machine/component/freespins/FreeSpinDialogSettings.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::freespins {

// Free spins as the `FreeSpin` section of the machine's configuration describes them.
class FreeSpinsComponent : public IFreeSpinsComponent {
public:
    // Stores references and the configuration section only. Configuration is read in initialise()
    // and sounds are fetched in loadResources().
    FreeSpinsComponent(const MachineSettings& settings, const XmlMachineSettings& xml, SpinResultComponent& spinResult,
                       ReelsComponent& reels, ISymbolHighlightComponent& symbolHighlight,
                       BackgroundComponent& background, ReelForegroundComponent& reelForeground,
                       LockedFreeSpinComponent& lockedWilds, LineCycleComponent& lineCycle,
                       ISpinMusicComponent& spinMusic, RespinComponent& respin, EventDispatcher& eventBus,
                       MachineTextureGroup& textureGroup, FreeSpinsModel& model);

    void loadResources(MachineResources& resources) override;
    void initialise() override;
    bool preventQuickStop() const override;
    void showFreeSpinSymbols(double delay) override;
    void beginAnnounceFreeSpins() override;
    std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog(const std::string& machineName) override;
    std::shared_ptr<AnnounceBaseDialog> openAnnounceFreeSpins(int numFreeSpins,
                                                              const std::string& machineStyleName) override;
    std::shared_ptr<AnnounceBaseDialog> openRetriggerFreeSpins(int numFreeSpins,
                                                               const std::string& machineStyleName) override;
    void replaceReels(bool freeSpinMode, bool skipAnimation = false) override;
    void fadeBackdrops(double to) override;
    bool openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout,
                                const std::string& machineStyleName) override;
    void endFreeSpinsDialogShown() override;
    XmlSection getXmlSettings() const override { return _xml; }
    void tick(double dt) override;
    void destroy() override;

    // Not part of the interface, so a caller needs this concrete type.
    bool isFreeSpinsRunning() const;  // from the showing of their symbols until the next paid spin

protected:
    // With `consecutive`, only the run of reels that starts at the first.
    void showSymbolsOfType(const std::set<int>& symbolIds, bool consecutive);

    // The references here and below are not owned: whatever they refer to has to outlive this
    // component.
    const MachineSettings& _settings;
    SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    ISymbolHighlightComponent& _symbolHighlight;
    std::optional<double> _cycleTimeLeft;  // seconds for which the trigger symbols are still shown

private:
    // `ReplaceReels`: what the look of free spins consists of, and when it comes and goes.
    struct Replacement {
        static Replacement fromXml(const XmlSection& element);

        bool symbols = false;
        // This and the next flag matter only if symbols is set, just as backgroundFadeTime matters
        // only with background.
        bool symbolsInstantly = false;
        bool symbolsClear = false;
        bool background = false;
        double backgroundFadeTime = 1;
        // On entering free spins the reel mask is applied and the hacks removed; on leaving, the
        // reverse.
        bool toggleStandardMask = false;
        bool onBeginAnnounce = false;
        bool backOnEnd = false;
        bool clearLockedCellsOnEnd = false;
        bool clearLockedLayerOnEnd = false;
        bool clearLineCycleOnEnd = false;
    };

    // Defined in the .cpp, so it can only be instantiated there.
    template <class D, class... Args>
    std::shared_ptr<D> openDialog(const FreeSpinDialogSettings& settings, const std::string& styleName, Args... args);
    // Used only when the default end dialog is shown: fades the backdrops back, then reports the
    // end.
    void defaultEndClosedH();

    const XmlSection _xml;
    BackgroundComponent& _background;
    ReelForegroundComponent& _reelForeground;
    LockedFreeSpinComponent& _lockedWilds;
    LineCycleComponent& _lineCycle;
    ISpinMusicComponent& _spinMusic;
    RespinComponent& _respin;
    EventDispatcher& _eventBus;
    MachineTextureGroup& _textureGroup;
    // Shared state: the count of the turn's free spins is read from it, and the replacement reel
    // dynamics are written to it.
    FreeSpinsModel& _model;

    Replacement _replace;
    FreeSpinDialogSettings _start;
    FreeSpinDialogSettings _retrigger;
    FreeSpinDialogSettings _end;
    bool _preventQuickStop = false;
    // True here and as the fallback in initialise(), so the intro plays again on a retrigger
    // unless the configuration forbids it.
    bool _playIntroOnRetrigger = true;
    bool _showDefaultEnd = false;
    // Both sounds are null until loadResources() has run, which is why each use tests them.
    std::shared_ptr<SoundItem> _startSound;
    std::shared_ptr<SoundItem> _endSound;
    std::vector<std::weak_ptr<DisplayDialog>> _dialogs;  // they draw from the machine's atlas, and go with it
};

}  // namespace machine::component::freespins
