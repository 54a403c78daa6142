#include "server/HttpRequest.h"

#include <algorithm>

#include "base/Number.h"

namespace server {

namespace {

bool isHexDigit(char c) {
    return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'f') || (c >= 'A' && c <= 'F');
}

std::string decode(std::string_view text, bool plusIsBlank) {
    std::string decoded;
    for (std::size_t at = 0; at < text.size(); ++at) {
        if (text[at] == '%' && at + 2 < text.size() && isHexDigit(text[at + 1]) && isHexDigit(text[at + 2])) {
            decoded += char(int(base::number::parseInt(text.substr(at + 1, 2), 16)));
            at += 2;
        } else {
            decoded += plusIsBlank && text[at] == '+' ? ' ' : text[at];
        }
    }
    return decoded;
}

}  // namespace

Variables decodeVariables(std::string_view text) {
    Variables variables;
    while (!text.empty()) {
        const std::string_view pair = text.substr(0, text.find('&'));
        text.remove_prefix(std::min(pair.size() + 1, text.size()));
        if (pair.empty()) continue;
        const std::size_t equals = std::min(pair.find('='), pair.size());
        variables[decode(pair.substr(0, equals), true)] = decode(pair.substr(std::min(equals + 1, pair.size())), true);
    }
    return variables;
}

void HttpRequest::setTarget(std::string_view target) {
    if (target.starts_with('/')) target.remove_prefix(1);
    const std::size_t question = std::min(target.find('?'), target.size());
    path = decode(target.substr(0, question), false);
    query = decodeVariables(target.substr(std::min(question + 1, target.size())));
}

std::string HttpRequest::variable(std::string_view name) const {
    const auto found = query.find(name);
    return found == query.end() ? std::string() : found->second;
}

}  // namespace server
