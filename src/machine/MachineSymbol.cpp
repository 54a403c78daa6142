/*
 * Makes a quad of the win movie's last frame, or of the still picture if that frame is null.
 */
#include "machine/MachineSymbol.h"

#include "zel/gpustage/texture/allocator/atlas/animation/FrameMovie.h"

namespace machine {

std::shared_ptr<Quad2d> MachineSymbol::getLastFrameQuad() const {
    const Texture lastFrame = getMovie() ? getMovie()->getLastFrameTexture() : nullptr;
    return GpuHelper::quad2dFromTexture(lastFrame ? lastFrame : getStatic());
}

}  // namespace machine
