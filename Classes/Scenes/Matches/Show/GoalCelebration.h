#pragma once

class Node;
struct PlayerInstanceVo;

// The scorer, a word and a burning ball fly over the screen, from his team's side. "icon": his club's icon.
void celebrateGoal(Node& screen, const PlayerInstanceVo& scorer, bool home, int icon);
constexpr float kCelebration = 2;  // duration in seconds
