#pragma once
#include <map>
#include <vector>

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// What a decomposition is expected to give back, for the preview. The server decides the real amounts.
namespace refund {

inline constexpr int kFirstBreachItem = 1128, kLastBreachItem = 1131;
using Items = std::map<int, long long>;  // counts by item id

Items ofPlayers(const std::vector<const PlayerInstanceVo*>& players);
Items ofEquipment(const std::vector<const EquipmentInstanceVo*>& pieces);

}  // namespace refund
