/*
 * Reads each HTTP request in two steps, head before body, so that host and size are judged before
 * the body is awaited. A post to the empty path is answered by the messages, everything else by
 * the pages. The connection then reads the next request or closes after sending, as the request's
 * keep-alive asks.
 */
#include "server/HttpConnection.h"

#include <algorithm>
#include <boost/beast/http/empty_body.hpp>
#include <boost/beast/http/read.hpp>
#include <boost/beast/http/write.hpp>
#include <sstream>

#include "base/Json.h"
#include "server/Messages.h"
#include "server/Pages.h"

namespace server {

namespace http = boost::beast::http;

namespace {

constexpr std::size_t MAX_HEAD = 64 << 10;
constexpr std::size_t MAX_UPLOAD = 16 << 20;

std::string text(boost::beast::string_view view) {
    return std::string(view.data(), view.size());
}

}  // namespace

void HttpConnection::read() {
    // A parser serves one message, so each request gets a new one. The buffer stays, as it may
    // already hold the start of the next request.
    _parser.emplace();
    _parser->header_limit(MAX_HEAD);
    _parser->body_limit(MAX_UPLOAD);
    http::async_read_header(
        _peer->socket, _buffer, *_parser,
        [this, self = shared_from_this()](auto error, std::size_t) { error ? close() : readBody(); });
}

// A web page may have its own name lead to this computer. What a browser then asks here bears that name.
bool HttpConnection::isForUs() const {
    constexpr std::string_view OUR_NAMES[] = {"", "127.0.0.1", "localhost", "[::1]"};
    const std::string host = text(_parser->get()[http::field::host]);
    // The colon is sought after any closing bracket, so "[::1]:8080" gives "[::1]". Without a
    // bracket npos + 1 wraps to 0, and "localhost:8080" is searched from its start.
    const std::size_t port = host.find(':', host.rfind(']') + 1);
    return std::ranges::count(OUR_NAMES, std::string_view(host).substr(0, port)) > 0;
}

void HttpConnection::readBody() {
    if (!isForUs()) return close();
    HttpRequest asked;
    asked.setTarget(text(_parser->get().target()));
    const std::size_t most = _pages.mostPosted(asked.path);
    Pages::UploadPermit permit;
    // A body announced as larger than its path allows needs a permit, and then keeps the wider
    // limit set in read().
    if (_parser->content_length().value_or(0) > most) {
        permit = _pages.permitUpload(asked.path, [peer = _peer] { peer->close(); });
        if (!permit) return close();
    } else {
        _parser->body_limit(most);  // for one that does not tell its length
    }
    // Capturing the permit holds it until the handler is gone, so it outlasts both the upload and
    // the making of the answer.
    const auto arrived = [this, self = shared_from_this(), permit](auto error, std::size_t) {
        if (error) return close();
        const auto request = _parser->release();
        _peer->showedLife();
        answer(request);
        if (!request.keep_alive()) return closeAfterSending();
        readAfterSending();
    };
    http::async_read(_peer->socket, _buffer, *_parser, arrived);
}

void HttpConnection::answer(const Parser::value_type& request) {
    HttpRequest asked{.isPost = request.method() == http::verb::post,
                      .isPut = request.method() == http::verb::put,
                      .body = request.body(),
                      .range = text(request[http::field::range]),
                      .ifRange = text(request[http::field::if_range])};
    asked.setTarget(text(request.target()));

    if (!asked.isPost || !asked.path.empty()) {
        if (!_faults.loses(asked.path)) send(asked.path, request, _pages.answer(asked));
        return;
    }
    const base::Value message = base::json::parse(asked.body).value_or(base::Value());
    const std::string name = message["m"].text();
    if (!message.isObject()) return send(name, request, {.status = 400});
    // A lost request only goes unanswered; the caller still reads on or closes.
    if (!_faults.loses(name)) send(name, request, Pages::json(_messages.fromPost(message)));
}

void HttpConnection::send(std::string_view name, const Parser::value_type& request, HttpAnswer answer) {
    http::response<http::empty_body> head(http::status(answer.status), request.version());
    head.set(http::field::content_type, answer.type);
    for (const auto& [field, value] : answer.headers) head.set(field, value);
    head.content_length(answer.file ? answer.file->size() : std::ssize(answer.body));
    head.keep_alive(request.keep_alive());
    std::ostringstream out;
    out << head.base();
    // HEAD gets the length that the body would have, but no body.
    if (request.method() == http::verb::head) return Connection::send(name, out.str());
    Connection::send(name, out.str() + answer.body, std::move(answer.file));
}

}  // namespace server
