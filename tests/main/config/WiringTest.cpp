#include <gmock/gmock.h>

#include "main/Core.h"
#include "support/Program.h"

namespace {

// A missing binding would otherwise show only when its event first comes.
TEST(Wiring, GivesEveryServiceCommandAndMediatorWhatItAsksFor) {
    support::Program program;
    program.start();
    program.run(3);
    Injector& injector = *Core::injector;
    EXPECT_THAT(injector.unmetNeeds(), testing::IsEmpty());
    EXPECT_THAT(injector.getInstance<rigwork::EventCommandMap>().unmetNeeds(), testing::IsEmpty());
    EXPECT_THAT(injector.getInstance<rigwork::MediatorMap>().unmetNeeds(), testing::IsEmpty());
}

}  // namespace
