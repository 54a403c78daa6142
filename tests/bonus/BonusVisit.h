#pragma once
#include <gtest/gtest.h>

#include "base/Json.h"
#include "bonus/BaseBonusGame.h"
#include "bonus/pick/PickItem.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "support/ContactSheet.h"
#include "support/MachineVisit.h"

// A player who wins bonus games, by the server's scripts or by one of the test's own.
class BonusVisit : public testing::Test, public support::MachineVisit {
protected:
    using PickItem = bonus::pick::PickItem;

    // Gives what the server will pay.
    std::int64_t winBonus() {
        spin(BONUS_GAME);
        waitUntil([this] { return shows("BonusGame") || shows("PICK A SACK"); }, "the game, or the sacks before it");
        if (shows("PICK A SACK")) tap({"BonusSelectSack", 0});
        return waitForGame();
    }
    std::int64_t waitForGame() {
        waitFor("BonusGame");
        return Gui::bonus->getResultObject()["winAmount"].whole();
    }

    void openGame(int machineId, const std::string& script, const support::Shape& shape = support::TELEVISION) {
        setScript(script);
        unlock(machineId);
        open(shape, machineId);
        winBonus();
    }
    void setScript(const std::string& script) {
        server.addMessage("bonusGame", [=](server::Player&, const Value&) {
            return Value::object({{"result", base::json::parse(script).value()}});
        });
    }
    // A script for a bet of 100, whose symbols pay by a table and win 3000 in the end, whatever they pay.
    static std::string picking(const std::string& symbols,
                               const std::string& payTable = R"({"0": 10, "1": 20, "2": 50000000})") {
        return R"({"betAmount": 100, "winAmount": 3000, "payTable": )" + payTable + R"(, "symbols": )" + symbols + "}";
    }

    void pickItems(std::initializer_list<int> items) {
        for (const int item : items) tap({PickItem::ID, item});
    }

    std::int64_t numberIn(const support::Query& what) {
        std::string digits = textOf(what);
        std::erase_if(digits, [](char c) { return c < '0' || c > '9'; });
        return Value(digits).whole(-1);
    }

    void shootStart(support::ContactSheet& sheet) {
        run(1);
        sheet.add(look(), "start");
        tapAnywhere();
        waitFor(PickItem::ID);
    }
    void shootEnd(support::ContactSheet& sheet) {
        waitFor(BaseEndScreen::WIN_ID);
        run(1);
        sheet.add(look(), "end");
    }
};

// Narrow windows speak French, whose words are long.
template <class Visit>
class InEachShape : public Visit, public testing::WithParamInterface<support::Shape> {
protected:
    InEachShape() {
        if (GetParam().width == support::TABLET.width) this->language = "fr_FR";
    }
};
