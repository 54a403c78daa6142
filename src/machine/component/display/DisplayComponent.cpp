/*
 * Collects the layers, adds them to one container in the order of the Layer enum, and scales and
 * centres that container for the screen. Layers handed in after buildDisplayTree() are not added.
 * resizeH() works out the scale and the vertical offset, which the cell positions and the
 * listeners of signalResized then rely on. It reads the backdrop's size, so the texture provider
 * has to be initialised first.
 */
#include "machine/component/display/DisplayComponent.h"

#include "machine/component/background/BackgroundTextureProvider.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace machine::component::display {

namespace {

// What the HUD takes of the screen, in layout units.
constexpr double BOTTOM_RESERVE = 57.8125;
constexpr double SIDE_RESERVE = 50;

const MachineBounds& boundsForScreen(const MachineSettings& settings) {
    // The snapped ratio is the index, so boundList needs an entry for each ratio that can be
    // returned.
    return settings.boundSettings.boundList[DesignViewSafeZone::getSnappedDesignRatioConstant()];
}

}  // namespace

DisplayComponent::DisplayComponent(const MachineSettings& settings, const BackgroundTextureProvider& backgroundProvider)
    : _settings(settings), _backgroundProvider(backgroundProvider) {}

void DisplayComponent::initialise() {
    _box = create<UIBox>();
    _box->setFillMode();
    _machineUI = create<UIBox>(_container);
    // Needs _machineUI, without which resizeH() returns at once and leaves the scale at 1.
    resizeH();
    _box->addChild(_machineUI);
}

void DisplayComponent::buildDisplayTree() {
    for (const Layer layer : {LINE_UNDERLAY, MYSTERY, EXPANDING_SYMBOLS, PRIZE_REEL, SYMBOL_ANTICIPATION, LINE_OVERLAY,
                              REEL_ANTICIPATION, LOCKED_WILDS, ZOOMED_SYMBOLS, INPUT_CATCHER}) {
        for (const Display& display : _layers[layer]) {
            if (display) display->setPosition(_settings.reelOffset.x, _settings.reelOffset.y);
        }
    }
    for (const std::vector<Display>& layer : _layers) {
        for (const Display& display : layer) {
            if (display) _container->addChild(display);
        }
    }
}

Rectangle DisplayComponent::getMachineBounds() const {
    return boundsForScreen(_settings).bounds;
}

void DisplayComponent::resizeH() {
    if (!_machineUI) return;
    const auto& [bounds, scaleAdjustment, verticalAdjustment] = boundsForScreen(_settings);
    // The tighter direction decides. A screen of 1100 by 607.8125 with bounds of 1000 by 500 gives
    // min(1000 / 1000, 550 / 500) = 1.
    const double fitted = std::min((Core::screenWidth - 2 * SIDE_RESERVE) / bounds.width,
                                   (Core::screenHeight - BOTTOM_RESERVE) / bounds.height);
    _scale = fitted * scaleAdjustment;
    // Puts the middle of the bounds in the middle of the space above the HUD, which lies half the
    // reserve higher than the screen's.
    _vCenterOffset = -(bounds.y + bounds.height / 2 + verticalAdjustment) * _scale - BOTTOM_RESERVE / 2;

    // Rather crop the safe zone than show the backdrop's edge.
    const auto& backdrop = *_backgroundProvider.bgTexture()->getSource();
    if (backdrop.getHeight() * fitted - std::max(0.0, _vCenterOffset) < Core::screenHeight) {
        _isBackgroundInvalidated = true;
        // Here the backdrop's height sets the scale: 600 on a screen of 607.8125 gives about 1.013
        // before the adjustment.
        _scale = Core::screenHeight / backdrop.getHeight() * scaleAdjustment;
        _vCenterOffset = (backdrop.getPivotY() - backdrop.getHeight() / 2) * _scale;
    }

    _container->setScale(_scale, _scale);
    _machineUI->attachCenterV(_vCenterOffset);
    // Last, since listeners such as fitBystanders() read the new scale.
    signalResized.dispatch();
}

Point DisplayComponent::scaledCellCentre(int reel, int row) const {
    // The offset is in design units too, so it is scaled with the cell: (0, 10) + (100, 50) at 0.5
    // gives (50, 30).
    return (_settings.reelOffset + Point{_settings.getSymbolX(reel, true), _settings.getSymbolY(row, true)}) * _scale;
}

Point DisplayComponent::getGlobalSymbolPosition(int reel, int row) const {
    return _machineUI->getGlobalPosition() + scaledCellCentre(reel, row);
}

base::geom::Matrix4 DisplayComponent::getGlobalSymbolTransform(int reel, int row) const {
    const Point centre = scaledCellCentre(reel, row);
    base::geom::Matrix4 transform = _container->getGlobalTransform();
    // The container's transform already holds the scale, so the translation appended to it is
    // given in scaled units.
    transform.appendTranslation(centre.x, centre.y);
    return transform;
}

}  // namespace machine::component::display
