#pragma once
#include <map>
#include <optional>
#include <string>
#include <string_view>

#include "base/Url.h"
#include "base/Value.h"
#include "server/Content.h"

namespace server {

// What a client asks of a page, or of the content.
struct HttpRequest {
    bool isPost = false;
    bool isPut = false;
    std::string path;   // without the leading "/", decoded
    base::Value query;  // the variables, as texts; of a name that comes twice the last counts
    std::string body;
    std::string range;  // the headers "Range" and "If-Range"
    std::string ifRange;

    void setTarget(std::string_view target);  // "/path?name=value"
    std::string variable(std::string_view name) const { return query[name].text(); }
    base::Value form() const { return base::url::decodeVariables(body); }  // the posted variables
};

// A content file from some byte on. It is read piece by piece, as fast as the client takes it.
struct FileRest {
    Content::File file;
    std::int64_t from = 0;

    std::int64_t size() const { return file.size - from; }
};

struct HttpAnswer {
    int status = 200;
    std::string type = "application/json; charset=utf-8";
    std::string body;
    std::map<std::string, std::string> headers;
    std::optional<FileRest> file;  // in place of a body
};

}  // namespace server
