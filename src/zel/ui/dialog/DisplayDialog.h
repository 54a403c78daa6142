#pragma once
#include <memory>

#include "base/Object.h"
#include "base/geom/Rectangle.h"
#include "rigwork/View.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage::s2d {
class Display2d;
}

namespace zel::ui::dialog {

// The base of every dialog. Whoever makes one hands it to the dialog engine, which holds it, opens it over the shade
// when its turn has come, and destroys it after it has closed: a dialog is used once. It draws nothing itself; a
// subclass builds its content in initialise() and names the node to show with initialiseDisplay().
class DisplayDialog : public base::Object, public ::rigwork::View {
public:
    signals::Signal<DisplayDialog&> signalPreOpen;
    signals::Signal<DisplayDialog&> signalPostOpen;
    signals::Signal<DisplayDialog&> signalPreClose;
    signals::Signal<DisplayDialog&> signalPostClose;
    signals::Signal<DisplayDialog&> signalDestroyed;

    virtual void close() { startClose(); }
    void skipClose() { endClose(); }  // at once, without its animation
    void cancelOpen() { _openCancelled = true; }
    void closeAndCancelPending();  // also when it has not been opened yet
    void enableDefaultClose() { _defaultCloseEnabled = true; }
    virtual void processDefaultClose();  // the back key

    void setModal(bool modal) { _modal = modal; }  // whether the shade lies under it
    void hideModal() { _modalAlpha = 0; }          // the shade can't be seen, and still takes the touches

    bool isOpen() const { return _open; }
    bool isPaused() const { return _paused; }
    bool isActive() const { return _open && !_paused; }
    bool isOpenCancelled() const { return _openCancelled; }
    bool isClosing() const { return _stage == Stage::CLOSING; }
    bool isClosed() const { return _stage >= Stage::CLOSED; }
    bool isDestroyed() const { return _stage == Stage::DESTROYED; }
    bool isModal() const { return _modal; }
    double getModalAlpha() const { return _modalAlpha; }
    bool pausesMachine() const { return _pausesMachine; }
    const std::shared_ptr<gpustage::s2d::Display2d>& getDisplay() const { return _display; }

    // The dialog engine's own.
    virtual void initialise() {}  // once, just before it opens
    void open();
    void setBounds(const base::geom::Rectangle& bounds);
    virtual void resizeH() {}  // the screen has another size
    virtual void onPause() { _paused = true; }
    virtual void onResume() { _paused = false; }
    void internalTick(double dt) { tick(dt); }
    void internalDestroy();

protected:
    void initialiseDisplay(std::shared_ptr<gpustage::s2d::Display2d> display) { _display = std::move(display); }
    void setModalAlpha(double alpha) { _modalAlpha = alpha; }
    virtual void processBounds();  // in their middle

    // A dialog that animates passes true, and calls the end itself. A listener may close it at any point: a subclass
    // that goes on after startOpen() asks isOpen() first.
    virtual void startOpen(bool animated = false);
    virtual void endOpen();
    virtual void startClose(bool animated = false);
    virtual void endClose();

    virtual void tick(double /*dt*/) {}  // seconds; only while it is on top
    virtual void destroy() {}            // releases what the dialog has made

    std::shared_ptr<gpustage::s2d::Display2d> _display;
    base::geom::Rectangle _bounds;
    bool _pausesMachine = false;

private:
    enum class Stage { WAITING, SHOWN, CLOSING, CLOSED, DESTROYED };

    Stage _stage = Stage::WAITING;
    double _modalAlpha = 0.4;
    bool _modal = true;
    bool _open = false;
    bool _paused = false;
    bool _defaultCloseEnabled = false;
    bool _openCancelled = false;
};

}  // namespace zel::ui::dialog
