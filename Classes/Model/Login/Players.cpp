/*
 * Reads the skins of the academy and the user's own cards from the login response into the user's
 * dictionaries.
 */
#include "Model/Login/LoginParser.h"
#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/text.h"

void LoginParser::readAcademy() {
  const Json::Value& entries = list(data_, "academyBaseData");
  ::readAcademy(entries);
  // One entry can name several skins: "12#15" with fetterId 3 gives two, under the pairs (12, 3)
  // and (15, 3).
  user_.teensSkinDic.clear();
  for (const Json::Value& entry : entries)
    for (const std::string& id : Util::split(text(entry, "skinStr"), "#")) {
      auto skin = make<PlayerSkinDataVo>();
      skin->setUid(user_.getUid());
      skin->setSkinId(toInt(id));
      skin->setDebrisStatus(1);
      user_.teensSkinDic.set(pairKey(skin->getSkinId(), integer(entry, "fetterId")), skin);
    }
}

void LoginParser::readPlayers() {
  const Json::Value& players = member(data_, "player");
  if (!players.isObject()) return;
  // Reached only with a "player" object; otherwise the flags and the cards stay.
  user_.setPlayerSyncFlag(0);
  user_.setPlayerBattleSyncFlag(1);
  CardForm form = ownedCardForm();
  form.boundInRecord = false;
  readOwnedCards(list(players, "playerBattleInstance"), form, user_.playerDic);
}
