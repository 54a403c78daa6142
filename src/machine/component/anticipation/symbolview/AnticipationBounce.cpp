/*
 * Drives the bounce with one tween that runs twice, up and then back, for 0.2 seconds each way.
 * Each tick passes the tween's value to lift(), which sets the picture and its shadow from the
 * height alone.
 */
#include "machine/component/anticipation/symbolview/AnticipationBounce.h"

#include "machine/MachineSymbolData.h"

namespace machine::component::anticipation::symbolview {

namespace {

constexpr double HEIGHT = 2;
constexpr double BONUS_HEIGHT = 4;
constexpr double SECONDS_EACH_WAY = 0.2;

}  // namespace

AnticipationBounce::AnticipationBounce(int reel, int row, const MachineSymbol& symbol, bool withShadow)
    : SymbolAnimation(reel, row),
      _symbolQuad(symbol.getStaticQuad()),
      _tween(0, symbol.getId() == MachineSymbolData::SRV_ID_BONUS ? BONUS_HEIGHT : HEIGHT, SECONDS_EACH_WAY,
             TweenFcn::inOutSine) {
    // The shadow is added first, so that it lies beneath the symbol.
    if (withShadow && symbol.getShadow()) {
        _shadowQuad = GpuHelper::quad2dFromTexture(symbol.getShadow());
        _container->addChild(_shadowQuad);
    }
    _container->addChild(_symbolQuad);
    lift(0);
}

void AnticipationBounce::tick(double dt) {
    if (_tween.isComplete()) return;
    _tween.tick(dt);
    lift(_tween.getValue());
    if (!_tween.isComplete()) return;
    // The first completion is the top and turns the tween round; the second is the landing and
    // ends the animation.
    if (std::exchange(_isFalling, true)) return complete();
    _tween.reverse();
}

void AnticipationBounce::lift(double height) {
    const double growth = 0.1 * height;
    _symbolQuad->setScale(1 + growth, 1 + growth);
    if (!_shadowQuad) return;
    _shadowQuad->setScale(0.8 + growth, 0.8 + growth);
    _shadowQuad->setY(10 * height);
    // At height 2 the shadow has just faded out; a bonus symbol rises to 4, where the sum gives -1
    // and needs the limit.
    _shadowQuad->setAlpha(std::max(1 - 0.5 * height, 0.0));
}

}  // namespace machine::component::anticipation::symbolview
