/*
 * Checks when mediators are made and ended for objects of a layout tree and for dialogs. The root
 * box forwards its layout events to the context's event bus, which is how the mediator map learns
 * of additions and removals below it. Mediators and dialogs report to one shared list, with + for
 * a start and - for an end, and the tests compare its order. A hook on that list lets a test
 * change the tree in the middle of a dispatch.
 */
#include <gtest/gtest.h>

#include "base/Gate.h"
#include "rigwork/EventDispatcher.h"
#include "rigwork/MediatorMap.h"
#include "support/Screen.h"
#include "zel/Host.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/MediatedUIBox.h"
#include "zel/layout/core/UIObjectEvent.h"
#include "zel/rigwork/extensions/mediation/DialogMediationExtension.h"
#include "zel/rigwork/extensions/mediation/IBasePanelUI.h"
#include "zel/rigwork/extensions/mediation/UIObjectMediationExtension.h"
#include "zel/ui/dialog/DialogEngine.h"

namespace {

using base::create;
using zel::layout::MediatedUIBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIObject;
using zel::layout::core::UIObjectEvent;
using zel::rigwork::extensions::mediation::DialogMediationExtension;
using zel::rigwork::extensions::mediation::IBasePanelUI;
using zel::rigwork::extensions::mediation::UIObjectMediationExtension;
using zel::ui::dialog::DialogEngine;
using zel::ui::dialog::DisplayDialog;
using zel::ui::dialog::IDialogEngine;

std::vector<std::string> told;
std::function<void(const std::string&)> onTold;

void tell(const std::string& what) {
    told.push_back(what);
    // The entry is written before the hook runs, so whatever the hook sets off is listed after it.
    if (onTold) onTold(what);
}

struct Panel : rigwork::View {
    explicit Panel(std::string called) : name(std::move(called)) {}
    std::string name;
};
// Gets two mediators: one for the box itself, known by its id, and one for the panel that it hands
// out.
struct PanelUI : UIBox, IBasePanelUI {
    explicit PanelUI(const std::string& name) : UIBox(nullptr, name), panel(name) {}
    rigwork::View& getBasePanel() override { return panel; }
    Panel panel;
};
struct Dialog : DisplayDialog {
    explicit Dialog(std::string called) : name(std::move(called)) {}
    void initialise() override { initialiseDisplay(create<zel::gpustage::s2d::Quad2d>(10, 10)); }
    void destroy() override { tell("end of " + name); }
    std::string name;
};

template <class V>
struct TellingMediator : rigwork::Mediator {
    explicit TellingMediator(V& view) : _view(view) {}
    void initialize() override { tell("+" + name()); }
    void destroy() override { tell("-" + name()); }
    std::string name() const {
        // The two view types keep their name in different members, so the choice has to be made at
        // compile time.
        if constexpr (std::is_same_v<V, UIObject>) {
            return _view.id;
        } else {
            return _view.name + " panel";
        }
    }
    V& _view;
};
struct DialogMediator : rigwork::Mediator {
    explicit DialogMediator(Dialog& dialog) : _dialog(dialog) {}
    void initialize() override { tell("+" + _dialog.name); }
    void destroy() override { tell("-" + _dialog.name); }
    Dialog& _dialog;
};

struct Document : rigwork::IContextView {
    explicit Document(support::Screen& shown) : screen(shown) {}
    platform::window::NativeStage& stage() override { return *screen.window; }
    support::Screen& screen;
};

struct MediationTest : testing::Test {
    MediationTest() {
        told.clear();
        // A hook left by an earlier test refers to that test's locals, so it must be gone before
        // anything is told here.
        onTold = nullptr;
        context.injector().mapValue<IDialogEngine>(*engine);
        context.install<DialogMediationExtension>().install<UIObjectMediationExtension>();
        auto& mediators = context.injector().getInstance<rigwork::MediatorMap>();
        mediators.map<UIObject, TellingMediator<UIObject>>();
        mediators.map<Panel, TellingMediator<Panel>>();
        mediators.map<Dialog, DialogMediator>();
        context.configure(document);
        auto& bus = context.injector().getInstance<rigwork::EventDispatcher>();
        // Also gives the bus to objects outside the root's tree. The destructor takes it back,
        // since the bus ends with the context.
        zel::Host::fill(&bus);
        // Without this link nothing below the root would be mediated, because the tree itself does
        // not know the context.
        root->signalLayout.add(root.get(), [&bus](const UIObjectEvent& event) { bus.dispatchEvent(event); });
        engine->init(*screen.group, *screen.stage);
    }
    ~MediationTest() override { zel::Host::fill(static_cast<rigwork::EventDispatcher*>(nullptr)); }

    std::vector<std::string> tellings() { return std::exchange(told, {}); }
    void frame() {
        // Repeats until render reports success, as one call may come back without a frame.
        while (!screen.stage->render()) {
        }
    }

