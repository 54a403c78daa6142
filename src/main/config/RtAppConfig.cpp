#include "main/config/RtAppConfig.h"

#include "main/RtAppMain.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::config {

void RtAppConfig::configure() {
    _wiring.single<zel::gpustage::texture::TextureManager>();
    _wiring.single<AppMain, RtAppMain>();
}

}  // namespace client::config
