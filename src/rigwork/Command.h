#pragma once
#include "base/Object.h"

namespace rigwork {

// One reaction to an event. Its constructor names what it needs, the event among it; it is made for one dispatch, runs
// once and is gone. One that has to wait for a reply or a timer holds itself in the context:
//
//     void UseKeyCommand::execute() { _context.detain(*this); ... }
//     void UseKeyCommand::repliedH() { ... _context.release(*this); }
class Command : public base::Object {
public:
    virtual void execute() = 0;
};

}  // namespace rigwork
