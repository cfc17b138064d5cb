#pragma once
#include <array>
#include <string>
#include <vector>

#include "Model/Grounds/PreTrain/PreTrainModel.h"

namespace pretrain {

using Ids = std::vector<long long>;

// The attributes that can be trained; an attribute's place here is its index.
constexpr std::array kTypes{5, 6, 7, 8, 9, 10, 14, 15};
constexpr int kCeiling = 200;  // of one attribute's gain

int indexOf(int type);                    // -1: none
std::vector<int> indexesOf(int attType);  // what an item trains: 1 to 3 are groups, others single types

// Of each attribute, with development and sublimation, over these players of the club.
using Sums = std::array<double, kTypes.size()>;
Sums sumsOf(const Ids& players);
double averageOf(const Sums& sums, int attType);

// A fraction: 0.012 is 1.2 %. 0: these players gain nothing.
double baseGain(double average, int players, int itemRate, const PreTrainStartVo& terms);
// The gain, moved by "low" to "high" percent; "chance" is from 0 to 2^31 - 1.
double rangeEnd(double gain, int low, int high, int chance);

enum class Stamina { Fit, Exhausted, Tired };
Stamina staminaOf(const Ids& players);  // of the weakest
int drinksNeeded(const Ids& players);
const char* staminaBar(int stamina);

bool wentWell(const IntDictionary& granted, float baseGain);
int percentOf(int reached, int needed);  // for a bar

}  // namespace pretrain
