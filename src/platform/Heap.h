#pragma once
#include <cstdint>

// What becomes of the memory that the program frees.
namespace platform::heap {

// A GPU in software takes and frees megabytes in every frame. Given back to the system each time, they would cost more
// than the drawing. To be called before there are other threads.
void keepFreedMemory();
// For when much has been freed for good. It takes some milliseconds.
void giveBackFreedMemory();

// In bytes. Both are 0 where the system can't tell.
struct Use {
    std::uint64_t taken = 0;
    std::uint64_t spare = 0;  // freed but kept from the system, or not used yet
};
Use use();

}  // namespace platform::heap
