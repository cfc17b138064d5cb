#pragma once
#include "Data/Club/ClanData.h"
#include "Model/Clans/Clan/ClanRecords.h"
#include "Model/Clans/Clan/ClanStandings.h"
#include "Net/BaseModel.h"

// The requests of the clan, which the server calls "corps". Unless noted, lists have the keys 0, 1, 2 ... in the
// server's order. Awards in a response have to be added to the club by the screen.
class ClanModel : public BaseModel {
 public:
  // ---- in every response with the clan's header
  Ref<ClanMainVo> clanMainVo;  // null before such a response
  FIELD(int, EmailNewStatus)   // above 0: the player may approve applications
  FIELD(int, EmailNewCount)    // number of open applications

  // ---- the home. getDiamond() is the price of founding a clan.
  FIELD(int, CorpsStatus)
  FIELD(int, MyJoinStatus)  // not 0: the melee is closed to the player
  FIELD(int, MatchStatus)
  FIELD(int, MatchRank)
  FIELD(int, RankScore)
  FIELD(int, CorpsMatchStatus)
  Dictionary<ClanListVo> corpsListDic;
  Dictionary<ClanMatchInfoVo> matchInfoDic;  // by type
  Dictionary<ClanStageVo> stageDic;          // by LastScore in the home's response, by TopScore in the record's
  Dictionary<ClanIconVo> iconDic;            // emblems beyond those of the table
  bool hasClan() const { return mCorpsStatus != 1; }

  bool clanMain(Call<> done) { return post(1708, &ClanModel::onClanMainCb, done, Asking); }
  bool modefy(const std::string& notice, Call<> done) { return post(1711, {{"corpsNotice", notice}}, done); }
  bool clanIconList(Call<> done) { return post(1743, &ClanModel::onClanIconListCb, done, Asking); }
  bool clanIconChange(int icon, Call<> done) { return post(1744, {{"icon", icon}}, done); }

  // ---- joining a clan
  FIELD(int, JoinStatus)  // 1: the application is waiting; else the player is a member
  bool clanSearch(const std::string& name, Call<> done) {
    return post(1716, {{"corpsName", name}}, &ClanModel::onClanSearchCb, done, Asking);
  }
  bool clanJoin(int corpsId, Call<> done) { return post(1710, {{"corpsId", corpsId}}, &ClanModel::onClanJoinCb, done); }
  bool clanCreate(const std::string& name, int icon, JoinCondition join, Call<> done) {
    return post(1709, {{"corpsName", name}, {"icon", icon}, {"joinType", join.type}, {"joinLevel", join.level}},
                &ClanModel::onClanCreateCb, done);
  }

  // ---- members
  enum Verdict { kAccept = 1, kRefuse = 2, kRefuseAll = 3 };
  FIELD(int, MyCorpsType)
  FIELD(std::string, CorpsMessage)
  FIELD(int, JoinType)
  FIELD(int, JoinLevel)
  Dictionary<ClanMemberVo> memberDic;
  Dictionary<ClanApprovalInfoVo> approvalDic;

  bool clanMember(Call<> done) { return post(1712, &ClanModel::onClanMemberCb, done); }
  bool clanMemManage(const std::string& uid, int action, Call<> done) {
    return post(1715, {{"corpsUid", uid}, {"type", action}}, done);
  }
  bool clanMemLeave(Call<> done) { return post(1745, Parameters(), done); }
  bool clanManage(Call<> done) { return post(1713, &ClanModel::onClanManageCb, done); }
  bool clanNoticeModify(const std::string& message, JoinCondition join, Call<> done) {
    return post(1714, {{"corpsMessage", message}, {"joinType", join.type}, {"joinLevel", join.level}}, done);
  }
  bool clanApprovalInfoList(Call<> done) { return post(1782, &ClanModel::onClanApprovalInfoListCb, done); }
  bool clanDealWithApproval(Verdict verdict, int newId, Call<> done) {
    return post(1783, {{"type", static_cast<int>(verdict)}, {"newId", newId}}, done);
  }

  // ---- signing in
  FIELD(int, SignStatus)  // status of the last kind in signInfoDic
  FIELD(int, SignNum)     // members who have signed in
  FIELD(int, TotleNum)    // places for members in the clan
  FIELD(int, CallStatus)  // 1: the player may call the others
  Dictionary<ClanSignInfoVo> signInfoDic;
  Dictionary<ClanSignAwardVo> signAwardDic;
  std::vector<Ref<ClanSignMsgVo>> signLogArr;

