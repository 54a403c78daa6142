#pragma once
#include <cstdlib>
#include <filesystem>
#include <string>

#include "platform/drawing/Bitmap.h"

namespace support {

// Leaves a picture for people to look at, in the folder that VQ_OUT names.
inline void saveShot(const platform::drawing::Bitmap& bitmap, const std::string& name) {
    const char* folder = std::getenv("VQ_OUT");
    if (!folder) return;
    std::filesystem::create_directories(folder);
    bitmap.writePng(std::string(folder) + "/" + name + ".png");
}

}  // namespace support
