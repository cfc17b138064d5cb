#pragma once
#include <json/json.h>

#include <functional>

namespace sample {

using Reckon = std::function<Json::Value(const Json::Value& login)>;

// What the game makes of a login's answer, by its own formulas: the team's power, rating and lines (front, mid, back),
// and in "cards", by id, what each card is worth. Only on the thread on which the game runs, if it runs.
Json::Value reckonPowers(const Json::Value& login);

// The same on any thread, which reckons only what is new: a club as it is at this minute is asked for again and again.
Json::Value powersOf(Json::Value login, const Reckon& reckon);

}  // namespace sample
