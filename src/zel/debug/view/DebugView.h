#pragma once
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "base/Value.h"
#include "base/geom/Point.h"
#include "zel/data/Cookie.h"

namespace platform::drawing {
class DisplayContainer;
class DisplayObject;
}  // namespace platform::drawing
namespace platform::window {
class NativeStage;
struct PointerEvent;
}  // namespace platform::window

namespace zel::debug::view {

class ViewGroup;
class ViewProfile;

// The debug menu: groups of controls over the game, for staff only. Profiles fill it; the last one is remembered from
// run to run. The register "debug_profile" chooses one, "debug_editMode" lets groups be dragged to other places, and
// the console's "menu()" opens and closes it.
class DebugView : public base::Object {
public:
    // Where a group's cells are counted from.
    static constexpr int TOP = 1;
    static constexpr int BOTTOM = 2;

private:
    static constexpr int LEFT = 4;
    static constexpr int RIGHT = 8;
    static constexpr int CENTER = 16;  // counts from the left, as LEFT does
    static constexpr int MIDDLE = 32;

public:
    static constexpr int TOP_LEFT = TOP | LEFT;
    static constexpr int TOP_RIGHT = TOP | RIGHT;
    static constexpr int TOP_CENTER = TOP | CENTER;
    static constexpr int BOTTOM_LEFT = BOTTOM | LEFT;
    static constexpr int BOTTOM_RIGHT = BOTTOM | RIGHT;
    static constexpr int BOTTOM_CENTER = BOTTOM | CENTER;
    static constexpr int MIDDLE_LEFT = MIDDLE | LEFT;
    static constexpr int MIDDLE_RIGHT = MIDDLE | RIGHT;

    ~DebugView() override;

    // `scale` is the size of one of the menu's units in pixels.
    void linkStage(std::shared_ptr<platform::window::NativeStage> stage, double scale);
    void setDimensions(double width, double height);  // in pixels

    void toggle();
    void tick(double /*dt*/) {}

    // A profile that was the last one in the previous run is applied at once.
    void addProfile(const std::string& name, std::shared_ptr<ViewProfile> profile);
    void setProfile(const std::string& name);

    void addGroup(std::shared_ptr<ViewGroup> group, int x, int y, int attachPoint);
    void clear();
    void setEditMode(bool isOn);

    // Above the groups, until the player lets go elsewhere. The place is measured from the anchor's origin.
    void openOverlay(std::shared_ptr<platform::drawing::DisplayObject> display,
                     const platform::drawing::DisplayObject& anchor, double offsetX, double offsetY);

    const std::shared_ptr<platform::drawing::DisplayContainer>& getDisplay() const { return _display; }
    const std::shared_ptr<platform::window::NativeStage>& getStage() const { return _stage; }
    double getGridSize() const;
    double getScale() const { return _scale; }

protected:
    void setUp() override;

private:
    struct GroupWrapper {
        std::shared_ptr<ViewGroup> group;
        int attachPoint;
        int x;
        int y;
    };
    struct Press {
        std::size_t group;  // in _groups
        int pointer;
        base::geom::Point from;
        int x;  // the group's cell at that time
        int y;
        bool isDragging = false;
    };

    void createDisplay();
    void destroyDisplay();
    void showGroup(GroupWrapper& wrapper);
    void placeGroup(GroupWrapper& wrapper, int x, int y);
    void dragTo(const base::geom::Point& point);
    void closeOverlays(const base::geom::Point& released);

    void profileH(const base::Value& name);
    void editModeH(const base::Value& isOn);
    void selectedH(ViewGroup& group);
    void pointerH(const platform::window::PointerEvent& event);

    std::vector<GroupWrapper> _groups;
    std::map<std::string, std::shared_ptr<ViewProfile>> _profiles;
    data::Cookie _settings{"DebugView"};

    std::shared_ptr<platform::window::NativeStage> _stage;
    double _scale = 1;
    double _linkedScale = 1;
    double _linkedWidth = 1;
    base::geom::Point _screen;  // its size in the menu's units

    bool _isEdited = false;
    std::optional<Press> _press;
    int _lastPointer = 0;
    base::geom::Point _lastPoint;

    // While the menu is open.
    std::shared_ptr<platform::drawing::DisplayContainer> _display;
    std::shared_ptr<platform::drawing::DisplayContainer> _mainLayer;
    std::shared_ptr<platform::drawing::DisplayContainer> _overlayLayer;
};

}  // namespace zel::debug::view
