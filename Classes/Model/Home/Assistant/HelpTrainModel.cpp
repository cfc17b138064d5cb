/*
 * Turns an order for the assistant into request parameters and stores what the server answers.
 * Sweeps keep their state in careerInfo and careerReq, the training and relation chores in
 * teamInfo and teamReq. MatchTime is shared by both, so it belongs to the response that came last.
 * Starting an order updates its status, time and the balances; its awards come later, through
 * onGetLingquCb().
 */
#include "Model/Home/Assistant/HelpTrainModel.h"

#include "Model/Readers/Balances.h"

namespace {

// The last two entries are written out because the response spells "Category" differently from the
// fields, so the names can't be derived from them.
constexpr FieldOf<HelpTrainCareerVo> kCareerState[] = {
    FIELDS(HelpTrainCareerVo, QuickOpenStatus, MaxTiliBuyNum, AwardStatus, SweepStatus, SweepTime, NormalDiamond,
           CreamDiamond, QuickDiamond, TiliDiamond, StopType),
    {"maxCategoryId", &HelpTrainCareerVo::mMaxCatergoryId},
    {"maxEliteCategoryId", &HelpTrainCareerVo::mMaxEliteCatergoryId}};
constexpr FieldOf<HelpTrainLevelVo> kCareerOrder[] = {FIELDS(HelpTrainLevelVo, Type, CategoryId, MatchId, SweepNum,
                                                             BuyNum, MinType, Specify, MainProperty, SecondProperty)};
constexpr FieldOf<HelpTrainTeamVo> kTeamState[] = {
    FIELDS(HelpTrainTeamVo, OpenStatus, PlayerDiamond, RelationDiamond, SweepStatus, SweepTime, AwardStatus)};
constexpr FieldOf<HelpUserVo> kTeamOrder[] = {
    FIELDS(HelpUserVo, BuyNum, MainProperty, MinType, SecondProperty, Specify, SweepNum, Type)};

// Used for the chosen levels in the main info as well as for a single level requested by its id.
void readLevelCounts(HelpCareerLevelVo& level, const Json::Value& from) {
  level.setCurNum(integer(from, "curNum"));
  level.setMaxNum(integer(from, "maxNum"));
  for (const Json::Value& price : list(from, "diamondList"))
    level.diamondList.set(level.diamondList.count(), make<Box<int>>(integer(price)));
}

}  // namespace

// The common parameters must be set first, because some chores replace them: a training with
// BuyNum 2 and CostNum1 30 is sent with "buyNum" 30.
Parameters HelpTrainModel::parametersOf(const HelpUserVo& order) {
  Parameters parameters{{"type", order.getType()},
                        {"minType", order.getMinType()},
                        {"specify", order.getSpecify()},
                        {"buyNum", order.getBuyNum()},
                        {"mainProperty", order.getMainProperty()},
                        {"secondProperty", order.getSecondProperty()}};
  const auto put = [&](std::initializer_list<Parameter> more) {
    for (const Parameter& one : more) parameters.set(one);
  };
  // A quick sweep has no case, so it is sent with the common parameters alone, without a level or
  // "sweepNum".
  switch (order.getType()) {
    case kNormalSweep:
      put({{"categoryId", order.getNorCateId()},
           {"matchId", order.getNorMatchId()},
           {"sweepNum", order.getNorCount()}});
      break;
    case kEliteSweep:
      put({{"categoryId", order.getEliCateId()},
           {"matchId", order.getEliMatchId()},
           {"sweepNum", order.getEliCount()}});
      break;
    case kTrainingChore:
      put({{"playerId", order.getPlayerId1()}, {"buyNum", order.getCostNum1()}});
      break;
    case kRelationChore:
      // Here "specify" carries the stage of the relation instead of an attribute;
      // onGetTeamInfoCb() reverses this when the order comes back.
      put({{"playerId", order.getPlayerId2()}, {"buyNum", order.getCostNum2()}, {"specify", order.getRelation()}});
  }
  return parameters;
}

void HelpTrainModel::onGetCareerMainInfoCb(const Json::Value& data) {
  read(careerInfo, data, kCareerState);
  setMatchTime(careerInfo.getSweepTime());
  parseCommonAward(member(data, "propList"), careerInfo.sweepAwardDic);
  read(careerReq, member(data, "reqVo"), kCareerOrder);
  // The counts are stored by chore. The check comes before need(), so a chore without counts in
  // the response is passed over.
  for (const auto& [chore, name] : {std::pair{kNormalSweep, "normalMatch"}, {kEliteSweep, "eliteMatch"}})
    if (const Json::Value& counts = member(data, name); counts.isObject())
      readLevelCounts(careerInfo.matchDic.need(chore), counts);
}

void HelpTrainModel::onGetSaodangCb(const Json::Value& data) {
  // Without a status the request counts as failed, and neither the time nor the balances are
  // touched.
  if (member(data, "matchStatus").isNull()) return void(fail());
  setMatchStatus(integer(data, "matchStatus"));
  setMatchTime(integer(data, "matchTime"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond, Tili)});
}

void HelpTrainModel::onGetLevelInfoCb(const Json::Value& data) { readLevelCounts(levelInfo, data); }

void HelpTrainModel::onGetTeamInfoCb(const Json::Value& data) {
  read(teamInfo, data, kTeamState);
  setMatchTime(teamInfo.getSweepTime());
  // These three counts are nested in objects of their own, out of reach of the field table.
  teamInfo.setTrainPro(integer(member(data, "trainProp"), "num"));
  teamInfo.setRelationPro(integer(member(data, "relationProp"), "num"));
  teamInfo.setCostPro(integer(member(data, "prop"), "num"));
  for (const Json::Value& entry : list(data, "attrList")) {
    // Each entry goes into both containers. Two bonuses for one attribute, such as (6, 15) and (6,
    // 20), stay separate in "bonuses", while attrDic is keyed by the attribute and can't hold them
    // apart.
    const auto& [code, value] = teamInfo.bonuses.emplace_back(integer(entry, "attr"), integer(entry, "value"));
    teamInfo.attrDic.set(code, make<Box<int>>(value));
  }

  const Json::Value& order = member(data, "reqVo");
  // If the server remembers no order, teamReq keeps what it has.
  if (order.isNull()) return;
  read(teamReq, order, kTeamOrder);
  // A training's "specify" is already the attribute, so only the card's id is left to read, and
  // the steps for a relation must not run.
  if (teamReq.getType() == kTrainingChore) return teamReq.setPlayerId1(number(order, "playerId"));
  // For a relation, "specify" has the stage instead of the attribute to train.
  constexpr int kTackling = 6;
  teamReq.setPlayerId2(number(order, "playerId"));
  // The stage has to be copied before Specify is overwritten: a received 3 ends as Relation 3 and
  // Specify 6, so it is not mistaken for an attribute to train.
  teamReq.setRelation(teamReq.getSpecify());
  teamReq.setSpecify(kTackling);
}

void HelpTrainModel::onGetLingquCb(const Json::Value& data) {
  setAwardSataus(integer(data, "status"));
  parseCommonAward(member(data, "propList"), propDic);
  // The potential lies beside "player", the other two values inside it. The id is read with
  // number() because it may not fit into an int.
  const Json::Value& trained = member(data, "playerResp");
  setQianli(integer(trained, "qianli"));
  setPlayerId(number(member(trained, "player"), "id"));
  setZhanli(integer(member(trained, "player"), "zhanli"));
}
