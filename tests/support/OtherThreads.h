#pragma once

namespace support {

// Returns once every other thread of this process sleeps: the disk has done its work, and the server has answered. So a
// held clock never runs away from them, however busy the computer is, and nobody sleeps for longer than they need.
void waitForOtherThreads();
// From now on also for those of a server in a process of its own; 0 for none.
void alsoWaitFor(int process);

}  // namespace support
