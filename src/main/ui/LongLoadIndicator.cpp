/*
 * Prepares a spinner and a half-transparent black quad once, and then just adds them to the stage
 * or takes them off.
 */
#include "main/ui/LongLoadIndicator.h"

#include "main/Core.h"
#include "main/ui/LoadingDialogA.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui {

LongLoadIndicator::LongLoadIndicator(GpuStage& stage, TextureManager& textures)
    : _stage(stage),
      _textures(textures.createTextureGroup("LongLoad")),
      _spinner(GpuHelper::quad2dFromDisplay(create<LoadingDialogA>(), *_textures)),
      _modal(GpuHelper::colorQuad(*_textures, 0x000000)) {
    _modal->setAlpha(0.4);
}

void LongLoadIndicator::show() {
    // A repeated call is ignored, so one hide() ends any number of show() calls.
    if (_isShown) return;
    _isShown = true;
    // Read on each showing, so that a changed screen size is taken up.
    _modal->setDimensions(Core::screenWidth, Core::screenHeight);
    _spinner->setPosition(Core::screenWidth / 2, Core::screenHeight / 2);
    // The dark quad goes in first, so that the spinner lies above it.
    _stage.getRootContainer().addChild(_modal);
    _stage.getRootContainer().addChild(_spinner);
}

void LongLoadIndicator::hide() {
    _isShown = false;
    _modal->removeSelf();
    _spinner->removeSelf();
}

}  // namespace client::ui
