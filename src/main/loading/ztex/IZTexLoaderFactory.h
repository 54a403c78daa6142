#pragma once
#include "main/loading/ztex/IZTexLoader.h"

namespace client::loading::ztex {

// Makes a loader for each texture archive.
class IZTexLoaderFactory {
public:
    virtual ~IZTexLoaderFactory() = default;
    virtual std::shared_ptr<IZTexLoader> produce() const = 0;
};

}  // namespace client::loading::ztex
