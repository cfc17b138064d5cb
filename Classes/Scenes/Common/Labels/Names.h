#pragma once
#include <string>

class Label;
class TextView;

// What a player has typed (the name of a club, a manager, a clan), on one line. Where it is too long for its place it
// gets smaller, down to 70 %, and then ends in "…". It finds by itself what stands beside it, when it is first drawn:
//   putName(*row.get<TextView>("name"), club.getTeamName());
void putName(TextView& label, const std::string& name);
void putName(Label& label, const std::string& name);

// The same for a label that has its text.
//   keepClear(addText(board, club.getTeamName(), {80, 30}));
template <class T>
T* keepClear(T* label) {
  putName(*label, std::string(label->text()));
  return label;
}

// With a known room. Its width is right at once, for what follows it in the line.
void putName(TextView& label, const std::string& name, float room);
void putName(Label& label, const std::string& name, float room);
