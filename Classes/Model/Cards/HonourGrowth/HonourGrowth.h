#pragma once
#include <array>
#include <vector>

#include "Data/Growth/PlayerGrowBase.h"
#include "Data/Records/PlayerInstanceVo.h"

class ReinforceModel;

// How an honour player grows by level, star and grade, and what a step changes in team state.
namespace honourGrowth {

using Card = PlayerInstanceVo;
using Ids = std::vector<long long>;

inline constexpr std::array kAttributes{5, 6, 7, 8, 9, 10, 14, 15};

Card* cardOf(long long id);
std::string twinKeyOf(const Card& card);  // honour players with the same key cannot be told apart

// None: the table has no such row.
Ref<HorReinforceLevelVo> levelRow(int level);
Ref<HorReinforceStarVo> starRow(int star);
Ref<HorAdvancedVo> gradeRow(int gradation);
std::string gradeKey(int gradation);  // of its row: "stage-step"
int stepsOfStage(int stage);

int addition(const Card& card, int attribute);
std::vector<int> shownAttributes(const Card& card);  // his main one, then the others of its group
Card withAdditions(Card card);                       // as its level, star and grade make them

void takeBalances(const ReinforceModel& model);
// The card has a new level, star or grade: its additions, its record and its form in the squad follow.
void cardGrew(Card& card);
void raiseStar(long long id, int star);
void useUp(const Ids& materials);

std::string joined(const Ids& ids, const char* between = "-");

}  // namespace honourGrowth
