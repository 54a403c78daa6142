/*
 * Loads the machines from their JSON files and finds them by id. The constructor sends each parsed
 * file through add(), which callers also use later, so the same checks stand before every entry.
 * One bad file stops the whole loading with an exception, while an unknown id gives null from
 * find() and a refusal from at().
 */
#include "server/Catalogue.h"

#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <utility>

#include "base/Json.h"
#include "server/Content.h"
#include "server/Fields.h"
#include "server/Refusal.h"
#include "server/bonus/Script.h"

namespace server {

Catalogue::Catalogue(const std::string& contentFolder) {
    if (contentFolder.empty()) return;
    std::error_code missing;
    const auto folder = std::filesystem::path(contentFolder) / Content::PRIVATE / "machines";
    // With the error code, a folder that can't be opened gives an empty range instead of an
    // exception, and the catalogue stays empty.
    for (const auto& file : std::filesystem::directory_iterator(folder, missing)) {
        if (file.path().extension() != ".json") continue;
        std::ifstream in(file.path());
        const auto tables = base::json::parse(std::string(std::istreambuf_iterator<char>(in), {}));
        if (!tables) throw std::runtime_error("Can't read the machine " + file.path().string());
        add(fromValue<Machine>(*tables));
    }
}

void Catalogue::add(Machine machine) {
    try {
        machine.tables.check();
        if (machine.tables.bonus) bonus::Script::named(machine.tables.bonus->script);
        if (machine.bets.empty()) throw std::invalid_argument("It has no bets");
        // The way from start to trigger must be longer than STEPS: exactly STEPS is refused, one
        // more is accepted.
        if (machine.jackpot && machine.jackpot->trigger - machine.jackpot->start <= slots::Jackpot::STEPS) {
            throw std::invalid_argument("Its jackpot can't grow");
        }
    } catch (const std::invalid_argument& mistake) {
        throw std::runtime_error("The machine " + machine.name + " can't be played: " + mistake.what());
    }
    const int id = machine.id;
    _machines[id] = std::move(machine);
}

const Machine* Catalogue::find(std::int64_t id) const {
    // The cast alone could cut a large id down to a valid one: 4294967301 would become 5.
    const auto found = std::in_range<int>(id) ? _machines.find(int(id)) : _machines.end();
    return found == _machines.end() ? nullptr : &found->second;
}

const Machine& Catalogue::at(std::int64_t id) const {
    const Machine* machine = find(id);
    if (!machine) throw Refusal("MSG_UNKNOWN_MACHINE");
    return *machine;
}

}  // namespace server
