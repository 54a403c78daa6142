/*
 * Reads the fields that catalogue entries share, and makes a tile's visibility depend on its
 * texture.
 */
#include "main/data/MachineThemeData.h"

#include "main/common/machines/MachinesHelpers.h"
#include "main/data/Record.h"

namespace client::data {

MachineThemeData::MachineThemeData(const Value& themeData, const MachinesHelpers& machineHelpers)
    : _machineHelpers(machineHelpers),
      _idName(themeData["name"].text()),
      _machineName(themeData["nName"].text()),
      _tileSortID(base::number::toUint32(themeData["tileSortID"].number())),
      _fixedPosition(toInt(themeData["fixedPosition"], -1)) {}

bool MachineThemeData::isVisibleInLobby() const {
    // Looked up on each call and not stored, so the answer can change as textures come and go.
    return _machineHelpers.containsValidTexture(_idName);
}

}  // namespace client::data
