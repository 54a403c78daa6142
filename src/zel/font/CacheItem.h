#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/net/HttpStream.h"

namespace zel::font {

class FontRequest;

// One face file of the font manager: on its way, with the requests that wait for it, or done.
class CacheItem {
public:
    CacheItem(std::string url, std::string name);

    void addRequest(std::shared_ptr<FontRequest> request) { _requests.push_back(std::move(request)); }
    void load();
    bool isLoading() const { return _isLoading; }
    bool isLoaded() const { return _isLoaded; }

private:
    void arrived();
    void failed(const std::string& reason);
    void finish();

    const std::string _url;
    const std::string _name;
    std::unique_ptr<platform::net::HttpStream> _loader;
    int _status = 200;
    bool _isLoading = true;
    bool _isLoaded = false;
    std::vector<std::shared_ptr<FontRequest>> _requests;
};

}  // namespace zel::font
