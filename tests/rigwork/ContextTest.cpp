/*
 * Follows a context from installing to its end, with each participant writing a word into a shared
 * list. Extensions act at once, while configurations wait until a view is given.
 */
#include "rigwork/Context.h"

#include <gtest/gtest.h>

#include "rigwork/EventDispatcher.h"

namespace {

using rigwork::Context;

std::vector<std::string> told;

struct Extension : rigwork::IExtension {
    void extend(Context& context) override {
        told.push_back("extended");
        context.afterInitializing([] { told.push_back("after"); });
        context.beforeDestroying([] { told.push_back("before the end"); });
    }
};
struct First : rigwork::IConfig {
    void configure() override { told.push_back("first"); }
};
struct Second : rigwork::IConfig {
    // Takes a dispatcher it never uses, so the context has to supply constructor arguments.
    explicit Second(rigwork::EventDispatcher&) {}
    void configure() override { told.push_back("second"); }
};
struct Document : rigwork::IContextView {
    // Would make the test fail if initialising asked for the stage.
    platform::window::NativeStage& stage() override { throw std::logic_error("no stage here"); }
};

TEST(Context, InitialisesWithItsViewInTheOrderOfItsConfigurations) {
    told.clear();
    Document document;
    {
        // The inner block ends the context before the list is compared, and before the view it
        // refers to.
        Context context;
        context.install<Extension>().configure<First>().configure<Second>();
        EXPECT_EQ(told, std::vector<std::string>{"extended"});
        context.configure(document);
        EXPECT_EQ(&context.injector().getInstance<rigwork::IContextView>(), &document);
    }
    EXPECT_EQ(told, (std::vector<std::string>{"extended", "first", "second", "after", "before the end"}));
}

}  // namespace
