/*
 * Reads a level's record into its fields once, at construction. Coins and gems come from the
 * nested "prize" entry, the other values from the record itself.
 */
#include "main/data/LevelData.h"

#include "main/data/Record.h"

namespace client::data {

LevelData::LevelData(const Value& record)
    : _level(toInt(record["level"])),
      _xp(toReal(record["xp"])),
      _coins(record["prize"]["cr"].whole()),
      _gems(toInt(record["prize"]["gems"])),
      _vip(toInt(record["vip"])),
      _vipTierId(record["vipTierId"].text()),
      _unlockKeys(toInt(record["unlockKeys"])),
      _maxBetUnlocked(toReal(record["maxBetUnlocked"])),
      _hasMaxBetIncreased(record["hasMaxBetIncreased"].toBool()),
      _dlg(record["dlg"].text()) {}

}  // namespace client::data
