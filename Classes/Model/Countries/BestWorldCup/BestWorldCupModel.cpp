/*
 * Builds the state of the event from the server's responses: the main page with its countries and
 * matches, both sides of a match, the awards and the ranks. praseMainInfo handles the main page
 * and passes its lists on to the readers below. For the players that a country lends, only ids are
 * read; their cards and bonds are made here with fixed levels. The bonds go into the shared
 * BwcUserData, the rest into the model.
 */
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"

#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/CardReader.h"
#include "Util/Team/BwcUserData.h"

namespace {

using Main = BWCMainInfoVo;
using Card = PlayerInstanceVo;

constexpr FieldOf<Main> kMain[] = {FIELDS(Main, CountDown, TimeStatus, CompeteStatus, BeforeId, CountryId, BuyDiamond,
                                          RemainNum, TotalNum, WinNum, LoseNum, Score, Rank, BuyStatus, AwardStatus,
                                          ScoreStatus)};
constexpr FieldOf<BWCCountryVo> kCountry[] = {FIELDS(BWCCountryVo, CountryId, CountryIcon, CountryName)};
constexpr FieldOf<BWCMatchVo> kMatch[] = {
    FIELDS(BWCMatchVo, MatchStatus, MatchLevel, HomeCountryId, VisitingCountryId)};
constexpr FieldOf<BWCAwardVo> kAward[] = {FIELDS(BWCAwardVo, AwardId, Desc, Demand, Num, AwardStatus)};
// Stands for the owner of everything lent. It is set on the cards and bonds and is also part of a
// bond's key, so all three have to use the same value.
constexpr char kLentUid[] = "0";

// Gives a lent player full training in the attribute that his skill favours.
void setPlayerAdd(Card& card) {
  constexpr int kTrained = 1106;
  constexpr std::pair<int, int Card::*> kAdditions[] = {
      {5, &Card::mAddShemen},  {6, &Card::mAddGuoren},     {7, &Card::mAddChuanqiu}, {8, &Card::mAddJiewei},
      {9, &Card::mAddDingren}, {10, &Card::mAddQiangduan}, {14, &Card::mAddPujiu},   {15, &Card::mAdd1VS1}};
  // The type of the first skill picks a single attribute: type 5 sets mAddShemen to 1106. A type
  // that is not in the table leaves the card without this training.
  const int preferred = SkillData::getInstance()->getSkillAddTypeById(card.getSkillId1());
  for (const auto& [kind, addition] : kAdditions)
    if (kind == preferred) card.*addition = kTrained;
}

// Returns the card of a lent player, whom his country lends fully developed.
Ref<Card> lentCard(int playerId) {
  Card base;
  PlayerData::getInstance()->getPlayerInfoById(playerId, base);
  auto card = make<Card>();
  card->setPlayerId(playerId);
  card->setLevel(80);
  card->setStar(8);
  card->setHonourStar(8);
  card->setGradation(9);
  card->setZhuangTai(6);
  card->setTili(100);
  card->setRAtkLevel(50);
  card->setRDefLevel(50);
  card->setRGkLevel(50);
  card->setSkillBreakLv(40);
  card->setUid(kLentUid);
  ::copy(*card, base, cardFields::kTemplate);
  // Depends on the first skill, which none of the setters above fills, so it has to follow the
  // copying of the template.
  setPlayerAdd(*card);
  return card;
}

Ref<PlayerFetterItemVo> lentBond(int playerId) {
  auto bond = make<PlayerFetterItemVo>();
  bond->setPlayerId(playerId);
  bond->setLevel(70);
  bond->setExp(999'999'999);
  bond->setUid(kLentUid);
  return bond;
}

// Fills the records in two passes: readList() takes the common members, then the loop adds what
// needs another name or parsing. With no key member given, the keys are indexes, so each one leads
// back to its own entry in the array. Only entries that are described have a text to read.
void readRanks(Dictionary<BWCRankVo>& ranks, const Json::Value& entries, bool described) {
  readList(ranks, entries, kCupRank);
  for (auto [place, club] : ranks) {
    const Json::Value& entry = entries[static_cast<int>(place)];
    club.setTeamIcon(integer(entry, "countryIcon"));
    if (described) club.setDesc(text(entry, "desc"));
    BaseModel::parseCommonAward(member(entry, "propList"), club.propDic);
  }
}

}  // namespace

