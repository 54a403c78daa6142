"""Pictures with words in them, made once for each language."""

from dataclasses import is_dataclass, replace


def translated(make, english, **others):
    """What `make(words)` gives (pictures or animations; one or several), for the English words and for those of
    each language that is named: `translated(ribbon, "NEW", fr_FR="NOUVEAU")`. The program asks for the plain id."""
    for language, words in {None: english, **others}.items():
        made = make(words)
        for each in [made] if is_dataclass(made) else made:
            yield replace(each, id=f"{each.id}@{language}") if language else each
