/*
 * Fixes PresentIconA as the picture to grey, so that a cache can be asked by type.
 */
#pragma once
#include "main/textures/GreyTextureSourceFactory.h"

namespace client::ui::panels::hud {

class PresentIconATextureSourceFactory : public textures::GreyTextureSourceFactory {
public:
    PresentIconATextureSourceFactory() : GreyTextureSourceFactory("PresentIconA") {}
};

}  // namespace client::ui::panels::hud
