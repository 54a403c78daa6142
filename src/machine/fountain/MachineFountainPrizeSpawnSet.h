#pragma once
#include "machine/fountain/HomingItem.h"

namespace machine::fountain {

// Prizes that are thrown together, all at once or one after the other. The fountain holds it until it has nothing more
// to tell.
class MachineFountainPrizeSpawnSet : public Object {
public:
    // One prize to come. Throwing it gives none if it has no picture.
    struct Entry {
        std::function<std::shared_ptr<HomingItem>()> spawn;
        std::function<void()> award;  // none: it is worth nothing
    };

    enum class Pace {
        AT_ONCE,
        AT_ONCE_REPORTED,  // signalPrizesSpawned comes with the first tick
        ONE_BY_ONE,        // the last one first
    };

    MachineFountainPrizeSpawnSet(std::vector<Entry> entries, Pace pace) : _waiting(std::move(entries)), _pace(pace) {}

    Signal<> signalPrizesSpawned;       // never while the set is made, so that its maker can listen first
    Signal<> signalPrizeSwarmFinished;  // all that were thrown so far have arrived

    void tick(double dt);
    void forceClose();  // awards those that have yet to be thrown; they are thrown all the same
    bool isDone() const;

protected:
    void setUp() override;

private:
    void spawn(const Entry& entry);
    void spawnNext();
    void arrivedH();

    std::vector<Entry> _waiting;
    const Pace _pace;
    std::vector<std::shared_ptr<HomingItem>> _thrown;
    TickTimeout _spawnTimeOut;
    int _underWay = 0;
    bool _owesReport = false;
};

}  // namespace machine::fountain
