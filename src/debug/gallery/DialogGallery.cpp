/*
 * Joins the rows of the features into one table and opens a dialog from it by name. open() looks
 * up the row, compares the machine that it asks for with the one that is open, and either calls
 * the row's function or shows a dialog that asks for the machine. Rows with several dialogs hand
 * their steps to runInTurn(), which keeps them in the shared _steps for later calls of runNext().
 */
#include "debug/gallery/DialogGallery.h"

#include "machine/MachineBase.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"

namespace debug::gallery {

// Each feature has its rows in a file of the function's name.
GalleryRows systemRows();
GalleryRows settingsRows();
GalleryRows staffRows();
GalleryRows betRows();
GalleryRows featureRows();
GalleryRows purchaseRows();
GalleryRows offerRows();
GalleryRows shopRows();
GalleryRows questRows();
GalleryRows celebrationRows();
GalleryRows boxRows();
GalleryRows collectionRows();
GalleryRows jackpotRows();
GalleryRows tournamentRows();
GalleryRows bargainRows();
GalleryRows friendRows();
GalleryRows advertRows();
GalleryRows themeRows();

namespace {

// A feature's rows reach the gallery only if its function is listed here, and they are joined in
// this order.
constexpr GalleryRows (*FEATURES[])() = {
    systemRows,  settingsRows,   staffRows,   betRows,         featureRows, purchaseRows,
    offerRows,   shopRows,       questRows,   celebrationRows, boxRows,     collectionRows,
    jackpotRows, tournamentRows, bargainRows, friendRows,      advertRows,  themeRows,
};

std::string titleOf(std::string_view machine) {
    const std::string idName(machine);
    const auto entry = Core::injector->getInstance<MachinesModel>().getPlayableMachineDataByMachineIdName(idName);
    // A machine that the model does not find is called by its id name.
    return entry ? entry->getMachineName() : idName;
}

}  // namespace

const GalleryRows& DialogGallery::rows() {
    static const GalleryRows all = [] {
        GalleryRows joined;
        for (const auto feature : FEATURES) std::ranges::copy(feature(), std::back_inserter(joined));
        return joined;
    }();
    return all;
}

bool DialogGallery::open(std::string_view name) {
    // The first row with the name is taken, so names must differ for each row to be reachable.
    const auto row = std::ranges::find(rows(), name, &GalleryRow::name);
    if (row == rows().end()) return false;
    const auto machine = MachineBase::open();
    if (row->machine == GalleryRow::ANYWHERE ||
        (machine &&
         (row->machine == GalleryRow::ANY_MACHINE || row->machine == machine->getPlayableThemeData().getIdName()))) {
        row->open();
    } else if (row->machine == GalleryRow::ANY_MACHINE) {
        Dialog::openAlert("Please open a machine to display this dialog.", "Ok", true);
    } else {
        Dialog::openVar("Dialog Debug Error", "Please open '" + titleOf(row->machine) + "' to display this dialog.", {},
                        true);
    }
    return true;
}

void DialogGallery::runInTurn(Steps steps) {
    _steps = std::move(steps);
    runNext();
}

bool DialogGallery::runNext() {
    if (_steps.empty()) return false;
    // Taken off the list before it runs, so that a step may itself call runInTurn() and replace
    // the list.
    const auto step = std::move(_steps.back());
    _steps.pop_back();
    step();
    return true;
}

}  // namespace debug::gallery
