/*
 * Checks the injector on a small graph of objects: a Shop that needs a Store, an IPurchases and a
 * Machine, all of which the fixture maps before a test begins. Some of the types write to the
 * shared list told when they are set up or end, so a test can check both the order of events and
 * that nothing was built at all. The list outlives the tests, so the fixture empties it first.
 * Later tests change the mappings and then look at addresses, lifetimes or the wording of errors.
 */
#include "rigwork/Injector.h"

#include <gmock/gmock.h>

#include "base/Error.h"
#include "base/Text.h"

namespace {

using rigwork::Injector;

std::vector<std::string> told;

struct Store {
    ~Store() { told.push_back("store ends"); }
};

struct IPurchases {
    virtual ~IPurchases() = default;
    virtual std::string name() const = 0;
};

struct Purchases : IPurchases {
    explicit Purchases(const Store&) {}
    std::string name() const override { return "store purchases"; }
};

struct TestPurchases : base::Object, IPurchases {
    void setUp() override { told.push_back("set up"); }
    std::string name() const override { return "test purchases"; }
};

struct Machine {};

struct Shop {
    // The references must be met by objects that something else keeps alive, while the Machine
    // comes as a pointer and may therefore be null.
    Shop(Store& from, IPurchases& by, const std::shared_ptr<Machine>& open)
        : store(from), purchases(by), machine(open) {}
    ~Shop() { told.push_back("shop ends"); }
    Store& store;
    IPurchases& purchases;
    std::shared_ptr<Machine> machine;
};

// These two need each other, so neither can be finished first. With both mapped they give the
// error about a circle; with Hen alone, the one about a missing Egg.
struct Hen;
struct Egg {
    explicit Egg(Hen&) {}
};
struct Hen {
    explicit Hen(std::shared_ptr<Egg>) {}
};

struct InjectorTest : testing::Test {
    InjectorTest() {
        told.clear();
        injector.mapSingleton<Store>();
        injector.mapSingleton<IPurchases, Purchases>();
        // The lambda reads the field at the moment of the request, so a test changes what is
        // provided by assigning machine. Until then the provider yields null.
        injector.mapProvider<Machine>([this] { return machine; });
        injector.mapSingleton<Shop>();
    }

