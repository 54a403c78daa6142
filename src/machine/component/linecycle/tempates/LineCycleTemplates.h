#pragma once
#include "machine/settings/XmlSection.h"

namespace machine::component::linecycle::tempates {

// The ready-made ways to show wins, which a machine names in <LineCycleComponent template="...">.
inline constexpr XMLComponentTemplate LINE_CYCLE_TEMPLATES[] = {
    {"Template3Reel5PlusLines", R"(
        <LineCycleComponent>
            <AnimateLinesEarly>true</AnimateLinesEarly>
            <DefaultCycleTime>2.4</DefaultCycleTime>
            <SymbolHighlightComponent type="SymbolHighlightModes_LINES">
                <linesVisible>true</linesVisible>
                <linesOnTop>false</linesOnTop>
                <highlightType>HighlightTypes_LINES</highlightType>
                <animateOnShowAll>true</animateOnShowAll>
            </SymbolHighlightComponent>
        </LineCycleComponent>)"},
    {"Template3Reel", R"(
        <LineCycleComponent>
            <AnimateLinesEarly>true</AnimateLinesEarly>
            <DefaultCycleTime>2.4</DefaultCycleTime>
            <SymbolHighlightComponent type="SymbolHighlightModes_LINES">
                <linesVisible>false</linesVisible>
                <linesOnTop>false</linesOnTop>
                <highlightType>HighlightTypes_NONE</highlightType>
                <animateOnShowAll>true</animateOnShowAll>
            </SymbolHighlightComponent>
        </LineCycleComponent>)"},
    {"TemplateYellowBoxes", R"(
        <LineCycleComponent>
            <SkipFirstShowAllLineCycleOnSingleLineWins>true</SkipFirstShowAllLineCycleOnSingleLineWins>
            <SkipRemainingShowAllLinesCycles>true</SkipRemainingShowAllLinesCycles>
            <SymbolHighlightComponent type="SymbolHighlightModes_LINES">
                <showYellowBoxes>true</showYellowBoxes>
            </SymbolHighlightComponent>
        </LineCycleComponent>)"},
};

}  // namespace machine::component::linecycle::tempates
