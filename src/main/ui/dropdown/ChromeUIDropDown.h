#pragma once
#include "main/ui/dropdown/DropDownItemVO.h"

namespace zel::gpustage::touch {
class TouchData;
}

namespace client::ui::dropdown {

class ChromeUIDropDownScrollArea;
class ChromeUIDropDownSelected;

// Picks one entry of a short list. A tap opens the list above all else; the next one, wherever it falls, closes it.
class ChromeUIDropDown : public UIBox {
public:
    ChromeUIDropDown(TextureGroup& textureGroup, double paneHeight, double dropDownWidth, double selectedWidth)
        : _textureGroup(textureGroup),
          _paneHeight(paneHeight),
          _dropDownWidth(dropDownWidth),
          _selectedWidth(selectedWidth) {}

    Signal<bool> signalEdit;  // whether the list is open now

    // Once, with at least one. The field shows the label of what is selected at first, and later the value.
    void setData(std::vector<DropDownItemVO> entries, std::size_t selected = 0);
    void setSelected(const std::string& value);  // nothing, if no entry has it
    const DropDownItemVO& selected() const { return _entries.at(_selectedIndex); }
    void closeList();

private:
    void select(std::size_t index);
    void createList();
    void fieldTouchH(const SwipeEvent& event);
    void stageTouchH(const SwipeEvent& event);

    TextureGroup& _textureGroup;
    const double _paneHeight;
    const double _dropDownWidth;
    const double _selectedWidth;
    std::vector<DropDownItemVO> _entries;
    std::size_t _selectedIndex = 0;
    std::shared_ptr<ChromeUIDropDownSelected> _field;
    std::shared_ptr<ChromeUIDropDownScrollArea> _list;  // from the first tap on; in the app's root while it is open
    std::weak_ptr<zel::gpustage::touch::TouchData> _closingTouch;
};

}  // namespace client::ui::dropdown
