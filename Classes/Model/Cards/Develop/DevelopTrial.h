#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/Reinforce/ReinforceRecords.h"

// An attribute that special training changes.
struct TrainedAttribute {
  int kind;
  int attType;  // number of the attribute in the responses of special training
  int PlayerInstanceVo::*addition;
};
// In the order in which a trial lists them.
inline constexpr TrainedAttribute kTrainedAttributes[] = {
    {5, 7, &PlayerInstanceVo::mAddShemen},     {7, 1, &PlayerInstanceVo::mAddChuanqiu},
    {6, 3, &PlayerInstanceVo::mAddGuoren},     {8, 4, &PlayerInstanceVo::mAddJiewei},
    {10, 6, &PlayerInstanceVo::mAddQiangduan}, {9, 2, &PlayerInstanceVo::mAddDingren},
    {14, 5, &PlayerInstanceVo::mAddPujiu},     {15, 8, &PlayerInstanceVo::mAdd1VS1}};

// Returns an attribute with its sublimation, but without special training; 0 for kinds that do not count.
int sublimatedValue(const PlayerInstanceVo& player, int kind);

// How a trial of special training would change a player if it was kept.
struct DevelopTrial {
  DevelopTrial() = default;
  DevelopTrial(long long cardId, const Dictionary<DevelopVo>& loaded);
  int sum() const;
  void applyTo(PlayerInstanceVo& player) const;

  long long cardId = 0;
  std::array<int, std::size(kTrainedAttributes)> changes{};
};
