#pragma once
#include <vector>

#include "Data/Growth/PlayerGrowBase.h"
#include "Data/Records/PlayerInstanceVo.h"

class ReinforceModel;

// The rules by which an honour player grows in level, star and grade, and the changes of a step in team state.
namespace honourGrowth {

using Card = PlayerInstanceVo;
using Ids = std::vector<long long>;

Card* cardOf(long long id);
std::string twinKeyOf(const Card& card);  // identical honour players have the same key

// These return null if the table has no such row.
Ref<HorReinforceLevelVo> levelRow(int level);
Ref<HorReinforceStarVo> starRow(int star);
Ref<HorAdvancedVo> gradeRow(int gradation);
std::string gradeKey(int gradation);  // key of the grade's row: "stage-step"
int stepsOfStage(int stage);

int addition(const Card& card, int attribute);
std::vector<int> shownAttributes(const Card& card);  // the card's main attribute, then the others of its group
Card withAdditions(Card card);                       // the card with the additions of its level, star and grade

void takeBalances(const ReinforceModel& model);
// To be called after a card has got a new level, star or grade. Updates its additions, its record and its copy in the
// squad.
void cardGrew(Card& card);
void raiseStar(long long id, int star);
void useUp(const Ids& materials);

std::string joined(const Ids& ids, const char* between = "-");

}  // namespace honourGrowth
