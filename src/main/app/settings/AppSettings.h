#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// Which version this is, and where its content lies.
struct AppSettings {
    std::string version = "3.8.5";
    std::string versionString = "3.8.5 #502";  // with the number of the build, as players report it

    // The versioned root of downloaded textures; a folder such as "gui/" follows.
    std::string getTextureAssetPath() const;
};

}  // namespace client::app::settings
