#pragma once

namespace support {

// Returns once every other thread of this process sleeps: the disk has done its work, and the server has answered. So a
// held clock never runs away from them, however busy the computer is, and nobody sleeps for longer than they need.
void waitForOtherThreads();

}  // namespace support
