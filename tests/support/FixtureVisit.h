#pragma once
#include <filesystem>
#include <fstream>

#include "server/Game.h"
#include "support/MachineVisit.h"

namespace support {

// The player at a machine that has the pictures and settings of every reel feature: content/machines/fixture/. It plays
// like the first machine, but specials (14) and mystery symbols (16) stand on its strips, and three scatters give two
// free spins.
class FixtureVisit : public MachineVisit {
public:
    static constexpr int FIXTURE = 900;

    ~FixtureVisit() { std::filesystem::remove_all(_served); }

    // Set before install().
    std::function<void(server::slots::Tables&)> changeTables = [](server::slots::Tables&) {};
    std::vector<std::pair<std::string, std::string>> changeXml;  // a piece of its text, and what stands there instead

    void open(const Shape& shape = TELEVISION, Caller caller = Caller::current()) {
        install();
        setLevel(60);  // no new level gets in the way
        MachineVisit::open(shape, FIXTURE, caller);
    }

    // Puts it into this server's catalogue and content.
    void install() {
        server.with([this](server::Game& game) {
            serveFiles(game);
            server::Machine machine = game.catalogue.at(FLORAL);
            machine.id = machine.place = FIXTURE;
            machine.name = "fixture";
            for (auto& strip : machine.tables.reels) strip.insert(strip.end(), {7, 14, 8, 9, 16, 10, 11});
            machine.tables.mystery = {{3}, {4}};
            machine.tables.freeSpins = {.awards = {0, 0, 0, 2}};
            changeTables(machine.tables);
            if (machine.tables.respin) {  // which does not go with mystery symbols
                for (auto& strip : machine.tables.reels) std::erase(strip, 16);
                machine.tables.mystery.clear();
            }
            game.catalogue.add(machine);
        });
    }

private:
    void serveFiles(server::Game& game) const {
        namespace fs = std::filesystem;
        for (const auto& [name, file] : game.content.files()) {
            const fs::path link = _served / base::text::replaceAll(name, "fixtures/machines/", "machines/");
            fs::create_directories(link.parent_path());
            if (link.filename() != "fixture.xml") {
                fs::create_symlink(fs::absolute(file.path), link);
                continue;
            }
            std::string xml = server::Content::read(file, 0, file.size);
            for (const auto& [piece, replacement] : changeXml) {
                EXPECT_NE(xml.find(piece), xml.npos) << piece;
                xml = base::text::replaceAll(xml, piece, replacement);
            }
            std::ofstream(link) << xml;
        }
        game.content = server::Content(_served.string());
    }

    const std::filesystem::path _served = platform::files::temporary();
};

}  // namespace support
