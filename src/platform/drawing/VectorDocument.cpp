/*
 * Turns SVG text into a tree of nodes and a librsvg handle that draws them one by one. parse loads
 * the XML, turns down drawings with huge numbers, cuts out the texts and lets DocumentReader build
 * the tree. The reader also changes the XML, adding ids and unhiding frames, so the XML is saved
 * only after it, and librsvg reads that saved copy. The ids are what ties the two together: paint
 * and boundsOf find a node's element by "#" and its id.
 */
#include "platform/drawing/VectorDocument.h"

#include <librsvg/rsvg.h>

#include <pugixml.hpp>
#include <sstream>

#include "base/Number.h"
#include "base/Text.h"

namespace platform::drawing {
namespace {

using Kind = VectorDocument::Kind;
using Node = VectorDocument::Node;

constexpr int MAX_DEPTH = 250;  // what the XML reader of the drawing library takes
constexpr double MAX_NUMBER = 100'000;

// Other elements, such as defs or gradients, get no node but stay in the XML, where drawn elements
// can still refer to them.
bool isDrawn(std::string_view element) {
    static constexpr std::string_view DRAWN[] = {"g",       "path", "rect",  "circle", "ellipse", "line",  "polyline",
                                                 "polygon", "use",  "image", "svg",    "a",       "switch"};
    return std::find(std::begin(DRAWN), std::end(DRAWN), element) != std::end(DRAWN);
}

// The class is compared word by word, so "big movie" counts and "movies" doesn't.
bool isMovie(const pugi::xml_node& element) {
    const std::vector<std::string> classes = base::text::split(element.attribute("class").value(), " ");
    return std::find(classes.begin(), classes.end(), "movie") != classes.end();
}

// Looks only below the element, not at the element itself, which is why add asks isMovie first.
bool holdsMovie(const pugi::xml_node& element) {
    return !element.find_node([](const pugi::xml_node& inner) { return isMovie(inner); }).empty();
}

// Whether a size, a path or a style has a number so large that drawing it would take for ever. Names after "#" don't
// count.
bool isBeyondMeasure(std::string_view text) {
    // "M10 200000" passes 10 and stops at 200000, above the limit of 100000. In "url(#a999999)"
    // the scan jumps from "#" to the bracket, so the digits of the name are not read.
    for (std::size_t i = 0; i < text.size(); ++i) {
        if (text[i] == '#') {
            i = std::min(text.find_first_of(" ;)", i), text.size());
        } else if (text[i] >= '0' && text[i] <= '9') {
            // A number at the very end makes the search return npos; the length is then huge, and
            // substr cuts it to what is left. A minus is not among the characters, so "10-20" is
            // read as 10 and 20, and only magnitudes are compared.
            const std::string_view number = text.substr(i, text.find_first_not_of("0123456789.eE+", i) - i);
            // Written as a negation so that NaN, which compares false with everything, counts as
            // too large as well.
            if (!(base::number::parseFloat(number) <= MAX_NUMBER)) return true;
            i += number.size();
        }
    }
    return false;
}

// Leaves out texts, and tells whether the rest can be drawn.
struct Check : pugi::xml_tree_walker {
    // Returning false ends the walk and makes traverse return false, on which parse gives up.
    // Texts are only collected here, since removing a node would pull it from under the walk.
    bool for_each(pugi::xml_node& node) override {
        const std::string_view element = node.name();
        if (element == "text" || element.ends_with(":text")) texts.push_back(node);
        if (node.parent().name() == std::string_view("style") && isBeyondMeasure(node.value())) return false;
        for (const pugi::xml_attribute& attribute : node.attributes()) {
            // Names and links may hold long runs of digits that measure nothing, as in
            // id="shape1234567". The colon covers attributes with a prefix, such as xlink:href.
            const std::string_view name = attribute.name();
            const bool isName = name == "id" || name == "class" || name == "href" || name.starts_with("data-") ||
                                name.find(':') != name.npos;
            if (!isName && isBeyondMeasure(attribute.value())) return false;
        }
        return true;
    }

    std::vector<pugi::xml_node> texts;
};

// Reads the tree of what is drawn, and gives a name to what has none, since elements are drawn by name.
class DocumentReader {
public:
    bool isTooDeep() const { return _isTooDeep; }

    // Sorts the children of a movie: groups with an id become frames, in document order, and the
    // rest goes through add as content that belongs to no frame. An inner movie is such content
    // even if it is a group with an id.
    void readMovie(const pugi::xml_node& element, Node& movie) {
        for (pugi::xml_node child : element.children()) {
            const bool isFrame = child.name() == std::string_view("g") && child.attribute("id") && !isMovie(child);
            if (!isFrame) {
                add(child, movie);
                continue;
            }
            show(child);
            // The reference holds while the frame is filled, because readGroup adds only to the
            // frame's own children; the next emplace_back on the movie may move it.
            Node& frame = movie.children.emplace_back();
            frame.kind = Kind::FRAME;
            frame.id = child.attribute("id").value();
            frame.label = child.attribute("data-label").as_string(frame.id.c_str());
            readGroup(child, frame);
        }
    }

private:
    void readGroup(const pugi::xml_node& element, Node& group) {
        // What is laid over a group as one must not be laid over each of its parts.
        const bool isOne = element.attribute("opacity") || element.attribute("filter") || element.attribute("mask") ||
                           element.attribute("style");
        // The whole group then becomes a single part under the group's own id, which the caller
        // must have set before. With a movie inside it has to be split all the same, as the movie
        // needs an object of its own. Since add calls this only for groups that hold a movie, just
        // frames end up as one part.
        if (isOne && !holdsMovie(element)) {
            group.children.push_back({Kind::PART, group.id, {}, {}});
            return;
        }
        for (const pugi::xml_node& child : element.children()) add(child, group);
    }

