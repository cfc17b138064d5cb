/*
 * Translates the advertising clerk's arrangement between the model and the protocol, and reads the
 * state of the job. The state request, the order and the claim of an award all lead to
 * parseAdMainInfo(), so adMainInfo is updated after each of them.
 */
#include "Model/Home/Delegation/AdClerkModel.h"

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace {

constexpr FieldOf<HelpAdMainVo> kAdClerkState[] = {
    FIELDS(HelpAdMainVo, AwardStatus, SweepStatus, SweepTime, CostDiamond, Level)};
constexpr FieldOf<HelpAdMainVo> kAdClerkWeek[] = {FIELDS(HelpAdMainVo, TodayStatus), {"day", &HelpAdMainVo::mLeftDay}};

// Unpacks the joined text that parametersOf() builds: "12-0-1" means clerk 12, any type of
// advertisement, and the additional settlement.
void readAdArrangement(HelpAdUserVo& arrangement, const Json::Value& from) {
  std::vector<std::string> pieces = Util::split(text(from, "manager"), "-");
  // Makes the three accesses below valid even if the text is empty or has fewer parts.
  pieces.resize(3);
  arrangement.setClerkId(toInt(pieces[0]));
  arrangement.setBusTendency(toInt(pieces[1]));
  arrangement.setAddSettlement(toInt(pieces[2]));
  arrangement.setAutoAssigned(integer(from, "autoDayD"));
}

}  // namespace

// The command is shared with the delegation, so the type marks the order as one for this clerk.
Parameters AdClerkModel::parametersOf(const HelpAdUserVo& order) {
  constexpr int kAdClerkType = 32;
  return {{"type", kAdClerkType},
          {"autoDayD", order.getAutoAssigned()},
          {"manager", formatted("%d-%d-%d", order.getClerkId(), order.getBusTendency(), order.getAddSettlement())}};
}

void AdClerkModel::parseAdMainInfo(const Json::Value& info) {
  readAdArrangement(adMainInfo.arrangement, member(info, "reqVo"));
  read(adMainInfo, info, kAdClerkState);
  read(adMainInfo, member(info, "adCenterAuto"), kAdClerkWeek);
  adMainInfo.setCardNum(integer(member(info, "prop"), "num"));
  parseCommonAward(member(info, "adCenterAward"), adMainInfo.awardDic);
}

void AdClerkModel::onGetAdAwardCb(const Json::Value& data) {
  parseAdMainInfo(member(data, "mainInfo"));
  parseCommonAward(member(data, "propList"), propDic);
}
