/*
 * Reads the team's recruit events, the footballers it has looked for and the players lent to it.
 * Two answers bring lent players in the same shape but under different names, so both go through
 * readLent with their own LentNames. That hands players, pieces and remoulds to CsPrepareData,
 * which then computes the ratings.
 */
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"

#include "Model/Readers/CardReader.h"
#include "Model/Readers/EquipmentReader.h"
#include "engine/base/json.h"

struct CseuRecruitModel::LentNames {
  const char *lender, *pieces, *remoulds;
};

void CseuRecruitModel::onGetRecruitEventList(const Json::Value& data) {
  static constexpr FieldOf<CseuPrepareRecruitVo> kEvent[] = {FIELDS(CseuPrepareRecruitVo, PlayerId),
                                                             {"id", &CseuPrepareRecruitVo::mEventId},
                                                             {"num", &CseuPrepareRecruitVo::mCount}};
  setRecruitNum(integer(data, "num"));
  readList(recruitEventDic, list(data, "recruitList"), kEvent, &CseuPrepareRecruitVo::mEventId);
}

void CseuRecruitModel::onGetRecruitList(const Json::Value& data) {
  if (!member(data, "list").isArray()) return void(fail("list error"));
  for (const Json::Value& entry : list(data, "list")) recruitedIds.push_back(integer(entry, "playerId"));
}

void CseuRecruitModel::onGetProvidePlayers(const Json::Value& data) {
  readLent(data, {"teamName", "equipList", "equipAddList"});
}

void CseuRecruitModel::onGetQiyongList(const Json::Value& data) {
  readLent(data, {"provideName", "eqList", "equipReformAtt"});
}

void CseuRecruitModel::readLent(const Json::Value& data, const LentNames& names) {
  // All three lists are checked before the first add, so an answer that lacks one adds nothing to
  // lent.
  for (const char* name : {"playerList", names.pieces, names.remoulds})
    if (!member(data, name).isArray()) return void(fail());

  // Not static like the other tables, because the lender's name changes with the answer. The form
  // below refers to it while the cards are read.
  const FieldOf<PlayerInstanceVo> offer[] = {FIELDS(PlayerInstanceVo, Sid, ProvideId),
                                             {"channel", &PlayerInstanceVo::mChannelId},
                                             {names.lender, &PlayerInstanceVo::mTeamName}};
  const CardForm form{.fields = cardFields::kShort,
                      .more = offer,
                      .specialClub = CardForm::kTablesClub,
                      .remould = CardForm::Never,
                      .senior = CardForm::Never};
  // Players, pieces and remoulds must come in this order, since each add looks for matches among
  // what is already there.
  for (const Json::Value& entry : data["playerList"]) lent->add(readCard(entry, form));

  static constexpr FieldOf<EquipmentInstanceVo> kOwner[] = {FIELDS(EquipmentInstanceVo, Uid, ProvideId)};
  for (const Json::Value& entry : data[names.pieces]) lent->add(readPiece(entry, kOwner));

  static constexpr FieldOf<EquipRemouldVo> kLineOwner[] = {FIELDS(EquipRemouldVo, Uid)};
  for (const Json::Value& entry : data[names.remoulds]) {
    const auto line = make<EquipRemouldVo>();
    read(*line, entry, kEquipRemould);
    // The uid is needed as well: lent compares it with the players' to find whose piece the line
    // improves.
    read(*line, entry, kLineOwner);
    lent->add(line);
  }
  lent->calcAllPlayerZhanli();
}
