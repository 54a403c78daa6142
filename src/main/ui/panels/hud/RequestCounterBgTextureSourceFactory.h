/*
 * Fixes RequestCounterBgA as the picture to grey; RequestsCounter asks the texture cache for it
 * when inactive.
 */
#pragma once
#include "main/textures/GreyTextureSourceFactory.h"

namespace client::ui::panels::hud {

class RequestCounterBgTextureSourceFactory : public textures::GreyTextureSourceFactory {
public:
    RequestCounterBgTextureSourceFactory() : GreyTextureSourceFactory("RequestCounterBgA") {}
};

}  // namespace client::ui::panels::hud
