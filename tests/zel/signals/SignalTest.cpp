/*
 * Checks the order of calls in a signal and what happens when listeners are added, removed or
 * destroyed while it is being dispatched. Listeners write their name into one shared list and may
 * then run an action given by the test, which is how changes are made in the middle of a dispatch.
 * Most tests dispatch through a helper that empties the list first, so they compare the calls of
 * that dispatch alone.
 */
#include "zel/signals/Signal.h"

#include <gtest/gtest.h>

namespace {

using zel::signals::Signal;
using Calls = std::vector<std::string>;

// Writes down how it was called, and does something in the middle of it when told to.
struct Listener : base::Object {
    Listener(std::string listenerName, Calls& told) : name(std::move(listenerName)), calls(told) {}

    void noneH() {
        // Written before the action runs, so the calls of a nested dispatch are listed after this
        // one.
        calls.push_back(name);
        if (during) during();
    }
    void oneH(int value) { calls.push_back(name + std::to_string(value)); }
    void rowH(const std::string& row, int value) { calls.push_back(name + row + std::to_string(value)); }

    std::string name;
    Calls& calls;
    std::function<void()> during;
};

struct SignalTest : testing::Test {
    Calls calls;
    std::shared_ptr<Listener> a = base::create<Listener>("a", calls);
    std::shared_ptr<Listener> b = base::create<Listener>("b", calls);
    std::shared_ptr<Listener> c = base::create<Listener>("c", calls);
    Signal<int, std::string> signal;

