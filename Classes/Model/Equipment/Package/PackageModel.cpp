/*
 * Turns the answers about packages into two lists: the goods just won and the bag as it is
 * afterwards. An opening is read by onGetPackageOpenCb(), which fills awardDic and then passes the
 * same answer to readBag(); the opening of several packages adds the decision about cards on top.
 */
#include "Model/Equipment/Package/PackageModel.h"

#include "Data/Names/Goods.h"
#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<GoodsVo> kBagGoods[] = {
    {"type", &GoodsVo::mGoodsType}, {"id", &GoodsVo::mGoodsId}, {"num", &GoodsVo::mGoodsNum}};

// The number must be exactly 1: a player with number 2 is no single card. The two ids are excluded
// whatever their type.
bool isSingleCard(const GoodsVo& award) {
  constexpr int kFirstWithoutCard = 10009998, kSecondWithoutCard = 10009999;
  const int type = award.getGoodsType(), id = award.getGoodsId();
  return (type == goods::kPlayer || type == goods::kEquipment || type == goods::kHonourPlayer) &&
         award.getGoodsNum() == 1 && id != kFirstWithoutCard && id != kSecondWithoutCard;
}

Ref<GoodsExVo> readDescribed(const Json::Value& entry, Fields<GoodsExVo> more) {
  static constexpr FieldOf<GoodsExVo> kLooks[] = {FIELDS(GoodsExVo, Icon1, Icon2, Icon3, Name, Desc)};
  auto goods = make<GoodsExVo>();
  read(*goods, entry, kBagGoods);
  read(*goods, entry, kLooks);
  read(*goods, entry, more);
  return goods;
}

}  // namespace

void PackageModel::onGetPackageOpenCb(const Json::Value& data) {
  if (!hasList(data, "list")) return void(fail());
  awardDic.clear();
  readList(awardDic, data["list"], kBagGoods);
  for (auto [place, award] : awardDic) award.setId(place);
  readBag(data, "proplist");
}

void PackageModel::onGetPackageTenOpenCb(const Json::Value& data) {
  onGetPackageOpenCb(data);
  // Starts as false for fewer than two awards; after that, one award that isn't a single card is
  // enough to make it false.
  mTenCard = awardDic.count() >= 2;
  for (auto [place, award] : awardDic) mTenCard = mTenCard && isSingleCard(award);
}

// The list has another name after an opening, where "list" is the award. It is checked before the
// clearing, so an answer without it keeps the old bag.
void PackageModel::readBag(const Json::Value& data, const char* name) {
  static constexpr FieldOf<GoodsExVo> kEntry[] = {FIELDS(GoodsExVo, Status)};
  static constexpr FieldOf<GoodsExVo> kContent[] = {FIELDS(GoodsExVo, OptionalId)};
  if (!hasList(data, name)) return void(fail());
  packageDic.clear();
  for (const Json::Value& entry : data[name]) {
    const Ref<GoodsExVo> goods = readDescribed(entry, kEntry);
    // The count before insertion is the next free index, so id and key are equal, from 0.
    goods->setId(packageDic.count());
    for (const Json::Value& content : list(entry, "propList"))
      goods->propList.set(goods->propList.count(), readDescribed(content, kContent));
    packageDic.set(goods->getId(), goods);
  }
}
