#include "zel/rigwork/extensions/nativecommandmap/NativeApplication.h"

#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"

namespace zel::rigwork::extensions::nativecommandmap {

void NativeApplication::keyH(const platform::window::KeyEvent& key) {
    dispatchEvent(KeyboardEvent(key));
}

}  // namespace zel::rigwork::extensions::nativecommandmap
