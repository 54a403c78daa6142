#pragma once
#include <cstdint>
#include <map>
#include <string>

#include "zel/test/Cohort.h"

namespace zel::test {

// Says which cohort of an A/B test the player is in: always the same one for the same id, unless the test is forced or
// the start-up configuration overrides it.
class CohortEngine {
public:
    const std::map<std::string, Cohort>& cohorts() const { return _cohorts; }

    void addCohort(const std::string& cohort_name, std::int32_t num_of_cohorts);

    // Both need a test that was added.
    void forceCohort(const std::string& cohort_name, std::int32_t cohort);
    std::int32_t getCohort(const std::string& cohort_name) const;

private:
    std::map<std::string, Cohort> _cohorts;
};

}  // namespace zel::test
