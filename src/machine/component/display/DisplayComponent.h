#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::background {
class BackgroundTextureProvider;
}

namespace machine::component::display {

// Stacks the machine's layers, and scales them so that its safe zone fits what the HUD leaves of the screen. Layers are
// in design units, from the machine's centre; they are handed in before buildDisplayTree().
class DisplayComponent : public IMachineComponent {
public:
    using Display = std::shared_ptr<Display2d>;

    DisplayComponent(const MachineSettings& settings, const background::BackgroundTextureProvider& backgroundProvider);

    void initialise() override;
    void buildDisplayTree();
    void resizeH();
    Signal<> signalResized;  // the scale may be another

    // From the bottom up. Those marked * are moved to the middle of the reels.
    void setBgDisplay(Display display) { _layers[BACKGROUND] = {display}; }
    void setReelBgDisplay(Display display) { _layers[REEL_BACKGROUNDS] = {display}; }
    void setLineUnderlayDisplay(Display display) { _layers[LINE_UNDERLAY] = {display}; }  // *
    void setReelDisplay(Display display) { _layers[REELS] = {display}; }
    void setReelSideDisplay(Display display) { _layers[REEL_SIDES] = {display}; }
    void setReelFgDisplay(Display display) { _layers[REEL_FRAMES] = {display}; }
    void setBgOverlayDisplay(Display display) { _layers[DIMMING] = {display}; }
    void setReelFlipDisplay(Display display) { _layers[REEL_FLIP] = {display}; }
    void setMysteryDisplay(Display display) { _layers[MYSTERY] = {display}; }                    // *
    void setExpandingSymbolDisplay(Display display) { _layers[EXPANDING_SYMBOLS] = {display}; }  // *
    void setPrizeDisplay(Display display) { _layers[PRIZE_REEL] = {display}; }                   // *
    void setForeGroundDisplay(Display display) { _layers[CURTAIN] = {display}; }
    void addBasicAnticipationDisplay(Display display) { _layers[SYMBOL_ANTICIPATION].push_back(display); }  // *
    void setReelReflectionDisplay(Display display) { _layers[REFLECTIONS] = {display}; }
    void setLineOverlayDisplay(Display display) { _layers[LINE_OVERLAY] = {display}; }  // *
    void setLineButtonsDisplay(Display display) { _layers[LINE_BUTTONS] = {display}; }
    void setReelsAnticipationDisplay(Display display) { _layers[REEL_ANTICIPATION].push_back(display); }  // *
    void setLockedWildDisplay(Display display) { _layers[LOCKED_WILDS] = {display}; }                     // *
    void setReelForegroundDisplay(Display display) { _layers[MACHINE_FOREGROUND] = {display}; }
    void setZoomedSymbolsDisplay(Display display) { _layers[ZOOMED_SYMBOLS] = {display}; }  // *
    void setReelsInputCatcher(Display display) { _layers[INPUT_CATCHER] = {display}; }      // *
    void setMachineInnerHudDisplay(Display display) { _layers[INNER_HUD] = {display}; }

    const std::shared_ptr<UIBox>& getUI() const { return _box; }  // fills the screen
    Rectangle getMachineBounds() const;                           // the safe zone, for the screen as it is
    double getScale() const { return _scale; }
    double getVOffset() const { return _vCenterOffset; }  // of the machine's centre from the screen's
    bool isBackgroundInvalidated() const {
        return _isBackgroundInvalidated;
    }  // it was once too short, and set the scale

    // The centre of a cell on the screen.
    Point getGlobalSymbolPosition(int reel, int row) const;
    base::geom::Matrix4 getGlobalSymbolTransform(int reel, int row) const;

private:
    // clang-format off
    enum Layer {
        BACKGROUND, REEL_BACKGROUNDS, LINE_UNDERLAY, REELS, REEL_SIDES, REEL_FRAMES, DIMMING, REEL_FLIP, MYSTERY,
        EXPANDING_SYMBOLS, PRIZE_REEL, CURTAIN, SYMBOL_ANTICIPATION, REFLECTIONS, LINE_OVERLAY, LINE_BUTTONS,
        REEL_ANTICIPATION, LOCKED_WILDS, MACHINE_FOREGROUND, ZOOMED_SYMBOLS, INPUT_CATCHER, INNER_HUD, LAYER_COUNT,
    };
    // clang-format on

    Point scaledCellCentre(int reel, int row) const;

    const MachineSettings& _settings;
    const background::BackgroundTextureProvider& _backgroundProvider;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
    std::shared_ptr<UIBox> _box;
    std::shared_ptr<UIObject> _machineUI;
    std::array<std::vector<Display>, LAYER_COUNT> _layers;
    double _scale = 1;
    double _vCenterOffset = 0;
    bool _isBackgroundInvalidated = false;
};

}  // namespace machine::component::display
