/*
 * Copies the sections of a lineup response into the SquadData that the caller passes, so the same
 * readers serve several competitions. The cards come last, because their form refers to the
 * remoulds and honour players that readOwnersLists() fills. The kit doesn't depend on the other
 * sections.
 */
#include "Model/Squads/Shared/SquadReader.h"

#include "Model/Readers/HonourReader.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"

void readWornKit(const Json::Value& data, SquadData& squad, bool dot) {
  const Json::Value& kit = member(data, "jerseysvo");
  if (!kit.isObject()) return;
  // A list that is present replaces the old bonuses, even if it is empty. Without one the loop
  // below has nothing to add, and they stay.
  if (hasList(kit, "addList")) squad.clothAddDic.clear();
  for (const Json::Value& entry : list(kit, "addList"))
    squad.clothAddDic.set(number(entry, "type"), make<Box<int>>(integer(entry, "value")));
  if (dot) TipUtil::getInstance()->setLevelStatus(integer(kit, "levelStatus"));
  if (member(kit, "vo").isObject()) read(squad.clothInfo, member(kit, "vo"), kClothInfo);
}

void readOwnersLists(const Json::Value& data, SquadData& squad) {
  // The squad decides how its lists are matched: with lendersBond the bonds go by rentOutUid
  // instead of uid.
  const SquadData::Owners owners = squad.owners();
  if (const Json::Value& bonds = member(data, "playerFetterList"); bonds.isArray())
    readBonds(bonds, squad.playerFetterDic, owners.lendersBond ? "rentOutUid" : "uid");
  if (const Json::Value& reforms = member(data, "playerReformAdd"); reforms.isArray())
    readReforms(reforms, squad.reformAddDic, owners.skinsById);
  if (const Json::Value& skins = member(data, "userSkinReformList"); skins.isArray())
    readSkinChoices(skins, squad.skinReformDic);
  // Read without the check made for the sections above; that is how a missing section clears the
  // honour players.
  readHonourRecords(list(data, "honorBaseData"), squad.honorPlayerDic);
}

void readSquadPlayers(const Json::Value& data, SquadData& squad, cardFields::List more) {
  // The form for squads without special needs; a caller with its own, such as NationLineupModel,
  // uses the other overload.
  CardForm form = CardForm::squad(&squad.reformAddDic, &squad.honorPlayerDic);
  form.more = more;
  readSquadPlayers(data, squad, form);
}

void readSquadPlayers(const Json::Value& data, SquadData& squad, const CardForm& form) {
  const Json::Value& entries = member(data, "playerBattleInstance");
  // Returns before the sync flags too, so they change only when new cards have been read.
  if (!entries.isArray()) return;
  readCards(entries, form, squad.playerDic);
  // An appointment only bars a player from the club's own lineup.
  for (auto [id, player] : squad.playerDic) player.setOutStatus(0);
  squad.setPlayerSyncFlag(0);
  squad.setPlayerBattleSyncFlag(1);
}
