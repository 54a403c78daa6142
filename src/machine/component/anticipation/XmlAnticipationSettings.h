#pragma once
#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation {

// The element of the configuration for which a controller is being made. Its constructor takes what it needs: the next
// controller gets another.
class XmlAnticipationSettings {
public:
    explicit XmlAnticipationSettings(XmlSection group) : _group(std::move(group)) {}

    XmlSection settings() const { return _group["settings"]; }

private:
    XmlSection _group;
};

}  // namespace machine::component::anticipation
