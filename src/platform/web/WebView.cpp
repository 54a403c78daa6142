/*
 * Shows a simple page of marked-up text that scrolls under a finger and reports taps on its links.
 * loadURL fetches a page, endLoad takes it over or reports the failure, and loadString turns it
 * into characters and runs, which layOut breaks into lines. Painting, hit tests and findLink share
 * pageCorner, so that what is seen and what is tapped agree. Dragging sets a speed, and coast lets
 * it run out frame by frame.
 */
#include "platform/web/WebView.h"

#include <algorithm>
#include <cmath>

#include "base/Text.h"
#include "platform/drawing/Canvas.h"
#include "platform/drawing/Markup.h"

namespace platform::web {

using base::geom::Point;
using window::PointerEvent;

namespace {

constexpr auto TIMEOUT = 15s;
constexpr int HTTP_OK = 200;
constexpr std::size_t MAX_PAGE_BYTES = 64 * 1024;  // all of it is laid out at once
constexpr double MARGIN = 18;
constexpr double MAX_LINE_WIDTH = 700;
constexpr double TAP_REACH = 8;  // a finger that moves further scrolls
constexpr double FRICTION = 0.94;
constexpr double SLOWEST = 0.3;
constexpr double BAR_WIDTH = 4;
constexpr std::uint32_t BAR_COLOR = 0xFFCF7A;

// The body as one line: in a page's source, line breaks and indents mean nothing.
std::string bodyOf(std::string_view page) {
    // A page without this tag is taken whole.
    const std::size_t start = page.find("<body");
    if (start != std::string_view::npos) page.remove_prefix(start);
    std::string body;
    bool hasGap = false;
    for (const char c : page) {
        if (c == ' ' || c == '\n' || c == '\r' || c == '\t') {
            // A gap is only noted here and written before the next character, so blanks at both
            // ends vanish. "<p>a", a line break, "b</p>", another break and "<p>" become "<p>a
            // b</p><p>".
            hasGap = !body.empty();
            continue;
        }
        const bool isBetweenTags = body.ends_with('>') && c == '<';
        if (hasGap && !isBetweenTags) body += ' ';
        hasGap = false;
        body += c;
    }
    return body;
}

std::string resolved(const std::string& link, const std::string& page) {
    const std::size_t host = page.find("://");
    // A colon after the first slash, question mark or hash is part of the path: "mailto:x" has a
    // scheme, "a/b:c" has none.
    const bool hasScheme = link.find(':') < link.find_first_of("/?#");
    if (hasScheme || host == std::string::npos) return link;
    const std::string path = page.substr(0, page.find_first_of("?#"));
    if (link.starts_with('?')) return path + link;
    // The search begins behind the "://", whose slashes are no path. On a page a/b.html of some
    // host, "c.html" leads to a/c.html and "/c.html" to the host's root. If the page's address is
    // a bare host, a slash is put between.
    const std::size_t root = path.find('/', host + 3);
    if (link.starts_with('/')) return path.substr(0, root) + link;
    return (root == std::string::npos ? path : path.substr(0, path.rfind('/'))) + "/" + link;
}

}  // namespace

WebView::WebView(drawing::TextFormat format) : _format(std::move(format)) {}

void WebView::setUp() {
    signalPointer.add(this, &WebView::pointerH);
    layOut();
}

void WebView::loadURL(const std::string& url) {
    _url = url;
    // For the whole load, not just for the first answer.
    _timeout.once(TIMEOUT, [this] { endLoad(false); });
    // An error page of the server is not shown; it ends the load as a failure.
    const auto statusH = [this](const net::HttpStatus& status) {
        if (status.code != HTTP_OK) endLoad(false);
    };
    _stream = std::make_unique<net::HttpStream>(
        net::HttpCall{.url = url, .whole = true},
        net::HttpStream::Handlers{.status = statusH,
                                  .completed = [this] { endLoad(true); },
                                  .failed = [this](const net::Failure&) { endLoad(false); }});
}

void WebView::endLoad(bool hasCome) {
    const base::Hold hold(*this);
    _timeout.stop();
    // Must be read before the stream is dropped.
    if (hasCome) loadString(_stream->read(MAX_PAGE_BYTES));
    // Dropped before the signal, so that a listener may call loadURL at once without losing its
    // new stream here.
    _stream.reset();
    (hasCome ? signalLoaded : signalError).dispatch();
}

void WebView::loadString(std::string_view page) {
    _page = drawing::readMarkup(bodyOf(page), _format);
    _scroll = 0;
    layOut();
}

void WebView::setViewPort(double width, double height) {
    _width = width;
    _height = height;
    layOut();
}

void WebView::layOut() {
    // A view 500 wide gets lines of 464, one 800 wide gets 700. Before the view has a size the
    // difference is negative, and 1 is used.
    const double lineWidth = std::clamp(_width - 2 * MARGIN, 1.0, MAX_LINE_WIDTH);
    _layout = std::make_unique<drawing::TextLayout>(
        _page, _format, drawing::TextLayout::Options{.width = lineWidth, .wraps = true, .isMultiline = true});
    // Asked for in any case, as scrollTo does so only if the scroll changes. That call brings the
    // old scroll within the new height.
    _painting = nextPainting();
    scrollTo(_scroll);
}

double WebView::pageHeight() const {
    return _layout->height() + 2 * MARGIN;
}

// A page that is shorter than the view stands in its middle.
Point WebView::pageCorner() const {
    // At a width of 800 the text begins at 50, which centres its 700; at 500 it begins at the
    // margin, 18.
    return {std::max(MARGIN, (_width - MAX_LINE_WIDTH) / 2),
            MARGIN + std::max(0.0, (_height - pageHeight()) / 2) - _scroll};
}

std::string WebView::text() const {
    return base::text::encode(_page.characters);
}

std::optional<Point> WebView::findLink(std::string_view part) const {
    std::size_t first = 0;
    for (const auto& [length, format] : _page.runs) {
        if (format.url && format.url->find(part) != std::string::npos) {
            // The middle of the link's last character, moved from the text's coordinates to the
            // view's.
            const base::geom::Rectangle box = _layout->characterBox(first + length - 1);
            const Point corner = pageCorner();
            return Point{corner.x + box.x + box.width / 2, corner.y + box.y + box.height / 2};
        }
        first += length;
    }
    return std::nullopt;
}

void WebView::scrollTo(double top) {
    // The inner max keeps the upper bound from falling below 0 on a page shorter than the view,
    // which clamp does not allow.
    const double scroll = std::clamp(top, 0.0, std::max(0.0, pageHeight() - _height));
    if (scroll != std::exchange(_scroll, scroll)) _painting = nextPainting();
}

void WebView::pointerH(const PointerEvent& event) {
    const Point& at = event.position;
    // A new finger takes the drag over from another and halts a page that is still coasting.
    if (event.kind == PointerEvent::DOWN) {
        _drag = Drag{event.id, at, at.y};
        _speed = 0;
        return;
    }
    if (!_drag || _drag->pointer != event.id) return;
    if (event.kind == PointerEvent::MOVE) {
        // Once set it stays, so a finger that returns to where it began does not count as a tap.
        _drag->hasMoved |= std::hypot(at.x - _drag->start.x, at.y - _drag->start.y) > TAP_REACH;
        if (!_drag->hasMoved) return;
        // lastY has not changed within the reach, so the page catches up: from 100 over 95 to 90
        // the first scroll is 10.
        _speed = std::exchange(_drag->lastY, at.y) - at.y;
        scrollTo(_scroll + _speed);
        if (!_coasting) _coasting = Loop::onFrame([this] { coast(); });
        return;
    }
    // An end of another kind than UP closes the drag without following a link.
    const bool isTap = event.kind == PointerEvent::UP && !_drag->hasMoved;
    _drag.reset();
    if (isTap && !event.isSecondClickSince(_openedAt)) follow(at);
}

// Also under a finger the speed runs out: one that has come to rest lets go of a page that stands.
void WebView::coast() {
    // A speed of 10 falls below 0.3 after 57 frames, and the frame callback is then given up until
    // the next drag.
    _speed *= FRICTION;
    if (!_drag) scrollTo(_scroll + _speed);
    if (std::abs(_speed) < SLOWEST) _coasting.reset();
}

void WebView::follow(const Point& point) {
    const Point corner = pageCorner();
    // First the point itself, then 8 above and 8 below; the first link found wins.
    for (const double reach : {0.0, -TAP_REACH, TAP_REACH}) {  // a line is thinner than a finger
        const auto character = _layout->characterAt({point.x - corner.x, point.y - corner.y + reach});
        const drawing::TextFormat* format = character ? _page.formatAt(*character) : nullptr;
        // For a page given by loadString alone _url is empty, and the link is passed on unchanged.
        if (format && format->url) return signalLocationChanging.dispatch(resolved(*format->url, _url));
    }
}

void WebView::paint(_cairo* context) {
    cairo_save(context);
    cairo_rectangle(context, 0, 0, _width, _height);
    cairo_clip(context);
    // Before the translation, because the bar is placed in the view and must not move with the
    // text.
    paintScrollBar(context);
    const Point corner = pageCorner();
    cairo_translate(context, corner.x, corner.y);
    _layout->paint(context);
    cairo_restore(context);
}

void WebView::paintScrollBar(_cairo* context) const {
    if (pageHeight() <= _height) return;
    // In a view 236 high a page of 1000 has a track of 200 and a scale of 0.2: the bar is 47.2
    // long. At the greatest scroll, 764, it begins at 170.8 and ends at 218, just at the lower
    // margin.
    const double scale = (_height - 2 * MARGIN) / pageHeight();
    drawing::setColor(context, BAR_COLOR);
    cairo_set_line_width(context, BAR_WIDTH);
    cairo_set_line_cap(context, CAIRO_LINE_CAP_ROUND);
    cairo_move_to(context, _width - MARGIN / 2, MARGIN + _scroll * scale);
    cairo_rel_line_to(context, 0, _height * scale);
    cairo_stroke(context);
}

}  // namespace platform::web
