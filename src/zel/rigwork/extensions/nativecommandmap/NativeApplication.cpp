/*
 * Sends every key to the listeners first. Then a press of Back, but not its release, leaves the
 * stage unless a listener prevented it.
 */
#include "zel/rigwork/extensions/nativecommandmap/NativeApplication.h"

#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace zel::rigwork::extensions::nativecommandmap {

void NativeApplication::keyH(const platform::window::KeyEvent& key) {
    const KeyboardEvent event(key);
    dispatchEvent(event);
    if (key.down && key.key == "Back" && !event.isDefaultPrevented()) _stage.leave();
}

}  // namespace zel::rigwork::extensions::nativecommandmap
