/*
 * Checks that a player's cohort is worked out from the user id in the session, which the fixture
 * places in the host, unless a boot variable or a forced value overrides it.
 */
#include "zel/test/CohortEngine.h"

#include <gtest/gtest.h>

#include "zel/Host.h"

namespace {

using base::Value;

struct Session : zel::ISession {
    Value bootVars() const override { return vars; }
    bool isAdmin() const override { return admin; }
    std::string userId() const override { return id; }

    Value vars;
    bool admin = false;
    std::string id = "123";
};

struct CohortEngineTest : testing::Test {
    CohortEngineTest() {
        zel::Host::fill(&session);
        engine.addCohort("DefaultBetAlgorithm", 2);
    }
    ~CohortEngineTest() override { zel::Host::fill(static_cast<zel::ISession*>(nullptr)); }

    int cohort() const { return engine.getCohort("DefaultBetAlgorithm"); }

    Session session;
    zel::test::CohortEngine engine;
};

TEST_F(CohortEngineTest, FollowsFromThePlayersId) {
    EXPECT_EQ(cohort(), 0);
    session.id = "126";
    EXPECT_EQ(cohort(), 1);
    // Adding the name again replaces its size; with no cohorts the answer is 0.
    engine.addCohort("DefaultBetAlgorithm", 0);
    EXPECT_EQ(cohort(), 0);
}

TEST_F(CohortEngineTest, IsOverriddenInOrder) {
    // Counts for an admin alone, and is not held to the two cohorts: 5 is returned as it is.
    session.vars = Value::object({{"ab_DefaultBetAlgorithm", "5"}});
    EXPECT_EQ(cohort(), 0);
    session.admin = true;
    EXPECT_EQ(cohort(), 5);
    session.vars.set("cohorts_override", Value::object({{"DefaultBetAlgorithm", 3}}));
    EXPECT_EQ(cohort(), 3);
    engine.forceCohort("DefaultBetAlgorithm", 0);
    EXPECT_EQ(cohort(), 0);
}

}  // namespace
