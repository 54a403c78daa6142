#pragma once
#include "Vocabulary.h"
#include "main/ui/Palette.h"

namespace client::paytable::views {

// One page of the paytable. It has a layout only between activate() and deactivate(), and builds it anew each time.
class PayTablePage : public Object {
public:
    using Group = std::shared_ptr<TextureGroup>;

    virtual void setInnerFSSize(double /*width*/, double /*height*/) {}  // inside the frame; before each activate()
    virtual void activate(const Group& textureGroup) = 0;
    virtual void deactivate() { _root.reset(); }
    const std::shared_ptr<UIBox>& getUI() const { return _root; }

protected:
    // A line of a table: so many symbols, and what they bring.
    struct Award {
        int count;
        std::string prize;
    };
    using Awards = std::vector<Award>;  // from the top

    static constexpr double AWARD_HEIGHT = 22;
    static constexpr std::uint32_t CREAM = ui::Palette::CREAM;
    static constexpr std::uint32_t ACCENT = ui::Palette::ACCENT;

    // Makes the root a column in the middle of the page.
    UIVBox& startColumn(std::string id = {});
    static std::shared_ptr<UIText> text(const Group& group, const std::string& label, const TextStyle& style,
                                        std::uint32_t color = CREAM);
    static std::shared_ptr<UIBox> bulletLine(const Group& group, const std::string& label, const TextStyle& style);
    static std::shared_ptr<UIBox> card(double width, double height, std::string id = {});
    // Counts on the left, prizes on the right.
    static std::shared_ptr<UIBox> awardTable(const Group& group, const Awards& awards, double width);
    // The free spins by number of scatters; with `onlyIf`, those rewards in which that member is not 0.
    static Awards scatterAwards(const Value& serverMachineData, const char* onlyIf = nullptr);

    std::shared_ptr<UIBox> _root;
};

}  // namespace client::paytable::views

using client::paytable::views::PayTablePage;
