/*
 * Loads the lineup into BwcUserData in one pass. The owner's lists, equipment, remoulds and kit
 * are read before the players, and the spirits after them. The request table at the end hands this
 * loader to the shared lineup code, together with its commands.
 */
#include "Model/Squads/BwcLineup/BwcLineupModel.h"

#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/EquipmentReader.h"
#include "Model/Squads/Shared/SquadReader.h"
#include "Util/Team/BwcUserData.h"
#include "engine/base/json.h"

namespace {

// Academy cards by player id, built only for this load; readSquadPlayers gets them through the
// form.
Dictionary<PlayerInstanceVo> academyOf(const Json::Value& data) {
  Dictionary<PlayerInstanceVo> templates;
  for (const Json::Value& entry : list(data, "academyBaseData")) {
    const Ref<PlayerInstanceVo> card = readAcademyPlayer(entry);
    card->setExtraAdd(integer(entry, "extraAdd"));
    templates.set(card->getPlayerId(), card);
  }
  return templates;
}

bool onGetBwcLineupInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PlayerInstanceVo> kCopied[] = {FIELDS(PlayerInstanceVo, RentStatus, IndexId)};
  BwcUserData& bwc = *BwcUserData::getInstance();
  bwc.setFormationId(integer(data, "formatId"));
  bwc.setClubId(integer(data, "clubId"));
  bwc.setCountryId(integer(data, "countryId"));
  bwc.setFiledLevel(integer(data, "filedLevel"));
  bwc.setBonus.value = integer(data, "clubAdd");
  bwc.setBonus.club = integer(data, "clubAddId");
  readOwnersLists(data, bwc);
  readEquipment(list(data, "eqList"), bwc.equipmentDic, bwc.equipSoulDic);
  readEquipRemoulds(list(data, "equipReformAtt"), bwc.equipRemouldDic);
  // Emptied before the kit is read, so that nothing from an earlier load stays.
  bwc.clothAddDic.clear();
  readWornKit(data, bwc, false);

  // The form only holds a pointer to this dictionary, so it has to live until readSquadPlayers
  // returns.
  const Dictionary<PlayerInstanceVo> academy = academyOf(data);
  CardForm form = CardForm::squad(&bwc.reformAddDic, &bwc.honorPlayerDic);
  form.more = kCopied;
  form.academy = &academy;
  form.nobody = "";
  // Relies on setCountryId above; without it, this would be the country of the previous load.
  form.ownersCountry = bwc.getCountryId();
  form.specialClub = CardForm::kTablesClub;
  form.relations = true;
  readSquadPlayers(data, bwc, form);
  // Needs the players, for the names of the wearers.
  readSpirits(list(data, "heatList"), bwc.fightSpiritDic, bwc.playerDic);
  return true;
}

}  // namespace

constinit const LineupRequests BwcLineupModel::kRequests{
    .load = 2080, .save = 2081, .swap = 2082, .takeOff = 2083, .loaded = &onGetBwcLineupInfoCb};
