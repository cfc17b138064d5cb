/*
 * Copies the answers about the shared diamond pool into the model: the full state on entry, the
 * counts and goods after an opening, and the notices with the pool in between.
 */
#include "Model/Festivals/RedPacket/RedRebateModel.h"

namespace {

using Rebate = RedRebateModel;

constexpr FieldOf<Rebate> kRebate[] = {FIELDS(Rebate, Status, Remaining, ActivityStr, AddNum)};
// Separate from kRebate because the answer to an opening brings these counts again, but is not
// read for Status, Remaining, ActivityStr or AddNum.
constexpr FieldOf<Rebate> kRebateCounts[] = {FIELDS(Rebate, FreeNum, OtherNumZ, OtherNumK, DiamondN, Recharge)};
constexpr FieldOf<RedInfoVo> kPacket[] = {FIELDS(RedInfoVo, Id, Name)};
constexpr FieldOf<RedRebateNoticeVo> kRebateNotice[] = {FIELDS(RedRebateNoticeVo, Name, Hb, Channel, AfterStr),
                                                        {"quFu", &RedRebateNoticeVo::mQufu}};

}  // namespace

void RedRebateModel::onGetRedRebateInfoCb(const Json::Value& data) {
  read(*this, data, kRebate);
  read(*this, data, kRebateCounts);
  readList(redInfoDic, member(data, "hbList"), kPacket);
  parseCommonAward(list(data, "userAwardList"), userAwardDic);
}

void RedRebateModel::onGetOpenRenCb(const Json::Value& data) {
  read(*this, data, kRebateCounts);
  parseCommonAward(list(data, "awardList"), awardDic);
  parseCommonAward(list(data, "userAwardList"), userAwardDic);
}

void RedRebateModel::onGetNoticeInfoCb(const Json::Value& data) {
  // Only the pool is refreshed with the notices; the player's own opening counts stay untouched.
  setDiamondN(integer(data, "diamondN"));
  readList(noticeDic, member(data, "noticeList"), kRebateNotice);
}
