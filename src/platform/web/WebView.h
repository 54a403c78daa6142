#pragma once
#include <memory>
#include <optional>
#include <string>

#include "platform/Loop.h"
#include "platform/drawing/DisplayObject.h"
#include "platform/drawing/TextLayout.h"
#include "platform/net/HttpStream.h"

namespace platform::web {

// Shows a plain page, of the markup that texts know, on whatever lies behind it. A finger scrolls it. It follows no
// link by itself: its owner is told, and decides.
class WebView : public drawing::DisplayObject {
public:
    explicit WebView(drawing::TextFormat format);  // of text that has none of its own

    base::Signal<> signalLoaded;
    base::Signal<> signalError;  // the page has not come, or not in time
    base::Signal<const std::string&> signalLocationChanging;

    void loadURL(const std::string& url);
    void loadString(std::string_view page);
    void setViewPort(double width, double height);

    std::string text() const;
    // Where the first link shows whose address holds `part`, as the page is scrolled now.
    std::optional<base::geom::Point> findLink(std::string_view part) const;
    void ignoreSecondClick() { _openedAt = Clock::now(); }  // the one on what has just opened the page
    double scroll() const { return _scroll; }
    void scrollTo(double top);

    base::geom::Rectangle bounds() const override { return {0, 0, _width, _height}; }
    void paint(_cairo* context) override;
    std::uint64_t painting() const override { return _painting; }

protected:
    void setUp() override;

private:
    struct Drag {
        int pointer;
        base::geom::Point start;
        double lastY;
        bool hasMoved = false;
    };

    void endLoad(bool hasCome);
    void layOut();
    double pageHeight() const;
    base::geom::Point pageCorner() const;
    void pointerH(const window::PointerEvent& event);
    void coast();
    void follow(const base::geom::Point& point);
    void paintScrollBar(_cairo* context) const;

    const drawing::TextFormat _format;
    std::string _url;
    std::unique_ptr<net::HttpStream> _stream;
    Timer _timeout;
    drawing::StyledText _page;
    std::unique_ptr<drawing::TextLayout> _layout;
    double _width = 0;
    double _height = 0;
    double _scroll = 0;
    double _speed = 0;  // units a frame
    std::optional<Drag> _drag;
    Milliseconds _openedAt = -window::LONGEST_DOUBLE_CLICK;
    std::shared_ptr<void> _coasting;
    std::uint64_t _painting = nextPainting();
};

}  // namespace platform::web
