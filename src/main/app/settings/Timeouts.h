#pragma once
#include "Vocabulary.h"

namespace client::app::settings {

// How long requests over HTTP may take. The server names it; it is stored, as the next log-in needs it before it asks.
struct Timeouts {
    static void open();
    static void store(const Value& bootVars);  // what is no sensible number leaves the old one
};

}  // namespace client::app::settings
