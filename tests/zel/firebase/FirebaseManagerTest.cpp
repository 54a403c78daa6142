/*
 * Writes the manager's signals down as words in heard and compares their order. Where the service
 * is absent, failures come through the loop and need runDue(). For success the test plays the
 * service itself and dispatches the signals of accounts.
 */
#include "zel/firebase/FirebaseManager.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace {

using platform::social::CloudAccounts;
using zel::firebase::FirebaseManager;

struct FirebaseManagerTest : testing::Test {
    FirebaseManagerTest() {
        const auto hear = [this](auto& signal, const char* name) {
            signal.add(manager.get(), [this, name] { heard.push_back(name); });
        };
        hear(manager->signalAuthSuccess, "signed in");
        hear(manager->signalAuthCancel, "not signed in");
        hear(manager->signalAuthError, "error");
        hear(manager->signalCreateUserSuccess, "created");
        hear(manager->signalCreateUserError, "not created");
        hear(manager->signalResetPasswordComplete, "reset");
    }

    std::shared_ptr<CloudAccounts> accounts = base::create<CloudAccounts>();
    // Made from accounts, so it is declared after it and destroyed before it.
    std::shared_ptr<FirebaseManager> manager = base::create<FirebaseManager>(*accounts);
    std::vector<std::string> heard;
};

TEST_F(FirebaseManagerTest, EveryOperationFailsLaterOnADeviceWithoutTheService) {
    manager->init();
    manager->createUser("a@example.com", "secret");
    manager->signIn("a@example.com", "wrong");
    manager->signIn("a@example.com", "wrong again");
    manager->resetPassword("a@example.com");
    EXPECT_TRUE(heard.empty());
    platform::Loop::runDue();
    // Two sign-ins in a row give one "not signed in", and the password reset reports its
    // completion even here.
    EXPECT_THAT(heard, testing::ElementsAre("not created", "not signed in", "reset"));
}

TEST_F(FirebaseManagerTest, TellsSuccess) {
    manager->createUser("a@example.com", "secret");
    // Dispatched before the loop has run, so the success comes ahead of a failure that is still
    // due.
    accounts->signalUserCreated.dispatch({true, ""});
    manager->signIn("a@example.com", "secret");
    accounts->signalSignedIn.dispatch({true, ""});
    EXPECT_THAT(heard, testing::ElementsAre("created", "signed in"));
    platform::Loop::runDue();
}

}  // namespace
