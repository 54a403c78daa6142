#pragma once
#include "Vocabulary.h"

namespace client::loading::ztex {

// Fetches one texture archive into a group of the file's name, which is the caller's to destroy. It loads for as long
// as it is held.
class IZTexLoader : public Object {
public:
    // Rejected when the download gives up.
    virtual Promise<std::shared_ptr<TextureGroup>> load(const std::string& path) = 0;
};

}  // namespace client::loading::ztex
