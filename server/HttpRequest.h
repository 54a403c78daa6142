#pragma once
#include <map>
#include <string>
#include <string_view>

#include "base/Value.h"

namespace server {

struct HttpRequest {
    bool isPost = false;
    std::string path;   // without the leading "/", decoded
    base::Value query;  // the variables, as texts; of a name that comes twice the last counts
    std::string body;
    std::string range;  // the headers "Range" and "If-Range"
    std::string ifRange;

    void setTarget(std::string_view target);  // "/path?name=value"
    std::string variable(std::string_view name) const { return query[name].text(); }
};

struct HttpAnswer {
    int status = 200;
    std::string type = "application/json; charset=utf-8";
    std::string body;
    std::map<std::string, std::string> headers;
};

}  // namespace server
