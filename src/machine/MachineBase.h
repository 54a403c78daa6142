/*
 * Gives the screen, the components and the themes one object to talk to. The screen drives it in
 * order: setMachineData(), load(), initialise() once signalLoadComplete has come, tick() while it
 * runs, and destroy() at the end. Themes change its behaviour through the virtual methods, and the
 * getters lead to its models and components. Settings, sounds and turn exist from construction on,
 * while the components belong to the config and are held here through bare pointers that load()
 * fills in.
 */
#pragma once
#include "machine/BonusResult.h"
#include "machine/IBetRangeSupplier.h"
#include "machine/IMachine.h"
#include "machine/ISlotMachine.h"
#include "machine/ReelState.h"
#include "machine/autoadjust/IMachineAutoAdjust.h"

namespace machine {

struct MachineSounds;
struct Turn;
// A scoped enum has int as its underlying type unless told otherwise, so runStage() can take it by
// value without its enumerators being known here.
enum class Stage;

// The open slot machine: it makes its components, holds the bet, and runs each turn from the bet to the last line
// shown. Every theme derives from it. Its components live as long as it does; after destroy() they stand still.
class MachineBase : public Object,
                    public ISlotMachine,
                    public IBetRangeSupplier,
                    public IMachine,
                    public autoadjust::IMachineAutoAdjust {
public:
    // The machine must be held by a shared_ptr, because destroy() calls shared_from_this().
    // Core::textureManager has to exist by now.
    explicit MachineBase(std::shared_ptr<PlayableMachineThemeData> themeData);
    ~MachineBase() override;

    // Also null while the machine is still loading and once it is destroyed.
    static std::shared_ptr<MachineBase> open();  // the one on the screen; none in the lobby

    // Its life, in the order of the screen's calls (MachineBase.cpp)
    void setMachineData(Value serverMachineData, const XmlSection& configuration);
    // Needs setMachineData() first. Its return does not mean that the machine is ready;
    // signalLoadComplete tells that. An override has to call this one, or no components are made.
    virtual void load(std::shared_ptr<ResourceCacheRequest> assetsRequest);
    // Sent when isLoaded() is already true. A listener may call destroy(), in which case the rest
    // of the loading is skipped.
    Signal<MachineBase&> signalLoadComplete;  // the screen makes its HUD inside
    bool isLoaded() const { return _isLoaded; }
    // The number is shared with the caller, not copied. Until this call _coins is null.
    void setCoins(std::shared_ptr<ActiveNumber> coins) { _coins = std::move(coins); }
    void initialise(bool pendingBonus);
    void dispatchLoadComplete();
    // Components, self spins and the spin clock all advance from here, so an override that does
    // not call it brings them to a halt. It does nothing before initialise().
    virtual void tick(double dt);
    void resizeH();
    void release();  // its textures, while it is hidden
    void restore();
    void destroy();  // at any moment; every coin of the turn under way is still booked

    // The bet (MachineBaseBets.cpp)
    void setTotalBetOptions(const std::vector<std::int64_t>& totalBets, const std::vector<int>& levels);
    std::vector<std::int64_t> getTotalBetOptions() const;
    std::vector<int> getTotalBetLevelOptions() const;
    bool betEligible(int index) const;   // by balance and level
    void setTotalBet(std::int64_t bet);  // also one that is no option
    void changeBet(std::int64_t newTotalBetAmount);
    void autoAdjustBet() override;
    bool canAutoAdjustBet() const override;
    // Returns the stored value, which is 0 at first, and does not work it out as
    // getCurrentTotalBet() is there to do.
    std::int64_t currentBetValue() const override { return _currentBetValue; }  // as last announced
    std::int64_t getCurrentTotalBet() const;
    // One point for each coin of the total bet: a bet of 500 counts 500.
    std::int64_t getBetTotalXp() const { return getCurrentTotalBet(); }
    std::int64_t getMinBet() const override;
    std::int64_t getMaxBet() const override;
    int getCurrentLines() const;
    int getMaxLines() const { return getCurrentLines(); }
    bool canAffordNextBet() const;

    // A spin (MachineBaseSpin.cpp)
    bool executeSpinProgress();  // whether a paid spin started; else it may have advanced the turn
    void stopNow();
    void executePendingFreeSpins(int spins, bool gift, bool execute = true, const Cells& lockedWildPositions = {});
    void setPostTurnPending(bool pending);
    void setDelaySpinRequest(bool delay);
    void resumeSpinRequest();
    void setAutoSpinMode(bool autoSpinMode);
    void cancelAutoSpin();               // on the HUD as well
    void setPauseSelfSpins(bool pause);  // holds free spins only
    void addBonusPayoutToFreeSpinWinTotal(std::int64_t payout);
    bool autoSpinMode() const;
    bool isSpinning() const;
    bool isTurnComplete() const;
    bool getPreviousSpinStopped() const;
    int getFreeSpinCount() const;
    std::int64_t getTurnFreeSpinPayout() const;
    const Value& getLastSpinObject() const;  // the whole reply

    // Its result (MachineBaseStages.cpp)
    void resumeResults();
    void resumePendingBonus();
    void setBonusResult(const Value& result);
    void endFreeSpinsDialogShown();
    bool isRespinComplete() const;
    std::shared_ptr<SoundItem> getActiveWinSound() const;

    // Taking the win (MachineBaseTakeWin.cpp)
    void takeWin(bool fromGamble = false) override;
    void closeWin() override;
    void fiveInARowShareShownH();

    // What a theme may do otherwise
    virtual std::shared_ptr<::bonus::BaseBonusGame> createBonusGame() { return nullptr; }
    virtual double getBonusScale() const { return _bonusScale; }
    virtual double getBonusOffset() const;
    virtual std::shared_ptr<CoreTexture> getBackgroundSource() const { return nullptr; }  // for its bonus game
    virtual std::shared_ptr<DisplayDialog> getPayTableDialog();                           // a new one, not yet queued
    virtual std::shared_ptr<DisplayDialog> openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout);
    // The request is passed by reference, so an override can change it in place. By default it
    // stays as it is.
    virtual void setMachineDebugRequest(Value& /*requestData*/) {}

