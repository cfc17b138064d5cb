/*
 * Copies the responses about the club, its homework, its duels and the ranking into the model,
 * where tables of keys and members say which value goes where. mainInfo is shared: the main page,
 * the level selection and the start of a duel each overwrite only the members in their own table,
 * and the rest keep their earlier values. A duel starts with onGetKonwledgeInfoCb and goes on with
 * onGetKonwledgeAnswerCb, and both use readRound for the question and the robot's answer.
 */
#include "Model/Grounds/FootballClass/FootballClassModel.h"

void FootballClassModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FootballClassModel> kDots[] = {
      {"footballClassMission", &FootballClassModel::mFootBallClassTip},
      {"formationChapterMission", &FootballClassModel::mFootBallClassChapterTip},
      {"assistantStatus", &FootballClassModel::mFinishStatus}};
  static constexpr FieldOf<FCMainInfoVo> kClub[] = {
      FIELDS(FCMainInfoVo, Icon, TeamName, RankId, RankDesc, Star, LevelStar, FootballCoin, SupplyCoin, CoinCountDown)};
  read(*this, data, kDots);
  read(mainInfo, data, kClub);
}

void FootballClassModel::onGetLingquCoinCb(const Json::Value& data) {
  static constexpr FieldOf<FootballClassModel> kClaimed[] = {
      {"getNum", &FootballClassModel::mGetCoin},
      {"nextCoinTime", &FootballClassModel::mRemianTime},
      {"footballClassMission", &FootballClassModel::mFootBallClassTip}};
  read(*this, data, kClaimed);
}

void FootballClassModel::onGetDayTaskInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FCTaskVo> kTask[] = {
      FIELDS(FCTaskVo, HomeworkId, HomeworkDesc, AwardNum, CompleteNum, HomeworkStatus)};
  if (!data.isArray()) return;
  for (const Json::Value& entry : data) {
    auto task = make<FCTaskVo>();
    // The task must be read before it is stored, because its own homework id is the key in
    // dayTaskDic. A task that comes again under the same id replaces the earlier object.
    read(*task, entry, kTask);
    parseCommonAward(list(entry, "propList"), task->propDic);
    dayTaskDic.set(task->getHomeworkId(), task);
  }
}

void FootballClassModel::onGetLingquDayTaskCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  parseCommonAward(list(data, "awardList"), awardDic);
}

void FootballClassModel::onGetKonwledgeInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FCMainInfoVo> kSide[] = {
      FIELDS(FCMainInfoVo, Icon, TeamName, RankId, RankDesc, Star, SucessiveWin, Sid, Channel, MaxLevel)};
  if (const Json::Value& club = member(data, "userInfo"); club.isObject()) {
    // MaxLevel has to stay last in kSide, as the club is read only up to that member. Its value
    // from the level selection thus survives the start of a duel, while the robot below is read
    // with the whole table.
    read(mainInfo, club, Fields(kSide).before(&FCMainInfoVo::mMaxLevel));
    // The coins are beside "userInfo" in the response, not inside it, so the table cannot read
    // them.
    mainInfo.setFootballCoin(integer(data, "coin"));
  }
  if (const Json::Value& robot = member(data, "robotInfo"); robot.isObject()) read(robotInfo, robot, kSide);
  readRound(data);
}

void FootballClassModel::onGetKonwledgeAnswerCb(const Json::Value& data) {
  static constexpr FieldOf<FootballClassModel> kState[] = {{"score", &FootballClassModel::mMyScore},
                                                           FIELDS(FootballClassModel, RobotScore, QaStatus)};
  static constexpr FieldOf<FCResultVo> kResult[] = {
      FIELDS(FCResultVo, Sucessive, EarnCoin, ResultStatus, RobotSucessive, SucessiveWin, LevelUpStatus),
      {"getStar", &FCResultVo::mEarnStar}};
  read(*this, data, kState);
  readRound(data);
  // Without an "account" object resultInfo keeps what it had, so its values need not belong to the
  // answer just given.
  if (const Json::Value& result = member(data, "account"); result.isObject()) read(resultInfo, result, kResult);
}

// Reads a question, and how the robot will answer it.
void FootballClassModel::readRound(const Json::Value& data) {
  static constexpr FieldOf<FCQAInfoVo> kQuestion[] = {FIELDS(FCQAInfoVo, QuestionId, Icon, Title)};
  static constexpr FieldOf<FCAnswerInfoVo> kAnswer[] = {FIELDS(FCAnswerInfoVo, Id, Answer)};
  static constexpr FieldOf<FCRobotAnswerVo> kRobot[] = {
      FIELDS(FCRobotAnswerVo, AnswerId, AnswerSeconds, AnswerStatus, CorrectNum, Score)};
  setQuestionNo(integer(data, "questionNo"));
  const Json::Value &question = member(data, "qaInfo"), &robot = member(data, "robotAnswerInfo");
  read(qaInfo, question, kQuestion);
  readList(qaInfo.answerDic, list(question, "answerList"), kAnswer);
  // When the response has no robot object, the robot's previous answer stays in place, although
  // the question and its number have been replaced.
  if (robot.isObject()) read(robotAnswerInfo, robot, kRobot);
}

void FootballClassModel::onGetSelectLevelInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FCMainInfoVo> kClub[] = {
      FIELDS(FCMainInfoVo, Icon, TeamName, RankId, RankDesc, Star, FootballCoin, MaxLevel)};
  read(mainInfo, data, kClub);
}

void FootballClassModel::onGetRankInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FootballClassRankVo> kRow[] = {
      FIELDS(FootballClassRankVo, Icon, TeamName, Star, Channel, Sid, Rank),
      {"rankName", &FootballClassRankVo::mRankId}};
  setMyRank(integer(data, "myRank"));
  const Json::Value& rows = list(data, "rankList");
  readList(rankDic, rows, kRow);
  // The key in rankDic is also the index in the response: the row at 0 takes its rewards from
  // rows[0], the row at 1 from rows[1]. Storing the rows by Rank instead would give them the wrong
  // rewards.
  for (auto [place, row] : rankDic) parseCommonAward(list(rows[static_cast<int>(place)], "propList"), row.propDic);
}
