#pragma once

namespace client::Dialog {

bool isBenefitDialogOpen();  // or waits for its turn. BenefitDialogEvent::OPEN opens it

}  // namespace client::Dialog
