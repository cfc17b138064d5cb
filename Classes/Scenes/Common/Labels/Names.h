#pragma once
#include <string>

class Label;
class TextView;

// Shows a name that a player has typed (of a club, a manager, a clan) on one line. If the space up to its neighbours is
// too narrow, the text gets smaller, down to 70 %, and then ends in "…". The space is measured when the label is first
// drawn.
//   putName(*row.get<TextView>("name"), club.getTeamName());
void putName(TextView& label, const std::string& name);
void putName(Label& label, const std::string& name);

// Does the same for a label that already has its text.
//   keepClear(addText(board, club.getTeamName(), {80, 30}));
template <class T>
T* keepClear(T* label) {
  putName(*label, std::string(label->text()));
  return label;
}

// If the free width is known, pass it as "room". The label then has its final width at once, so that other nodes can be
// put behind it.
void putName(TextView& label, const std::string& name, float room);
void putName(Label& label, const std::string& name, float room);
