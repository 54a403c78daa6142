"""The descriptions of the machines, and their lines."""

import sys
import unittest
import xml.etree.ElementTree as xml
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parent.parent))

from builder.sources import ContentError  # noqa: E402
from machines import needs, package  # noqa: E402
from machines.description import BONUS, TEMPLATES, Machine  # noqa: E402
from machines.lines import BUTTON_ORDER, pay_lines  # noqa: E402


class LinesTest(unittest.TestCase):
    def test_each_line_touches_the_row_of_its_button(self):
        lines = pay_lines(5, 3, 30)
        for slot, number in enumerate(BUTTON_ORDER):
            self.assertEqual(lines[number - 1][0 if slot < 15 else -1], slot % 15 // 5, number)

    def test_every_template_has_its_number_of_different_lines(self):
        for name, template in TEMPLATES.items():
            lines = pay_lines(template["reels"], template["rows"], template["lines"])
            self.assertEqual(len(set(map(tuple, lines))), template["lines"], name)


class DescriptionTest(unittest.TestCase):
    def test_numbers_need_a_new_tuning_and_looks_do_not(self):
        machine = Machine("floral")
        machine.data["symbols"][0]["picture"] = "another"
        machine.for_server()

        machine = Machine("floral")
        machine.data["free_spins"]["awards"][0] += 1
        self.assertRaisesRegex(ContentError, "content/tune floral", machine.for_server)

    def test_one_switch_brings_the_bonus(self):
        machine = Machine("floral")
        for enabled in (False, True):
            machine.data["bonus"]["enabled"] = enabled
            design = machine.design()
            self.assertEqual(any(symbol["id"] == BONUS for symbol in design["symbols"]), enabled)
            self.assertEqual(design["rules"]["bonus"] is not None, enabled)

    def test_mistakes_are_refused(self):
        for key, value in (("targets", {"totl": 90}), ("unlock_level", 9), ("sacks", [{"bets": 5}])):
            machine = Machine("floral")
            machine.data[key] = value
            self.assertRaises(ContentError, machine.check)


class NeedsTest(unittest.TestCase):
    def unmet(self, change=lambda machine, settings, sounds: None):
        """Of a package without any picture."""
        machine, sounds = Machine("floral"), {"Win1", "Win2"}
        settings = xml.fromstring(package.settings(machine))
        change(machine, settings, sounds)
        return set(needs.unmet(machine, [], sounds, settings))

    def test_each_missing_item_is_named(self):
        def without(path):
            return lambda machine, settings, sounds: settings.find(path).clear()

        def section(text):
            return lambda machine, settings, sounds: settings.append(xml.fromstring(text))

        def feature(name):
            return lambda machine, *_: setattr(machine, "template", machine.template | {"features": [name]})

        always = self.unmet()
        self.assertLessEqual({"picture machineBg", "picture Emptyrose", "picture activeLineButton30"}, always)
        self.assertEqual([each for each in always if not each.startswith("picture")], [])
        for lacking, change in (
            ("a Speed above 0 in Reels", without("Reels/ReelDynamics")),
            ("a Speed above 0 in Prize", without("Prize/Reel/ReelDynamics")),
            ("setting Sound/*", without("Sound")),
            ("setting AnticipationManager/Groups/*", without("AnticipationManager/Groups")),
            ("setting Respin/RespinTime", lambda machine, *_: machine.data.update(respin={})),
            ("setting Symbols/Symbol[SrvId='15']", lambda machine, *_: machine.data.update(prize_symbols=[15])),
            ("setting FreeSpin/ReplaceReels/Symbols", lambda machine, *_: machine.tuning.update(freeSpinReels=[[3]])),
            ("sound Win3", lambda machine, settings, sounds: sounds.add("Win4")),
            ("picture highLimitDialogBg", section("<HighLimit><IsHighLimit>true</IsHighLimit></HighLimit>")),
            ("animation SymbolSpecialLockedWildWin", feature("lockedWilds")),
            ("animation Symbol4_3tall_loop", feature("expanding")),
        ):
            self.assertIn(lacking, self.unmet(change) - always)


if __name__ == "__main__":
    unittest.main()
