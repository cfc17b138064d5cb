/*
 * Reads the responses of the tactical campaign into objects that the model keeps. Both maps share
 * readMap() and one matchInfoVo, to which the second map adds its moves, route and strongholds.
 * Purchases and events then update single fields of that same matchInfoVo, so a map is normally
 * loaded before them. Strongholds reach bossDic from two sides, with the second map and when one
 * is viewed. Rankings are kept apart, by stage.
 */
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"

#include "Model/Matches/Tactical/TacticalReader.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Model/Squads/TacticalLineup/TacticalPlayers.h"

using Info = TacticalMatchInfoVo;

// ---- recruiting

void TacticalAdvanceModle::onGetRecruitMainInfoCb(const Json::Value& data) {
  using Main = TacticalRecruitMainVo;
  // The fields have other names than the keys: "stage" fills MatchStaus, and "countDown" fills
  // RemainTime.
  static constexpr FieldOf<Main> kMain[] = {{"stage", &Main::mMatchStaus},
                                            {"countDown", &Main::mRemainTime},
                                            {"maxPlayerNum", &Main::mMaxNum},
                                            FIELDS(Main, ShowStatus)};
  read(*recruitMainVo, data, kMain);
  readRecruits(data);
}

// Shared by the main info and the response to recruiting, which both have the full "playerList".
// After recruiting, the stage, the countdown and the limit in recruitMainVo stay as they were.
void TacticalAdvanceModle::readRecruits(const Json::Value& data) {
  const Json::Value& players = list(data, "playerList");
  readTacticalPlayers(players, recruitMainVo->recruitPlayerDic);
  // The number comes from the length of the response's list, not from a field of its own.
  recruitMainVo->setCurNum(static_cast<int>(players.size()));
}

// ---- the maps

void TacticalAdvanceModle::readMap(const Json::Value& data) {
  using Block = TacticalMapBlockVo;
  static constexpr FieldOf<Info> kInfo[] = {
      FIELDS(Info, BuyNum, CountDown, CurMorale, MaxMorale, Route, Stage, ShowStatus, LastOrderId, InitVal)};
  static constexpr FieldOf<Block> kBlock[] = {{"pointId", &Block::mId},
                                              {"eventId", &Block::mBlockType},
                                              {"num", &Block::mBuffNum},
                                              {"morale", &Block::mRobotMorale},
                                              FIELDS(Block, OptItem, RobotId, SelectBuff)};
  read(*matchInfoVo, data, kInfo);
  setChallengeId(integer(data, "challengeId"));
  // The key "robotList" occurs on two levels: the outer list has an entry for each block, and the
  // inner one has the wounded players of that block.
  for (const Json::Value& entry : list(data, "robotList"))
    readWounds(list(entry, "robotList"), pointRobotDic.need(integer(entry, "pointId")));
  // The last argument makes the point id the key. Without it the blocks would be numbered by their
  // place in the list, and would not match the ids in pointRobotDic.
  readList(pointDic, list(data, "pointList"), kBlock, &Block::mId);
}

void TacticalAdvanceModle::onGetSecondMatchInfoCb(const Json::Value& data) {
  static constexpr FieldOf<Info> kSecond[] = {{"buyMove", &Info::mBuyMoveNum},
                                              {"openStr", &Info::mOpenRoute},
                                              FIELDS(Info, MoveNum, AutoAdd, KidVal, CurPointId, ChallengePoint)};
  // The fields that both maps have are read first, and the table above adds those of the second
  // map to the same object.
  readMap(data);
  read(*matchInfoVo, data, kSecond);
  for (const Json::Value& entry : list(data, "bossList")) {
    const auto held = make<TacticalStrongholdVo>();
    readStronghold(entry, *held);
    // The key is the point id that readStronghold() has just filled in, so the object can't be
    // stored earlier.
    bossDic.set(held->getPointId(), held);
  }
}

void TacticalAdvanceModle::onBuyMoraleCb(const Json::Value& data) {
  // "remainNum" means the purchases of morale that are left, so it goes to BuyNum. In
  // onBuyMoveNumCb() the same key goes to BuyMoveNum.
  static constexpr FieldOf<Info> kBought[] = {
      {"remainNum", &Info::mBuyNum}, {"curMove", &Info::mMoveNum}, FIELDS(Info, CurMorale, AutoAdd)};
  read(*matchInfoVo, data, kBought);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void TacticalAdvanceModle::onBuyMoveNumCb(const Json::Value& data) {
  // Unlike the table for morale, this one has no AutoAdd, so buying moves leaves that setting
  // alone.
  static constexpr FieldOf<Info> kBought[] = {
      {"remainNum", &Info::mBuyMoveNum}, {"curMove", &Info::mMoveNum}, FIELDS(Info, CurMorale)};
  read(*matchInfoVo, data, kBought);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

// ---- events

void TacticalAdvanceModle::readAwards(const Json::Value& data) { parseCommonAward(list(data, "propList"), awardDic); }

void TacticalAdvanceModle::onHandleEventCb(const Json::Value& data) {
  // An event can change the limit of the morale as well as its present value, so both are read
  // again.
  static constexpr FieldOf<Info> kAfter[] = {{"curMove", &Info::mMoveNum}, FIELDS(Info, CurMorale, MaxMorale)};
  read(*matchInfoVo, data, kAfter);
  // An event only costs diamonds if morale is bought automatically.
  if (!member(data, "diamond").isNull()) storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readAwards(data);
}

void TacticalAdvanceModle::onViewEventCb(const Json::Value& data) {
  setRobotMorale(integer(data, "robotMorale"));
  readTacticalPlayers(list(data, "robotList"), robotPlayerDic);
  // Robots and awards are read before the check for a stronghold, because other events have them
  // too.
  readAwards(data);
  // "bossInfo" only decides whether this is a stronghold. The reader below gets the whole
  // response, not this member.
  if (member(data, "bossInfo").isNull()) return;
  const auto held = make<TacticalStrongholdVo>();
  readStronghold(data, *held);
  bossDic.set(held->getPointId(), held);
}

void TacticalAdvanceModle::onGetMatchRankInfoCb(const Json::Value& data) {
  using Rank = TacticalMatchRankVo;
  static constexpr FieldOf<Rank> kRank[] = {{"icon", &Rank::mClubId},       {"channel", &Rank::mUserChannel},
                                            {"teamName", &Rank::mUserName}, {"sid", &Rank::mUserSid},
                                            {"uid", &Rank::mUserUid},       FIELDS(Rank, Rank, Morale)};
  setCurRankStage(integer(data, "curNum"));
  // Each stage has an inner list under the same key as the outer one. A stage is stored by its
  // "num", not by its place: if the first entry has the number 3, its ranking is found under 3.
  for (const Json::Value& stage : list(data, "rankList")) {
    const auto ranks = make<Dictionary<Rank>>();
    const Json::Value& entries = list(stage, "rankList");
    readList(*ranks, entries, kRank);
    for (auto [place, rank] : *ranks) {
      // The user's own rank is sent once for the stage and copied into each row, so a stage
      // without rows keeps no rank of the user.
      rank.setMyRank(integer(stage, "myRank"));
      // The place in the dictionary is also the index in the response, so the row at place 0 gets
      // the goods of entries[0]. Giving readList() a key field here would break this match.
      parseCommonAward(list(entries[static_cast<int>(place)], "propList"), rank.awardDic);
    }
    rankListDic.set(integer(stage, "num"), ranks);
  }
}
