/*
 * Checks how a load model averages the progress of its loaders and announces, once, that the last
 * of them is done.
 */
#include "main/loading/models/AppStartLoadModel.h"

#include <gtest/gtest.h>

namespace {

using client::loading::models::AppStartLoadModel;

// Nothing is dispatched when progress changes, so a test sets the value first and then sends
// signalComplete itself.
struct Loader : client::loading::IProgressLoader {
    explicit Loader(double now) : progress(now) {}
    double loadProgress() const override { return progress; }
    double progress;
};

TEST(AppStartLoadModel, IsCompleteOnceAllItsLoadersAre) {
    const auto model = base::create<AppStartLoadModel>();
    int completed = 0;
    model->signalAllComplete.add(model.get(), [&] { ++completed; });
    EXPECT_TRUE(model->isComplete()) << "without any";

    const auto half = std::make_shared<Loader>(0.5);
    const auto whole = std::make_shared<Loader>(1);
    model->addProgressLoaderItem(half);
    model->addProgressLoaderItem(whole);
    // The mean of both: (0.5 + 1) / 2 = 0.75.
    EXPECT_EQ(model->getTotalLoadProgress(), 0.75);
    whole->signalComplete.dispatch();
    EXPECT_EQ(completed, 0);
    half->progress = 1;
    half->signalComplete.dispatch();
    EXPECT_EQ(completed, 1);

    model->appStarted = true;
    model->destroy();
    // After destroy() a late signal must not raise the count again.
    half->signalComplete.dispatch();
    model->addProgressLoaderItem(std::make_shared<Loader>(0));
    EXPECT_TRUE(model->isComplete()) << "nothing joins an application that has started";
    EXPECT_EQ(completed, 1);
}

}  // namespace
