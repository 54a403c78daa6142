#pragma once
#include "Vocabulary.h"

namespace client::common::errorhandling {

// What is done about an uncaught error, and what the player is told.
struct Remedy {
    enum class Cause { OTHER, NO_SPACE, GPU };

    static constexpr const char* SOMETHING_WRONG =
        "Oops, something went wrong. Your coins are safe but we need to restart.";

    static const Remedy& of(int errorId);

    int id;
    std::string_view message;
    bool clearsCache = false;
    Cause cause = Cause::OTHER;
};

}  // namespace client::common::errorhandling
