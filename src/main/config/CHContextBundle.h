#pragma once
#include "Vocabulary.h"
#include "rigwork/Context.h"

namespace client::config {

// What the application adds to the bare framework. The event bus comes first, since others ask for it.
class CHContextBundle : public rigwork::IExtension {
public:
    void extend(Context& context) override;
};

}  // namespace client::config
