/*
 * Turns the academy's responses into the model's public records. Handlers pass tables that pair
 * JSON names with members to the shared read functions, while youth players go through
 * readTeensPlayer() with the form that fits the response. Some handlers also store new balances of
 * coins or diamonds. Several write the same members, such as teensPlayerVo, playerDic and
 * goodsDic, so what these hold depends on which request was answered last.
 */
#include "Model/Staff/Teens/TeensModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/ItemCounts.h"

namespace {

// The names have to stay in the order of power::kShownKinds, because an Eight is indexed by
// position. Swapping two of them would credit values to the wrong attributes.
TeensPlayerAttInfoVo::Eight readEight(const Json::Value& block) {
  constexpr const char* kNames[] = {"shemen", "chuanqiu", "guoren", "jiewei", "qiangduan", "dingren", "pujiu", "vs"};
  TeensPlayerAttInfoVo::Eight values;
  for (size_t i = 0; i < values.size(); ++i) values[i] = integer(block, kNames[i]);
  return values;
}

}  // namespace

// Uses the number of players stored so far as the next key. An entry that is no object is skipped
// without using up an index: if the second of three is skipped in an empty dictionary, the third
// gets index 1.
void TeensModel::readPlayers(const Json::Value& data, TeensForm form) {
  for (const Json::Value& entry : list(data, "playerList"))
    if (const auto youth = readTeensPlayer(entry, form)) playerDic.set(playerDic.count(), youth);
}

void TeensModel::onGetHasSignPlayerCb(const Json::Value& data) {
  static constexpr FieldOf<TeensTalkVo> kTalk[] = {FIELDS(TeensTalkVo, Id, Type, Text)};
  const Json::Value& followed = member(data, "focusPlayer");
  setFocusStatus(integer(data, "focusStatus"));
  setTeensStatus(integer(data, "academyFreedomStatus"));
  setAssessmentId(integer(followed, "assessmentId"));
  // Becomes null if "focusPlayer" is no object.
  teensPlayerVo = readTeensPlayer(followed, TeensForm::Home);
  readList(talkDic, list(data, "textList"), kTalk, &TeensTalkVo::mType);
}

void TeensModel::onGetTrialSignInfoCb(const Json::Value& data) {
  using Offer = TeensTrialSigningVo;
  static constexpr FieldOf<Offer> kOffer[] = {
      {"playerNum", &Offer::mCurSignNum},   {"maxPlayerNum", &Offer::mMaxSignNum}, {"text", &Offer::mSignText},
      {"costDiamond", &Offer::mConsumeNum}, {"freshClock", &Offer::mRefresTime},   FIELDS(Offer, FreeStatus)};
  read(trialSigningVo, data, kOffer);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readPlayers(data, TeensForm::Trial);
}

void TeensModel::onGetPlayerManageInfoCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
  setSkinStr(text(data, "skinStr"));
  readPlayers(data, TeensForm::Squad);
}

