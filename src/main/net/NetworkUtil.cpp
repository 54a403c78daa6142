/*
 * Splits an HTTP address from left to right. Each part is cut off the front of one shrinking view,
 * so the cuts must keep their order. Only the scheme and its slashes are checked.
 */
#include "main/net/NetworkUtil.h"

namespace client::net {

namespace {

// What stands before the first of `ends`, taken off the front of the text.
std::string take(std::string_view& text, std::string_view ends) {
    // If none is found, npos makes substr take everything.
    const std::string_view taken = text.substr(0, text.find_first_of(ends));
    text.remove_prefix(taken.size());
    return std::string(taken);
}

}  // namespace

std::optional<Location> NetworkUtil::getLocation(const std::string& href) {
    std::string_view rest = href;
    const std::string protocol = take(rest, "/");
    if ((protocol != "http:" && protocol != "https:") || !rest.starts_with("//")) return std::nullopt;
    rest.remove_prefix(2);

    Location location{.href = href, .protocol = protocol, .hostname = take(rest, ":/?#")};
    location.host = location.hostname;
    if (rest.starts_with(':')) {
        // For ":8080/x" the digits end at 5 and the port is "8080". With nothing after them, npos
        // is lowered to the length.
        const std::size_t end = std::min(rest.find_first_not_of("0123456789", 1), rest.size());
        location.port = rest.substr(1, end - 1);
        if (!location.port.empty()) {
            location.host += rest.substr(0, end);
            rest.remove_prefix(end);
        }
    }
    location.pathname = take(rest, "?#");
    location.search = take(rest, "#");
    location.hash = rest;
    return location;
}

}  // namespace client::net
