#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "base/Value.h"
#include "rigwork/LogManager.h"

namespace zel::rigwork::extensions::logging {

// Drops log entries by the class that logs them: those on the black list, unless the white list lets their message
// through. Both hold beginnings of names. The start-up configuration adds to the lists or ends all filtering.
class KestruneLogFilterer : public ::rigwork::ILogFilter {
public:
    KestruneLogFilterer();

    bool isFiltered(const Log::Source& source, std::string_view message) override;

    // An object of lists: for a class, how the messages begin that it may log ("*": any).
    void appendToWhiteList(const base::Value& whiteList);
    void appendToBlackList(const base::Value& serverblackListChannels);
    void setFilterLists(const base::Value& whiteList, const base::Value& blackList);

    void disableFiltering() { _isFiltering = false; }

    bool devStyleFiltering = true;  // a given name, which nobody reads

private:
    std::map<std::string, std::vector<std::string>, std::less<>> _whiteList;
    std::vector<std::string> _blackList;
    bool _isFiltering = true;
};

}  // namespace zel::rigwork::extensions::logging