void TeensModel::onGaiNameCb(const Json::Value& data) {
  setTeensName(text(data, "name"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

// The source goes to teensPlayerVo and so replaces the followed player held there.
void TeensModel::onInheritPlayerCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  teensPlayerVo = readTeensPlayer(member(data, "sourcePlayer"), TeensForm::Changed);
  targetPlayerVo = readTeensPlayer(member(data, "targetPlayer"), TeensForm::Changed);
  parseCommonAward(list(data, "propList"), goodsDic);
}

void TeensModel::onGetTutorInfoCb(const Json::Value& data) {
  static constexpr FieldOf<TeensTutorVo> kTutor[] = {{"playerId", &TeensTutorVo::mId},
                                                     {"focus", &TeensTutorVo::mIsFocus},
                                                     FIELDS(TeensTutorVo, Attr, Intimacy, GrowValue)};
  readList(tutorDic, list(data, "supervisorList"), kTutor);
}

void TeensModel::onChooseTutorCb(const Json::Value& data) {
  teensPlayerVo = readTeensPlayer(member(data, "player"), TeensForm::Changed);
}

// Gathers one flat record from six blocks of JSON. Four of them reuse the names "num" and
// "maxNum", so each needs its own table; with the wrong one, the progress of one mission would
// land in another.
void TeensModel::praseDayTrainInfo(const Json::Value& data) {
  using Day = TeensDayTrainVo;
  static constexpr FieldOf<Day> kDay[] = {{"countDown", &Day::mRemainTime},
                                          {"maxTrain", &Day::mTrainNeedNum},
                                          {"intimacy", &Day::mCurGoodWill},
                                          {"maxIntimacy", &Day::mMaxGoodWill},
                                          FIELDS(Day, MaxTrainNum)};
  static constexpr FieldOf<Day> kSeason[] = {
      {"num", &Day::mPerCurNum}, {"maxNum", &Day::mPerNeedNum}, {"text", &Day::mPerDesc}, {"type", &Day::mTaskType}};
  static constexpr FieldOf<Day> kCareer[] = {{"num", &Day::mCareerNum1}, {"maxNum", &Day::mCareerNum2}};
  static constexpr FieldOf<Day> kMatches[] = {{"num", &Day::mMatchNum1}, {"maxNum", &Day::mMatchNum2}};
  static constexpr FieldOf<Day> kCups[] = {{"num", &Day::mCupNum1}, {"maxNum", &Day::mCupNum2}};
  static constexpr FieldOf<Day> kPlayer[] = {{"trainValue", &Day::mTrainCurNum},
                                             {"bigIcon", &Day::mPlayerImg},
                                             {"name", &Day::mPlayreName},
                                             {"trainType", &Day::mTarget},
                                             FIELDS(Day, TrainNum, Contract)};
  const Json::Value& player = member(data, "playerInfo");
  read(dayTrainVo, data, kDay);
  read(dayTrainVo, member(data, "seasonTarget"), kSeason);
  read(dayTrainVo, member(data, "careerMission"), kCareer);
  read(dayTrainVo, member(data, "confrontationMission"), kMatches);
  read(dayTrainVo, member(data, "seasonMission"), kCups);
  read(dayTrainVo, player, kPlayer);
  if (dayTrainVo.getPlayreName().empty()) dayTrainVo.setPlayreName(text(player, "templateDesc"));
}

void TeensModel::onGetTrainPromoteCb(const Json::Value& data) {
  static constexpr FieldOf<GoodsExVo> kLeft[] = {
      {"type", &GoodsExVo::mGoodsType}, {"id", &GoodsExVo::mGoodsId}, {"num", &GoodsExVo::mGoodsNum}};
  setCurTrainNum(integer(data, "trainVal"));
  setCurGoodWill(integer(data, "intimacy"));
  setMaxGoodWill(integer(data, "maxIntimacy"));
  // The item's new count is stored under its id. Without a "prop" object goodsDic stays as it is.
  if (const Json::Value& prop = member(data, "prop"); prop.isObject())
    read(goodsDic.need(integer(prop, "id")), prop, kLeft);
}

void TeensModel::prasePlayerReportInfo(const Json::Value& data) {
  using Report = TeensPlayerReportVo;
  static constexpr FieldOf<Report> kReport[] = {FIELDS(Report, MaxAttr, AssessmentId, FreedomAttr),
                                                {"maxFreeAttr", &Report::mMaxFreedomAttr},
                                                {"text", &Report::mTalkDesc}};
  static constexpr FieldOf<TeensPlayerAttInfoVo> kGrades[] = {FIELDS(TeensPlayerAttInfoVo, Base, Grow)};
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  read(reportVo, data, kReport);
  // A response without current attributes keeps the values, rating and growth limit already in
  // reportVo.
  if (const Json::Value& now = member(data, "curAttVo"); now.isObject()) {
    read(reportVo.curAttVo, now, kGrades);
    reportVo.curAttVo.values = readEight(now);
    // The limit stands beside "curAttVo" in the response, not inside it.
    reportVo.curAttVo.setMaxGrow(integer(data, "maxGrow"));
  }
  reportVo.maxAttVo.values = readEight(member(data, "maxAttVo"));
  const Json::Value& player = member(data, "playerVo");
  // The report's MaxGrow comes from the player's "maxAttr", the kind of his main attribute. The
  // response's own "maxGrow" went to curAttVo above, and its own "maxAttr" is a number of points,
  // so these names must not be swapped.
  reportVo.setMaxGrow(integer(player, "maxAttr"));
  // If "playerVo" is no object, the previous player stays.
  if (const auto youth = readTeensPlayer(player, TeensForm::Report)) reportVo.playerVo = *youth;
  reportVo.propDic = readItemCounts(list(data, "propList"));
}
