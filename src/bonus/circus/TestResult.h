#pragma once
#include "Vocabulary.h"

namespace bonus::circus {

// A show that staff make up in their menu. It is only shown: what is paid is still the server's win.
struct TestResult {
    static constexpr const char* HITS_REGISTER = "btb_num_of_strikes";
    static constexpr const char* WIN_REGISTERS[] = {"btb_winstage1", "btb_winstage2", "btb_winstage3"};

    static std::optional<Value> fromRegisters();  // nothing unless they have chosen a number of hits
};

}  // namespace bonus::circus
