#pragma once
#include <string>
#include <vector>

struct PlayerInstanceVo;
class Widget;

// Fills the two boards of the breakthrough screen. The players' relations must have been built.
namespace breach {

struct Change {
  std::string before, after;
  bool operator==(const Change&) const = default;
};
// Returns the changes of skill, equipment relations, position and player type, in this order.
std::vector<Change> changes(const PlayerInstanceVo& before, const PlayerInstanceVo& after);

// "after" is null for a player who has passed his last stage: only his present values are shown.
void showAttributes(Widget& board, const PlayerInstanceVo& player, const PlayerInstanceVo* after);
void showChanges(Widget& board, const PlayerInstanceVo& player, const PlayerInstanceVo* after);

}  // namespace breach
