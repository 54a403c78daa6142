#include "server/Pages.h"

#include <cstdio>

#include "base/Json.h"
#include "base/Number.h"
#include "server/Content.h"
#include "server/Messages.h"

namespace server {

namespace {

// The first byte that "bytes=300000-" asks for, 0 for any other range: a whole answer is always right.
std::int64_t rangeStart(std::string_view range) {
    constexpr std::string_view UNIT = "bytes=";
    if (!range.starts_with(UNIT) || !range.ends_with('-')) return 0;
    const std::string_view digits = range.substr(UNIT.size(), range.size() - UNIT.size() - 1);
    if (digits.empty() || digits.find_first_not_of("0123456789") != std::string_view::npos) return 0;
    return base::number::toInt64(base::number::fromText(digits));
}

}  // namespace

HttpAnswer Pages::json(const base::Value& value) {
    return {.body = base::json::write(value)};
}

HttpAnswer Pages::answer(const HttpRequest& request) {
    try {
        if (request.path.starts_with(CONTENT)) return file(request);
        // Clients look at the bare addresses to learn whether the server can be reached.
        if (request.path.empty() || request.path == GAME) return {.type = "text/plain", .body = "ok"};
        if (!request.path.starts_with(GAME)) return {.status = 404};
        const auto page = _pages.find(std::string_view(request.path).substr(GAME.size()));
        return page == _pages.end() ? HttpAnswer{.status = 404} : page->second(request);
    } catch (const Refusal& refusal) {
        return json(base::Value::object({{"err", refusal.id}, {"dbg", refusal.what()}}));
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s failed: %s\n", request.path.c_str(), error.what());
        return {.status = 500};
    }
}

HttpAnswer Pages::file(const HttpRequest& request) {
    const std::size_t version = request.path.find('/', CONTENT.size());
    const Content::File* file =
        version == std::string::npos ? nullptr : _content.find(std::string_view(request.path).substr(version + 1));
    if (!file) return {.status = 404};

    const std::string tag = '"' + file->checksum + '"';
    HttpAnswer answer{.type = "application/octet-stream", .headers = {{"Accept-Ranges", "bytes"}, {"ETag", tag}}};
    // A file that has changed since the first part was sent is sent from its start.
    const bool isSame = request.ifRange.empty() || request.ifRange == tag;
    const std::int64_t from = isSame ? rangeStart(request.range) : 0;
    const std::string size = base::number::toText(file->size);
    if (from > 0 && from >= file->size) {
        answer.status = 416;
        answer.headers["Content-Range"] = "bytes */" + size;
        return answer;
    }
    if (from > 0) {
        answer.status = 206;
        answer.headers["Content-Range"] =
            "bytes " + base::number::toText(from) + "-" + base::number::toText(file->size - 1) + "/" + size;
    }
    answer.body = Content::read(*file, from, file->size - from);
    return answer;
}

}  // namespace server
