#pragma once
#include <cstdlib>
#include <stdexcept>
#include <string>

#include "platform/files/Folders.h"
#include "zel/gpustage/texture/TextureGroup.h"

// What the target content has built.
namespace support::Content {

// Makes it the application's own files. Without it the test fails.
inline platform::files::Path install() {
    const char* folder = std::getenv("VQ_CONTENT");
    if (!folder || !platform::files::exists(platform::files::Path(folder) / "gui")) {
        throw std::runtime_error("No content: build the target content, and run the test through ctest");
    }
    platform::files::Folders::setApplication(folder);
    return folder;
}

// All pictures of the interface.
inline void loadGui(zel::gpustage::texture::TextureGroup& group, const std::string& density = "xhdpi") {
    for (const char* atlas : {"guiEmbed", "guiPreload", "gui"}) {
        const std::string file = std::string(atlas) + "_" + density + "_large_etc.ztex";
        group.loadAtlasFromBytes(platform::files::read(platform::files::Folders::application() / "gui" / file).value());
    }
}

}  // namespace support::Content
