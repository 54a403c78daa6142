#pragma once
#include <cstdlib>
#include <string>

#include "platform/files/Folders.h"
#include "zel/gpustage/texture/TextureGroup.h"

// What the target content has built. Tests that need it skip themselves where it is missing:
//
//     if (!support::Content::install()) GTEST_SKIP() << "build the target content first";
namespace support::Content {

// Makes it the application's own files, if this part of it is there.
inline bool install(const char* part = "gui") {
    const char* folder = std::getenv("VQ_CONTENT");
    if (!folder || !platform::files::exists(platform::files::Path(folder) / part)) return false;
    platform::files::Folders::setApplication(folder);
    return true;
}

// All pictures of the interface.
inline void loadGui(zel::gpustage::texture::TextureGroup& group, const std::string& density = "xhdpi") {
    for (const char* atlas : {"guiEmbed", "guiPreload", "gui"}) {
        const std::string file = std::string(atlas) + "_" + density + "_large_etc.ztex";
        group.loadAtlasFromBytes(platform::files::read(platform::files::Folders::application() / "gui" / file).value());
    }
}

}  // namespace support::Content
