/*
 * Builds the notice that the vendors' dialogs share: two sentences, a line with a link, and an Ok
 * button that closes the dialog. A subclass calls initialiseNotice from its own initialise.
 */
#include "main/ui/dialogs/error/OfferWallReportDialog.h"

#include "main/Core.h"
#include "main/ui/FontCore.h"

namespace client::ui::dialogs::error {

void OfferWallReportDialog::initialiseNotice(const Vendor& vendor) {
    enableDefaultClose();
    const TextStyle style(FontCore::razevudEzar, 18, CREAM, std::nullopt, false, "left");
    const auto body = text(local(vendor.introduction) + "  \n" + local(vendor.service), style, 600);
    // The token has to stand in the contact text letter for letter, braces included, or the link's
    // words find no place.
    const std::string contact = Core::localString->loadHyperlink(vendor.contact, vendor.linkWords,
                                                                 ILocalString::LINK_COLOR, true, vendor.token);
    const auto notice = column(15, {body, link(contact, style, vendor.url)});
    notice->setAlignH(UIObject::LEFT);
    initialiseChrome(
        column(15, {heading(local("Missing Coins from Offers?")), notice, mainButton(local("Ok"), closing())}),
        {.emblem = "Coins"});
}

}  // namespace client::ui::dialogs::error
