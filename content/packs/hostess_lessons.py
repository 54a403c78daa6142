"""What the hostess says as she shows a new player around, and with the hints that come later. The names are the
program's. A speech recogniser has understood each line: try a new one on `pocketsphinx` too."""

PACK = "tutorial_us_female_queen_assets"

LINES = {
    "letsplay": "Hello, and welcome! Which game would you like to play?",
    "welcome": "Press the big button three times, and you will win a prize box.",
    "welcometwomore": "Press the big button two more times, and you will win a prize box.",
    "welcomeonemore": "Press the big button once more, and you will win a prize box.",
    "twomore": "Two more!",
    "onemore": "One more!",
    "silverstarboxawarded": "Wonderful! You have won a Silver Star Box!",
    "boxestaketime": "It takes a little time to open a box. Touch the box to start.",
    "thisfirstbox": "This first box is my gift to you. You can open it right now!",
    "greatyouvecollected": "Great! You have collected your first stickers. Now have a look at your goals.",
    "dragmatching": "Drag the stickers to their places on the card, and you will win the prize.",
    "greatjob": "Great job! Do you want to know what a game pays? Open the settings, and look at the pay table.",
    "tap_card_header_to_open_associated_game": "Tap the top of a card to open its game.",
    "tap_game_icon_to_open_associated_game": "Tap the picture to play that game.",
    "tutorial_settings_return_to_old_prizes_system": "Do you miss the prizes of the past? "
    "You can bring them back in the settings.",
    "any_game_card": "This card is good for any game. Play wherever you want!",
    "check_out_daily_tournament": "Have a look at the daily tournament!",
    "hello_what_is_your_name": "Hello! What is your name?",
    "this_is_the_daily_tournament_leaderboard": "This is the daily tournament. Win more, and you will climb higher!",
}
