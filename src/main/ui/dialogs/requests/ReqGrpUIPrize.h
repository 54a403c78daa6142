#pragma once
#include "main/ui/dialogs/requests/ReqGrpUI.h"

namespace client::ui::dialogs::requests {

// Prizes of the machines' collections: those that friends ask for, above those that they have sent.
class ReqGrpUIPrize : public ReqGrpUI {
public:
    ReqGrpUIPrize(std::shared_ptr<TextureGroup> textureGroup, double width, double height)
        : ReqGrpUI(std::move(textureGroup), width, height, "No prizes") {}

protected:
    bool sharesRow(const RequestsInItem& one, const RequestsInItem& other) const override {
        return one.senderUid == other.senderUid && one.type == other.type;
    }
    void acceptH(ReqGrpUIScrollItemI& row) override;
    void arrange() override;

private:
    using Header = std::shared_ptr<zel::ui::control::GridScrollItem>;

    Header createHeader(const char* label) const;

    std::vector<Header> _headers;
};

}  // namespace client::ui::dialogs::requests