    // Declared before the injector and so destroyed after it, since the injector's provider reads
    // this field.
    std::shared_ptr<Machine> machine;
    Injector injector;
};

TEST_F(InjectorTest, BuildsSingletonsOnceWithWhatTheirConstructorsDeclare) {
    Shop& shop = injector.getInstance<Shop>();
    EXPECT_EQ(&shop, &injector.getInstance<Shop>());
    EXPECT_EQ(&shop.store, &injector.getInstance<Store>());
    EXPECT_EQ(shop.purchases.name(), "store purchases");
    // The Shop holds plain references into the Store, so the Store has to outlast it. Had they
    // ended in the order in which they were built, the list would be the other way round.
    injector.teardown();
    EXPECT_EQ(told, (std::vector<std::string>{"shop ends", "store ends"})) << "what is needed ends last";
}

TEST_F(InjectorTest, HandsOutTheProvidersCurrentObject) {
    // This call and the one below build two different Shops: the first was given null, the second
    // sees the machine that was set in between.
    EXPECT_EQ(injector.instantiateUnmapped<Shop>()->machine, nullptr);
    machine = std::make_shared<Machine>();
    EXPECT_EQ(injector.instantiateUnmapped<Shop>()->machine, machine);
    EXPECT_EQ(&injector.getInstance<Machine>(), machine.get());
}

TEST_F(InjectorTest, WhoTakesAProvidedPointerHoldsItsObject) {
    auto owner = base::create<TestPurchases>();
    IPurchases* current = owner.get();
    injector.mapProvider<IPurchases>([&] { return current; });
    const auto taken = injector.shareInstance<IPurchases>();
    // The exchange empties owner, and the pointer it returns dies at the end of this line. From
    // here on taken alone can keep the object alive, although the provider handed out a raw
    // pointer.
    const std::weak_ptr<TestPurchases> watched = std::exchange(owner, nullptr);
    current = nullptr;
    EXPECT_FALSE(watched.expired());
    // An absent object is no error for who asks for a pointer. Asking for a reference throws
    // instead, as the last test shows with "There is no Machine now".
    EXPECT_EQ(injector.shareInstance<IPurchases>(), nullptr);
}

TEST_F(InjectorTest, InjectsParametersThatHaveADefaultButNotTheFieldsOfARecord) {
    struct Window {
        explicit Window(std::shared_ptr<Machine> open = nullptr) : machine(std::move(open)) {}
        std::shared_ptr<Machine> machine;
    };
    // Without a constructor of its own this is an aggregate, so its field is no declared need and
    // stays null, while Window gets the machine in place of its default argument.
    struct Record {
        std::shared_ptr<Machine> machine;
    };
    machine = std::make_shared<Machine>();
    EXPECT_EQ(injector.instantiateUnmapped<Window>()->machine, machine);
    EXPECT_EQ(injector.instantiateUnmapped<Record>()->machine, nullptr);
}

TEST_F(InjectorTest, FindsUnmetNeedsWithoutBuildingAnything) {
    EXPECT_THAT(injector.unmetNeeds(), testing::IsEmpty());
    // This replaces the fixture's singleton. An object made anew for a request has no lasting
    // owner, so Shop can no longer take it by reference.
    injector.mapInstance<IPurchases, TestPurchases>();
    injector.mapSingleton<Hen>();
    EXPECT_THAT(injector.unmetNeeds(),
                testing::UnorderedElementsAre(testing::ContainsRegex("Hen asks for .*Egg, to which nothing is mapped"),
                                              testing::ContainsRegex("Shop must take .*IPurchases as a std::shared")));
    // A TestPurchases would have written "set up", and a Shop or Store built for the check would
    // have written when it ended.
    EXPECT_THAT(told, testing::IsEmpty());
}

TEST_F(InjectorTest, LaterMappingsReplaceEarlierOnes) {
    IPurchases& before = injector.getInstance<IPurchases>();
    injector.mapSingleton<IPurchases, Purchases>();
    EXPECT_EQ(&injector.getInstance<IPurchases>(), &before) << "the same row twice is one singleton";
    // Another implementation, unlike the repeated row above, does bring a new object. The old one
    // must stay alive, because the reference before is still used below.
    injector.mapSingleton<IPurchases, TestPurchases>();
    EXPECT_EQ(injector.getInstance<IPurchases>().name(), "test purchases");
    EXPECT_EQ(told, std::vector<std::string>{"set up"});
    EXPECT_EQ(before.name(), "store purchases") << "others may still hold what was made before";
}

TEST_F(InjectorTest, MakesInstancesAnewAtEveryRequest) {
    injector.mapInstance<Machine>();
    EXPECT_NE(injector.shareInstance<Machine>(), injector.shareInstance<Machine>());
}

TEST_F(InjectorTest, ChildrenAskTheirParentForWhatTheyDoNotMap) {
    Store own;
    const auto child = injector.createChild();
    // The child uses this very object and no copy, as the comparison of addresses shows. It is
    // declared before the child, so it outlives it.
    child->mapValue(own);
    child->mapSingleton<Shop>();
    EXPECT_EQ(&child->getInstance<Shop>().store, &own);
    EXPECT_EQ(&child->getInstance<IPurchases>(), &injector.getInstance<IPurchases>());
    EXPECT_FALSE(child->hasMapping<IPurchases>());
    EXPECT_NE(&injector.getInstance<Shop>(), &child->getInstance<Shop>());
}

// Returns the text of the error that a request for T ends with, without the namespace, so that the
// expected texts can use bare type names.
template <class T>
std::string errorOf(Injector& injector) {
    try {
        injector.getInstance<T>();
    } catch (const base::Error& error) {
        // The two compilers name an unnamed namespace differently.
        return base::text::replaceAll(base::text::replaceAll(error.what(), "{anonymous}::", ""),
                                      "(anonymous namespace)::", "");
    }
    return "no error";
}

TEST_F(InjectorTest, ErrorsNameWhatIsMissingAndWhoAskedForIt) {
    EXPECT_EQ(errorOf<Machine>(injector), "There is no Machine now");
    Injector empty;
    empty.mapSingleton<Shop>();
    empty.mapSingleton<Store>();
    empty.mapSingleton<IPurchases, Purchases>();
    // Store and IPurchases are mapped here, which leaves the Machine as the one need of Shop that
    // cannot be met.
    EXPECT_EQ(errorOf<Shop>(empty), "Nothing is mapped to Machine, which Shop asks for");
    empty.mapSingleton<Hen>();
    empty.mapSingleton<Egg>();
    EXPECT_EQ(errorOf<Hen>(empty), "A circle: Hen is still being built, which Egg asks for, for Hen");
    // Purchases takes its Store by reference, which this mapping can no longer serve.
    empty.mapInstance<Store>();
    EXPECT_EQ(errorOf<IPurchases>(empty),
              "Store is made anew at every request: take a std::shared_ptr, which Purchases asks for");
    // Nobody but the returned pointer holds this Machine, so a reference to it would dangle at
    // once. The fixture's provider returns the same type, but there the field keeps the object.
    injector.mapProvider<Machine>([] { return std::make_shared<Machine>(); });
    EXPECT_EQ(errorOf<Machine>(injector), "Machine is made anew at every request: take a std::shared_ptr");
}

}  // namespace
