/*
 * Checks that views get the mediators mapped to their types, and that these end at the right
 * moment. Mediators write to the shared list told from initialize(), destroy() and the tick
 * handler, so the list shows both what ran and in which order. The fixture clears it before a test
 * and takes the bus and the map from one context, whose injector also supplies the mediators'
 * constructor arguments.
 */
#include "rigwork/MediatorMap.h"

#include <gtest/gtest.h>

#include "rigwork/Context.h"
#include "rigwork/EventDispatcher.h"

namespace {

using rigwork::EventDispatcher;
using rigwork::EventType;

std::vector<std::string> told;

struct TickEvent : rigwork::Event {
    static constexpr EventType<TickEvent> TICK{"TickEvent_TICK"};
    using Event::Event;
};

struct IPanel {
    virtual ~IPanel() = default;
    std::string title = "panel";
};
struct Box : rigwork::View {
    int size = 3;
};
// Matches two mappings at once, one by its base class and one by an interface that knows nothing
// of views.
struct LobbyBox : Box, IPanel {};

struct BoxMediator : rigwork::Mediator {
    BoxMediator(Box& box, EventDispatcher& bus) : _box(box), _bus(bus) {}
    void initialize() override {
        told.push_back("box " + std::to_string(_box.size));
        // Nothing in destroy() takes this listener off again. The tests rely on its going together
        // with the mediator.
        _bus.add(TickEvent::TICK, this, &BoxMediator::tickH);
    }
    void destroy() override { told.push_back("box destroyed"); }
    void tickH() { told.push_back("tick"); }
    Box& _box;
    EventDispatcher& _bus;
};
struct PanelMediator : rigwork::Mediator {
    explicit PanelMediator(IPanel& panel) : _panel(panel) {}
    void initialize() override { told.push_back(_panel.title); }
    IPanel& _panel;
};
// Takes its view away as soon as it hears of it.
struct ClosingMediator : rigwork::Mediator {
    ClosingMediator(Box& box, rigwork::MediatorMap& map) : _box(box), _map(map) {}
    // This ends the mediator's own mediation while mediate() is still at work on the view.
    void initialize() override { _map.unmediate(_box); }
    Box& _box;
    rigwork::MediatorMap& _map;
};

struct MediatorMapTest : testing::Test {
    MediatorMapTest() { told.clear(); }

    rigwork::Context context;
    // The context has to be declared above these two, because references are bound in the order of
    // declaration.
    EventDispatcher& bus = context.injector().getInstance<EventDispatcher>();
    rigwork::MediatorMap& map = context.injector().getInstance<rigwork::MediatorMap>();
};

TEST_F(MediatorMapTest, FindsMediatorsByBaseClassAndInterfaceAndGivesEachOnce) {
    map.map<Box, BoxMediator>();
    map.map<IPanel, PanelMediator>();
    LobbyBox lobby;
    lobby.title = "lobby";
    Box plain;
    map.mediate(lobby);
    // The second call for the same view must add nothing, just as the second unmediate() below
    // must not destroy twice.
    map.mediate(lobby);
    map.mediate(plain);
    EXPECT_EQ(told, (std::vector<std::string>{"box 3", "lobby", "box 3"}));
    map.unmediate(lobby);
    map.unmediate(lobby);
    map.unmediateAll();
    bus.dispatchEvent(TickEvent(TickEvent::TICK));
    // Three lines from before and one "box destroyed" for each Box make five. PanelMediator writes
    // nothing when it ends, and a tick that still got through would make six.
    EXPECT_EQ(told.size(), 5u) << "two boxes destroyed, and no tick";
}

TEST_F(MediatorMapTest, MediatorsGoWithTheirViewInTheMiddleOfADispatch) {
    map.map<Box, BoxMediator>();
    auto box = std::make_unique<Box>();
    const auto closer = base::create<EventDispatcher>();
    // Added before the box has a mediator, so this listener runs first and the box is gone when
    // the dispatch would reach tickH().
    bus.add(TickEvent::TICK, closer.get(), [&] { box.reset(); });
    map.mediate(*box);
    bus.dispatchEvent(TickEvent(TickEvent::TICK));
    // There is no "box destroyed" either. This Box is not a base::Object, unlike the SharedBox of
    // the next test, whose mediator does hear of its end.
    EXPECT_EQ(told, std::vector<std::string>{"box 3"});
}

TEST_F(MediatorMapTest, MediatorsSayGoodbyeToAViewThatEndsWithoutBeingRemoved) {
    struct SharedBox : base::Object, Box {
        ~SharedBox() override { told.push_back("box ends"); }
    };
    map.map<Box, BoxMediator>();
    auto box = base::create<SharedBox>();
    map.mediate(*box);
    box.reset();
    // The mediator's turn comes before the body of the view's destructor, so it can still use its
    // reference to the view in destroy().
    EXPECT_EQ(told, (std::vector<std::string>{"box 3", "box destroyed", "box ends"}));
}

TEST_F(MediatorMapTest, AViewTakenAwayByAMediatorGetsNoFurtherOnes) {
    // The order of mapping decides who is first: the closing mediator must run before BoxMediator,
    // which would otherwise have written "box 3".
    map.map<Box, ClosingMediator>();
    map.map<Box, BoxMediator>();
    Box box;
    map.mediate(box);
    EXPECT_TRUE(told.empty());
}

}  // namespace
