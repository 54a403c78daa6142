#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::mediation {

// Layout objects have their mediators while they are in the application's tree.
class UIObjectMediationExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::mediation
