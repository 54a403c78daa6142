/*
 * Builds the root address of textures, where a configured machine root goes before the general
 * one.
 */
#include "main/app/settings/AppSettings.h"

#include "devconfig/DevConfig.h"
#include "main/Core.h"

namespace client::app::settings {

using devconfig::DevConfig;

std::string AppSettings::getTextureAssetPath() const {
    const std::string& root = DevConfig::cdnUrlMachines.empty() ? Core::cdnAssetPath : DevConfig::cdnUrlMachines;
    // The root must end in a slash: "cdn/" with version 3.8.5 gives "cdn/3.8.5/".
    return DevConfig::diableMachineVersion ? root : root + version + "/";
}

}  // namespace client::app::settings