    support::Screen screen;
    std::shared_ptr<DialogEngine> engine = create<DialogEngine>();
    Document document{screen};
    std::shared_ptr<UIBox> root = create<UIBox>(nullptr, "root");
    // Declared last and so destroyed first, while the screen, engine and document that it was
    // given still exist.
    rigwork::Context context;
};

using Tellings = std::vector<std::string>;

TEST_F(MediationTest, ASubtreeIsMediatedWhileItIsInTheTree) {
    const auto inner = with(create<PanelUI>("inner"), {create<UIObject>("leaf")});
    const auto outer = with(create<PanelUI>("outer"), {inner, create<UIObject>("last")});
    // The boxes are linked to each other but not to the root, so nobody is mediated yet.
    EXPECT_EQ(told, Tellings{});
    root->addChild(outer);
    // A box comes before its children, and its panel after them.
    EXPECT_EQ(tellings(), (Tellings{"+outer", "+inner", "+inner panel", "+leaf", "+last", "+outer panel"}));
    root->addChild(inner);
    // Moving a box is a removal followed by an addition, so its mediators end and new ones start.
    EXPECT_EQ(tellings(), (Tellings{"-inner", "-leaf", "-inner panel", "+inner", "+leaf", "+inner panel"}));
    root->removeChildren();
    EXPECT_EQ(tellings(), (Tellings{"-outer", "-last", "-outer panel", "-inner", "-leaf", "-inner panel"}));
}

TEST_F(MediationTest, AMediatedBoxHasItsMediatorsInAnyTree) {
    const auto apart = create<UIBox>();
    const auto box = create<MediatedUIBox>(nullptr, "box");
    apart->addChild(box);
    EXPECT_EQ(tellings(), Tellings{"+box"});
    root->addChild(apart);
    // Only the unnamed outer box is new. The mediated box got its mediator in the first tree and
    // is not given a second one.
    EXPECT_EQ(tellings(), Tellings{"+"});
    box->destroy();
    EXPECT_EQ(tellings(), Tellings{"-box"});
}

TEST_F(MediationTest, WhatLeavesInTheMiddleOfADispatchKeepsNoMediators) {
    const auto group = with(create<UIBox>(nullptr, "group"), {create<UIObject>("a"), create<UIObject>("b")});
    onTold = [&](const std::string& what) {
        if (what == "+a") group->remove();
    };
    root->addChild(group);
    // The group leaves while a is being told of, so b never gets a mediator, and those already
    // made are ended.
    EXPECT_EQ(tellings(), (Tellings{"+group", "+a", "-group", "-a"}));

    // A mediator that tidies its view up while it ends.
    onTold = [&](const std::string& what) {
        if (what == "-group") group->removeChildren();
    };
    root->addChild(group);
    group->remove();
    // The children are taken out while the group's own mediator ends, and theirs are still ended,
    // once each.
    EXPECT_EQ(tellings(), (Tellings{"+group", "+a", "+b", "-group", "-a", "-b"}));
}

TEST_F(MediationTest, WhatComesBackInTheMiddleOfADispatchKeepsItsMediators) {
    const auto group = create<UIBox>(nullptr, "group");
    const auto leaf = create<UIObject>("leaf");
    root->addChild(group);
    group->addChild(leaf);
    tellings();
    // It is heard before the application's tree hears of the removal.
    group->signalLayout.add(group.get(), [&](const UIObjectEvent& event) {
        if (event.type() == UIObjectEvent::REMOVED.name) group->addChild(leaf);
    });
    leaf->remove();
    // By the time the root hears of the removal the leaf is back in the tree, so its mediator
    // stays.
    EXPECT_EQ(tellings(), Tellings{});
    root->removeChild(*group);
    EXPECT_EQ(tellings(), (Tellings{"-group", "-leaf"}));
}

TEST_F(MediationTest, DialogsAreMediatedFromTheirOpeningToTheirEnd) {
    engine->addDialog(create<Dialog>("first"));
    engine->addDialog(create<Dialog>("second"));
    frame();
    EXPECT_EQ(tellings(), Tellings{"+first"});
    // The flag brings this dialog up at once, over the first one, which is paused and not ended.
    engine->addDialog(create<Dialog>("urgent"), true);
    frame();
    engine->closeActive();
    EXPECT_EQ(tellings(), (Tellings{"+urgent", "-urgent", "end of urgent"})) << "the paused one kept its own";
    engine->closeActive();
    // The next dialog opens before the closed one ends, and a dialog's mediator ends before the
    // dialog itself.
    EXPECT_EQ(tellings(), (Tellings{"+second", "-first", "end of first"}));
    engine->clearAll();
    EXPECT_EQ(tellings(), (Tellings{"-second", "end of second"}));

    const auto cancelled = create<Dialog>("cancelled");
    cancelled->cancelOpen();
    engine->addDialog(cancelled);
    frame();
    // Cancelled before it was even added, it still gets a start and an end, so the pair stays
    // balanced.
    EXPECT_EQ(tellings(), (Tellings{"+cancelled", "-cancelled", "end of cancelled"}));
}

}  // namespace
