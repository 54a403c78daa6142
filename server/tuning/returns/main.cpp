/*
 * Plays the machines of a catalogue one after the other and writes a Markdown document of what
 * they pay. For each machine, documentOf() runs a Simulation and reckons the same tables exactly,
 * then adds a row to each of two tables and, if there is a jackpot, a line to the list of its
 * bets. The document is put together in memory, and main() opens the file only when it is
 * complete.
 */
#include <cstdio>
#include <exception>
#include <fstream>
#include <map>
#include <stdexcept>

#include "base/Number.h"
#include "server/Catalogue.h"
#include "server/features/Language.h"
#include "server/tuning/Simulation.h"

namespace {

using namespace server::tuning;

constexpr int MILLIONS_OF_ROUNDS = 10;
constexpr int ROUNDS_FOR_LOCKED_WILDS = 100'000;

// Behind the machine's own return: what its jackpot adds, and the two together.
void addJackpot(Simulation::Row& row, const server::Machine& machine, double ownReturn) {
    // Stays 0 without a jackpot. The two cells are added even then, as addRow() needs the same
    // columns for every machine.
    double jackpot = 0;
    if (const auto& rules = machine.jackpot) {
        // The jackpot is measured at the highest bet that still adds to it, with the machine's id
        // as the seed.
        const std::int64_t bet = server::slots::Jackpot::highestShare(*rules);
        jackpot = jackpotReturn(*rules, bet, MILLIONS_OF_ROUNDS * 1'000'000, machine.id);
    }
    const auto percent = [](double share) { return base::number::toFixed(share * 100, 2); };
    // The cells go behind the first one, which must therefore exist. An own return of 0.9512 and a
    // jackpot of 0.013 give "1.30" and "96.42".
    row.insert(row.begin() + 1,
               {{"jackpot", jackpot > 0 ? percent(jackpot) : ""}, {"whole", percent(ownReturn + jackpot)}});
}

// In Markdown; the first row brings the headings.
void addRow(std::string& table, const server::Machine& machine, const Simulation::Row& row) {
    // Headings and rule are built for each row but used for an empty table alone. Later rows must
    // bring their cells in the same order, or they end up under the wrong headings.
    std::string headings = "| |";
    std::string rule = "| --- |";
    std::string cells = "| " + machine.title + " (`" + machine.name + "`) |";
    for (const auto& [heading, cell] : row) {
        headings += " " + heading + " |";
        rule += " ---: |";
        cells += " " + cell + " |";
    }
    if (table.empty()) table = headings + "\n" + rule + "\n";
    table += cells + "\n";
}

std::string documentOf(const server::Catalogue& catalogue) {
    // Sorts by the place in the lobby; a multimap, so that machines with the same place all stay.
    // It points into the catalogue, which has to outlive it.
    std::multimap<int, const server::Machine*> lobby;
    for (const auto& [id, machine] : catalogue.all()) lobby.emplace(machine.place, &machine);
    if (lobby.empty()) throw std::runtime_error("The content has no machines");

    std::string returns;
    std::string frequencies;
    std::string jackpotBets;
    for (const auto& [place, machine] : lobby) {
        const server::slots::Tables& tables = machine->tables;
        // The id as the seed makes a run repeatable: unchanged content gives the same numbers. An
        // outcome that breaks a promise throws here and ends the whole run.
        const Simulation simulation(tables, MILLIONS_OF_ROUNDS * 1'000'000, machine->id);
        const Expectation exact = Expectation::of(tables, lockedSharesOf(tables, ROUNDS_FOR_LOCKED_WILDS));
        Simulation::Row row = simulation.returns(exact);
        // The whole return is built on the simulated return, not on the reckoned one.
        addJackpot(row, *machine, simulation.measured().total());
        addRow(returns, *machine, row);
        addRow(frequencies, *machine, simulation.frequencies());
        if (const auto& rules = machine->jackpot) {
            const server::features::Language english;
            jackpotBets += "- " + machine->title + ": bets from " + english.amount(rules->minBet) + " to " +
                           english.amount(server::slots::Jackpot::highestShare(*rules)) + "\n";
        }
    }
    return "# What the machines pay\n\n"
           "Written by the simulation, which plays " +
           std::to_string(MILLIONS_OF_ROUNDS) +
           " million paid spins on each machine, with all that they lead to.\n"
           "After tuning one, or adding one: `cmake --build build --target returns`.\n\n"
           "## In per cent\n\n"
           "The return and its parts are shares of the bets, with the margin at 95 %; \"reckoned\" is worked out from "
           "the strips.\nThe last two columns are the spins that win anything, and more than they cost.\n\n" +
           returns + "\nA jackpot returns that much of these bets:\n\n" + jackpotBets +
           "\nA higher bet adds no more to it, so that less of it comes back; a lower one doesn't play for it. "
           "The share is that of\nsomebody who plays whatever the meter shows. "
           "Prizes for levels, boxes and other gifts stand outside this table.\n"
           "\n## Once in so many paid spins\n\n" +
           frequencies;
}

}  // namespace

// Plays every machine of the built content, and writes the table of what they pay.
int main(int count, char** arguments) {
    // The program's own name counts too, so this asks for two arguments. Wrong usage ends with 2,
    // a failure while working with 1.
    if (count != 3) {
        std::fprintf(stderr, "%s CONTENT FILE\n", arguments[0]);
        return 2;
    }
    try {
        const std::string document = documentOf(server::Catalogue(arguments[1]));
        // Opening the file empties it, which is why the document is made first. Without the flush,
        // a full disk might show only when the stream closes, after the check.
        if (!(std::ofstream(arguments[2]) << document << std::flush)) throw std::runtime_error("Can't write the file");
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
