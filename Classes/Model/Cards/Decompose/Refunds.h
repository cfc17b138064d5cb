#pragma once
#include <map>
#include <vector>

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// What a decomposition is expected to give back. The server's answer decides.
namespace refund {

enum Item {
  kGem = 701,
  kPotential = 706,
  kCoin = 713,
  kEvolveStone = 717,
  kGradeItem = 734,
  kSuperItem = 784,
  kRiseGem = 992,
  kSkillItem1 = 1015,
  kSkillItem2 = 1016,
  kAwakenItem = 1095,
  kTupoItem = 1124,
  kFirstBreachItem = 1128,
  kLastBreachItem = 1131,
};
using Items = std::map<int, long long>;  // counts by item

Items ofPlayers(const std::vector<const PlayerInstanceVo*>& players);
Items ofEquipment(const std::vector<const EquipmentInstanceVo*>& pieces);

}  // namespace refund
