#pragma once
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/coinswarm/IconSwarmGroup.h"
#include "main/ui/panels/coinswarm/IconSwarmItem.h"

namespace client::ui::panels::coinswarm {

// The layer in which rewards fly from where they appeared to where their balance is shown. One icon of each swarm
// carries the amount, and books it as it lands.
class IconSwarmPanel : public BasePanel {
public:
    using Group = std::shared_ptr<IconSwarmGroup>;

    IconSwarmPanel(TextureGroup& generalTextureGroup, TextureGroup& guiTextureGroup);

    Signal<> signalCloseToBar;  // the first star of a swarm is about to land

    // Set by a dialog for as long as it shows balances of its own.
    std::optional<Point> coinSwarmPoint;
    std::optional<Point> gemSwarmPoint;

    // `showAmountNum`, unless it is 0, floats up from the start.
    Group coinSwarm(Point start, std::int64_t amount = 0, std::int64_t showAmountNum = 0);
    Group coinSwarm(std::int64_t amount = 0);  // from the middle of the screen
    Group gemSwarm(Point start, std::int64_t amount = 0, std::int64_t showAmountNum = 0);
    void starSwarm(Point start, std::int64_t amount, bool isMultiXpActive = false);
    void floatMessage(Point start, const std::string& message);
    void setVisible(bool visible) { getUI()->setVisible(visible); }  // hidden icons fly and land all the same
    bool isFlying() const { return !_flights.empty(); }
    void tick(double dt);
    void landStars();  // at once
    void clear();      // books at once what is still in the air

private:
    struct Flight {
        std::shared_ptr<IconSwarmItem> item;
        Group group;
    };

    template <class Icon>
    Group swarm(const std::shared_ptr<CoreTexture>& texture, Point start, Point target, std::int64_t amount,
                std::int64_t showAmountNum);
    void launch(std::shared_ptr<IconSwarmItem> item, const Group& group);
    static void land(const Flight& flight);

    TextureGroup& _generalTextureGroup;
    const std::shared_ptr<CoreTexture> _coinTexture;
    const std::shared_ptr<CoreTexture> _gemTexture;
    const std::shared_ptr<CoreTexture> _starTexture;
    const std::shared_ptr<CoreTexture> _multiStarTexture;
    std::vector<Flight> _flights;  // oldest first
};

}  // namespace client::ui::panels::coinswarm