  bool clanSignInfo(Call<> done) { return post(1977, &ClanModel::praseSignData, done); }
  bool clanSignLingQuAward(int type, Call<> done) {
    return post(1978, {{"type", type}}, &ClanModel::onClanSignCb, done);
  }
  bool clanSignLingQuCountAward(int awardId, Call<> done) {
    return post(1979, {{"awardId", awardId}}, &ClanModel::praseSignData, done);
  }
  bool clanSignCall(Call<> done) { return post(2063, Parameters(), done); }

  // ---- the exchange of fragments
  Ref<ClanDebriseInfoVo> debriseInfoVo;
  bool clanDebriseInfo(bool again, Call<> done) {
    return post(1980, {{"type", again ? 1 : 0}}, &ClanModel::praseDebrisExchangeData, done);
  }
  bool clanDebrisePublic(int debrisId, Call<> done) { return post(1981, {{"debrisId", debrisId}}, done); }
  bool clanDebriseGive(const std::string& uid, int debrisId, Call<> done) {
    return post(1982, {{"debrisUid", uid}, {"debrisId", debrisId}}, &ClanModel::praseDebrisExchangeData, done);
  }

  // ---- lending players
  FIELD(int, CurrNum)
  FIELD(int, LimitNum)
  FIELD(int, MaxPage)
  Dictionary<ClanRentPlayerVo> rentListDic;    // a page of the clan's offers, or the player's own offers
  Dictionary<ClanRentPlayerVo> rentInListDic;  // players that the user has borrowed

  bool clanRentOutList(Call<> done) { return post(1720, &ClanModel::onClanRentOutListCb, done); }
  bool clanRentInList(int page, Call<> done) {
    return post(1721, {{"page", page}}, &ClanModel::onClanRentInListCb, done, Asking);
  }
  bool clanRentOut(const std::string& cardId, bool offer, Call<> done) {
    return post(1722, {{"id", cardId}, {"status", offer ? 1 : 0}}, done);
  }
  bool clanRentIn(int indexId, bool borrow, Call<> done) {
    return post(1723, {{"indexId", indexId}, {"status", borrow ? 1 : 0}}, done);
  }

  // ---- the record and the rankings
  FIELD(int, MinScore)
  FIELD(int, MaxScore)
  FIELD(int, Season)
  FIELD(int, Formation)
  FIELD(int, MyRank)
  Dictionary<ClanMatchLogVo> matchLogDic;
  Dictionary<ClanRankVo> rankDic;
  Dictionary<ClanHonourRankVo> honourRankDic;

  bool clanRecordInfo(Call<> done) { return post(1725, &ClanModel::onClanRecordInfoCb, done); }
  bool clanRankInfo(int formation, int type, Call<> done) {
    return post(1726, {{"formation", formation}, {"type", type}}, &ClanModel::onClanRankInfoCb, done, Asking);
  }
  bool clanHonourRankInfo(int season, Call<> done) {
    return post(2162, {{"curSeason", season}}, &ClanModel::onClanHonourRankInfoCb, done, Asking);
  }

 protected:
  void readCorps(const Json::Value& data);  // reads the clan's header from the member "corps"
  void onClanRankInfoCb(const Json::Value& data);

 private:
  void onClanMainCb(const Json::Value& data);
  void onClanIconListCb(const Json::Value& data);
  void onClanSearchCb(const Json::Value& data);
  void onClanJoinCb(const Json::Value& data);
  void onClanCreateCb(const Json::Value& data);
  void onClanMemberCb(const Json::Value& data);
  void onClanManageCb(const Json::Value& data);
  void onClanApprovalInfoListCb(const Json::Value& data);
  void onClanSignCb(const Json::Value& data);
  void praseSignData(const Json::Value& data);
  void praseDebrisExchangeData(const Json::Value& data);
  void onClanRentOutListCb(const Json::Value& data);
  void onClanRentInListCb(const Json::Value& data);
  void onClanRecordInfoCb(const Json::Value& data);
  void onClanHonourRankInfoCb(const Json::Value& data);
};
