"""The lessons in another voice, which only staff can open."""

from packs import hostess_lessons

PACK = "tutorial_uk_female_queen_assets"
LINES = hostess_lessons.LINES
SEMITONES = -2
