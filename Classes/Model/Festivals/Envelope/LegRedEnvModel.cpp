#include "Model/Festivals/Envelope/LegRedEnvModel.h"

bool LegRedEnvModel::showRedEnvInfo(int type, int chatId, Call<> done) {
  detailVo->setType(type);
  detailVo->setNewId(chatId);
  return post(2017, {{"type", type}, {"chatId", chatId}}, &LegRedEnvModel::onShowRedEnvInfoCb, done);
}

void LegRedEnvModel::onShowRedEnvInfoCb(const Json::Value& data) {
  static constexpr Field kEnvelope[] = {
      FIELDS(LegRedEnvDetailVo, AwardStatus, TeamName, PasswordId, TeamIcon, MaxCount, AwardCount, RemainDiamond),
      {"myDiamond", &LegRedEnvDetailVo::mGainDiamond}};
  static constexpr Field kTaker[] = {FIELDS(LegRedEnvTeamVo, TeamName, TeamIcon, AwardDiamond, LuckStatus),
                                     {"updateDate", &LegRedEnvTeamVo::mGainDate},
                                     {"updateTime", &LegRedEnvTeamVo::mGainTime}};
  setTotleDiamond(integer(data, "diamond"));
  read(*detailVo, data, kEnvelope);
  readList(detailVo->awardDic, member(data, "awardList"), kTaker);
}
