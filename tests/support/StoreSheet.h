#pragma once
#include "base/Gate.h"
#include "main/Core.h"
#include "platform/window/NativeStage.h"
#include "support/Program.h"

namespace support {

// The sheet of the local store, which stands above the game: its buttons are none of the game's.
struct StoreSheet {
    static bool isOpen() { return Core::stage->overlays().front() != nullptr; }

    // As soon as it takes a yes.
    static void answer(Program& program, bool accept, Program::Caller caller = Program::Caller::current()) {
        program.waitUntil(isOpen, "the sheet of the store or the network", caller);
        program.run(0.6);
        answer(accept);
    }
    // BUY, or NOT NOW.
    static void answer(bool accept) {
        using platform::window::PointerEvent;
        const double width = Core::stage->width();
        const double height = Core::stage->height();
        const double scale = std::min(width / 1280, height / 720);
        const Point button{width / 2 + (accept ? 146 : -146) * scale, height / 2 + 136 * scale};
        for (const auto kind : {PointerEvent::DOWN, PointerEvent::UP}) {
            base::Gate::enter([&] { Core::stage->sendPointer({kind, button, 1}); });
        }
    }
};

}  // namespace support
