/*
 * Copies the responses about souvenirs into the model; the main page and the draws share the
 * reader of tickets and free draws, and a trade stores the coins only after its souvenir proves to
 * have an id.
 */
#include "Model/Collections/Souvenir/SouvenirModle.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/SouvenirFields.h"

void SouvenirModle::readRecruitHome(const Json::Value& data) {
  const Json::Value& home = member(data, "recruitHome");
  setPropNum(integer(home, "propNum"));
  setfreeStatus(integer(home, "freeStatus"));
}

void SouvenirModle::mainInfoCb(const Json::Value& data) {
  readRecruitHome(data);
  readList(souvenirDic, member(data, "souvenirInfoList"), kOwnedSouvenir, &SouvenirVo::mId);
}

void SouvenirModle::recruitCb(const Json::Value& data) {
  readRecruitHome(data);
  readList(addList, member(data, "addInfoList"), kOwnedSouvenir);
}

void SouvenirModle::levelUpCb(const Json::Value& data) {
  setCurLevel(integer(member(data, "info"), "level"));
  // Kept apart from PropNum, which still holds the draw tickets.
  setPropNum2(integer(data, "propNum"));
}

void SouvenirModle::tradeCb(const Json::Value& data) {
  read(souvenirVo, member(data, "info"), kOwnedSouvenir);
  if (souvenirVo.getId() < 1) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
}
