#pragma once
#include "bonus/SoundTable.h"
#include "main/ui/Label.h"
#include "zel/anim/Timeline.h"

namespace bonus::ui::screens {

// One screen of a bonus game. It is called in the order of these operations, but that a start screen is built before
// its result is known.
class BaseScreen : public Object {
public:
    Signal<> signalComplete;  // the game moves on inside the signal; a second one does nothing

    virtual void loadResources(BonusResources& resources) { _resources = &resources; }  // overrides add their sounds
    void settextureGroup(std::shared_ptr<TextureGroup> textureGroup) { _textureGroup = std::move(textureGroup); }
    virtual void setResultObject(const Value& /*resultObject*/) {}
    virtual void init() = 0;  // builds it, and calls setUI()
    const std::shared_ptr<UIObject>& getUI() const { return _ui; }
    virtual void start() {}
    virtual void tick(double dt);
    void leave();  // its loops end with it

    // For what stands on it.
    void styleLike(const std::string& className, UIObject& ui) const;  // with that class's sheet of the machine's atlas
    const BonusResources& resources() const { return *_resources; }
    const SoundTable& sounds() const { return _sounds; }
    std::shared_ptr<UIQuad> picture(const std::string& id) const;  // of the bonus atlas; it goes by that id
    std::shared_ptr<Label> label(const std::string& words, const TextStyle& style, double fitWidth = 0,
                                 Point middle = {}) const {
        return create<Label>(_textureGroup, words, style, middle, fitWidth);
    }
    // Shown as given. It shrinks to `fitWidth`, if it has one.
    std::shared_ptr<UIText> text(const std::string& label, const TextStyle& style, double fitWidth = 0,
                                 std::string id = {}) const;

protected:
    // Styles what is in it by now, with the sheet of the machine's atlas that is named after the screen's class.
    virtual void setUI(std::shared_ptr<UIObject> ui);
    virtual void destroy() {}  // it was left, perhaps before its end

    BonusResources* _resources = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;
    SoundTable _sounds;
    TickTimeout _tickTimeout;
    Timeline _timeline;

private:
    std::shared_ptr<UIObject> _ui;
};

}  // namespace bonus::ui::screens

using bonus::ui::screens::BaseScreen;
