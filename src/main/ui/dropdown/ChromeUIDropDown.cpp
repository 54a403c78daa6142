#include "main/ui/dropdown/ChromeUIDropDown.h"

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/ui/dropdown/ChromeUIDropDownScrollArea.h"
#include "main/ui/dropdown/ChromeUIDropDownSelected.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::dropdown {

void ChromeUIDropDown::setData(std::vector<DropDownItemVO> entries, std::size_t selected) {
    _entries = std::move(entries);
    _selectedIndex = selected;
    _field =
        create<ChromeUIDropDownSelected>(_textureGroup, Core::injector->getInstance<IThemeHelper>(), _selectedWidth);
    _field->setSelected(_entries.at(selected).label);
    _field->getDisplay()->setTouch(true, true);
    _field->getDisplay()->signalTouch.add(this, &ChromeUIDropDown::fieldTouchH);
    addChild(_field);
    getDisplay()->signalRemoved.add(this, &ChromeUIDropDown::closeList);
}

void ChromeUIDropDown::setSelected(const std::string& value) {
    const auto found =
        std::ranges::find_if(_entries, [&](const DropDownItemVO& entry) { return entry.value.looselyEquals(value); });
    if (found != _entries.end()) select(static_cast<std::size_t>(found - _entries.begin()));
}

// The field has room for the value alone. One that stands for no answer is blank.
void ChromeUIDropDown::select(std::size_t index) {
    _selectedIndex = index;
    const std::string value = selected().value.toText();
    _field->setSelected(base::text::trim(value).empty() ? selected().label : value);
}

void ChromeUIDropDown::fieldTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK || _closingTouch.lock().get() == &event.getTouchData()) return;
    if (!_list) createList();
    const Point place = _field->getGlobalPosition() - Core::app->getUI()->getGlobalPosition();
    _list->attachLeft(place.x - ChromeUIDropDownScrollArea::MARGIN);
    _list->attachTop(std::min(place.y, Core::screenHeight - _paneHeight));
    Core::app->getUI()->addChild(_list);
    Core::gpuStage->getRootContainer().signalTouch.add(this, &ChromeUIDropDown::stageTouchH);
    signalEdit.dispatch(true);
}

// Only now: a form would take long to appear with all that its lists hold.
void ChromeUIDropDown::createList() {
    _list = create<ChromeUIDropDownScrollArea>(_entries, _textureGroup, Core::injector->getInstance<IThemeHelper>(),
                                               _dropDownWidth, _paneHeight);
    _list->setIgnoreSize();
    _list->signalSelected.add(this, &ChromeUIDropDown::select);
}

// The stage hears of a tap first. A row under it is chosen afterwards, and the field must not open the list again.
void ChromeUIDropDown::stageTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    _closingTouch = weakFrom(&event.getTouchData());
    closeList();
    signalEdit.dispatch(false);
}

void ChromeUIDropDown::closeList() {
    if (!_list || !_list->getParent()) return;
    _list->remove();
    Core::gpuStage->getRootContainer().signalTouch.remove(this, &ChromeUIDropDown::stageTouchH);
}

}  // namespace client::ui::dropdown
