#pragma once

namespace client::app {

// The local account of a guest who has signed in to an account that was played before. It has not moved there, and
// waits on the device until he signs out.
struct GuestAccount {
    static void keep();
    static void takeBack();  // unless there is a local account
};

}  // namespace client::app
