#pragma once
#include <cstdint>
#include <string>

namespace zel::test {

// An A/B test: its players fall into `num_of_cohorts` groups, counted from 0.
struct Cohort {
    std::string name;
    std::int32_t num_of_cohorts = 0;
    std::int32_t forced_cohort = -1;  // everyone is in this one, unless it is -1
};

}  // namespace zel::test
