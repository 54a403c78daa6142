#pragma once
#include "zel/gpustage/s2d/FilmQuad2d.h"

namespace zel::gpustage::texture {
class MovieCacheI;
}

namespace zel::gpustage::s2d {

// Plays the cached frames of a vector movie.
class Movie2d : public FilmQuad2d {
public:
    // `fps` are frames of the movie, also where the cache skips some; 0: it stands still.
    explicit Movie2d(std::shared_ptr<texture::MovieCacheI> manager, double fps = 0, bool loop = false);

    int getFrameCount() const override;

protected:
    std::shared_ptr<texture::CoreTexture> frameTexture(int frame) override;

private:
    std::shared_ptr<texture::MovieCacheI> _manager;
};

}  // namespace zel::gpustage::s2d
