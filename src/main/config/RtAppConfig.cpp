/*
 * Registers the application's runtime-dependent services with the wiring. Where two types are
 * given, the first is what other code asks for and the second is the class that serves it, so
 * another implementation is chosen here alone.
 */
#include "main/config/RtAppConfig.h"

#include "main/app/RtAppMain.h"
#include "main/loading/res/RtResLoaderFactory.h"
#include "main/loading/ztex/RtZTexLoaderFactory.h"
#include "main/managers/files/RtFileManager.h"
#include "main/textures/TextureLoaderFactory.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::config {

void RtAppConfig::configure() {
    _wiring.single<TextureManager>();
    _wiring.single<AppMain, RtAppMain>();
    _wiring.single<managers::files::IFileManager, managers::files::RtFileManager>();
    _wiring.single<TextureLoaderFactory>();
    _wiring.single<loading::ztex::IZTexLoaderFactory, loading::ztex::RtZTexLoaderFactory>();
    _wiring.single<loading::res::IResLoaderFactory, loading::res::RtResLoaderFactory>();
}

}  // namespace client::config
