#pragma once
#include <vector>

#include "zel/gpustage/s2d/FilmQuad2d.h"

namespace zel::gpustage::s2d {

// Plays a list of textures, such as the numbered ones of an atlas.
class AtlasMovie2d : public FilmQuad2d {
public:
    using Frames = std::vector<std::shared_ptr<texture::CoreTexture>>;

    explicit AtlasMovie2d(Frames frames, double fps = 0, bool loop = false)
        : FilmQuad2d(fps, loop), _frames(std::move(frames)) {}

    int getFrameCount() const override { return static_cast<int>(_frames.size()); }

protected:
    std::shared_ptr<texture::CoreTexture> frameTexture(int frame) override {
        return _frames[static_cast<std::size_t>(frame)];
    }

private:
    Frames _frames;
};

}  // namespace zel::gpustage::s2d
