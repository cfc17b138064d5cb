#include "Model/Draws/FlipCards/FlipJoyModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/OneGoods.h"

namespace {

constexpr FieldOf<FlipJoyInfoVo> kFlipJoyInfo[] = {FIELDS(FlipJoyInfoVo, CountDown, FreeNum),
                                                   {"singleDiamond", &FlipJoyInfoVo::mOneDiamond},
                                                   {"serialDiamond", &FlipJoyInfoVo::mTenDiamond}};
constexpr FieldOf<FlipJoyCardVo> kFlipJoyCard[] = {FIELDS(FlipJoyCardVo, Id, Num, Quality, Type)};
constexpr FieldOf<FlipJoyRankVo> kFlipJoyWinner[] = {FIELDS(FlipJoyRankVo, Channel, PropName, PropNum, Sid, TeamName)};

}  // namespace

void FlipJoyModel::onGetMianInfoCb(const Json::Value& data) {
  if (!data.isObject()) return;
  info = make<FlipJoyInfoVo>();
  read(*info, data, kFlipJoyInfo);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  int place = 0;
  for (const Json::Value& entry : list(data, "cardList")) {
    const auto card = make<FlipJoyCardVo>();
    read(*card, entry, kFlipJoyCard);
    if (card->getType() == FlipJoyCardVo::Goods)
      if (const Ref<GoodsExVo> goods = readOneAward(member(entry, "prop"))) card->prop.set(0, goods);
    if (card->getId() == integer(data, "propId")) info->setPropId(place);
    if (card->getId() == integer(data, "numId")) info->setNumId(place);
    info->cardDic.set(place++, card);
  }
  for (const Json::Value& entry : list(data, "rankList")) {
    info->rankArray.push_back(make<FlipJoyRankVo>());
    read(*info->rankArray.back(), entry, kFlipJoyWinner);
  }
}
