/*
 * Turns the server's answers about notices and mails into model state, tip flags and the shared
 * team state. A request for the notices first copies the team state, and its callback compares
 * that copy with the present state to decide which balances it may store. Claiming or opening a
 * single mail ends in one shared callback, while claiming several mails fills a separate
 * dictionary and a list of their ids.
 */
#include "Model/Home/Email/EmailModel.h"

#include <algorithm>

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Model/Readers/ShownLineup.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr FieldOf<EmailModel> kStatus[] = {{"count", &EmailModel::mMailCount},
                                           FIELDS(EmailModel, RecruitCount, TiliTime, JingliTime, Vip, WoundCount),
                                           {"chatCount", &EmailModel::mChatMsgNum},
                                           {"redBagOpenStatus", &EmailModel::mRedEnvelopOpenStatus}};

void readTips(const Json::Value& data) {
  TipUtil& tips = *TipUtil::getInstance();
  const auto value = [&](const char* name) { return integer(data, name); };
  tips.setDailyTaskGiftCount(value("dayTaskCount"));
  tips.setRedPackageStatus(value("dayAwardStatus") == 1);
  tips.setClubTrainingStatus(value("clubStatus") == 1);
  tips.setJijingBuyStatus(value("growStatus") == 1);
  tips.setFestStatus(value("festStatus") == 1);
  tips.setDiamondStatus(value("diamondStatus"));
  tips.setEqExchangeStatus(value("eqExchangeStatus"));
  tips.setCoachAwardStatus(value("coachAwardStatus"));
  // Bit 8 alone decides here: 12 (8 + 4) gives true, 7 gives false.
  tips.setNewAssistantStatus((value("newAssistantStatus") & 8) != 0);
  tips.setMidGuideStatus(value("midGuideStatus"));
  tips.setActivityOlypics(value("activityOlypics"));
  tips.setAchievementStatus(value("achievementStatus"));
  tips.setFiledNum(value("filedNum"));
  tips.setRedEnvelopStatus(value("redBagStatus"));
  // A season above 0 raises the status when it differs from the one on file, and is then written
  // there: with 4 on file, 5 stores 5 and sets 1. The same number again leaves the status
  // untouched.
  const int season = value("crossServerFall");
  if (season <= 0) {
    tips.setCrossServerStatus(0);
  } else if (season != tips.getCrossServerCurFallFromFile()) {
    tips.setCrossServerCurFallToFile(season);
    tips.setCrossServerStatus(1);
  }
}

}  // namespace

bool EmailModel::getSystemAfficheList(Call<> done) {
  teamAtRequest_ = user().teamInfo;
  return post(1037, &EmailModel::onGetSystemAfficheListCb, done, Quiet);
}

void EmailModel::onGetSystemAfficheListCb(const Json::Value& data) {
  read(*this, data, kStatus);
  readTips(data);
  // A balance that has changed since the request was sent keeps its value, since this response may not include what was
  // paid or won. All balances keep their values while an order is open, since its own response updates them.
  const bool isOrdering = HttpManager::getInstance()->openOrders() > 0;
  // Each balance is judged by itself: with no order open, changed coins stay and mark the model as
  // outdated, while unchanged stamina is still stored.
  const auto store = [&](const char* name, auto balance) {
    if (isOrdering || user().teamInfo.*balance != teamAtRequest_.*balance) return setOutdated(true);
    storeBalances(data, {{name, balance}});
  };
  store("tili", &TeamInfoVo::mTili);
  store("jingli", &TeamInfoVo::mJingli);
  store("diamond", &TeamInfoVo::mDiamond);
  store("coin", &TeamInfoVo::mCoin);
  RechargeManager::getInstance()->hear(integer(data, "vipDiamond"));
  user().teamInfo.setVipDiamond(integer(data, "vipDiamond"));
  const int privilege = std::max(1, integer(data, "privilege"));
  if (privilege != user().teamInfo.getPrivilege()) {
    user().teamInfo.setPrivilege(privilege);
    user().subPositionDic.clear();
  }
  user().teamInfo.setPrivilegeDay(integer(data, "privilegeDay"));
  // Counts, tips and balances are already stored at this point, so a missing list fails the
  // request without undoing them.
  if (!hasList(data, "list")) return void(fail());
  constexpr FieldOf<SystemAfficheVo> kNotice[] = {FIELDS(SystemAfficheVo, Id, Title)};
  readList(afficheDic, list(data, "list"), kNotice, &SystemAfficheVo::mId);
}

void EmailModel::onGetEmailListCb(const Json::Value& data) {
  static constexpr FieldOf<EmailVo> kMail[] = {
      FIELDS(EmailVo, Id, Type, MinType, FromId, ToId, FromName, ToName, Title, Annex, AddTime, Desc, Special, Ignore)};
  if (!data.isArray()) return;
  for (const Json::Value& entry : data) {
    const auto mail = make<EmailVo>();
    read(*mail, entry, kMail);
    // The response has a remaining span, the record a point in server time: at server time 1000,
    // 60 left gives 1060. With 0 or less the field keeps its default.
    if (const int left = integer(entry, "remainingTime"); left > 0)
      mail->setRemainingTime(SchedulerUtil::getInstance()->serverTime + left);
    emailDic.set(mail->getId(), mail);
  }
}

void EmailModel::onGetAnnexCb(const Json::Value& data) {
  if (!data.isObject()) return void(fail());
  // The text is stored before the list is checked, so it is there even if the request then fails
  // for want of goods.
  setDesc(text(data, "desc"));
  if (!hasList(data, "list")) return void(fail(kListError));
  parseCommonAward(member(data, "list"), annexDic);
}

void EmailModel::onAllEmailCb(const Json::Value& data) {
  parseCommonAward(member(data, "awardList"), allAwardDic);
  for (const Json::Value& id : list(data, "newsIdList")) claimedIds.push_back(text(id));
}
