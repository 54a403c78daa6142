/*
 * Takes its pictures from the movie cache and divides the speed by the cache's skip: 30 frames a
 * second with a skip of 2 show 15 pictures.
 */
#include "zel/gpustage/s2d/Movie2d.h"

#include "zel/gpustage/texture/MovieCacheI.h"

namespace zel::gpustage::s2d {

Movie2d::Movie2d(std::shared_ptr<texture::MovieCacheI> manager, double fps, bool loop)
    : FilmQuad2d(fps / manager->getFrameSkip(), loop), _manager(std::move(manager)) {}

int Movie2d::getFrameCount() const {
    return _manager->getFrameCount();
}

std::shared_ptr<texture::CoreTexture> Movie2d::frameTexture(int frame) {
    return _manager->getFrameTexture(frame);
}

}  // namespace zel::gpustage::s2d
