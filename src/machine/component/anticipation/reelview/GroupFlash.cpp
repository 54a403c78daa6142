/*
 * Fades a set of white quads in and out together: one wash over the whole reel area, or a
 * silhouette on each chosen symbol of the first spin's result. initialise() must come first, as it
 * puts the overlay in the scene and builds the wash. start() then picks the quads and zeroes the
 * clock, tick() drives their shared alpha, and clear() ends the run. An engaged _seconds is what
 * counts as running, and tick() dereferences it unchecked, so tick it only while isRunning().
 */
#include "machine/component/anticipation/reelview/GroupFlash.h"

#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace machine::component::anticipation::reelview {

namespace {

constexpr double RISE_SECONDS = 0.1;
constexpr double FALL_SECONDS = 1;
constexpr double BELL_VOLUME = 0.5;

}  // namespace

const GroupFlash::Style GroupFlash::FINALE{.holdSeconds = 0.2, .soundsAtPeak = true};

GroupFlash::GroupFlash(const ReelViewContext& context, const Style& style)
    : _context(context), _style(style), _overlay(create<SymbolOverlay>(context.settings)) {}

void GroupFlash::initialise(Container2d& container) {
    container.addChild(_overlay->getDisplay());
    if (_style.mode != Mode::OVER_ALL) return;
    const MachineSettings& settings = _context.settings;
    _wash = GpuHelper::colorQuad(_context.textureGroup, 0xFFFFFF);
    _wash->setDimensions(settings.getReelWidth(), settings.getReelHeight());
    _wash->setPosition(settings.getSymbolX(0), settings.getSymbolY(0));
    _wash->setVisible(false);
    container.addChild(_wash);
}

void GroupFlash::start() {
    _overlay->clear();
    _fadeList.clear();
    _seconds = 0;
    if (_style.ringsAtStart) Core::sfxEngine->playQuickSfx(vq::sfx::BonusWinS, BELL_VOLUME);

    if (_wash) {
        _wash->setVisible(true);
        _fadeList.push_back(_wash);
    } else if (_style.mode != Mode::NONE) {
        // Only the consecutive pattern heeds reelIds, and only if it holds a set; otherwise each
        // reel gets its silhouettes.
        const bool isLimited = _style.mode == Mode::ACTIVE_SYMBOLS_ON_CONSECUTIVE_PATTERN && reelIds;
        for (int reel = 0; reel < _context.settings.reelCount; ++reel) {
            if (!isLimited || reelIds->contains(reel)) addSilhouettes(reel);
        }
    }
    // Hidden until the first tick, or the quads would show at full strength for a frame.
    for (const auto& quad : _fadeList) quad->setAlpha(0);
}

void GroupFlash::addSilhouettes(int reel) {
    for (int row = 0; row < _context.settings.rowCount; ++row) {
        const int id = _context.spinResult.getSymbolId(reel, row, SpinResultComponent::STATE_FIRST_SPIN);
        const MachineSymbol* symbol = symbolIds.contains(id) ? _context.symbolList.getMachineSymbolById(id) : nullptr;
        // Symbols that are not chosen, not found or without a white picture leave their cell
        // unlit.
        if (!symbol || !symbol->getWhite()) continue;
        _overlay->showDisplay(reel, row, _fadeList.emplace_back(GpuHelper::quad2dFromTexture(symbol->getWhite())));
    }
}

void GroupFlash::tick(double dt) {
    const double before = *_seconds;
    const double now = *_seconds += dt;
    // With nothing to fade the length is 0, so the first tick ends the run unless finishDelay
    // keeps it going. FINALE lasts 0.1 + 0.2 + 1 = 1.3 s.
    const double fadedOut = _fadeList.empty() ? 0 : RISE_SECONDS + _style.holdSeconds + FALL_SECONDS;
    if (now >= (_style.finishDelay != 0 ? _style.finishDelay : fadedOut)) return clear();

    // The lower of the rising and falling ramps wins. For FINALE, 0.05 s gives min(0.5, 1.25) =
    // 0.5, 0.2 s is capped at 1, and 0.8 s gives min(8, 0.5) = 0.5.
    const double strength = std::clamp(std::min(now / RISE_SECONDS, (fadedOut - now) / FALL_SECONDS), 0.0, 1.0);
    for (const auto& quad : _fadeList) quad->setAlpha(strength);
    // True just in the tick that crosses the peak, so the sound plays once however long the ticks
    // are.
    if (_style.soundsAtPeak && before < RISE_SECONDS && now >= RISE_SECONDS) {
        Core::sfxEngine->playQuickSfx(vq::sfx::StackedSymbolFinalFlashS);
    }
}

void GroupFlash::clear() {
    _seconds.reset();
    _fadeList.clear();
    _overlay->clear();
    if (_wash) _wash->setVisible(false);
    // Leaves an empty set, not an empty optional: a later flash of the consecutive pattern lights
    // no reel until reelIds is set again.
    reelIds.emplace();
}

}  // namespace machine::component::anticipation::reelview
