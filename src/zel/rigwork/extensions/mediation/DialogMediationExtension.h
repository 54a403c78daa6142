#pragma once
#include "rigwork/Context.h"

namespace zel::rigwork::extensions::mediation {

// Dialogs have their mediators while they are shown.
class DialogMediationExtension : public ::rigwork::IExtension {
public:
    void extend(::rigwork::Context& context) override;
};

}  // namespace zel::rigwork::extensions::mediation
