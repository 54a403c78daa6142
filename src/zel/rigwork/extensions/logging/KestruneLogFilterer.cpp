/*
 * Decides by class name and message whether a log entry is dropped. The white list is asked first
 * and a match there lets the entry through; otherwise a match on the black list drops it, and a
 * class on neither list passes. The configuration's lists are added to the built-in ones and don't
 * replace them.
 */
#include "zel/rigwork/extensions/logging/KestruneLogFilterer.h"

#include <algorithm>

#include "base/ClassName.h"

namespace zel::rigwork::extensions::logging {

namespace {

void append(const base::Value& items, std::vector<std::string>& list) {
    for (const base::Value& item : items.items()) {
        std::string text = item.toText();
        // A text that is already listed is skipped, so applying the same configuration twice
        // doesn't lengthen the list.
        if (std::find(list.begin(), list.end(), text) == list.end()) list.push_back(std::move(text));
    }
}

}  // namespace

KestruneLogFilterer::KestruneLogFilterer()
    : _whiteList{{"zel.fb::FbNxManagerNative", {"init", "event", "request", "access", "dialog"}}},
      _blackList{"zel.fb", "main.data.user::FbData", "zel.rigwork", "rigwork::"} {}

bool KestruneLogFilterer::isFiltered(const Log::Source& source, std::string_view message) {
    if (!_isFiltering) return false;
    const std::string& channel = base::className(*source.type);
    // A class may match several names, so a name whose beginnings don't fit doesn't end the
    // search. For zel.fb::FbNxManagerNative, "init done" passes, while "closed" goes on to the
    // black list and is dropped by "zel.fb".
    for (const auto& [name, beginnings] : _whiteList) {
        if (!channel.starts_with(name)) continue;
        const auto lets = [&](const std::string& text) {
            // Every message starts with the empty text, so without this check an empty item would
            // act like "*".
            return text == "*" || (!text.empty() && message.starts_with(text));
        };
        if (std::any_of(beginnings.begin(), beginnings.end(), lets)) return false;
    }
    return std::any_of(_blackList.begin(), _blackList.end(),
                       [&](const std::string& name) { return !name.empty() && channel.starts_with(name); });
}

void KestruneLogFilterer::appendToWhiteList(const base::Value& whiteList) {
    for (const auto& [name, beginnings] : whiteList.members()) {
        // A member that isn't a list is ignored. The index operator makes an entry for a new class
        // and extends that of a known one.
        if (beginnings.isList()) append(beginnings, _whiteList[name]);
    }
}

void KestruneLogFilterer::appendToBlackList(const base::Value& serverblackListChannels) {
    append(serverblackListChannels, _blackList);
}

void KestruneLogFilterer::setFilterLists(const base::Value& whiteList, const base::Value& blackList) {
    appendToWhiteList(whiteList);
    appendToBlackList(blackList);
}

}  // namespace zel::rigwork::extensions::logging
