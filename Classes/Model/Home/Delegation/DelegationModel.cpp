/*
 * Converts the assistant's daily activities between the model and the protocol. The table
 * kActivityMembers links each activity to its record and JSON names, so that sending and reading
 * loop over the same rows. Responses pass through parseDelMainInfo(), which fills delMainInfo
 * first and then, if the server remembers an order, the player's choices in delUserInfo.
 */
#include "Model/Home/Delegation/DelegationModel.h"

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace {

constexpr FieldOf<HelpDelMainVo> kDelegationState[] = {
    FIELDS(HelpDelMainVo, AwardStatus, SweepStatus, SweepTime, CostDiamond)};
constexpr FieldOf<HelpDelUserVo> kDelegationChoices[] = {FIELDS(HelpDelUserVo, Type, WeekAward, Manager)};
constexpr FieldOf<HelpDelegateVo> kActivityState[] = {
    FIELDS(HelpDelegateVo, TodayStatus, Day, Manager, OpenStatus, WeekAward, AwardStatus, MaxDay)};
constexpr FieldOf<HelpDelegateVo> kActivityPrices[] = {FIELDS(HelpDelegateVo, Diamond, AutoDiamond)};
constexpr FieldOf<GoodsExVo> kActivityGoods[] = {
    {"type", &GoodsExVo::mGoodsType}, {"id", &GoodsExVo::mGoodsId}, {"num", &GoodsExVo::mGoodsNum}};

// One row for each activity. The row order also gives the keys of awardDic, so it must stay that
// of kDelegatedActivities.
constexpr struct {
  DelegatedActivity activity;
  HelpDelegateVo HelpDelMainVo::*record;
  const char *state, *cost, *award, *days;
} kActivityMembers[] = {
    {kDelegatedGames, &HelpDelMainVo::gamesVo, "gamesAuto", "gamesCost", "gamesAward", "autoDayA"},
    {kDelegatedQA, &HelpDelMainVo::footballQAVo, "footballQAAuto", "footballQACost", "footballQAAward", "autoDayB"},
    {kDelegatedClass, &HelpDelMainVo::footballClassVo, "footballClassAuto", "footballClassCost", "footballClassAward",
     "autoDayC"}};

void parseDelInfo(const Json::Value& state, const Json::Value& cost, HelpDelegateVo& record) {
  // State and price are taken together or not at all; if one is missing, the record keeps its
  // values.
  if (state.isNull() || cost.isNull()) return;
  read(record, state, kActivityState);
  read(record, cost, kActivityPrices);
  if (const Json::Value& goods = member(cost, "prop"); !goods.isNull())
    read(record.costPropDic.need(1), goods, kActivityGoods);
}

}  // namespace

// Clerks 12 and 34 are sent as "12-34", but with one of them unset the text is empty. A weekly set
// of 5, games and class, gives 7 for "autoDayA" and "autoDayC" and 0 for "autoDayB".
Parameters DelegationModel::parametersOf(const HelpDelUserVo& order) {
  Parameters parameters{
      {"type", order.getType()},
      {"weekAward", order.getWeekAward()},
      {"manager", order.hasClerks() ? formatted("%d-%d", order.getClerkId1(), order.getClerkId2()) : ""}};
  for (const auto& names : kActivityMembers) parameters.set({names.days, order.autoDaysOf(names.activity)});
  return parameters;
}

void DelegationModel::parseDelMainInfo(const Json::Value& info) {
  read(delMainInfo, info, kDelegationState);
  delMainInfo.setCardNum(integer(member(info, "prop"), "num"));
  // Counts activities without awards too, so the keys stay fixed: if the class alone has awards,
  // they are stored under 3, not 1.
  int section = 0;
  for (const auto& names : kActivityMembers) {
    parseDelInfo(member(info, names.state), member(info, names.cost), delMainInfo.*names.record);
    const auto awards = make<Dictionary<GoodsExVo>>();
    parseCommonAward(member(info, names.award), *awards);
    ++section;
    if (!awards->empty()) delMainInfo.awardDic.set(section, awards);
  }
  // Must follow the loop, because parseChoices() takes the clerks from the manager text in
  // gamesVo.
  if (const Json::Value& choices = member(info, "reqVo"); !choices.isNull()) parseChoices(choices);
}

void DelegationModel::parseChoices(const Json::Value& choices) {
  read(delUserInfo, choices, kDelegationChoices);
  // The days are turned back into bits: 7 for the games and the class adds 1 and 4. Another number
  // of days adds no bit.
  for (const auto& names : kActivityMembers)
    if (integer(choices, names.days) == kAutomaticDays) delUserInfo.mUseSelectOpenType |= names.activity;
  const std::vector<std::string> clerks = Util::split(delMainInfo.gamesVo.getManager(), "-");
  // Anything but two parts, such as the empty text of an order without clerks, leaves the clerk
  // ids as they are.
  if (clerks.size() != 2) return;
  delUserInfo.setClerkId1(toInt(clerks[0]));
  delUserInfo.setClerkId2(toInt(clerks[1]));
}

void DelegationModel::onGetLingquDelAwardCb(const Json::Value& data) {
  parseDelMainInfo(member(data, "mainInfo"));
  parseCommonAward(member(data, "propList"), propDic);
}
