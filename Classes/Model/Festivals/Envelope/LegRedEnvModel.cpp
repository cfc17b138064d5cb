/*
 * Keeps two records up to date: infoVo, with what the player can put into envelopes, and detailVo,
 * with the envelope being looked at. Both exist from the construction of the model and are updated
 * in place, so references to them stay valid across answers.
 */
#include "Model/Festivals/Envelope/LegRedEnvModel.h"

#include "Model/Readers/Balances.h"

void LegRedEnvModel::onGetMianInfoCb(const Json::Value& data) {
  static constexpr FieldOf<LegRedEnvInfoVo> kInfo[] = {
      FIELDS(LegRedEnvInfoVo, RemainTime, AwardCount, AwardDiamond, MyDiamond, RedueDiamond, AddDiamond)};
  read(*infoVo, data, kInfo);
}

bool LegRedEnvModel::showRedEnvInfo(int type, int chatId, Call<> done) {
  // Type and id are stored before the request, because kEnvelope reads neither from the answer.
  // They change even when the request then fails.
  detailVo->setType(type);
  detailVo->setNewId(chatId);
  return post(2017, {{"type", type}, {"chatId", chatId}}, &LegRedEnvModel::onShowRedEnvInfoCb, done, Asking);
}

bool LegRedEnvModel::lingquRedEnvInfo(int type, int chatId, const std::string& phrase, Call<> done) {
  detailVo->setType(type);
  detailVo->setNewId(chatId);
  return post(2018, {{"type", type}, {"chatId", chatId}, {"passwordDesc", phrase}}, &LegRedEnvModel::onShowRedEnvInfoCb,
              done);
}

void LegRedEnvModel::onShowRedEnvInfoCb(const Json::Value& data) {
  static constexpr FieldOf<LegRedEnvDetailVo> kEnvelope[] = {
      FIELDS(LegRedEnvDetailVo, AwardStatus, TeamName, PasswordId, TeamIcon, MaxCount, AwardCount, RemainDiamond),
      {"myDiamond", &LegRedEnvDetailVo::mGainDiamond}};
  static constexpr FieldOf<LegRedEnvTeamVo> kTaker[] = {
      FIELDS(LegRedEnvTeamVo, TeamName, TeamIcon, AwardDiamond, LuckStatus),
      {"updateDate", &LegRedEnvTeamVo::mGainDate},
      {"updateTime", &LegRedEnvTeamVo::mGainTime}};
  // This callback also serves lingquRedEnvInfo, where a share is taken, so the diamond balance is
  // read along with the envelope.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(*detailVo, data, kEnvelope);
  readList(detailVo->awardDic, member(data, "awardList"), kTaker);
}
