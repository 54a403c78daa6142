/*
 * Answers HTTP requests for content files and for the game's pages, and turns refusals and
 * failures into answers. answer() chooses by how the path starts: file() looks up content, while
 * page() finds the registered function and runs it in a transaction that is committed once it
 * returns. Pages for players are kept as open pages too, wrapped by add() in the login check and
 * the saving. mostPosted() and permitUpload() go by the full path, "slots/" included, whereas
 * `_pages` is keyed without it.
 */
#include "server/Pages.h"

#include <cstdio>

#include "base/Json.h"
#include "base/Number.h"
#include "server/Game.h"

namespace server {

namespace {

constexpr std::size_t MAX_FORM = 1 << 20;
constexpr std::size_t MAX_FORM_OF_STRANGERS = 64 << 10;
constexpr std::size_t MAX_UPLOADS = 4;  // at a time

// In place of the social network's pictures, "social/ID/picture". Who has none of his own gets the portrait.
constexpr std::string_view SOCIAL_PICTURES = "content/social/";
constexpr const char* PORTRAIT = "people/portrait.png";

// Both "123/picture" and "123.png" lead to "people/123.png". If the portrait is missing as well,
// the result is null and file() answers 404.
const Content::File* socialPicture(Content& content, std::string_view path) {
    std::string name(path.substr(0, path.find('/')));
    if (!name.ends_with(".png")) name += ".png";
    const Content::File* own = content.find("people/" + name);
    return own ? own : content.find(PORTRAIT);
}

// The first byte that "bytes=300000-" asks for, 0 for any other range: a whole answer is always right.
std::int64_t rangeStart(std::string_view range) {
    constexpr std::string_view UNIT = "bytes=";
    if (!range.starts_with(UNIT) || !range.ends_with('-')) return 0;
    const std::string_view digits = range.substr(UNIT.size(), range.size() - UNIT.size() - 1);
    // "bytes=-" leaves no digits and "bytes=0-,5-" leaves more than digits: both get the whole
    // file.
    if (digits.empty() || digits.find_first_not_of("0123456789") != std::string_view::npos) return 0;
    return base::number::toInt64(base::number::fromText(digits));
}

}  // namespace

HttpAnswer Pages::json(const Value& value) {
    return {.body = value.isNothing() ? "{}" : base::json::write(value)};
}

HttpAnswer Pages::notice(std::string_view text) {
    return {.type = "text/html; charset=utf-8",
            .body =
                "<!DOCTYPE html><meta name=viewport content=\"width=device-width\"><title>Velvet Queens</title>"
                "<body style=\"background:#360a35;color:#fff4dc;font:1.5em sans-serif;text-align:center\"><p>" +
                std::string(text)};
}

void Pages::add(const std::string& name, Page page) {
    _playersPaths.insert(std::string(GAME) + name);
    // The wrapper runs inside the transaction of page(): if the page throws, neither the save nor
    // the commit is reached.
    addOpen(name, [page = std::move(page)](Game& game, const HttpRequest& request) {
        Player player = game.players.loggedIn(request.variable("fb_sig_user"), request.variable("ssig"),
                                              request.query["fid"].whole());
        // Set before the save, which stores it, so that Players::forgetIdle() passes him over from
        // then on.
        player.isIdle = false;
        const Value answer = page(game, player, request);
        game.players.save(player);
        return json(answer);
    });
}

void Pages::addOpen(const std::string& name, OpenPage page) {
    if (!_pages.emplace(name, std::move(page)).second) throw std::logic_error("Two features answer " + name);
}

std::size_t Pages::mostPosted(const std::string& path) const {
    return _playersPaths.contains(path) || _uploadPaths.contains(path) ? MAX_FORM : MAX_FORM_OF_STRANGERS;
}

Pages::UploadPermit Pages::permitUpload(const std::string& path, std::function<void()> giveWay) {
    if (!_uploadPaths.contains(path)) return nullptr;
    // Leaves only uploads whose permit is still held, so that lock() below can't give null.
    std::erase_if(_uploads, [](const auto& upload) { return upload.expired(); });
    if (_uploads.size() == MAX_UPLOADS) {
        (*_uploads.front().lock())();
        // Dropped from the list even if its holder keeps the permit a while longer, so the list
        // never grows beyond MAX_UPLOADS.
        _uploads.pop_front();
    }
    // The list gets only a weak pointer: the place is free again once the caller lets go of the
    // permit.
    const auto permit = std::make_shared<std::function<void()>>(std::move(giveWay));
    _uploads.push_back(permit);
    return permit;
}

HttpAnswer Pages::answer(const HttpRequest& request) {
    try {
        if (request.path.starts_with(CONTENT)) return file(request);
        // Clients look at the bare addresses to learn whether the server can be reached.
        if (request.path.empty() || request.path == GAME) return {.type = "text/plain", .body = "ok"};
        return request.path.starts_with(GAME) ? page(request) : HttpAnswer{.status = 404};
    } catch (const Refusal& refusal) {
        // A refusal goes out with status 200, as JSON that names it; other exceptions give 500.
        return json(Value::object({{"err", refusal.id}, {"dbg", refusal.what()}}));
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s failed: %s\n", request.path.c_str(), error.what());
        return {.status = 500};
    }
}

HttpAnswer Pages::page(const HttpRequest& request) {
    const std::string_view name = std::string_view(request.path).substr(GAME.size());
    auto found = _pages.find(name);
    // Without an exact match the folder is tried: "remote/a/b" looks for "remote/a/".
    if (found == _pages.end()) found = _pages.find(name.substr(0, name.rfind('/') + 1));
    if (found == _pages.end()) return {.status = 404};
    Database::Transaction transaction(_game.database);
    HttpAnswer answer = found->second(_game, request);
    transaction.commit();
    return answer;
}

HttpAnswer Pages::file(const HttpRequest& request) {
    // In "content/3.8.5/machines/x.res" the search starts at the 3 and finds the slash after the
    // version, which leaves "machines/x.res". The version itself isn't compared with anything.
    const std::size_t version = request.path.find('/', CONTENT.size());
    const Content::File* file = nullptr;
    if (request.path.starts_with(SOCIAL_PICTURES)) {
        file = socialPicture(_game.content, std::string_view(request.path).substr(SOCIAL_PICTURES.size()));
    } else if (version != std::string::npos) {
        file = _game.content.find(request.path.substr(version + 1));
    }
    if (!file) return {.status = 404};

    const std::string tag = '"' + file->checksum + '"';
    HttpAnswer answer{.type = "application/octet-stream", .headers = {{"Accept-Ranges", "bytes"}, {"ETag", tag}}};
    // A file that has changed since the first part was sent is sent from its start.
    const bool isSame = request.ifRange.empty() || request.ifRange == tag;
    const std::int64_t from = isSame ? rangeStart(request.range) : 0;
    const std::string size = base::number::toText(file->size);
    // Of 1000 bytes, a start at 1000 gets 416, and one at 400 gets 206 with "bytes 400-999/1000".
    // A start at 0 sends the whole file with 200, so an empty file doesn't end up here.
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
    answer.file = FileRest{*file, from};
    return answer;
}

}  // namespace server
