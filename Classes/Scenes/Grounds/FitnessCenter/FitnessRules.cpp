/*
 * Derives stage, price and bonus of a fitness item from the level stored for the user. of is the
 * entry; it fills the fields in order, since addLevelCost reads the level set before.
 */
#include "Scenes/Grounds/FitnessCenter/FitnessRules.h"

#include "Data/Names/Items.h"
#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

FitnessState FitnessState::of(const FitnessCenterActiveVo& item) {
  FitnessState state;
  const Box<int>* level = user().fitnessCenterDic.at(item.getId());
  // No entry means locked, a negative level means unlocked but not yet activated.
  if (!level) return state;
  if (level->value < 0) {
    state.stage = Inactive;
    state.addCost(item.getActivePropOne());
    state.addCost(item.getActivePropTwo());
    return state;
  }
  state.level = level->value;
  state.stage = state.level < item.getActiveLevel() ? Active : Full;
  if (state.stage == Active) state.addLevelCost(item.getId());
  FitnessCenterVo band;
  FitnessCenterData::getInstance()->getFCInfoByTypeAndLevel(item.getId(), state.level, band);
  state.attType = band.getAttType();
  // A level 14 in a band from 11, with 3 per level and a sum of 30, adds 3 * 4 + 30 = 42.
  state.added = band.getAttNum() * (state.level - band.getGradeMin() + 1) + band.getAttSum();
  return state;
}

// Adds to the totals, so several prices can be combined. "713-2000" taken 3 times counts 6000.
// Malformed texts and other goods are ignored.
void FitnessState::addCost(const std::string& goods, int times) {
  const std::vector<std::string> pair = Util::split(goods, "-");
  if (pair.size() != 2) return;
  if (toInt(pair[0]) == item::kCoin) coins += times * toLong(pair[1]);
  if (toInt(pair[0]) == item::kFitness) props += times * toLong(pair[1]);
}

// Within a band of levels each level costs more than the one before. Every tenth level has a price of its own.
void FitnessState::addLevelCost(int item) {
  // The price belongs to the level to be reached. From 12 in a band from 11, next is 13 and the
  // added price counts 3 times; from 19, next is 20 and takes the second price once.
  const int next = level + 1;
  FitnessCenterVo band;
  FitnessCenterData::getInstance()->getFCInfoByTypeAndLevel(item, next, band);
  addCost(band.getExpendPropOne());
  if (next % 10 == 0)
    addCost(band.getExpendPropTwo());
  else
    addCost(band.getAddPropOne(), next - band.getGradeMin() + 1);
}
