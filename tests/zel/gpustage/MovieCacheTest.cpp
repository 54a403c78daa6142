/*
 * Checks that a MovieCache makes the texture of a frame once, whether a caller asks for that frame
 * or the cache is filled step by step. The movie has three empty groups as its frames and a
 * rectangle outside them that shows throughout, so the frames look alike and differ in identity
 * alone.
 */
#include "zel/gpustage/texture/MovieCache.h"

#include <gtest/gtest.h>

#include "platform/drawing/VectorMovie.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/MovieFrameGrabber.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace zel::gpustage::texture {
namespace {

TEST(MovieCacheTest, MakesEachFrameOnce) {
    const auto manager = base::create<TextureManager>();
    manager->init(2);
    const auto group = manager->createTextureGroup("movies");
    const auto movie = base::create<platform::drawing::VectorMovie>(
        platform::drawing::VectorDocument::parse("<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 20 10'><rect "
                                                 "width='20' height='10'/><g id='a'/><g id='b'/>"
                                                 "<g id='c'/></svg>"));
    MovieCache cache(base::create<MovieFrameGrabber>(movie), group);
    EXPECT_EQ(cache.getBounds(), (base::geom::Rectangle{0, 0, 20, 10}));

    const auto second = cache.getFrameTexture(1);
    // The movie is 20 wide and the manager was set up with 2, so the texture measures 40.
    EXPECT_EQ(second->getWidth(), 40);
    EXPECT_FALSE(cache.cacheNextFrame());
    EXPECT_FALSE(cache.cacheNextFrame());
    // The third call reports the end, although frame 1 had been made out of turn before the first.
    EXPECT_TRUE(cache.cacheNextFrame());
    EXPECT_EQ(cache.getFrameTexture(1), second);
    EXPECT_NE(cache.getFrameTexture(2), cache.getFrameTexture(0));
    EXPECT_THROW(cache.getFrameTexture(3), std::out_of_range);
}

}  // namespace
}  // namespace zel::gpustage::texture
