/*
 * Spreads the one large response of the home screen over the records of its pages, the values for
 * red dots, the user data and the tips. Flat values are read through tables, while nested boards
 * and the team's state have their own helpers, which the main callback runs in turn. The two
 * preview callbacks are separate from this and replace the preview with a new record.
 */
#include "Model/Home/HomeScreen/MatchShowModel.h"

#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

using Model = MatchShowModel;

// The entries with a written name are those whose name in the response doesn't follow from the
// field. Values that sit in nested objects or are computed, such as SummitStatus and DebrisStatus,
// are missing here and set by the helpers.
constexpr FieldOf<Model> kStatus[] = {
    FIELDS(Model, ActivityHuntStatus, OnTimeGatherStatus, StartPackageStatus, StoryStatus, GreenGrassAward,
           MedicalStatus, TalkStatus, TalkCount, PlayerStatus, CardStatus, AnniversaryStatus, AnniversaryTaskStatus,
           PlutusCatStatus, WorldHomeOpenStatus, WorldHomeAwardStatus, FootBallClassAward, PlayerAppoint, PeakStatus,
           AsianCupStatus, RedBagType, RedBagChatId, NewAssistantStatus, LuckyTreeStatus),
    FIELDS(Model, AssistantAwardStatus, QuizAwardStatus, WeekTaskStatus, TacticalMatchAwardStatus,
           HonorLevelAndStarStatus, HonorMallStatus, OpenSeverFirstDay, NationalCountryAward),
    {"fundStatus", &Model::mActivityFundStatus},
    {"activityAnswerStatus", &Model::mFootballTriviaAward},
    {"advetiseAwardStatus", &Model::mAdvertiseAwardStatus},
    {"tourOpenStatus", &Model::mWorldCupTourOpenStatus},
    {"eggsOpenStatus", &Model::mWorldCupEggOpenStatus},
    {"scratchCardStatus", &Model::mScratchStatus},
    {"leaveHospitalStatus", &Model::mInfiPlayerCuer},
    {"retrieveStatus", &Model::mResFindbackStatus},
    {"anniversaryGiftsStatus", &Model::mFourYearGiftStatus},
    {"superBingoStatus", &Model::mFourYearBingoStatus},
    {"sloganStatus", &Model::mAsianCupBusStatus},
    {"championIncomingStatus", &Model::mChampionStatus},
    {"championIncomingAwardStatus", &Model::mChampionAward},
    {"heroCraftTwiceStatus", &Model::mFlipjoyStatus},
    {"legendGoldJadeStatus", &Model::mZoruvStatus},
    {"ballParkStatus", &Model::mFootballTrialsStatus},
    {"academyFreedomStatus", &Model::mTeensStatus},
    {"assistantCenterStatus", &Model::mTaNewCard},
    {"specailAwardStatus", &Model::mSpecialMaganizeStatus},
    {"continuationAwardStatus", &Model::mWriteLegendStatus},
    {"medicalCenterStatus", &Model::mInfyCardTip},
    {"rechargeActivityStatus", &Model::mLuxurySign},
    {"weekLoginAwardStatus", &Model::mCumulativeLogin},
    {"peakCoachSweepStauts", &Model::mPeakSweepStatus},
    {"hallOfHonorStatus", &Model::mGuideGloryPalaceTip},
    {"bashenTwoAward", &Model::mBootUniverseTip},
    {"toukonHeatCount", &Model::mLfsStatus},
    {"superBingoPrize", &Model::mLuxuryBingoStatus},
    {"europeTourProp", &Model::mEuroTrouTip},
    {"americaTourProp", &Model::mAmerTrouTip}};

int debrisBits(const Json::Value& data) {
  const struct {
    const char* name;
    int bit;
  } parts[] = {{"playerDebrisStatus", 1}, {"equipDebrisStatus", 2}, {"skinDebrisStatus", 4},
               {"posterRecruit", 16},     {"posterStage", 32},      {"souvenirRecruit", 64}};
  int bits = 0;
  // Each count above 0 sets its bit, whatever its size: players and poster stages waiting give 1 +
  // 32 = 33. Bit 8 is not used by this table.
  for (const auto& [name, bit] : parts)
    if (integer(data, name) > 0) bits |= bit;
  return bits;
}

}  // namespace

void MatchShowModel::onMatchShowInfoCb(const Json::Value& data) {
  read(careerShowVo, data, kCareerShow);
  read(resultShowVo, data, kResultShow);
  readList(matchInfoDic, list(data, "matchList"), kMatchInfo, &MatchInfoVo::mType);
  read(honorRoomVo, member(data, "honorRoom"), kHonorRoom);
  read(ladderInfoVo, data, kLadderInfo);
  read(annisaryInfoVo, data, kAnnisaryInfo);
  read(treasureInfoVo, data, kTreasureInfo);
  read(nationInfoVo, data, kNationInfo);
  read(fourYearInfoVo, data, kFourYearInfo);
  read(promoteMeleeInfoVo, data, kPromoteMeleeInfo);
  adCenterVo.setStatus(integer(data, "adCenterStatus"));
  fansShopVo.setStatus(integer(data, "fansShopStatus"));
  read(*this, data, kStatus);
  setDebrisStatus(debrisBits(data));
  readBoards(data);
  readTeamState(data);
  readPackages(list(data, "pushPackageList"), *pushPackageDic);
}

