/*
 * Keeps the progress of the equipment sets in a dictionary with one record for each pair of kind
 * and set. The queries change nothing and treat an unknown set as missing or incomplete, while
 * note() creates its record.
 */
#include "Util/Team/EquipCollection.h"

#include "Data/Items/CommonEquipCollectData.h"

namespace equipCollection {
namespace {

// The index is the position minus 1, so a position from a caller has to pass isPosition() before
// it is used here.
constexpr int EquipAchieveProVo::*kStates[kPositions] = {&EquipAchieveProVo::mPos1, &EquipAchieveProVo::mPos2,
                                                         &EquipAchieveProVo::mPos3, &EquipAchieveProVo::mPos4};

bool isPosition(int position) { return position >= 1 && position <= kPositions; }

}  // namespace

int stateOf(const Sets& sets, int kind, int set, int position) {
  const EquipAchieveProVo* progress = sets.at(pairKey(kind, set));
  return progress && isPosition(position) ? progress->*kStates[position - 1] : kMissing;
}

bool isComplete(const Sets& sets, int kind, int set) {
  const EquipAchieveProVo* progress = sets.at(pairKey(kind, set));
  return progress && progress->getNum() > 0 && progress->getNum() >= progress->getTotleNum();
}

bool canActivate(const Sets& sets, int kind) {
  for (auto [key, progress] : sets)
    for (const auto state : kStates)
      if (progress.getType() == kind && progress.*state == kHeld) return true;
  return false;
}

void note(Sets& sets, int kind, int set, int position, int state) {
  EquipAchieveProVo& progress = sets.need(pairKey(kind, set));
  progress.setType(kind);
  progress.setMinType(set);
  if (const auto* row = CommonEquipCollectData::getInstance()->getEquipCollectBigList().at(config::keyOf(kind, set))) {
    progress.setAddType(row->getBigAddType());
    progress.setAddValue(row->getBigAddValue());
    progress.setTotleNum(row->getTotleNum());
  }
  // Each call with kActivated raises the number, so a position must be reported as activated only
  // once.
  if (state == kActivated) progress.setNum(progress.getNum() + 1);
  if (isPosition(position)) progress.*kStates[position - 1] = state;
}

void forget(Sets& sets, int kind) {
  // The keys are gathered first, so that no record is removed while the loop still goes through
  // the dictionary.
  std::vector<long long> keys;
  for (auto [key, progress] : sets)
    if (progress.getType() == kind) keys.push_back(key);
  for (const long long key : keys) sets.remove(key);
}

}  // namespace equipCollection
