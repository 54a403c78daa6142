#include "rigwork/LogSecrets.h"

#include <algorithm>
#include <array>

#include "base/Nesting.h"

namespace rigwork {

namespace {

using base::Value;

constexpr std::string_view HIDDEN = "<hidden>";

char lower(char c) {
    return c >= 'A' && c <= 'Z' ? static_cast<char>(c - 'A' + 'a') : c;
}

bool isNameCharacter(char c) {
    return (lower(c) >= 'a' && lower(c) <= 'z') || (c >= '0' && c <= '9') || c == '_' || c == '-';
}

// Where the value behind a name ends: `"sig":"..."`, `sig=...&`, also when the text was quoted in another one.
std::size_t endOfValue(std::string_view text, std::size_t& from) {
    std::size_t at = from;
    const auto skip = [&](std::string_view characters) {
        while (at < text.size() && characters.find(text[at]) != std::string_view::npos) ++at;
    };
    skip("\\\"'");
    skip(" ");
    if (at == text.size() || (text[at] != ':' && text[at] != '=')) return std::string_view::npos;
    ++at;
    skip(" ");
    const std::size_t opened = at;
    skip("\\\"'");
    from = at;
    const std::string_view quote = text.substr(opened, at - opened);
    if (quote.empty()) return std::min(text.find_first_of("&,;}] \r\n\"'", at), text.size());
    while (at < text.size() && !text.substr(at).starts_with(quote)) at += text[at] == '\\' ? 2 : 1;
    return std::min(at, text.size());
}

std::string hideInText(std::string text) {
    for (std::size_t at = 0; at < text.size();) {
        if (!isNameCharacter(text[at])) {
            ++at;
            continue;
        }
        std::size_t end = at;
        while (end < text.size() && isNameCharacter(text[end])) ++end;
        if (isSecretName(std::string_view(text).substr(at, end - at))) {
            std::size_t from = end;
            const std::size_t to = endOfValue(text, from);
            if (to != std::string_view::npos && to > from && text[from] != '{' && text[from] != '[') {
                text.replace(from, to - from, HIDDEN);
                end = from + HIDDEN.size();
            }
        }
        at = end;
    }
    return text;
}

// The value without its secrets: itself when it has none, else a copy. Where it holds itself the copy has null, since
// the original would bring its secrets back.
Value hideInValue(const Value& value, const base::Nesting* outer) {
    if (value.isText()) {
        std::string text = hideInText(value.text());
        return text == value.text() ? value : Value(std::move(text));
    }
    if (!value.isList() && !value.isObject()) return value;
    const base::Nesting here(value, outer);
    if (here.isEnd()) return nullptr;
    Value clean = value;
    bool isCopied = false;
    const auto put = [&](auto key, const Value& was, const Value& is) {
        if (was == is) return;
        if (!isCopied) {
            clean = value.isList() ? Value::list({value.items().begin(), value.items().end()}) : Value::object();
            for (const auto& [name, member] : value.members()) clean.set(name, member);
            isCopied = true;
        }
        clean.set(key, is);
    };
    for (std::size_t i = 0; i < value.items().size(); ++i) {
        put(i, value.items()[i], hideInValue(value.items()[i], &here));
    }
    for (const auto& [name, member] : value.members()) {
        const bool isSecret = !member.isMissing() && isSecretName(name);
        put(std::string_view(name), member, isSecret ? Value(HIDDEN) : hideInValue(member, &here));
    }
    return clean;
}

}  // namespace

bool isSecretName(std::string_view name) {
    constexpr std::array<std::string_view, 9> ENDS{"sig",       "signature",  "token",        "secret",     "password",
                                                   "secretkey", "secret_key", "developerkey", "private_key"};
    return std::any_of(ENDS.begin(), ENDS.end(), [&](std::string_view end) {
        return name.size() >= end.size() &&
               std::equal(end.begin(), end.end(), name.end() - static_cast<std::ptrdiff_t>(end.size()),
                          [](char a, char b) { return a == lower(b); });
    });
}

std::string withoutSecrets(std::string text) {
    return hideInText(std::move(text));
}

Value withoutSecrets(const Value& value) {
    return hideInValue(value, nullptr);
}

void hideSecrets(Log::Entry& entry) {
    entry.message = withoutSecrets(std::move(entry.message));
    bool isSecret = false;
    for (Value& param : entry.params) {
        const bool isName = param.isText() && isSecretName(param.text());
        param = isSecret ? Value(HIDDEN) : withoutSecrets(param);
        isSecret = isName && !isSecret;
    }
}

}  // namespace rigwork
