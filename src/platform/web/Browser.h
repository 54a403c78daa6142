#pragma once
#include <string>

#include "base/Signal.h"

namespace platform::web {

// The way to what lies outside the game: web pages, the mail program, the store.
class Browser {
public:
    // Addresses come from pages and from the server: those that would open a file or start a program are refused.
    static void open(const std::string& url);
    // For those that may lead to web pages alone.
    static void openPage(const std::string& url);
    // The desktop's file manager, at the folder of a file. The file itself is never opened.
    static void showInFolder(const std::string& file);

    // What stands in for the store's pages: "market://details?id=..." leads to "details?id=..." there.
    static inline std::string storePages;

    static inline base::Signal<const std::string&> signalOpened;
};

}  // namespace platform::web
