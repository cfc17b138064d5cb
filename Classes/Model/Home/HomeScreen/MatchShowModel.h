#pragma once
#include "Data/Records/HonorRoomVo.h"
#include "Data/Records/MatchShowRecords.h"
#include "Model/Shops/TimeMerchant/PushPackages.h"
#include "Net/BaseModel.h"

// Everything that the home screen requests at once: its pages of competitions, the values for red dots, and offers.
// Also requests previews of matches.
class MatchShowModel : public BaseModel {
 public:
  // ---- values for red dots: a flag, a count or a waiting reward
  FIELD(int, ActivityHuntStatus)
  FIELD(int, ActivityFundStatus)  // 1: the daily fund can be collected
  FIELD(int, OnTimeGatherStatus)
  FIELD(int, StartPackageStatus)
  FIELD(int, StoryStatus)
  FIELD(int, GreenGrassAward)
  FIELD(int, FootballTriviaAward)
  FIELD(int, GreenTrainAward)
  FIELD(int, MedicalStatus)
  FIELD(int, TalkStatus)
  FIELD(int, TalkCount)
  FIELD(int, PlayerStatus)  // 1: the league lineup is not saved
  FIELD(int, CardStatus)
  FIELD(int, AnniversaryStatus)
  FIELD(int, AnniversaryTaskStatus)
  FIELD(int, AdvertiseAwardStatus)
  FIELD(int, PlutusCatStatus)
  FIELD(int, AllWayAlongStatus)
  FIELD(int, WorldHomeOpenStatus)  // 1: the world cup season is open
  FIELD(int, WorldHomeAwardStatus)
  FIELD(int, WorldCupTourOpenStatus)
  FIELD(int, WorldCupEggOpenStatus)
  FIELD(int, ScratchStatus)
  FIELD(int, CountryLeagueStatus)
  FIELD(int, InfiPlayerCuer)
  FIELD(int, FootBallClassAward)
  FIELD(int, PlayerAppoint)
  FIELD(int, PeakStatus)
  FIELD(int, ResFindbackStatus)
  FIELD(int, FourYearGiftStatus)
  FIELD(int, FourYearBingoStatus)
  FIELD(int, GloryStatus)
  FIELD(int, GreenTrainOpen)
  FIELD(int, AsianCupStatus)
  FIELD(int, AsianCupBusStatus)
  FIELD(int, ChampionStatus)
  FIELD(int, ChampionAward)
  FIELD(int, FlipjoyStatus)
  FIELD(int, RedBagType)
  FIELD(int, RedBagChatId)
  FIELD(int, NewAssistantStatus)  // bits: whether the assistant handles the career, the training and the relations
  FIELD(int, ZoruvStatus)
  FIELD(int, LuckyTreeStatus)
  FIELD(int, BwcStatus)
  FIELD(int, BwcTip)
  FIELD(int, FootballTrialsStatus)
  FIELD(int, TeensStatus)
  FIELD(int, DebrisStatus)  // bits: player, equipment, skin, poster, poster stage, souvenir
  FIELD(int, TaNewCard)
  FIELD(int, SpecialMaganizeStatus)
  FIELD(int, WriteLegendStatus)
  FIELD(int, AssistantAwardStatus)
  FIELD(int, InfyCardTip)
  FIELD(int, QuizAwardStatus)
  FIELD(int, LuxurySign)
  FIELD(int, CumulativeLogin)
  FIELD(int, WeekTaskStatus)
  FIELD(int, PeakSweepStatus)  // 1: the peak arena gets no red dot
  FIELD(int, TacticalMatchAwardStatus)
  FIELD(int, GuideGloryPalaceTip)
  FIELD(int, SummitStatus)
  FIELD(int, HonorLevelAndStarStatus)  // 0: levels and stars of honour players can't be raised yet
  FIELD(int, HonorMallStatus)          // 0: the honour store is closed
  FIELD(int, OpenSeverFirstDay)
  FIELD(int, BootUniverseTip)
  FIELD(int, LfsStatus)
  FIELD(int, LuxuryBingoStatus)
  FIELD(int, NationalCountryAward)
  FIELD(int, EuroTrouTip)
  FIELD(int, AmerTrouTip)

  // ---- the pages of the home screen
  CareerShowVo careerShowVo;
  ResultShowVo resultShowVo;
  Dictionary<MatchInfoVo> matchInfoDic;  // 1: the last match; 2: the next one
  HonorRoomVo honorRoomVo;
  LadderInfoVo ladderInfoVo;
  AnnisaryInfoVo annisaryInfoVo;
  TreasureInfoVo treasureInfoVo;
  NationInfoVo nationInfoVo;
  FourYearInfoVo fourYearInfoVo;
  PromoteMeleeInfoVo promoteMeleeInfoVo;
  BestWorldCupVo bestWorldCupVo;
  IntegralMatchVo integralMatchVo;
  SummitMatchVo summitMatchVo;
  AdFensVo adCenterVo, fansShopVo;
  Ref<PushPackages> pushPackageDic = make<PushPackages>();

  // ---- the preview of a match
  Ref<MatchPreViewVo> previewVo;
  Ref<MatchInfoVo> previewMatchInfoVo;

  bool getMatchShowInfo(Call<> done) { return post(1627, &MatchShowModel::onMatchShowInfoCb, done, Unseen); }
  // "type": 1 if the home screen sends it, 2 for the screens of competitions.
  bool getMatchYuLanInfo(int type, int matchType, int matchId, Call<> done) {
    return post(1647, {{"type", type}, {"matchType", matchType}, {"matchId", matchId}},
                &MatchShowModel::onMatchYuLanInfoCb, done, Asking);
  }
  bool getMatchYuLanInfo2(const std::string& matchUid, Call<> done) {
    return post(1691, {{"matchUid", matchUid}}, &MatchShowModel::onMatchYuLanInfoCb2, done, Asking);
  }

 private:
  void onMatchShowInfoCb(const Json::Value& data);
  void onMatchYuLanInfoCb(const Json::Value& data);
  void onMatchYuLanInfoCb2(const Json::Value& data);
  void readBoards(const Json::Value& data);
  void readTeamState(const Json::Value& data);
};
