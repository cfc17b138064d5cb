#include "Model/Draws/CapriceCard/ActivityCapriceCardModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"

namespace {

void readCapriceRanks(const Json::Value& places, Dictionary<CapriceCardRankVo>& ranks) {
  constexpr FieldOf<CapriceCardRankVo> kPlace[] = {FIELDS(CapriceCardRankVo, Uid, Icon, TeamName, Rank, Collect)};
  ranks.clear();
  int index = 0;
  for (const Json::Value& entry : places) {
    const auto place = make<CapriceCardRankVo>();
    read(*place, entry, kPlace);
    BaseModel::parseCommonAward(list(entry, "propList"), place->propDic);
    ranks.set(index++, place);
  }
}

}  // namespace

void ActivityCapriceCardModel::onGetMainInfoCb(const Json::Value& data) {
  constexpr FieldOf<ActiveCapriceCardVo> kInfo[] = {FIELDS(ActiveCapriceCardVo, CountDown, TicketNum, ShowStatus,
                                                           TicketOne, TicketTen, DiamondOne, DiamondTen, MyRanking)};
  read(*activeVo, data, kInfo);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  readCapriceRanks(list(data, "rankingRespList"), activeVo->rankDic);
  parseCommonAward(list(data, "myPropList"), activeVo->propDic);
}

void ActivityCapriceCardModel::onGetMapInfoCb(const Json::Value& data) {
  setSoulMun(integer(member(data, "cardSoul"), "num"));
  setActivityStatus(integer(data, "showStatus"));
  setFinishPer(integer(data, "collect"));
  for (const Json::Value& card : list(data, "userCardList")) {
    const int id = integer(card, "cardId");
    cardDic.set(id, make<Box<int>>(id));
  }
}

void ActivityCapriceCardModel::onChoukaCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setTicket(totalIn(data, "ticketRemainNum").value_or(-1));
  const Json::Value& won = member(data, "cardSoul");
  const int type = integer(won, "type"), id = integer(won, "id"), count = integer(won, "num");
  if (type >= 1 && id >= 1 && count >= 1) souls = make<GoodsVo>(type, id, count);
  for (const Json::Value& entry : list(data, "getCardList")) {
    const auto& card = drawnCards.emplace_back(make<CapriciousCardMapVo>());
    const int cardId = integer(entry, "cardId");
    CapriciousCardInfo::getInstance()->getCapriciousCardInfoById(cardId, *card);
    card->setId(cardId);
    card->setCardStatus(integer(entry, "cardStatus"));
  }
}

void ActivityCapriceCardModel::combineCardCb(const Json::Value& data) {
  setSoulMun(integer(data, "cardSoul"));
  setFinishPer(integer(data, "collect"));
}

void ActivityCapriceCardModel::onGetRewardInfoCb(const Json::Value& data) {
  constexpr FieldOf<CapriceCardAwardVo> kAward[] = {
      FIELDS(CapriceCardAwardVo, Id, Type, Desc, Demand, PackageStatus, Num)};
  setFinishPer(integer(data, "collect"));
  setTotlePer(integer(data, "maxCollectDemand"));
  int index = 0;
  for (const Json::Value& entry : list(data, "awardRespList")) {
    const auto award = make<CapriceCardAwardVo>();
    read(*award, entry, kAward);
    parseCommonAward(list(entry, "propList"), award->propDic);
    rewardDic.set(index++, award);
  }
}

void ActivityCapriceCardModel::onGetLignquAwardCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  parseCommonAward(list(data, "awardList"), awardDic);
}

void ActivityCapriceCardModel::onGetRankInfoCb(const Json::Value& data) {
  setFinishPer(integer(data, "myCollect"));
  setMyRank(integer(data, "myRanking"));
  readCapriceRanks(list(data, "rankingRespList"), rankListDic);
}
