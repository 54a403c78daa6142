#pragma once
#include <set>

#include "machine/MachineSymbol.h"
#include "machine/ReelDynamics.h"

namespace machine {

class MachineReelLayer;
class MysteryMovies;
class ReelBackground;
class ReelModifier;
class ReelMotion;

// One column of symbols that spins, and stops on those that the server chose. Its position counts symbols, and grows as
// the strip runs downwards; its displays have their origin in the middle of the visible rows. While it runs it makes
// nothing: its cells stay, and change their pictures.
class MachineReel : public Object {
public:
    using Texture = std::shared_ptr<CoreTexture>;
    using Display = std::shared_ptr<Container2d>;

    enum State { STATE_NONE, STATE_SPINNING, STATE_STOPPED, STATE_FLIP };  // only mystery movies care

    static constexpr int NO_INDEX = -1;

    // An id of -1 is a reel beside the machine's own.
    MachineReel(const MachineSettings& settings, Symbols symbolList, int id, int startIndex = NO_INDEX, int adjust = 0);
    ~MachineReel() override;

    Signal<MachineReel&> signalStopStarted;
    Signal<MachineReel&> signalPlayStopSfx;      // a moment before it stands
    Signal<MachineReel&> signalSpinComplete;     // at its stop, and again at the first and the last step of a bump
    Signal<MachineReel&> signalPositionUpdated;  // a given name, which nobody hears

    int getId() const { return _id; }
    void setState(State state) { _state = state; }

    // Its motion (MachineReel.cpp). Times are seconds since spin().
    virtual void spin(const ReelDynamics& dynamics);
    // `resultIndex` is the strip index of the top row. With `forceDynamics` the modifiers are not asked.
    void applyResult(Symbols symbolList, double finishTime, int resultIndex = NO_INDEX, bool forceDynamics = false);
    void applyPostBumpResult(Symbols symbolList, int postBumpIndex = 0);  // after applyResult()
    double getMinStopTime();
    // Plans the stop, or moves it until the reel slows down; never before the earliest time at which it can be made.
    void setFinishTime(double finishTime, bool forceDynamics = false);
    virtual void tick(double dt);
    void doBump();
    void addReelModifier(ReelModifier& reelModifier) { _reelModifierList.push_back(&reelModifier); }

    bool hasBump() const { return _bumpDelta != 0; }  // still to come
    bool isBumping() const { return _bumpTween.has_value(); }
    bool isActive() const { return _active; }
    bool isStopping() const { return _stopStarted; }
    double getFinishTime() const;  // 0 until a stop is planned
    double getSpinTime() const { return _spinTime; }
    double getAbsolutePosition() const { return _absoluteSpinStartPosition + _position; }  // across spins

    // Its symbols (MachineReelStrip.cpp)
    void setSymbolList(Symbols symbolList) { _reelSymbolList = std::move(symbolList); }
    const Symbols& getSymbolList() const { return _reelSymbolList; }
    static void requireSymbol(const Symbols& strip);
    virtual void init();  // a strip without any symbol is an error
    // With `instant` the new strip shows at once; with `clear` as well, nothing does until the next spin.
    void replaceSymbolList(Symbols symbolList, bool instant, std::set<int> symbolIDDict, int reelIndex = NO_INDEX,
                           bool clear = false);
    void setPreMysterySymbol(const MachineSymbol* symbol) { _preMysterySymbol = symbol; }  // for the strip's gaps
    void replaceDisplay(int rowIndex, std::shared_ptr<Display2d> display);                 // until it scrolls away
    void setBotvisibleSymbolCount(int value);
    void debugMoveToIndex(int reelIndex);
    void applyReelMovement(double x, double /*y*/) { _reelMovementOffsetX = x; }

    int getReelIndex() const { return _nextReelIndex; }  // of the next symbol to enter
    bool doesReelContainSymbolID(int symbolID) const { return _symbolIDDict.contains(symbolID); }
    const std::set<int>& symbolIDDict() const { return _symbolIDDict; }
    bool containsBonusSymbols() const { return _containsBonusSymbols; }
    const Symbols& resultSymbolList() const { return _resultSymbolList; }  // the top row first
    const MachineSymbol* symbolAt(int rowIndex) const;                     // as it stands; rows beyond the window too

