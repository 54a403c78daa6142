#pragma once
#include <string_view>

namespace constants {

// What went wrong, as the server names it in a reply's `err`, and the program where no reply came.
struct ServerClientErrors {
    static constexpr std::string_view REQUEST_TIMEOUT = "MSG_REQUEST_TIMEOUT";
    static constexpr std::string_view REQUEST_EMPTY_RESPONSE = "MSG_REQUEST_EMPTY_RESPONSE";
    static constexpr std::string_view OLD_SESSION = "MSG_OLD_SESSION";  // the account has logged in elsewhere
    static constexpr std::string_view SESSION_NO_USER = "MSG_SESSION_NO_USER";
    static constexpr std::string_view UNRECOGNISED_USER = "MSG_UNRECOGNISED_USER";
    static constexpr std::string_view SOCKET_TIMEOUT = "MSG_SOCKET_TIMEOUT";
    static constexpr std::string_view SERVER_INTERNAL_TIMEOUT = "MSG_SERVER_INTERNAL_TIMEOUT";
};

}  // namespace constants
