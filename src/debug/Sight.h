#pragma once
#include "Vocabulary.h"
#include "base/geom/Matrix4.h"

namespace platform::drawing {
class TextField;
}

namespace debug {

// What a player looks for: the id of a node, a layout object or a button, or a text. A text is found by its English id
// in every language, whatever its capitals and line breaks. "*" stands for any characters: "You won *".
struct Query {
    Query(const char* name) : name(name) {}
    Query(std::string_view name) : name(name) {}
    Query(std::string name) : name(std::move(name)) {}
    // One of several, counted from 0 in the order in which they are drawn: {"BUY", 2}.
    Query(std::string name, int index) : name(std::move(name)), index(index) {}

    // Only in what has this id: Query("BUY").in("SalePanel").
    Query in(std::string id) const;
    std::string toString() const;

    std::string name;
    std::optional<int> index;
    std::string container;
};

// A node of the display tree that is not hidden.
struct Thing {
    std::shared_ptr<zel::gpustage::CoreDisplay> node;
    std::size_t end = 0;  // those below it follow it, up to this index
    std::vector<std::string> ids;
    std::string text;
    std::shared_ptr<BaseButton> button;  // that it is, or is a part of
    Rectangle bounds;                    // with all below it
    Rectangle seen;                      // what the screen and the clips leave of that
    bool scrolls = false;                // it may run out of sight

    const platform::drawing::TextField* field() const;  // where it is a text that one lays out
    Point middle() const { return seen.middle(); }
    std::string name() const;
};

// What the running program shows at one moment, and what of it a finger reaches: for whoever plays it from outside.
class Sight {
public:
    Sight();

    std::vector<const Thing*> find(const Query& query) const;  // the frontmost first
    std::vector<std::string> texts(const Thing* within = nullptr) const;

    // What keeps a finger on its middle from reaching it; empty if nothing does.
    std::string obstacle(const Thing& thing) const;
    const std::vector<Thing>& things() const { return _things; }  // in the order of drawing

protected:
    const Thing* thingOf(const zel::gpustage::CoreDisplay* node) const;
    bool holds(const Thing& outer, const Thing& inner) const;

    Rectangle _screen;

private:
    struct Surroundings {
        base::geom::Matrix4 transform;
        Rectangle clip;
        std::shared_ptr<BaseButton> button;
        bool scrolls = false;
    };

    Rectangle add(const std::shared_ptr<zel::gpustage::CoreDisplay>& node, Surroundings around);
    std::vector<const zel::gpustage::CoreDisplay*> receivers(Point place) const;

    std::vector<Thing> _things;
};

}  // namespace debug
