/*
 * Fills the collections of the club and the notices from the login response. Posters, souvenirs
 * and collected players follow one pattern: load the records, complete them where needed, then
 * call the method that recalculates what they add. Only the notices are required, and their reader
 * reports a missing list to readAll().
 */
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Players/PlayerData.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Collections/Collection/PlayerAchieveModle.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Model/Readers/SouvenirFields.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Model/Start/Notices/Notices.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

void LoginParser::readPosters() {
  // Clearing first means that a response without the list leaves no posters; replace() alone would
  // keep the old ones.
  user_.posterDic.clear();
  if (replace(user_.posterDic, "posterInfoList", kPosterUser, &PosterUserVo::mId)) user_.calePosterAddZhanli();
}

void LoginParser::readSouvenirs() {
  user_.souvenirDic.clear();
  if (!replace(user_.souvenirDic, "souvenirInfoList", kOwnedSouvenir, &SouvenirVo::mId)) return;
  // The records are completed before caleSouvenirAddZhanli() runs, so it never works on
  // half-filled souvenirs.
  for (auto [id, owned] : user_.souvenirDic) souvenir::complete(owned);
  user_.caleSouvenirAddZhanli();
}

void LoginParser::readPlayerCollection() {
  const Json::Value& collection = member(data_, "playerCollect");
  if (!collection.isObject()) return;
  user_.playerCollectDic.clear();
  // The model and the user each have a teamInfo, and both need the same values.
  for (TeamInfoVo* team : {&model_.teamInfo, &user_.teamInfo}) {
    team->setPlayerColPro(integer(collection, "propNum"));
    team->setPlayerColLevel(integer(collection, "level"));
  }
  readList(user_.playerCollectDic, list(collection, "playerList"), kCollectedPlayer, &PlayerAchieveVo::mPlayerId);
  // The club comes from PlayerData, looked up by player id, and is set before checkPlayerActive()
  // runs.
  for (auto [id, player] : user_.playerCollectDic) {
    PlayerInstanceVo card;
    PlayerData::getInstance()->getPlayerInfoById(player.getPlayerId(), card);
    player.setClub(card.getClub());
  }
  tips_.setPlayerAchieveTip(user_.checkPlayerActive(0, 0, 0));
  user_.calePlayerCollectAddZhanli();
}

void LoginParser::readKit() {
  // Without "jerseysvo" the additions end up empty, while the worn kit and the level status stay
  // unchanged.
  user_.clothAddDic.clear();
  const Json::Value& kits = member(data_, "jerseysvo");
  if (!kits.isObject()) return;
  for (const Json::Value& add : list(kits, "addList"))
    user_.clothAddDic.set(integer(add, "type"), make<Box<int>>(integer(add, "value")));
  tips_.setLevelStatus(integer(kits, "levelStatus"));
  if (const Json::Value& worn = member(kits, "vo"); worn.isObject()) read(user_.clothInfo, worn, kClothInfo);
}

void LoginParser::readRecruits() { ::readRecruits(list(data_, "recruitPlayerList")); }

bool LoginParser::readNotices() {
  model_.noticeDic.clear();
  if (!hasList("noticeList")) return lacks("noticeList");
  ::readNotices(data_["noticeList"], model_.noticeDic);
  return true;
}