    // What it is made of. Models and components are there from load() on, but not inside a component's constructor.
    PlayableMachineThemeData& getPlayableThemeData() const { return *_themeData; }
    const Value& getServerMachineData() const { return _serverMachineData; }
    MachineSettings& getMachineSettings() const { return *_machineSettings; }
    const XmlMachineSettings& xmlSettings() const { return *_xmlSettings; }
    Injector& machineInjector() const;
    MachineTextureGroup& getMachineTextureGroup() const { return *_machineTextureGroup; }
    // Each getter from here on follows a pointer without testing it. createComponents() sets them
    // one after another: the reels, for example, can be reached before the display, and the
    // template variables come last.
    MachineModel& model() const { return *_machineModel; }
    FreeSpinsModel& freeSpinsModel() const { return *_freeSpinsModel; }
    WinAmountDisplayNumber& winAmountDisplayNumber() const { return *_winAmountDisplayNumber; }
    MachineSymbolList& getSymbolList() const { return *_symbolList; }
    MachineLineList& getLineList() const { return *_lineList; }
    AnnounceComponent& getAnnounceComponent() const { return *_announce; }
    AnticipationManagerComponent& getAnticipationManagerComponent() const { return *_anticipation; }
    BackgroundComponent& getBackgroundComponent() const { return *_background; }
    DisplayComponent& getDisplayComponent() const { return *_display; }
    ForegroundComponent& getForegroundComponent() const { return *_foreground; }
    IFreeSpinsComponent& getFreeSpinsComponent() const { return *_freeSpins; }
    LineCycleComponent& getLineCycleComponent() const override { return *_lineCycle; }
    LockedFreeSpinComponent& getLockedFreeSpinComponent() const { return *_lockedFreeSpin; }
    PrizeComponent& getPrizeComponent() const { return *_prize; }
    ReelsComponent& getReelsComponent() const { return *_reels; }
    ReelsInputCatcherComponent& getReelsInputCatcherComponent() const { return *_inputCatcher; }
    RespinComponent& getRespinComponent() const { return *_respin; }
    ISpinMusicComponent& getSpinMusicComponent() const { return *_spinMusic; }
    SpinResultComponent& getSpinResultComponent() const override { return *_spinResult; }
    ISymbolHighlightComponent& getSymbolHighlightComponent() const { return *_symbolHighlight; }
    SymbolSfxComponent& getSymbolSfxComponent() const { return *_symbolSfx; }
    TemplateVariableComponent& templateVariableComponent() const { return *_templateVariables; }
    WinSfxComponent& getWinSfxComponent() const { return *_winSfx; }

