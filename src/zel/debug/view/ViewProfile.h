#pragma once
#include "base/Object.h"

namespace zel::debug::view {

class DebugView;

// A named filling of the debug menu: adds new groups each time that it is chosen.
class ViewProfile : public base::Object {
public:
    virtual void apply(DebugView& /*view*/) {}
};

}  // namespace zel::debug::view
