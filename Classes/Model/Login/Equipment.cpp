/*
 * Reads the club's equipment and its remoulds from the login answer into the user's data. Each
 * piece combines the equipment table with the answer's own values, and a second dictionary records
 * which pieces are attached to another one. Once all pieces are stored, the collection awards and
 * the added strength are worked out from them.
 */
#include "Data/Items/Equipment.h"

#include "Data/Records/TeamRecords.h"
#include "Model/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"

namespace {

using Piece = EquipmentInstanceVo;
constexpr Field kPiece[] = {FIELDS(Piece, Id, Level, AuthType, AuthCount, AuthValue, Star),
                            {"equipmentId", &Piece::mEid},
                            {"playerId", &Piece::mPid},
                            {"lock", &Piece::mLockStatus},
                            {"ir", &Piece::mRecruit},
                            {"secondPlayerId", &Piece::mSoulPayerId},
                            {"secondEquipId", &Piece::mSoulEquipId},
                            {"secondEquipSpace", &Piece::mSoulPosition}};

}  // namespace

// Returns false if the answer has no list; both dictionaries are empty by then.
bool LoginParser::readEquipment() {
  user_.equipmentDic.clear();
  user_.equipSoulDic.clear();
  if (!hasList("eqList")) return false;
  for (const Json::Value& entry : data_["eqList"]) {
    auto piece = make<Piece>();
    piece->setCategory(integer(entry, "type"));  // unless the table knows it
    Equipment::getInstance()->getEquipInfoById(integer(entry, "equipmentId"), *piece);
    // Comes after the table lookup so that the answer's values, such as level and star, win over
    // the table's.
    read(*piece, entry, kPiece);
    // A piece with id 900, second equipment 70 and space 2 is stored as 900 under 70, then 2.
    if (piece->getSoulEquipId() > 0)
      user_.equipSoulDic.need(piece->getSoulEquipId())
          .set(piece->getSoulPosition(), make<Box<long long>>(piece->getId()));
    user_.equipmentDic.set(piece->getId(), piece);
  }
  user_.setEquiptSyncFlag(0);
  const int gained = user_.checkEquipActive(nullptr, true);
  // Both are sets of bits. If they share a bit, equipAwards_ is used as it stands: 4 and 6 give 6.
  // Otherwise they are joined: 1 and 6 give 7.
  tips_.setEquipAchieveiTip(gained & equipAwards_ ? equipAwards_ : gained | equipAwards_);
  user_.caleEquipCollectAddZhanli();
  return true;
}

void LoginParser::readEquipRemoulds() {
  user_.equipRemouldDic.clear();
  for (const Json::Value& entry : list(data_, "equipReformAtt")) {
    auto line = make<EquipRemouldVo>();
    read(*line, entry, kEquipRemould);
    // Grouped by id, then by type, so each type has one line within an id.
    user_.equipRemouldDic.need(line->getId()).set(line->getType(), line);
  }
}
