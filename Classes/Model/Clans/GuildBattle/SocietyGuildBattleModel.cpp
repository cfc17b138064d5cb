/*
 * Turns the responses of the guild battle into the model's fields and dictionaries. Flat values
 * are copied through the field tables, while lists go into dictionaries keyed by place, game, slot
 * or level. The general state, the bracket, a single tie, the lineup and the awards each have
 * their own handler, so a request fills only its own part of the model.
 */
#include "Model/Clans/GuildBattle/SocietyGuildBattleModel.h"

namespace {

constexpr FieldOf<SocietyGuildBattleModel> kBattleInfo[] = {
    FIELDS(SocietyGuildBattleModel, Type, ClubName, ClubIcon, WinNum, AllStatus, JoinStatus)};
constexpr FieldOf<SocietyGuildBattleVo> kTie[] = {FIELDS(SocietyGuildBattleVo, Id, HomeIcon, HomeName, VisitingIcon,
                                                         VisitingName, MatchStatus, TopStatus, MatchTime)};
// The totals of the requested tie go into the model itself, not into a record of the bracket.
constexpr FieldOf<SocietyGuildBattleModel> kTieTotals[] = {FIELDS(SocietyGuildBattleModel, HomeScore, HomeIcon,
                                                                  HomeName, VisitingScore, VisitingIcon, VisitingName,
                                                                  HomeNum, VisitingNum)};
constexpr FieldOf<SocietyGuildBattleUserVo> kTieGame[] = {FIELDS(
    SocietyGuildBattleUserVo, Type, HomeScore, HomeName, HomeUid, VisitingScore, VisitingName, VisitingUid, MatchLog)};
constexpr FieldOf<SocietyGuildBattleLineupVo> kBattleSlot[] = {FIELDS(SocietyGuildBattleLineupVo, Type, Uid, TeamName)};

// Takes the place from the count before the insertion: in an empty dictionary the first entry gets
// 1, the second 2. The order of the response is therefore the order of the bracket.
void readTies(SocietyGuildBattleModel::Ties& ties, const Json::Value& entries) {
  for (const Json::Value& entry : entries) read(ties.need(ties.count() + 1), entry, kTie);
}

void readTiers(SocietyGuildBattleModel::Tiers& tiers, const Json::Value& entries) {
  for (const Json::Value& entry : entries) {
    const auto tier = make<SocietyGuildBattleAwardVo>();
    tier->setLevel(integer(entry, "level"));
    // The awards are a list within the entry, so they are parsed separately before the tier is
    // stored under its level.
    BaseModel::parseCommonAward(list(entry, "awardList"), tier->awardArr);
    tiers.set(tier->getLevel(), tier);
  }
}

}  // namespace

void SocietyGuildBattleModel::onInfoCb(const Json::Value& data) { read(*this, data, kBattleInfo); }

void SocietyGuildBattleModel::onMatchListCb(const Json::Value& data) {
  setMatchStatus(integer(data, "matchStatus"));
  for (const Json::Value& seed : list(data, "seedList")) seedArr.push_back(text(seed, "name"));
  readTies(eightDic, list(data, "eightList"));
  readTies(fourDic, list(data, "fourList"));
  readTies(sfDic, list(data, "sfList"));
  readTies(fDic, list(data, "fList"));
}

void SocietyGuildBattleModel::onMatchUserListCb(const Json::Value& data) {
  read(*this, data, kTieTotals);
  readList(userDic, list(data, "teamMatchList"), kTieGame, &SocietyGuildBattleUserVo::mType);
}

void SocietyGuildBattleModel::onLineupInfoCb(const Json::Value& data) {
  readList(lineupDic, list(data, "teamList"), kBattleSlot, &SocietyGuildBattleLineupVo::mType);
}

void SocietyGuildBattleModel::onMatchAwardListCb(const Json::Value& data) {
  readTiers(allAwardDic, list(data, "allAward"));
  readTiers(joinAwardDic, list(data, "joinAward"));
}
