#include "Model/Matches/Tactical/MatchesWorldCupReviewModel.h"

namespace {

// "cardStatus" counts yellow cards; 3 is a red one.
void takeBooking(PlayerInstanceVo& player, int status) {
  constexpr int kYellow = 1, kRed = 2, kSentOff = 3;
  if (status <= 0 || status > kSentOff) return;
  player.setCardType(status == kSentOff ? kRed : kYellow);
  player.setCardNum(status == kSentOff ? 1 : status);
}

}  // namespace

void MatchesWorldCupReviewModel::onQualifyMatchCb(const Json::Value& data) {
  constexpr Field kRank[] = {
      {"grade", &QualifyingInfoVo::mDan1}, {"level", &QualifyingInfoVo::mDan2}, FIELDS(QualifyingInfoVo, Star, Win)};
  setMatchStatus(integer(data, "prepare"));
  if (getMatchStatus() != kReady) return;
  qualifyingInfo = make<QualifyingInfoVo>();
  read(*qualifyingInfo, data, kRank);
  onMatchCb(data);
}

bool MatchesWorldCupReviewModel::baseParser(const Json::Value& answer) {
  if (isTactical_ && integer(answer, "code") == kOtherHolder)
    parseStronghold(member(answer, "data"), *(tacticalResult = TacticalResult{})->stronghold);
  return MatchModel::baseParser(answer);
}

void MatchesWorldCupReviewModel::onTaticalMatchCb(const Json::Value& data) {
  constexpr Field kRobot[] = {FIELDS(PlayerInstanceVo, PlayerId), {"injuryStatus", &PlayerInstanceVo::mWound}};
  TacticalResult& result = *(tacticalResult = TacticalResult{});
  parseTactialPlayersData(list(data, "cardList"), result.cards);
  parseTactialPlayersData(list(data, "injuryList"), result.injured);
  readList(result.robots, list(data, "robotList"), kRobot, &PlayerInstanceVo::mPlayerId);
  result.curMorale = integer(data, "curMorale");
  result.robotMorale = integer(data, "robotMorale");
  result.curMove = integer(data, "curMove");
  parseStronghold(data, *result.stronghold);
  onMatchCb(data);
}

void MatchesWorldCupReviewModel::parseTactialPlayersData(const Json::Value& entries,
                                                         Dictionary<PlayerInstanceVo>& players) {
  using Player = PlayerInstanceVo;
  constexpr Field kPlayer[] = {FIELDS(Player, PlayerId, Uid, Position, Number),
                               {"indexId", &Player::mId},
                               {"playerStatus", &Player::mZhuangTai},
                               {"injuryStatus", &Player::mWound},
                               {"buff", &Player::mHonourBuff},
                               {"playerType", &Player::mHonourPlayerType}};
  int place = 0;
  for (const Json::Value& entry : entries) {
    auto player = make<Player>();
    read(*player, entry, kPlayer);
    player->setActiveTime(++place);
    player->setRecruitStatus(1);
    player->setHonourStaus(1);
    player->setHonourStar(1);
    takeBooking(*player, integer(entry, "cardStatus"));
    players.set(player->getPlayerId(), player);
  }
}

void MatchesWorldCupReviewModel::parseStronghold(const Json::Value& data, TacticalStrongholdVo& stronghold) {
  using Vo = TacticalStrongholdVo;
  constexpr Field kHolder[] = {
      FIELDS(Vo, PointId, RobotStatus, Uid, TeamName, NickName, TeamIcon, Club, FormatId, Morale),
      {"channel", &Vo::mUidChannel},
      {"sid", &Vo::mUidSid},
      {"buff", &Vo::mBuffStr},
      {"num", &Vo::mKillNum}};
  constexpr Field kBlock[] = {FIELDS(Vo, Worth, ChallengeStatus)};
  const Json::Value& holder = member(data, "bossInfo");
  if (holder.isNull()) return;
  read(stronghold, holder, kHolder);
  read(stronghold, data, kBlock);
}
