#pragma once
#include "machine/Forward.h"
#include "main/paytable/views/PayTablePage.h"

namespace client::paytable::views {

// Every pay line as a small numbered grid, in its colour.
class PayTablePageLines : public PayTablePage {
public:
    PayTablePageLines(const MachineLineList& lineList, const MachineSettings& settings)
        : _lineList(lineList), _settings(settings) {}

    void activate(const Group& textureGroup) override;

private:
    struct Dimensions {
        int reels;
        int lines;
        int columns;  // diagrams in a row
        Point cell;   // of a diagram with its number
        double gap;
        double square;
    };

    Dimensions dimensions() const;
    std::shared_ptr<UIObject> diagram(const Group& group, const MachineLine& line, double square) const;

    const MachineLineList& _lineList;
    const MachineSettings& _settings;
};

}  // namespace client::paytable::views
