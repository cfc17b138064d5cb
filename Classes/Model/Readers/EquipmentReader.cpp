/*
 * Builds pieces of equipment from the table and a response, and stores them by instance id. The
 * same pass notes which soul sits in which slot of which piece, so both dictionaries are cleared
 * and filled together. Remould lines have a dictionary of their own.
 */
#include "Model/Readers/EquipmentReader.h"

#include "Data/Items/Equipment.h"
#include "engine/base/json.h"

namespace {

using Piece = EquipmentInstanceVo;
constexpr FieldOf<Piece> kPiece[] = {FIELDS(Piece, Id, Level, AuthType, AuthCount, AuthValue, Star),
                                     {"equipmentId", &Piece::mEid},
                                     {"playerId", &Piece::mPid},
                                     {"lock", &Piece::mLockStatus},
                                     {"ir", &Piece::mRecruit},
                                     {"secondPlayerId", &Piece::mSoulPayerId},
                                     {"secondEquipId", &Piece::mSoulEquipId},
                                     {"secondEquipSpace", &Piece::mSoulPosition}};

}  // namespace

Ref<Piece> readPiece(const Json::Value& entry, Fields<Piece> more) {
  auto piece = make<Piece>();
  piece->setCategory(integer(entry, "type"));  // stays if the table does not know the piece
  // The table comes first, so that the response's members win over it.
  Equipment::getInstance()->getEquipInfoById(integer(entry, "equipmentId"), *piece);
  read(*piece, entry, kPiece);
  // Read last, so that the caller's members win over those of kPiece.
  read(*piece, entry, more);
  return piece;
}

void readEquipment(const Json::Value& entries, Dictionary<Piece>& pieces, SoulLinks& souls, Fields<Piece> more) {
  pieces.clear();
  souls.clear();
  for (const Json::Value& entry : entries) {
    const Ref<Piece> piece = readPiece(entry, more);
    // The soul's entry names its holder, not the other way round: piece 7 with "secondEquipId" 3
    // and "secondEquipSpace" 2 becomes souls[3][2] = 7. The soul is also stored as a piece below.
    if (piece->getSoulEquipId() > 0)
      souls.need(piece->getSoulEquipId()).set(piece->getSoulPosition(), make<Box<long long>>(piece->getId()));
    pieces.set(piece->getId(), piece);
  }
}

void readEquipRemoulds(const Json::Value& entries, Dictionary<Dictionary<EquipRemouldVo>>& byPieceAndSlot) {
  byPieceAndSlot.clear();
  for (const Json::Value& entry : entries) {
    auto line = make<EquipRemouldVo>();
    read(*line, entry, kEquipRemould);
    byPieceAndSlot.need(line->getId()).set(line->getType(), line);
  }
}
