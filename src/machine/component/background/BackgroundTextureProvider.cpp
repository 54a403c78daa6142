/*
 * Chooses the backdrop by the snapped design ratio, and falls back on machineBg if the atlas has
 * none for it. DisplayComponent::resizeH() measures this texture, so initialise() has to run
 * before that.
 */
#include "machine/component/background/BackgroundTextureProvider.h"

#include "machine/DesignViewSafeZone.h"
#include "machine/MachineTextureGroup.h"

namespace machine::component::background {

void BackgroundTextureProvider::initialise() {
    const bool isTall = DesignViewSafeZone::getSnappedDesignRatioConstant() == DesignViewSafeZone::ASPECT_RATIO_4_3;
    _bgTexture = _textureGroup.findTexture(isTall ? "machineBg4x3" : "machineBg16x9");
    if (!_bgTexture) _bgTexture = _textureGroup.getTextureId("machineBg");
}

}  // namespace machine::component::background
