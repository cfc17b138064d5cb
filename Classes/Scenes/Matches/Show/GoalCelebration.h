#pragma once

class Node;
struct PlayerInstanceVo;

// The scorer, the word and a burning ball fly over the screen, from the side of his team. "icon": his club's.
void celebrateGoal(Node& screen, const PlayerInstanceVo& scorer, bool home, int icon);
constexpr float kCelebration = 2;  // seconds
