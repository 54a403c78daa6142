#pragma once
#include "main/loading/res/IResLoader.h"

namespace client::loading::res {

// Makes a loader for each resource pack.
class IResLoaderFactory {
public:
    virtual ~IResLoaderFactory() = default;
    virtual std::shared_ptr<IResLoader> produce() const = 0;
};

}  // namespace client::loading::res