    // An element with no movie in it stays a PART: its children are not read, and it is drawn as a
    // whole. Only movies and the groups around them are taken apart.
    void add(pugi::xml_node element, Node& parent) {
        if (!isDrawn(element.name())) return;
        if (!element.attribute("id")) {
            // The pugixml node is a handle, so the new id lands in the document itself and is
            // saved with it. The first two elements without a name become "instance1" and
            // "instance2".
            element.append_attribute("id") = ("instance" + base::number::toText(std::int64_t(++_unnamed))).c_str();
        }
        Node& node = parent.children.emplace_back();
        node.id = element.attribute("id").value();
        // At the 251st level the descent ends and the flag stays set, so parse drops the whole
        // drawing instead of showing a part of it.
        if (++_depth > MAX_DEPTH) {
            _isTooDeep = true;
        } else if (isMovie(element)) {
            node.kind = Kind::MOVIE;
            readMovie(element, node);
        } else if (holdsMovie(element)) {
            node.kind = Kind::GROUP;
            readGroup(element, node);
        }
        --_depth;
    }

    // In an editor, frames are hidden to see one at a time.
    static void show(pugi::xml_node frame) {
        frame.remove_attribute("display");
        if (pugi::xml_attribute style = frame.attribute("style")) {
            style = base::text::replaceAll(style.value(), "display:none", "display:inline").c_str();
        }
    }

    int _unnamed = 0;
    int _depth = 0;
    bool _isTooDeep = false;
};

}  // namespace

std::shared_ptr<const VectorDocument> VectorDocument::parse(std::string_view svg) {
    pugi::xml_document xml;
    if (!xml.load_buffer(svg.data(), svg.size(), pugi::parse_default | pugi::parse_ws_pcdata)) return nullptr;
    if (xml.document_element().name() != std::string_view("svg")) return nullptr;

    Check check;
    if (!xml.traverse(check)) return nullptr;
    // From the last on, since a text may hold others.
    for (auto text = check.texts.rbegin(); text != check.texts.rend(); ++text) text->parent().remove_child(*text);

    // The constructor is private, which keeps make_shared from reaching it.
    std::shared_ptr<VectorDocument> document(new VectorDocument());
    document->_root.kind = Kind::MOVIE;
    DocumentReader reader;
    reader.readMovie(xml.document_element(), document->_root);
    if (reader.isTooDeep()) return nullptr;

    std::ostringstream named;
    // Raw format adds no indents or line breaks of its own.
    xml.save(named, "", pugi::format_raw);
    const std::string text = named.str();
    // Without a place of its own, the drawing reaches no files.
    document->_handle = rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(text.data()), text.size(), nullptr);
    if (!document->_handle) return nullptr;

    gboolean hasWidth = FALSE, hasHeight = FALSE, hasViewBox = FALSE;
    RsvgLength width, height;
    RsvgRectangle box{0, 0, 0, 0};
    rsvg_handle_get_intrinsic_dimensions(document->_handle, &hasWidth, &width, &hasHeight, &height, &hasViewBox, &box);
    // A viewBox wins over width and height. Without one, a width of 200 and a height of 100 give
    // the box 0, 0, 200, 100; sizes that can't be turned into pixels give no drawing.
    if (!hasViewBox && !rsvg_handle_get_intrinsic_size_in_pixels(document->_handle, &box.width, &box.height)) {
        return nullptr;
    }
    document->_viewBox = {box.x, box.y, box.width, box.height};
    // The sum is finite only if both edges are, so one test catches infinity and NaN in either.
    const bool isSound =
        !document->_viewBox.isEmpty() && std::isfinite(document->_viewBox.right() + document->_viewBox.bottom());
    return isSound ? document : nullptr;
}

VectorDocument::~VectorDocument() {
    // There is no handle if parse gave up before making one, as with a drawing that is too deep.
    if (_handle) g_object_unref(_handle);
}

void VectorDocument::paint(const Node& node, _cairo* context) const {
    // The viewport equals the viewBox in place and size, so one unit of the drawing is one unit of
    // the context.
    const RsvgRectangle view{_viewBox.x, _viewBox.y, _viewBox.width, _viewBox.height};
    // An element that can't be drawn leaves its place empty.
    rsvg_handle_render_layer(_handle, context, ("#" + node.id).c_str(), &view, nullptr);
}

base::geom::Rectangle VectorDocument::boundsOf(const Node& node) const {
    // Measured from a viewport at 0, 0, so the corner of the viewBox is added back: with a viewBox
    // at 10, 20, ink at 5, 5 is returned as 15, 25. An element that can't be measured has empty
    // bounds.
    const RsvgRectangle view{0, 0, _viewBox.width, _viewBox.height};
    RsvgRectangle ink{0, 0, 0, 0};
    RsvgRectangle logical{0, 0, 0, 0};
    if (!rsvg_handle_get_geometry_for_layer(_handle, ("#" + node.id).c_str(), &view, &ink, &logical, nullptr)) {
        return {};
    }
    return {ink.x + _viewBox.x, ink.y + _viewBox.y, ink.width, ink.height};
}

}  // namespace platform::drawing
