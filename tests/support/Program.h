#pragma once
#include <source_location>

#include "MainAndroid.h"
#include "Vocabulary.h"
#include "base/ClassName.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/files/Folders.h"
#include "platform/window/NativeStage.h"
#include "server/GameServer.h"
#include "support/ContactSheet.h"
#include "support/Shape.h"
#include "support/Sight.h"
#include "support/Watchdog.h"

namespace support {

// What ends a test whose player can't go on. It tells why, and what was on the screen.
struct Stuck : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// The whole program without a window, on a device of its own, with a server of its own, and the player in front of it:
//
//     support::Program program;
//     program.launch();
//     program.tap("BUY");
//     program.waitForDialog<ShopDialog>();
//     program.shoot("shop");
//
// The clock stands while the test looks, and goes on with every frame; the server and the disk finish their work
// between two frames. Times are seconds of that clock, places are layout units. Errors fail the test: see Watchdog.
class Program {
public:
    using Caller = std::source_location;
    static constexpr double PATIENCE = 60;        // with what is waited for
    static constexpr double TOUCH_PATIENCE = 15;  // with what is to be touched

    Program();
    ~Program();

    // Starting and ending. The device keeps its files, so the same player comes back.

    void start(const Shape& shape = TELEVISION) { start(shape.width, shape.height); }  // no frame has run yet
    void start(int width, int height);
    void launch(const Shape& shape = TELEVISION, Caller caller = Caller::current());  // until logged in and loaded
    void end();
    void comeBack(Caller caller = Caller::current());  // ends, and launches on the same screen

    // Time

    void frame();
    void run(double seconds);
    bool runUntil(const std::function<bool()>& isSo, double seconds = PATIENCE);  // false if it never comes to it

    // Waiting for what must come

    void waitUntil(const std::function<bool()>& isSo, const std::string& what, Caller caller = Caller::current());
    void waitUntilLoaded(Caller caller = Caller::current());
    void waitFor(const Query& what, Caller caller = Caller::current());
    void waitUntilGone(const Query& what, Caller caller = Caller::current());
    void waitForNoDialog(Caller caller = Caller::current());
    // Until one of this class is on top and has come to rest.
    template <class D>
    std::shared_ptr<D> waitForDialog(Caller caller = Caller::current()) {
        waitUntil([this] { return dialog<D>() != nullptr; }, base::className(typeid(D)), caller);
        const auto found = dialog<D>();
        letDialogOpen();
        return found;
    }

    // Touching. He waits until the thing is shown, enabled and at rest, and until a finger on its middle reaches it.

    void tap(const Query& what, Caller caller = Caller::current());
    void hold(const Query& what, double seconds, Caller caller = Caller::current());
    void drag(const Query& what, Point by, double seconds = 0.4, Caller caller = Caller::current());
    void type(const Query& field, const std::string& text, Caller caller = Caller::current());
    void back() { key("Back"); }
    void key(const std::string& name);

    // At once, whatever is there.
    void tapAt(Point place);
    void dragAt(Point from, Point by, double seconds = 0.4);
    void fingerDown(Point place);
    void fingerMove(Point to, double seconds);
    void fingerUp();
    // For several fingers, and for frames that the test runs itself.
    void touch(platform::window::PointerEvent::Kind kind, Point place, int finger = 1);

    // Reading. What lies under a dialog's shade is shown too.

    bool shows(const Query& what) const { return !Sight().find(what).empty(); }
    bool canTap(const Query& what) const;
    std::vector<std::string> texts() const { return Sight().texts(); }
    std::string textOf(const Query& what, Caller caller = Caller::current());  // all texts in it, with blanks between
    Rectangle boundsOf(const Query& what, Caller caller = Caller::current());
    template <class D = DisplayDialog>
    std::shared_ptr<D> dialog() const {  // the one on top, if it is of this class
        return std::dynamic_pointer_cast<D>(activeDialog());
    }

    // Showing what no flow reaches yet, after launch() or, without logging in, after startAlone().

    void startAlone(const Shape& shape = TELEVISION, Caller caller = Caller::current());  // has guiPreload, not gui
    template <std::derived_from<DisplayDialog> D>
    std::shared_ptr<D> show(std::shared_ptr<D> dialog, Caller caller = Caller::current()) {
        showDialog(dialog, caller);
        return dialog;
    }
    // Over all else, in place of the last one; in the middle of the screen unless it is attached.
    template <std::derived_from<UIObject> O>
    std::shared_ptr<O> show(std::shared_ptr<O> object) {
        showObject(object);
        return object;
    }
    void eachFrame(std::function<void(double dt)> tick);  // for what is shown that way; until the program ends

    // Pictures, left for people to look at. One that is taken with checks fails the test on what Sight::flaws() finds.

    enum class Checks { ALL, NONE };
    Picture look(Checks checks = Checks::ALL, Caller caller = Caller::current());
    Picture shoot(const std::string& name, Checks checks = Checks::ALL, Caller caller = Caller::current());
    // What moves in the next seconds, as one sheet of small frames.
    void strip(const std::string& name, double seconds, int frames = 8, Caller caller = Caller::current());

    // Errors in the log or uncaught, by a piece of their text or of the name of the class that logs them.

    void expectError(const std::string& piece) { _watchdog.expect(piece); }  // must come, once or more
    void allowError(const std::string& piece) { _watchdog.allow(piece); }    // may come; "" allows all

    std::string language;    // of the device from the next start on: "fr_FR"
    bool knowsHints = true;  // he has seen what is only shown once
    double dpi = 0;          // above 200 the sharp pictures are loaded

    server::GameServer server;
    std::shared_ptr<platform::window::NativeStage> stage;
    std::shared_ptr<MainAndroid> main;

private:
    static std::shared_ptr<DisplayDialog> activeDialog();
    void skipHints();
    void letDialogOpen();
    void showDialog(const std::shared_ptr<DisplayDialog>& dialog, Caller caller);
    void showObject(const std::shared_ptr<UIObject>& object);
    Point press(const Query& what, Caller caller);
    Picture capture();
    [[noreturn]] void giveUp(const std::string& reason, Caller caller);

    Watchdog _watchdog;
    const platform::files::Path _storage = platform::files::temporary();
    Shape _shape = TELEVISION;
    Point _finger;
    std::shared_ptr<UIBox> _showcase;
};

}  // namespace support
