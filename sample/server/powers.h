#pragma once
#include <json/json.h>

namespace sample {

// What the game makes of a login's answer, by its own formulas: the team's power, rating and lines (front, mid, back),
// and in "cards", by id, what each card is worth. Only on the thread on which the game runs, if it runs.
Json::Value powersOf(const Json::Value& login);

}  // namespace sample
