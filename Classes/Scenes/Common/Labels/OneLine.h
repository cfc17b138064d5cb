#pragma once
#include <string>

// Makes a text that a player has typed fit one line: line breaks become spaces, and a text that is too wide ends in
// "…".
//   name->setText(oneLine(club.getTeamName(), name->fontSize(), 260));
std::string oneLine(const std::string& text, float fontSize, float width);
std::string oneLine(std::string text);  // only replaces the line breaks