    // How it is shown
    std::shared_ptr<UIObject> getContainer() const;
    double getScale() const;
    double getVOffset() const;
    Rectangle getMachineBounds() const;
    double getMachineBgWidth() const;
    bool isBackgroundInvalidated() const;
    // Gives one symbol for each row from row 0 up, or an empty list if the machine has no prize
    // symbols. The caller does not own them.
    std::vector<const MachineSymbol*> getReelMachineSymbols(int reel, int count) const;
    std::string getPayTablePaytableXmlPairDetails() const;
    bool showFreeSpinMultiplier() const;
    void playPaytableSfx();
    const std::shared_ptr<SoundItem>& getPayTablePageSfx() const;

protected:
    void setUp() override;
    // Moves the values into the existing object, so a reference from getMachineSettings() stays
    // valid and sees the new ones.
    void setMachineSettings(MachineSettings settings);

    // Runs after signalLoadComplete and before the HUD is linked, when the reels are already
    // built. An override that leaves out the base call also leaves out the pay table settings.
    virtual void configureSettingsAfterMachineLoad();
    // `id` is the number that the button shows.
    virtual std::shared_ptr<Display2d> createLineButtonState(int id, std::uint32_t color, bool leftSide, bool active);
    // Called while the resources are being requested, before the reels are built, so an override
    // must not rely on them.
    virtual std::shared_ptr<SoundItem> createPrizeSfx();
    virtual std::shared_ptr<AnnounceBaseDialog> getAnnounceFreeSpinsDialog();  // already queued; none: no announcement
    // Connected to the reels' signal as a pointer to a virtual member, so the theme's override is
    // the one that gets called.
    virtual void reelSpinCompleteH(MachineReel& reel);

    MachineSounds& sounds() const { return *_sounds; }

    // Read by getBonusScale(); a theme may set it and need not override the method.
    double _bonusScale = 1;

private:
    // Loading
    template <class T>
    T* createComponent();
    void createComponents();
    void loadResources();
    void preloadComplete();
    void buildReels();
    void listenToComponents();
    void buildLineButtons();
    void linkHud();
    void startStyling();
    MachinePanel* screen() const;  // null once the player has left

    // Bets
    void selectBet(int index);
    void selectDefaultBet();
    void dropUnlistedBet();
    void updateBet();

    // Spins
    bool finishLastTurn();
    bool isSpinAllowed();
    bool isPrizeFlipping() const;
    void playerMakeBet();
    void doSpin();
    void doSelfSpin(double delay);
    void tickSelfSpin(double dt);
    void announceFreeSpinCount(FreeSpinSignal& signal);
    void spinRequestCompleteH();
    void takeResult(const Value& reply);
    void addDeveloperBumps(Value spinRes) const;
    void handResultToReels();
    void settleOnLeaving();

    // Stages
    void allReelSpinSCompleted();
    void planStages();
    void recordFirstWins() const;
    void duckMusicForWin();
    void creditWin();
    void credit(std::int64_t& owed);
    void pourCoins(std::int64_t& owed, double seconds);
    void processNextSpinStage();
    void runStage(Stage stage);
    void announceBonusWin();
    void announceWin();
    void announceFiveRow();
    void announceFreeSpins();
    void playLines();
    void mysteryShownH();
    void resultDisplayFreeSpinsShownH();
    void dispatchFiveInARow();
    double getCoinFountainDuration(std::int64_t amount, bool isBonus = false) const;
    void playWinBracketSound(std::int64_t amount);
    void winSoundCompleteH();

