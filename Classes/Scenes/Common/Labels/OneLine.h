#pragma once
#include <string>

// What a stranger has typed, made to fit one line: breaks become blanks, and what is too wide ends in "…".
//   name->setText(oneLine(club.getTeamName(), name->fontSize(), 260));
std::string oneLine(const std::string& text, float fontSize, float width);
std::string oneLine(std::string text);  // of any width
