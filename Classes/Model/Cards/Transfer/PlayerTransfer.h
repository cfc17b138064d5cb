#pragma once
#include "Data/Names/Items.h"
#include "Model/Cards/Transfer/TransferOptions.h"

class ReinforceModel;
struct PlayerInstanceVo;

// The rules of a transfer between two players.
namespace playerTransfer {

enum Option {
  kExperience = 1,
  kStar = 2,
  kGradation = 4,
  kTraining = 8,
  kSkillBreak = 16,
  kFavour = 32,
  kRemould = 64,
  kNewRemould = 128,
  kSublimation = 256,
  kBreach = 512
};
inline constexpr int kPercentType = 3;  // all of it is carried over
inline constexpr std::array<int, 2> kItems{item::kTransfer, 1104};

int viable(int options, const PlayerInstanceVo& source);  // those of them that have something to move
TransferPrice priceOf(const TransferOptions& options, const PlayerInstanceVo& source,
                      const CommonPlayerInheritConsume::Costs& rows);
// Both cards, their favour, a skin that is lost, coin and the returned goods go into team state.
void take(const ReinforceModel& answer);

// The older form, which moves a share of the experience only.
struct Experience {
  int level;
  bool spills;  // some of it is lost above the level that his stars allow
};
Experience experienceAfter(const PlayerInstanceVo& target, const PlayerInstanceVo& material, float rate);

}  // namespace playerTransfer
