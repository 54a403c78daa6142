#pragma once
#include <functional>
#include <map>
#include <string>

#include "base/Value.h"
#include "server/HttpRequest.h"

namespace server {

class Content;

// The HTTP addresses: those of the game ("slots/remote/bootvars.php") and the content files below their version
// ("content/3.8.5/machines/x.res"), of which a client may ask for the rest that it lacks.
class Pages {
public:
    using Page = std::function<HttpAnswer(const HttpRequest&)>;

    static constexpr std::string_view GAME = "slots/";
    static constexpr std::string_view CONTENT = "content/";

    explicit Pages(Content& content) : _content(content) {}

    void add(const std::string& name, Page page) { _pages[name] = std::move(page); }  // "remote/bootvars.php"
    HttpAnswer answer(const HttpRequest& request);

    static HttpAnswer json(const base::Value& value);

private:
    HttpAnswer file(const HttpRequest& request);

    Content& _content;
    std::map<std::string, Page, std::less<>> _pages;
};

}  // namespace server
