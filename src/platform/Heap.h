#pragma once

// What becomes of the memory that the program frees.
namespace platform::heap {

// A GPU in software takes and frees megabytes in every frame. Given back to the system each time, they would cost more
// than the drawing. To be called before there are other threads.
void keepFreedMemory();
// For when much has been freed for good. It takes some milliseconds.
void giveBackFreedMemory();

}  // namespace platform::heap
