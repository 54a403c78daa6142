/*
 * Picks a player's group in order of priority: a forced group, then the "cohorts_override" boot
 * variable, then an "ab_" one that counts for admins only, and last a checksum of user id and test
 * name. Nothing is stored per player, so every call works the group out again. Asking for or
 * forcing a test that was not added throws std::out_of_range.
 */
#include "zel/test/CohortEngine.h"

#include "Log.h"
#include "base/Number.h"
#include "base/Text.h"
#include "platform/Zlib.h"
#include "zel/Host.h"

namespace zel::test {

void CohortEngine::addCohort(const std::string& cohort_name, std::int32_t num_of_cohorts) {
    // Adding a name again replaces its entry, which also undoes a forced cohort.
    _cohorts[cohort_name] = {cohort_name, num_of_cohorts};
}

void CohortEngine::forceCohort(const std::string& cohort_name, std::int32_t cohort) {
    _cohorts.at(cohort_name).forced_cohort = cohort;
}

std::int32_t CohortEngine::getCohort(const std::string& cohort_name) const {
    const Cohort& test = _cohorts.at(cohort_name);
    if (test.forced_cohort > -1) return test.forced_cohort;

    const ISession& session = Host::session();
    const base::Value bootVars = session.bootVars();
    const base::Value& overrides = bootVars["cohorts_override"];
    if (overrides.has(cohort_name)) return base::number::toInt32(overrides[cohort_name].toNumber());
    const std::string adminKey = "ab_" + cohort_name;
    if (session.isAdmin() && bootVars.has(adminKey)) return base::number::toInt32(bootVars[adminKey].toNumber());

    const std::string subject = session.userId() + "," + cohort_name;
    const std::int64_t checksum = platform::zlib::crc32(base::text::toLatin1(subject));
    // No groups gives 0 instead of a division by zero. With 3 groups, a checksum of 10 gives 10 %
    // 3 = 1.
    const auto cohort = test.num_of_cohorts == 0 ? 0 : static_cast<std::int32_t>(checksum % test.num_of_cohorts);
    Log::debug(this, "getABTestCohort for " + cohort_name, "subject", subject, "cohort", cohort);
    return cohort;
}

}  // namespace zel::test
