/*
 * Reads the answers about the activity's red envelopes straight into the fields of the model and
 * into its dictionaries of ranks, takers and news. Flat values go through the key tables below.
 * Nested lists, such as goods and titles, need a second pass that goes back to the JSON entry from
 * which each record came. Looking at an envelope and taking a share end in the same callback, so
 * both overwrite the same envelope fields.
 */
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"

namespace {

using Envelopes = ActivityRedEnvelopModel;

constexpr FieldOf<Envelopes> kEnvelopeActivity[] = {{"usedDiamond", &Envelopes::mSendDiamond},
                                                    {"remainCount", &Envelopes::mLeftCount},
                                                    {"redBagDiamond", &Envelopes::mValueCount},
                                                    {"countDown", &Envelopes::mRemainTime},
                                                    FIELDS(Envelopes, AwardDiamond)};
constexpr FieldOf<RedEnvelopeRankVo> kEnvelopeRank[] = {FIELDS(RedEnvelopeRankVo, Rank, Uid, TeamName),
                                                        {"diamond", &RedEnvelopeRankVo::mGainDiamond}};
// Must stay apart from kEnvelopeActivity, because both answers use the key "remainCount": there it
// is the number of envelopes left to send, here the number of shares left in one envelope.
constexpr FieldOf<Envelopes> kOpenedEnvelope[] = {
    {"status", &Envelopes::mGainStatus},         {"remainCount", &Envelopes::mLeftGainCount},
    {"remainDiamond", &Envelopes::mLeftDiamond}, {"usedTeamName", &Envelopes::mSendTeamName},
    {"usedTeamIcon", &Envelopes::mSendTeamIcon}, {"diamond", &Envelopes::mGainDiamond},
    FIELDS(Envelopes, TotalCount, MinType)};
constexpr FieldOf<RedEnvelopeInfoVo> kEnvelopeTaker[] = {
    {"awardUid", &RedEnvelopeInfoVo::mUid},
    {"awardTeamName", &RedEnvelopeInfoVo::mTeamName},
    {"awardDiamond", &RedEnvelopeInfoVo::mGainDiamond},
    FIELDS(RedEnvelopeInfoVo, TeamIcon, GainDate, GainTime, LuckStatus)};
constexpr FieldOf<RedEnvelopAfficheVo> kEnvelopeNews[] = {{"teamName", &RedEnvelopAfficheVo::mSendTeamName},
                                                          {"awardTeamName", &RedEnvelopAfficheVo::mGainTeamName},
                                                          {"diamond", &RedEnvelopAfficheVo::mGainDiamond}};

void readTitles(Dictionary<HonourInfoVo>& titles, const Json::Value& owner) {
  readList(titles, member(owner, "honorList"), kHonourInfo, &HonourInfoVo::mId);
}

void readEnvelopeRanks(Dictionary<RedEnvelopeRankVo>& ranks, const Json::Value& entries) {
  readList(ranks, entries, kEnvelopeRank);
  // No key member was given to readList, so "place" is the position of the entry in the array. The
  // record at place 2 gets its goods and titles from entries[2]. The field Rank would not do as an
  // index.
  for (auto [place, rank] : ranks) {
    const Json::Value& entry = entries[static_cast<int>(place)];
    BaseModel::parseCommonAward(list(entry, "propList"), rank.propDic);
    readTitles(rank.honourDic, entry);
  }
}

}  // namespace

void ActivityRedEnvelopModel::onRedEnvelopeInfoCb(const Json::Value& data) {
  read(*this, data, kEnvelopeActivity);
  readEnvelopeRanks(usedRankDic, member(data, "usedRankList"));
  readEnvelopeRanks(awardRankDic, member(data, "awardRankList"));
}

// Answers both openRedEnvelope and lingquRedEnvelope. The fields describe the envelope that was
// answered last, and the answer does not store which chatId that was.
void ActivityRedEnvelopModel::onOpenRedEnvelopeCb(const Json::Value& data) {
  const Json::Value& takers = member(data, "awardList");
  read(*this, data, kOpenedEnvelope);
  readTitles(honourDic, data);
  readList(awardDic, takers, kEnvelopeTaker);
  // The titles are nested in each taker, out of reach of the flat table, so they are fetched by
  // position from the same array that filled awardDic.
  for (auto [place, taker] : awardDic) readTitles(taker.honourDic, takers[static_cast<int>(place)]);
}

void ActivityRedEnvelopModel::onGetAfficheInfoCb(const Json::Value& data) {
  readList(afficheDic, member(data, "newsList"), kEnvelopeNews);
}
