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

Ids playersOf(const std::string& joined);  // "id#id"
void markAway(const Ids& players, bool away);

// The chance of success, in percent: what one player adds, and that of the club's players together.
int rateOf(const PlayerInstanceVo& player, const TaskaAditionVo& bonus);
int rateOf(const Ids& players, const TaskaAditionVo& bonus);

// All who can be sent, the best for a task that favours these positions first.
Ids candidates(int positions);

void showStars(Widget& panel, int stars);

}  // namespace appoint
