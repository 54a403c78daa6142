#pragma once
#include "base/Object.h"

namespace rigwork {

// Serves one view: listens to it and to the event bus, and works the models for it. Its constructor names the view, as
// the class or interface that it is mapped to, and the services. Its listeners end with it.
class Mediator : public base::Object {
public:
    virtual void initialize() {}
    virtual void destroy() {}
};

}  // namespace rigwork
