#pragma once
#include "Data/Names/Items.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Transfer/TransferOptions.h"

class EquipmentModel;
struct EquipUpgradeVo;

// The rules of a transfer between two pieces of equipment, and of turning a piece back into the one that it was made
// from.
namespace equipTransfer {

enum Option { kStar = 1024, kLevel = 2048, kRemould = 4096, kIdentity = 8192, kReturn = 262144 };
// What the user has to confirm before the transfer. Each bit is part of a text key.
enum Warning { kStarsLost = 1, kSlotsLost = 2, kStarsRaised = 4, kOtherCategory = 8 };
inline constexpr std::array<int, 2> kItems{item::kTransfer, 1127};

using Piece = EquipmentInstanceVo;

struct Side {
  Piece piece;
  Dictionary<EquipRemouldVo> slots;
};
// Both pieces as they would be after the transfer.
struct Outcome {
  Side source, target;
  Dictionary<GoodsExVo> returned;  // by item
  int warnings = 0;
};

// Returns those of the four transfer options that have something to move.
int viable(int options, const Piece& source, const Piece& target);
// "options" must be the result of viable().
TransferPrice priceOf(int options, const Piece& source, const CommonPlayerInheritConsume::Costs& rows);
Outcome outcomeOf(int options, const Piece& source, const Piece& target);
Outcome outcomeOfReturn(const Piece& source, const EquipUpgradeVo& recipe);
// Writes the returned goods and the remould slots into team state. "targetId" is 0 if the source was turned back.
void take(const EquipmentModel& answer, long long sourceId, long long targetId);

// Returns the value of the first or second attribute, with identification and remould.
int attributeOf(const Side& side, bool first);
int ownedAttributeOf(const Piece& piece, bool first);

}  // namespace equipTransfer