void BestWorldCupModel::praseMainInfo(const Json::Value& data) {
  read(mainInfoVo, data, kMain);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readCountries(list(data, "countryInfo"));
  readList(mainInfoVo.scoreLogDic, member(data, "scoreLog"), kLadderMatch);
  readList(mainInfoVo.primaryScoreLogDic, member(data, "primaryScoreLog"), kLadderMatch);
  readList(mainInfoVo.rankListDic, member(data, "rankList"), kLadderTier);
  readList(mainInfoVo.normalRankListDic, member(data, "normalRankList"), kLadderTier);
  readMatches(list(data, "matchList"));
  readCommittedCards(list(data, "corpsList"));
}

void BestWorldCupModel::readCountries(const Json::Value& countries) {
  auto& bonds = BwcUserData::getInstance()->playerFetterDic;
  // The dictionary is shared and outlives this model's response, so bonds of countries that are no
  // longer sent must go first.
  bonds.clear();
  for (const Json::Value& entry : countries) {
    const auto country = make<BWCCountryVo>();
    read(*country, entry, kCountry);
    for (const Json::Value& player : list(entry, "playerList")) {
      const int playerId = integer(player, "playerId");
      country->countryPlayerDic.set(integer(player, "id"), lentCard(playerId));
      // Cards are kept per country under the entry's id, but bonds under player and owner. A
      // player lent by two countries therefore has two cards and one bond; the second bond
      // replaces an equal one.
      bonds.set(ownerKey(playerId, kLentUid), lentBond(playerId));
    }
    mainInfoVo.countryDic.set(country->getCountryId(), country);
  }
}

void BestWorldCupModel::readMatches(const Json::Value& matches) {
  for (const Json::Value& entry : matches) {
    const auto match = make<BWCMatchVo>();
    read(*match, entry, kCupMatch);
    // Both tables read the same entry; this one adds the level, by which the match is sorted
    // below.
    read(*match, entry, kMatch);
    const int level = match->getMatchLevel();
    // Matches of other levels belong to neither area and are dropped.
    if (level != 1 && level != 2) continue;
    Dictionary<BWCMatchVo>& area = level == 1 ? mainInfoVo.matchLevel1Dic : mainInfoVo.matchLevel2Dic;
    // Each area has its own numbers from 1, in the server's order: with two matches already in it,
    // the next one gets 3.
    match->setMatchNumber(static_cast<int>(area.count()) + 1);
    area.set(match->getMatchNumber(), match);
  }
}

void BestWorldCupModel::onStartMatchCb(const Json::Value& data) {
  atkRoleVo = readLadderRole(data, "atk");
  defRoleVo = readLadderRole(data, "def");
}

void BestWorldCupModel::onGetAwardListCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "awardRespList")) {
    // A new record for each award, stored last because its key is the id that has just been read.
    const auto award = make<BWCAwardVo>();
    read(*award, entry, kAward);
    parseCommonAward(member(entry, "propList"), award->propDic);
    awardDic.set(award->getAwardId(), award);
  }
}

void BestWorldCupModel::onBuyMatchCountCb(const Json::Value& data) {
  // The number goes into the model's own field; mainInfoVo is not changed here.
  setMatchCount(integer(data, "num"));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void BestWorldCupModel::onGetRankListCb(const Json::Value& data) {
  setMyRank1(integer(data, "userTeamRank"));
  setMyRank2(integer(data, "userCountryRank"));
  setMyScore(integer(data, "score"));
  // Both lists have the same layout, except that only countries come with a description.
  readRanks(teamRankDic, member(data, "teamRankList"), false);
  readRanks(countryRankDic, member(data, "countryRankList"), true);
}