    // The end of a turn
    void prepareMachineForTakeWin();
    void stopRunningSounds(bool fromGamble);
    bool canSpinAgainAfterTakeWin() const;
    void signalAnnouncementAllowContinueH();
    void endTurn();
    void resultDisplayCycleCompleteH();

    const std::shared_ptr<PlayableMachineThemeData> _themeData;
    Value _serverMachineData;
    // The const applies to the pointers, not to what they point to. The contents may be replaced,
    // but the objects stay the same for the machine's whole life, so references given out by the
    // getters hold.
    const std::unique_ptr<MachineSettings> _machineSettings;
    const std::unique_ptr<XmlMachineSettings> _xmlSettings;
    const std::unique_ptr<MachineSounds> _sounds;
    // Holds the state of the turn under way, such as its planned stages, its spin time and whether
    // it was cancelled.
    const std::unique_ptr<Turn> _turn;
    std::shared_ptr<MachineStaticTexturePool> _staticTexturePool;
    std::shared_ptr<MachineTextureGroup> _machineTextureGroup;
    std::shared_ptr<MachineResources> _machineResources;
    // Members are destroyed in reverse order, so the config and its components go before the
    // settings, textures and resources. Moving this line up would leave the components with
    // references to dead objects.
    std::unique_ptr<MachineConfig> _machineConfig;  // owns the components, which use all of the above
    std::shared_ptr<Object> _machineAutoStyler;

    std::shared_ptr<ActiveNumber> _coins;
    std::int64_t _currentBetValue = 0;
    // The flags follow the machine's life. _isLoaded is set when the reels, listeners and buttons
    // are in place, _isInitialised when the bet is chosen and tick() may run. _isDestroyed
    // outweighs both.
    bool _isLoaded = false;
    bool _isInitialised = false;
    bool _isDestroyed = false;

    // From here down the pointers are borrowed from the config's injector: null until
    // createComponents() sets them, and never to be deleted here. destroy() does not reset them,
    // so a pointer that is set does not mean that the machine is still running.
    ComponentManager* _componentManager = nullptr;
    MachineModel* _machineModel = nullptr;
    FreeSpinsModel* _freeSpinsModel = nullptr;
    WinAmountDisplayNumber* _winAmountDisplayNumber = nullptr;
    MachineSymbolList* _symbolList = nullptr;
    MachineLineList* _lineList = nullptr;
    AnnounceComponent* _announce = nullptr;
    AnticipationManagerComponent* _anticipation = nullptr;
    BackgroundComponent* _background = nullptr;
    BonusComponent* _bonus = nullptr;
    DisplayComponent* _display = nullptr;
    ExpandingSymbolComponent* _expandingSymbol = nullptr;
    FiveRowComponent* _fiveRow = nullptr;
    ForegroundComponent* _foreground = nullptr;
    IFreeSpinsComponent* _freeSpins = nullptr;
    HighLimitComponent* _highLimit = nullptr;
    MachineInnerHudComponent* _innerHud = nullptr;
    ReelsInputCatcherComponent* _inputCatcher = nullptr;
    LineCycleComponent* _lineCycle = nullptr;
    LockedFreeSpinComponent* _lockedFreeSpin = nullptr;
    MysteryComponent* _mystery = nullptr;
    PlaySymbolsOnReelStopComponent* _playSymbols = nullptr;
    PrizeComponent* _prize = nullptr;
    QuestPrizeDispenseComponent* _questPrizes = nullptr;
    ReelForegroundComponent* _reelForeground = nullptr;
    ReelsComponent* _reels = nullptr;
    RespinComponent* _respin = nullptr;
    ISpinMusicComponent* _spinMusic = nullptr;
    SpinRequestComponent* _spinRequest = nullptr;
    SpinResultComponent* _spinResult = nullptr;
    ISymbolHighlightComponent* _symbolHighlight = nullptr;
    SymbolSfxComponent* _symbolSfx = nullptr;
    TemplateVariableComponent* _templateVariables = nullptr;
    IThemeFeatureComponent* _themeFeature = nullptr;
    WinSfxComponent* _winSfx = nullptr;
};

}  // namespace machine