    Calls dispatched() {
        calls.clear();
        signal.dispatch(5, "text");
        return calls;
    }
    void addAll() {
        for (const auto& listener : {a, b, c}) signal.add(listener.get(), &Listener::noneH);
    }
};

TEST_F(SignalTest, CallsInOrderWithAsManyArgumentsAsAreTaken) {
    signal.add(a.get(), &Listener::oneH);
    signal.add(a.get(), &Listener::oneH, {.top = true});  // already there: nothing changes
    signal.add(b.get(), &Listener::noneH, {.top = true});
    signal.add(c.get(), &Listener::rowH, {}, std::string("row"));
    signal.add(c.get(), [this](int value, const std::string& text) { calls.push_back(text + std::to_string(value)); });
    // b was put on top. oneH takes just the first of the two arguments, rowH gets its bound text
    // ahead of the 5, and the lambda takes both.
    EXPECT_EQ(dispatched(), (Calls{"b", "a5", "crow5", "text5"}));
    signal.remove(a.get(), &Listener::oneH);
    EXPECT_EQ(dispatched(), (Calls{"b", "crow5", "text5"}));
}

TEST_F(SignalTest, ChangesDuringADispatchSkipAndRepeatNobody) {
    struct Case {
        const char* what;
        std::function<void()> change;  // made by b, between a and c
        Calls now, next;
    };
    // A listener appended during a dispatch is still called in it, while one put first or added
    // with a delay has to wait for the next. Removed or destroyed listeners that were not reached
    // yet are skipped.
    const Case cases[] = {
        {"removes itself", [&] { signal.remove(b.get(), &Listener::noneH); }, {"a", "b", "c"}, {"a", "c"}},
        {"removes an earlier one", [&] { signal.remove(a.get(), &Listener::noneH); }, {"a", "b", "c"}, {"b", "c"}},
        {"removes a later one", [&] { signal.remove(c.get(), &Listener::noneH); }, {"a", "b"}, {"a", "b"}},
        {"removes all", [&] { signal.removeAll(); }, {"a", "b"}, {}},
        {"appends", [&] { signal.add(a.get(), &Listener::oneH); }, {"a", "b", "c", "a5"}, {"a", "b", "c", "a5"}},
        {"puts one first",
         [&] { signal.add(a.get(), &Listener::oneH, {.top = true}); },
         {"a", "b", "c"},
         {"a5", "a", "b", "c"}},
        {"appends later",
         [&] { signal.add(a.get(), &Listener::oneH, {.delayAdd = true}); },
         {"a", "b", "c"},
         {"a", "b", "c", "a5"}},
        {"ends the next one", [&] { c.reset(); }, {"a", "b"}, {"a", "b"}},
        {"ends itself", [&] { b.reset(); }, {"a", "b", "c"}, {"a", "c"}},
    };
    for (const Case& test : cases) {
        // Replacing the listeners destroys the old ones, and their entries leave the signal with
        // them, so each case starts from an empty signal.
        a = base::create<Listener>("a", calls);
        b = base::create<Listener>("b", calls);
        c = base::create<Listener>("c", calls);
        addAll();
        b->during = test.change;
        EXPECT_EQ(dispatched(), test.now) << test.what;
        // The change must not be made twice, and in the last case b itself is gone.
        if (b) b->during = nullptr;
        EXPECT_EQ(dispatched(), test.next) << test.what << ", the time after";
    }
}

TEST_F(SignalTest, SingleUseListenersAreCalledOnce) {
    signal.addOnce(a.get(), &Listener::noneH);
    // While its one call runs, the listener still counts as added, so adding it again changes
    // nothing and the second dispatch reaches b alone.
    a->during = [&] { signal.addOnce(a.get(), &Listener::noneH); };
    signal.add(b.get(), &Listener::noneH);
    EXPECT_EQ(dispatched(), (Calls{"a", "b"}));
    EXPECT_EQ(dispatched(), (Calls{"b"}));

    // Also when their one call dispatches again.
    signal.addOnce(a.get(), &Listener::noneH, {.top = true});
    a->during = [&] { signal.dispatch(6, ""); };
    // a is not called by the nested dispatch, which would otherwise repeat without end. The first
    // b is from the nested dispatch and the second from the outer one.
    EXPECT_EQ(dispatched(), (Calls{"a", "b", "b"}));
}

TEST_F(SignalTest, WhatWaitsToBeAddedCanBeTakenBack) {
    signal.add(a.get(), &Listener::noneH);
    a->during = [&] {
        // The value that add returns identifies the waiting entry, so it can be removed before it
        // was ever called.
        signal.remove(signal.add(b.get(), &Listener::noneH, {.delayAdd = true}));
        signal.add(c.get(), &Listener::noneH, {.delayAdd = true});
        signal.removeOwner(*c);
    };
    EXPECT_EQ(dispatched(), Calls{"a"});
    EXPECT_EQ(signal.getListenerCount(), 1);
}

TEST_F(SignalTest, MayBeDispatchedFromItsOwnListener) {
    addAll();
    a->during = [&] {
        a->during = nullptr;
        signal.remove(c.get(), &Listener::noneH);
        signal.dispatch(6, "");
    };
    // The outer dispatch calls a, the nested one calls a and b, and then the outer one goes on
    // with b. c was removed before either reached it.
    EXPECT_EQ(dispatched(), (Calls{"a", "a", "b", "b"}));
}

TEST_F(SignalTest, MayEndInsideItsOwnDispatch) {
    auto mortal = std::make_unique<Signal<>>();
    mortal->add(a.get(), &Listener::noneH);
    mortal->add(b.get(), &Listener::noneH);
    a->during = [&] { mortal.reset(); };
    mortal->dispatch();
    // The signal is gone after the first listener, so b is not called.
    EXPECT_EQ(calls, Calls{"a"});
}

TEST_F(SignalTest, AListenersErrorReachesTheCallerAndLeavesTheSignalSound) {
    addAll();
    b->during = [] { throw std::runtime_error("broken"); };
    EXPECT_THROW(signal.dispatch(1, ""), std::runtime_error);
    b->during = nullptr;
    // The error cut the earlier dispatch short at b. The next one runs from the start and reaches
    // everyone.
    EXPECT_EQ(dispatched(), (Calls{"a", "b", "c"}));
}

TEST(Signal, CostsOneNullPointerUntilUsed) {
    EXPECT_EQ(sizeof(Signal<int>), sizeof(void*));
}

}  // namespace
