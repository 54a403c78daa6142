#pragma once
#include "main/Dialog.h"

namespace client::Dialog {

// The inbox: in groups where the gifts of a period are limited, else in a single list. There is one at a time.
void openRequests();

}  // namespace client::Dialog
