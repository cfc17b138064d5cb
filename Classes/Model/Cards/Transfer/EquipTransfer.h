#pragma once
#include "Data/Names/Items.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Transfer/TransferOptions.h"

class EquipmentModel;
struct EquipUpgradeVo;

// The rules of a transfer between two pieces of equipment, and of turning one back into what it was made from.
namespace equipTransfer {

enum Option { kStar = 1024, kLevel = 2048, kRemould = 4096, kIdentity = 8192, kReturn = 262144 };
// What has to be confirmed first; the texts are numbered by these bits.
enum Warning { kStarsLost = 1, kSlotsLost = 2, kStarsRaised = 4, kOtherCategory = 8 };
inline constexpr std::array<int, 2> kItems{item::kTransfer, 1127};

using Piece = EquipmentInstanceVo;

struct Side {
  Piece piece;
  Dictionary<EquipRemouldVo> slots;
};
// Both pieces as they would be afterwards.
struct Outcome {
  Side source, target;
  Dictionary<GoodsExVo> returned;  // by item
  int warnings = 0;
};

int viable(int options, const Piece& source, const Piece& target);  // of the four that move something
// Of options that all apply.
TransferPrice priceOf(int options, const Piece& source, const CommonPlayerInheritConsume::Costs& rows);
Outcome outcomeOf(int options, const Piece& source, const Piece& target);
Outcome outcomeOfReturn(const Piece& source, const EquipUpgradeVo& recipe);
// Coin, the returned goods and the remould slots go into team state. A return has no target: 0.
void take(const EquipmentModel& answer, long long sourceId, long long targetId);

// The first or the second attribute with identification and remould.
int attributeOf(const Side& side, bool first);
int ownedAttributeOf(const Piece& piece, bool first);

}  // namespace equipTransfer
