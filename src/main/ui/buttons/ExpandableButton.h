#pragma once
#include "main/ui/buttons/IButton.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::buttons {

// The borders of a picture that keep their size when it is stretched.
struct Slices {
    double left = 22;
    double top = 14;
    double right = 22;
    double bottom = 14;
};

// A button that grows with its label: a row of things, and a nine-slice stretched behind it. A subclass gives it its
// background and label in setUp(), before it calls that of this class.
class ExpandableButton : public IButton {
public:
    using Texture = std::shared_ptr<CoreTexture>;
    using FilterList = platform::drawing::FilterList;

    void setVisible(bool visible) override { _ui->setVisible(visible); }
    void setText(const std::string& text) { _label->setText(text); }
    void setDynamicProperty(std::string_view name, const Value& value) override;
    void update() override;

    void setPadding(double left, double top, double right = UIObject::UNSET, double bottom = UIObject::UNSET) {
        _innerBox->setPadding(left, top, right, bottom);
    }
    void setFixedWidth(double width) { _ui->setFixedWidth(width); }
    void setFixedHeight(double height) { _ui->setFixedHeight(height); }
    void setFixedSize(double width, double height) { _ui->setFixedSize(width, height); }
    void setFillMode(bool fillWidth = true, bool fillHeight = true) { _ui->setFillMode(fillWidth, fillHeight); }

    // Something beside the label, in place of what was there.
    void setLeftUI(std::shared_ptr<UIObject> element, double padding = 5);
    void setRightUI(std::shared_ptr<UIObject> element, double padding = 5);
    void offSetRightUI(double left, double top);

    UIText& getLabel() const { return *_label; }
    UIHBox& innerBox() const { return *_innerBox; }

protected:
    explicit ExpandableButton(std::string id = {}, const std::shared_ptr<Display2d>& display = nullptr);

    static std::shared_ptr<Quad2d> slicedQuad(const Texture& texture, const Slices& slices);
    void setBackground(std::shared_ptr<Quad2d> quad);
    // An empty label in the row. The style's own filters win over `filters`.
    void addLabel(std::shared_ptr<TextureGroup> textureGroup, const TextStyle& style, const FilterList& filters);

    virtual void setInnerBoxPadding() { setPadding(10, 5, 10, 8); }
    virtual TextStyle getTextStyle(double fontScale) const;
    virtual FilterList getTextFilters() const;

    void setUp() override;
    void setState(int state) override;
    void applyPulse(double intensity) override { setBrightness(intensity); }
    void setBrightness(double brightness);
    virtual const Texture& textureOf(int state) const;

    const std::shared_ptr<UIHBox> _innerBox = create<UIHBox>();
    std::shared_ptr<UIText> _label;
    Texture _upTexture;
    Texture _downTexture;
    Texture _disabledTexture;

private:
    std::shared_ptr<zel::layout::UIDisplayFill> _background;
    std::shared_ptr<UIObject> _leftUI;
    std::shared_ptr<UIObject> _rightUI;
    std::shared_ptr<UISpacer> _leftSpacer;
    std::shared_ptr<UISpacer> _rightSpacer;
    Point _restingOffset;
};

}  // namespace client::ui::buttons
