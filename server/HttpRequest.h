#pragma once
#include <map>
#include <string>
#include <string_view>

namespace server {

// "a=1&b=two%20words" by name; of a name that comes twice the last counts.
using Variables = std::map<std::string, std::string, std::less<>>;
Variables decodeVariables(std::string_view text);

struct HttpRequest {
    bool isPost = false;
    std::string path;  // without the leading "/", decoded
    Variables query;
    std::string body;
    std::string range;  // the headers "Range" and "If-Range"
    std::string ifRange;

    void setTarget(std::string_view target);  // "/path?name=value"
    std::string variable(std::string_view name) const;
};

struct HttpAnswer {
    int status = 200;
    std::string type = "application/json; charset=utf-8";
    std::string body;
    std::map<std::string, std::string> headers;
};

}  // namespace server
