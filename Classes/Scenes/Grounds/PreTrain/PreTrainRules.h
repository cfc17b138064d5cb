#pragma once
#include <array>
#include <string>
#include <vector>

#include "Model/Grounds/PreTrain/PreTrainModel.h"
#include "Util/Power/Power.h"

namespace pretrain {

using Ids = std::vector<long long>;

constexpr int kCeiling = 200;  // highest gain of one attribute, in tenths of a percent

// Returns the attribute's position in power::kKinds, which is called its index below. -1: it cannot be trained.
int indexOf(int type);
// The attributes that an item trains: 1 to 3 are groups, other values single attributes.
std::vector<int> indexesOf(int attType);

// The sum of each attribute over some players of the club, including development and sublimation.
using Sums = std::array<double, std::size(power::kKinds)>;
Sums sumsOf(const Ids& players);
double averageOf(const Sums& sums, int attType);

// Returns the gain as a fraction: 0.012 is 1.2 %. 0: these players gain nothing.
double baseGain(double average, int players, int itemRate, const PreTrainStartVo& terms);
// Returns the gain, changed by "low" to "high" percent. "chance" is a random number from 0 to 2^31 - 1.
double rangeEnd(double gain, int low, int high, int chance);

enum class Stamina { Fit, Exhausted, Tired };
Stamina staminaOf(const Ids& players);  // of the player who has the least
int drinksNeeded(const Ids& players);
const char* staminaBar(int stamina);

bool wentWell(const IntDictionary& granted, float baseGain);
int percentOf(int reached, int needed);  // for a progress bar

}  // namespace pretrain
