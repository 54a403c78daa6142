#pragma once
#include "main/Dialog.h"

namespace client::Dialog {

// Over the dialog on the screen. False: there is no such offer now, or its pack has not been loaded.
bool openOffer(const std::string& offerID);

}  // namespace client::Dialog
