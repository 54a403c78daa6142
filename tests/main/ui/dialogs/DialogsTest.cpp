/*
 * Runs the dialog engine on a test screen, without the program around it, and checks in which
 * order dialogs open, close and pause the machine. Events from the bus and the engine's pause
 * signals are written into one list, so their order relative to each other can be compared. Time
 * passes only through engine->tick(), except that dialogs shown at once need none to open.
 */
#include <gtest/gtest.h>

#include "main/Core.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "rigwork/EventDispatcher.h"
#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/ui/dialog/DialogEvent.h"

namespace {

using client::Core;
using client::ui::dialogs::CHDialogEngine;
using client::ui::dialogs::PopupDialog;
using zel::gpustage::s2d::Quad2d;
using zel::gpustage::texture::source::ColorSource;
using zel::ui::dialog::DialogEvent;

using Told = std::vector<std::string>;

struct Popup : PopupDialog {
    explicit Popup(std::string called, bool pauses = false) : name(std::move(called)) { _pausesMachine = pauses; }
    void initialise() override {
        if (!_textureGroup) return initialisePopup(base::create<Quad2d>(160, 90), false);
        const auto color = _textureGroup->createTexture(std::make_shared<ColorSource>(0xFFD700));
        const auto quad = base::create<Quad2d>(160, 90, color);
        // The pivot is the middle of the 160 by 90 picture, so a popup centred within bounds 320
        // wide stands at x 160.
        quad->setPivot(80, 45);
        initialisePopup(quad);
    }
    void leave() { startClose(true); }
    const auto& textures() const { return _textureGroup; }
    std::string name;
};

struct DialogsTest : testing::Test {
    DialogsTest() {
        // The manager belongs to the screen, so the global pointer is set before any popup needs
        // textures and taken back in the destructor, before the screen goes.
        Core::textureManager = screen.textures.get();
        bus->add(DialogEvent::POST_OPENED, bus.get(), [this](const DialogEvent& event) { tell("opened", event); });
        bus->add(DialogEvent::POST_CLOSED, bus.get(), [this](const DialogEvent& event) { tell("closed", event); });
        engine->signalPauseMachine.add(bus.get(), [this] { told.push_back("pause"); });
        engine->signalResumeMachine.add(bus.get(), [this] { told.push_back("resume"); });
        engine->init(*screen.group, *screen.stage);
        engine->setBounds({0, 0, 320, 180});
        screen.root().addChild(engine->getDisplay());
    }
    ~DialogsTest() override { Core::textureManager = nullptr; }

    void tell(const std::string& what, const DialogEvent& event) {
        told.push_back(what + " " + dynamic_cast<Popup&>(event.dialog).name);
    }
    std::shared_ptr<Popup> show(const std::shared_ptr<Popup>& dialog, bool priority = false) {
        engine->addDialog(dialog, priority);
        while (!screen.stage->render()) {
        }
        return dialog;
    }
    std::shared_ptr<Popup> showAtOnce(const std::string& name, bool pauses, bool priority = false) {
        const auto dialog = base::create<Popup>(name, pauses);
        dialog->preventAnimatedOpen();
        return show(dialog, priority);
    }
    // Hands over the list and empties it, so each check sees only what was told since the one
    // before.
    Told tellings() { return std::exchange(told, {}); }

    support::Screen screen;
    Told told;
    std::shared_ptr<rigwork::EventDispatcher> bus = base::create<rigwork::EventDispatcher>();
    // The engine is built on the bus, so it must stay declared after it.
    std::shared_ptr<CHDialogEngine> engine = base::create<CHDialogEngine>(*bus);
};

TEST_F(DialogsTest, APopupZoomsInFromItsOriginAndCanZoomOut) {
    const auto popup = base::create<Popup>("popup");
    popup->setZoomOriginPoint({0, 0});
    show(popup);
    const Quad2d& shown = dynamic_cast<const Quad2d&>(*popup->getDisplay());
    EXPECT_DOUBLE_EQ(shown.getScaleX(), 0.7);
    EXPECT_EQ(shown.x(), 0);
    engine->tick(0.07);
    // The zoom runs from 0.7 to 1, and half of that way is 0.7 + 0.15 = 0.85. The opening is told
    // only when the zoom is over.
    EXPECT_NEAR(shown.getScaleX(), 0.85, 0.01) << "half of the way in the first tenth";
    screen.shoot("popup_zooms_in");
    EXPECT_EQ(tellings(), Told{});
    engine->tick(0.7);
    engine->tick(0.1);
    EXPECT_EQ(shown.getScaleX(), 1);
    EXPECT_EQ(shown.x(), 160);
    EXPECT_EQ(tellings(), Told{"opened popup"});

    popup->leave();
    engine->tick(0.2);
    // Leaving again halfway must not start the closing anew: the next 0.2 seconds still finish it,
    // and it is told once.
    popup->leave();
    EXPECT_FALSE(engine->isEmpty());
    engine->tick(0.2);
    EXPECT_TRUE(engine->isEmpty());
    EXPECT_EQ(tellings(), Told{"closed popup"});
}

// A dialog has its own texture group from the moment it is made, even before it is shown. Closing
// one destroys its group and leaves the other's alone.
TEST_F(DialogsTest, TheTexturesOfADialogEndWithIt) {
    const auto first = showAtOnce("first", false);
    const auto second = base::create<Popup>("second");
    const auto firstTextures = first->textures();
    const auto secondTextures = second->textures();
    EXPECT_EQ(firstTextures->getId().rfind("dialogtextureGroup_", 0), 0u);
    first->close();
    EXPECT_TRUE(firstTextures->isDestroyed());
    EXPECT_FALSE(secondTextures->isDestroyed());
}

TEST_F(DialogsTest, TheMachineIsPausedWhileADialogAsksForIt) {
    const auto plain = showAtOnce("plain", false);
    // Priority opens this one over the plain dialog, which stays open below. The pause follows the
    // opening.
    const auto first = showAtOnce("first", true, true);
    EXPECT_EQ(tellings(), (Told{"opened plain", "opened first", "pause"}));
    showAtOnce("over", false, true);
    engine->closeActive();
    EXPECT_EQ(tellings(), (Told{"opened over", "closed over"})) << "it is still open";
    // Having no priority, this one waits, and its opening is told only after both others have
    // closed.
    showAtOnce("second", true);
    plain->close();
    first->close();
    EXPECT_EQ(tellings(), (Told{"closed plain", "closed first", "opened second", "pause"}));
    // Clearing everything resumes the machine but tells no closing for the dialog that was still
    // open.
    engine->clearAll();
    EXPECT_EQ(tellings(), Told{"resume"});
}

}  // namespace
