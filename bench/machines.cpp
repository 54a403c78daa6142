/*
 * Simulates each machine of a content folder, or only the one whose name is given, and prints its
 * speed in spins and then its results beside the expected ones.
 */
#include <cstdio>
#include <ctime>
#include <iostream>

#include "base/Number.h"
#include "server/Catalogue.h"
#include "server/tuning/Simulation.h"

// Plays the machines of the built content, and tells how each one pays and feels.
int main(int count, char** arguments) {
    if (count < 2) {
        std::fprintf(stderr, "%s CONTENT [PAID_SPINS [MACHINE]]\n", arguments[0]);
        return 2;
    }
    using namespace server::tuning;
    const std::int64_t rounds = count > 2 ? base::number::toInt64(base::number::fromText(arguments[2])) : 10'000'000;
    const server::Catalogue catalogue(arguments[1]);
    for (const auto& [id, machine] : catalogue.all()) {
        if (count > 3 && machine.name != arguments[3]) continue;
        // Processor time, so waiting for other programs does not lower the speed.
        const std::clock_t start = std::clock();
        // A count of zero or less still plays one spin.
        const Simulation simulation(machine.tables, std::max<std::int64_t>(rounds, 1), id);
        const double seconds = double(std::clock() - start) / CLOCKS_PER_SEC;
        std::cout << machine.name << ": " << base::number::toFixed(double(simulation.spins()) / seconds / 1e6, 2)
                  << " million spins a second\n";
        simulation.print(std::cout, Expectation::of(machine.tables, lockedSharesOf(machine.tables, 100000)));
    }
}
