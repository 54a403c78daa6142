#pragma once
#include "main/Dialog.h"
#include "main/ads/ShowAdEvent.h"

namespace client::Dialog {

// In the place of an advert, where RemoveAdsModel::canShowDialog(). Who declines gets the advert.
Opened<DisplayDialog> openRemoveAdsDialog(const ads::ShowAdEvent& interrupted);

}  // namespace client::Dialog
