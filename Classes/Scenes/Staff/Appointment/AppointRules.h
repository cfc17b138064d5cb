#pragma once
#include <string>
#include <vector>

#include "Data/Grounds/PlayerAppointData.h"
#include "engine/scene/geometry.h"

class Widget;
struct PlayerInstanceVo;

namespace appoint {

using Ids = std::vector<long long>;

constexpr int kRule = 88;
constexpr Color kOrange{255, 165, 0};

Ids playersOf(const std::string& joined);  // "joined" has the form "id#id"
void markAway(const Ids& players, bool away);

// Return the chance of success in percent: the share of one player, or the chance of several of the club's players
// together.
int rateOf(const PlayerInstanceVo& player, const TaskaAditionVo& bonus);
int rateOf(const Ids& players, const TaskaAditionVo& bonus);

// Returns all players who can be sent. Those who suit a task that favours "positions" come first.
Ids candidates(int positions);

void showStars(Widget& panel, int stars);

}  // namespace appoint
