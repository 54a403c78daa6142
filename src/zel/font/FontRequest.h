#pragma once
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "base/Object.h"
#include "zel/signals/Signal.h"

namespace zel::font {

class FontItem;

// A wish for faces that are delivered as files of their own. The manager holds it until it is complete.
class FontRequest : public base::Object {
public:
    explicit FontRequest(std::string baseUrl) : _baseUrl(std::move(baseUrl)) {}

    signals::Signal<FontRequest&> signalComplete;

    // Device fonts need no loading and are left out.
    void addFont(const FontItem& font);
    void addFonts(std::span<const std::shared_ptr<const FontItem>> fonts);
    const std::vector<std::string>& getUrlList() const { return _urls; }
    const std::vector<std::string>& getNameList() const { return _names; }  // one for each URL

    bool isComplete() const { return _loaded; }
    void completeItem();  // the manager's: one more face is ready

private:
    std::string _baseUrl;
    std::vector<std::string> _names;
    std::vector<std::string> _urls;
    std::size_t _completed = 0;
    bool _loaded = false;
};

}  // namespace zel::font
