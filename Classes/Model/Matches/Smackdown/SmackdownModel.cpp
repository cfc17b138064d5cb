/*
 * Fills the model from the responses about the event: its state, the boxes, the ranking and the
 * prizes. The tables pair response keys with fields where the two differ in name or a group is
 * read at once. The info response is read as a poll first, by the poll's own callback, and then
 * for the fields and boxes that only it has.
 */
#include "Model/Matches/Smackdown/SmackdownModel.h"

#include "Model/Readers/RankAwards.h"

namespace {

constexpr FieldOf<SmackdownAwardVo> kBox[] = {FIELDS(SmackdownAwardVo, Id, AwardStatus),
                                              {"gridNum", &SmackdownAwardVo::mScore}};
constexpr FieldOf<SmackdownRankVo> kRankRow[] = {FIELDS(SmackdownRankVo, Rank, TeamName, TeamUid, Score),
                                                 {"club", &SmackdownRankVo::mTeamIcon}};
// These go into the model itself, the rows into smackRankDic. The key "club" stands in both
// tables, here for RankFinalClub and there for TeamIcon.
constexpr FieldOf<SmackdownModel> kRankHead[] = {FIELDS(SmackdownModel, MyRank, MyScore),
                                                 {"teamName", &SmackdownModel::mRankFinalName},
                                                 {"club", &SmackdownModel::mRankFinalClub},
                                                 {"score", &SmackdownModel::mRankFinalScore}};
// The order matters: the list at i fills finalAwards[i], so "threeList" goes to finalAwards[2].
// The loop runs over finalAwards, so this table needs at least as many names.
constexpr const char* kFinalLists[] = {"oneList", "twoList", "threeList", "fourList"};

}  // namespace

void SmackdownModel::onGetPollingInfoCb(const Json::Value& data) {
  read(state, data, smackdownFields::kEveryAnswer);
  read(state, data, smackdownFields::kPollAndInfo);
  for (const Json::Value& line : list(data, "teamList")) smackTeamListArr.push_back(text(line));
}

void SmackdownModel::onSmackdownInfoCb(const Json::Value& data) {
  onGetPollingInfoCb(data);
  read(state, data, smackdownFields::kInfoOnly);
  for (const Json::Value& entry : list(data, "scoreList")) {
    const auto award = make<SmackdownAwardVo>();
    read(*award, entry, kBox);
    parseCommonAward(member(entry, "propList"), award->awardPropDic);
    // The id is known only after read(), so the box is stored last.
    smackScoreAwardDic.set(award->getId(), award);
  }
}

void SmackdownModel::onGetRankListCb(const Json::Value& data) {
  read(*this, data, kRankHead);
  readList(smackRankDic, list(data, "rankList"), kRankRow);
}

void SmackdownModel::onGetFinalAward(const Json::Value& data) {
  for (size_t i = 0; i < finalAwards.size(); ++i) readRankAwards(list(data, kFinalLists[i]), finalAwards[i]);
}

void SmackdownModel::onGetAwardCb(const Json::Value& data) {
  parseCommonAward(member(data, "awardList"), smackAwardGoodsDic);
}