    // Its picture (MachineReelDisplay.cpp)
    const Display& getDisplay() const;
    const Display& getSideDisplay() const;  // symbols wider than a cell
    const Display& getBackgroundReelDisplay() const;
    const Display& getReflectionDisplay() const;
    const Display& getBgDisplay() const;
    void setBackground(Texture bgATexture, Texture bgBTexture);  // the second is that of free spins
    void startBackgroundFade(double ratio, double time);
    void setRepeatingBackgroundTiles(std::vector<Texture> tiles) { _repeatingTiles = std::move(tiles); }
    void hideRow(int rowIndex, bool hideBg);
    void showRow(int rowIndex);
    void showAllRows();
    void applyDarken(bool value);
    void removeHacks();  // it no longer cuts its symbols at the window's edge
    void restoreHacks();
    void setSideHackActive(bool value);

    // A movie over each mystery symbol while it spins; made before init().
    void setTextureGroup(TextureGroup& textureGroup) { _textureGroup = &textureGroup; }
    void createMysteryMovies();
    void finishMysterySymbols();
    void allReelStopped();

protected:
    virtual void updateSymbolPosition();
    virtual void queueNextSymbol();
    void pushSymbolOnDisplayQueue(const MachineSymbol* symbol);

    const MachineSettings& _machineSettings;
    double _position = 0;  // since the spin began
    Symbols _reelSymbolList;
    bool _sideHackActive = true;
    TextureGroup* _textureGroup = nullptr;

private:
    // A symbol on its way through the cells.
    struct Entry {
        const MachineSymbol* symbol = nullptr;
        Texture tile;
        std::shared_ptr<Display2d> replacement;
        bool isHidden = false;
    };

    static constexpr int BACK_BUFFER = 3;  // entries below the lowest cell, for a reel that swings back

    // Motion
    void updateReelDynamics();
    void makeRoomForResult(double finishTime);
    void tickBump(double dt);
    void tickMotion(double dt);
    void comeToRest();

    // Symbols
    int topCount() const { return _botVisibleSymbolCount + 1; }  // cells above the window
    int cellCount() const;
    int queueLength() const { return cellCount() + BACK_BUFFER; }
    int entryOfRow(int rowIndex) const { return queueLength() - 1 - topCount() - rowIndex; }  // at rest
    bool hasEntry(int index) const { return index >= 0 && index < std::ssize(_queue); }
    int wrap(std::int64_t stripIndex) const;
    int startIndex() const;
    std::optional<int> findWindowWithout(const std::vector<int>& symbolIds) const;
    int advanceQueue();
    void settleQueue();
    void shiftQueue(int entries);
    void refillQueue();
    void queueResult(int finishPosition);
    void flushCurrentDisplayQueueFromReelIndex();

    // Picture
    void buildLayers();
    void resizeLayers();
    std::array<MachineReelLayer*, 3> clippedLayers() const;
    bool overhangsSideways(const Entry& entry) const;
    void showCells(int lag);
    void showEntry(int cell, const Entry& entry, Point place);
    void setSymbolOverlayHack(bool showOverlay);
    void applyScissor(const std::optional<Rectangle>& rectangle);
    void createStartMysterySymbols();

    const int _id;
    State _state = STATE_NONE;

    const std::unique_ptr<ReelMotion> _motion;
    ReelDynamics _baseDynamics;
    ReelDynamics _dynamics;  // in force: with the modifiers' changes, once a stop has been worked out
    std::vector<ReelModifier*> _reelModifierList;
    double _spinTime = 0;
    double _absoluteSpinStartPosition = 0;
    int _extraDecelAmount = 0;  // so that the result can be queued above all that shows
    bool _active = false;
    bool _stopStarted = false;
    bool _stopSfxDone = false;

    int _bumpDelta = 0;
    int _postBumpReelIndex = 0;
    Symbols _postBumpResultSymbolList;
    std::optional<GameTween> _bumpTween;

    std::set<int> _symbolIDDict;
    bool _containsBonusSymbols = false;
    int _nextReelIndex;
    const int _adjustReelIndex;
    const MachineSymbol* _preMysterySymbol = nullptr;
    Symbols _resultSymbolList;
    int _resultIndex = NO_INDEX;

    std::vector<Entry> _queue;   // the lowest first
    int _lastPositionIndex = 0;  // the whole position for which the queue stands
    std::size_t _pushIdx = 0;
    int _botVisibleSymbolCount;  // cells below the window
    double _reelMovementOffsetX = 0;

    std::optional<Rectangle> _scissorRect;
    std::optional<Rectangle> _prevScissorRect;
    std::unique_ptr<MachineReelLayer> _baseLayer;
    std::unique_ptr<MachineReelLayer> _priorityLayer;
    std::unique_ptr<MachineReelLayer> _backgroundReelLayer;
    std::unique_ptr<MachineReelLayer> _reflectionLayer;
    std::unique_ptr<ReelBackground> _background;
    std::vector<Texture> _repeatingTiles;
    std::unique_ptr<MysteryMovies> _mysteryMovies;
};

}  // namespace machine
