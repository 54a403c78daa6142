#include "main/ui/LongLoadIndicator.h"

#include "main/Core.h"
#include "main/ui/LoadingDialogA.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/helper/GpuHelper.h"

namespace client::ui {

using zel::helper::GpuHelper;

LongLoadIndicator::LongLoadIndicator(zel::gpustage::GpuStage& stage, zel::gpustage::texture::TextureManager& textures)
    : _stage(stage),
      _textures(textures.createTextureGroup("LongLoad")),
      _spinner(GpuHelper::quad2dFromDisplay(base::create<LoadingDialogA>(), *_textures)),
      _modal(GpuHelper::colorQuad(*_textures, 0x000000)) {
    _modal->setAlpha(0.4);
}

void LongLoadIndicator::show() {
    if (_isShown) return;
    _isShown = true;
    _modal->setDimensions(Core::screenWidth, Core::screenHeight);
    _spinner->setPosition(Core::screenWidth / 2, Core::screenHeight / 2);
    _stage.getRootContainer().addChild(_modal);
    _stage.getRootContainer().addChild(_spinner);
}

void LongLoadIndicator::hide() {
    _isShown = false;
    _modal->removeSelf();
    _spinner->removeSelf();
}

}  // namespace client::ui
