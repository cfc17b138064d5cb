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
inline constexpr int kPercentType = 3;  // the whole training is transferred, not only a share
inline constexpr std::array<int, 2> kItems{item::kTransfer, 1104};

int viable(int options, const PlayerInstanceVo& source);  // those options that have something to move
TransferPrice priceOf(const TransferOptions& options, const PlayerInstanceVo& source,
                      const CommonPlayerInheritConsume::Costs& rows);
// Writes both cards, their favour, the loss of a skin and the returned goods into team state.
void take(const ReinforceModel& answer);

// The result of the older transfer, which only moves a share of the experience.
struct Experience {
  int level;
  bool spills;  // some experience is lost, because the player's stars limit his level
};
Experience experienceAfter(const PlayerInstanceVo& target, const PlayerInstanceVo& material, float rate);

}  // namespace playerTransfer
