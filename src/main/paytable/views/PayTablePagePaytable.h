#pragma once
#include "machine/Forward.h"
#include "main/paytable/views/PayTablePage.h"

namespace client::paytable::views {

// What each symbol pays at the machine's smallest bet, from the table by which the server pays.
class PayTablePagePaytable : public PayTablePage {
public:
    explicit PayTablePagePaytable(const MachineBase& machine) : _machine(machine) {}

    void setInnerFSSize(double width, double height) override;
    void activate(const Group& textureGroup) override;

protected:
    const Value& paysOf(int symbolId) const;  // in bets per line, from two of a kind
    std::string caption(std::string_view textId) const;

    const MachineBase& _machine;

private:
    using Row = std::vector<const MachineSymbol*>;

    std::array<Row, 2> rows() const;
    int highestSymbolId() const;
    std::optional<double> extraScale(int symbolId) const;
    bool isSymbolDisplayable(int symbolId) const;
    Awards awardsOf(int symbolId) const;
    int countPayRows(const Row& row) const;

    std::shared_ptr<UIBox> createRow(const Row& row, std::string id, const Group& group) const;
    std::shared_ptr<UIBox> createItem(const MachineSymbol& symbol, int payRows, const Group& group) const;
    std::shared_ptr<UIBox> createSquare(const MachineSymbol& symbol) const;
    void addScatterWins(UIVBox& column, const Group& group) const;

    double _symbolSize = 70;
    double _itemWidth = 70;
};

}  // namespace client::paytable::views