void MatchShowModel::readBoards(const Json::Value& data) {
  const Json::Value& cup = member(data, "swcBoardVo");
  read(bestWorldCupVo, cup, kBestWorldCup);
  bestWorldCupVo.setBwcLevel(integer(member(cup, "rankVo"), "type"));
  // These two are copies of values in bestWorldCupVo, so they have to follow the read of the
  // board.
  setBwcStatus(bestWorldCupVo.getBwcStatus());
  setBwcTip(bestWorldCupVo.getAwardStatus());
  read(integralMatchVo, member(data, "imBoardVo"), kIntegralMatch);
  const Json::Value& summit = member(data, "globalLeagueBoardVo");
  read(summitMatchVo, summit, kSummitMatch);
  // The status is 1 if all three conditions hold, else 0: season 3 with status 1 still gives 0
  // when "weekDay" is 0.
  setSummitStatus(summitMatchVo.getSeaSon() >= 1 && summitMatchVo.getStatus() == 1 && integer(summit, "weekDay") != 0);
  const Json::Value& green = member(data, "greenBoardVo");
  setGreenTrainAward(integer(green, "awardStatus"));
  setGreenTrainOpen(integer(green, "openStatus"));
  setGloryStatus(integer(member(data, "gloryRoad"), "status"));
}

void MatchShowModel::readTeamState(const Json::Value& data) {
  // If these are missing, the values of the login response stay valid. With 0 the player would have to log in again.
  if (const Json::Value& common = member(data, "resourcesStatus"); !common.isNull())
    user().setResourceStatus(integer(common));
  if (const Json::Value& own = member(data, "myResourcesStatus"); !own.isNull())
    user().setMyResourceStatus(integer(own));
  user().setServerStatus(integer(data, "serverStatus"));
  user().setExpCardNum(integer(data, "teamExpPropNum"));
  user().setExpCardTime(text(data, "teamExpPropTime"));
  // A missing list keeps the known titles. A list that is present replaces them, so an empty one
  // leaves the team without titles.
  if (const Json::Value& titles = member(data, "honorList"); !titles.isNull()) {
    user().honourDic.clear();
    readList(user().honourDic, titles, kHonourInfo, &HonourInfoVo::mId);
  }
  const Json::Value& windows = member(data, "doubleElevenTimeList");
  // Without an array the former time windows stay valid. This return leaves the whole method, so
  // reads that don't depend on the windows belong above it.
  if (!windows.isArray()) return;
  TipUtil& tips = *TipUtil::getInstance();
  tips.doubleElevenStartDic.clear();
  tips.doubleElevenEndDic.clear();
  // Start and end of a window share the index of its entry as key. An entry that doesn't split
  // into two parts is skipped and leaves a gap: "10-20", "30", "40-50" fill the keys 0 and 2. Code
  // that walks these dictionaries can't count on keys without gaps.
  for (int i = 0; i < static_cast<int>(windows.size()); ++i) {
    const std::vector<std::string> ends = Util::split(::text(windows[i]), "-");
    if (ends.size() != 2) continue;
    tips.doubleElevenStartDic.set(i, make<Box<int>>(toInt(ends[0])));
    tips.doubleElevenEndDic.set(i, make<Box<int>>(toInt(ends[1])));
  }
}

void MatchShowModel::onMatchYuLanInfoCb(const Json::Value& data) {
  // A new record keeps values of the former match from showing through where the response lacks
  // them. previewMatchInfoVo is not touched, so it may still describe a match from the other kind
  // of preview.
  previewVo = make<MatchPreViewVo>();
  read(*previewVo, data, kMatchPreView);
}

void MatchShowModel::onMatchYuLanInfoCb2(const Json::Value& data) {
  previewVo = make<MatchPreViewVo>();
  // This response lacks the stage of the match.
  read(*previewVo, data, Fields(kMatchPreView).from(&MatchPreViewVo::mHomeFormatId));
  // The other preview response isn't read for the two sides, but this one names them, so they get
  // a record of their own.
  previewMatchInfoVo = make<MatchInfoVo>();
  constexpr FieldOf<MatchInfoVo> kSides[] = {
      FIELDS(MatchInfoVo, HomeUid, HomeName, HomeIcon, VisitingUid, VisitingName, VisitingIcon)};
  read(*previewMatchInfoVo, data, kSides);
}
