/*
 * Loads the academy and the owned players, leaving the records themselves to shared readers.
 */
#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/OwnedCards.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void LoginParser::readAcademy() {
  const Json::Value& entries = list(data_, "academyBaseData");
  ::readAcademy(entries);
  // The skins are rebuilt from the academy entries, so those of a former load don't remain.
  user_.teensSkinDic.clear();
  for (const Json::Value& entry : entries) ownAcademySkins(text(entry, "skinStr"), integer(entry, "fetterId"));
}

void LoginParser::readPlayers() {
  const Json::Value& players = member(data_, "player");
  if (!players.isObject()) return;
  user_.setPlayerSyncFlag(0);
  user_.setPlayerBattleSyncFlag(1);
  CardForm form = ownedCardForm();
  // Changes only this local form, so other users of ownedCardForm() aren't affected.
  form.boundInRecord = false;
  readOwnedCards(list(players, "playerBattleInstance"), form, user_.playerDic);
}
