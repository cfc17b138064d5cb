/*
 * Loads the bag from the server, shows it as rows, and handles the opening and using of entries.
 * Each response that carries a bag ends in takeBag(), which rebuilds the whole list, and
 * showGoods() then derives the visible rows from it. The index that a row's button passes is a
 * position in goodsArray_, not in the whole bag. An opening first shows its awards, then adds them
 * to the team's state and takes the new bag from the same response.
 */
#include "Scenes/Equipment/Package/PackageLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// Passed to PropertyPop in place of a type when a picture package is opened.
constexpr int kNoPackageType = -1;

const Door packageDoor{"PackageLayer", [](int) { return make<PackageLayer>(); }};

// Returns whether an award is revealed as cards. Other awards are shown in a pop.
bool isTurnedUp(const PackageModel& model, bool several) {
  // A single award is judged by its type. Any other number is revealed as cards only after opening
  // several at once, if the model says so and RecruitShow has room for them.
  const GoodsVo* only = model.awardDic.count() == 1 ? model.awardDic.at(0) : nullptr;
  if (!only)
    return several && model.getTenCard() && static_cast<size_t>(model.awardDic.count()) <= RecruitShow::kMostCards;
  if (only->getGoodsType() == goods::kHonourPlayer) return !several;
  if (only->getGoodsType() != goods::kPlayer) return only->getGoodsType() == goods::kEquipment;
  PlayerInstanceVo player;
  // The award holds just an id, so the player's record is looked up to read the field that
  // decides.
  PlayerData::getInstance()->getPlayerInfoById(only->getGoodsId(), player);
  return player.getSex() != 1;
}

}  // namespace

bool PackageLayer::init() {
  setUp("", "bb");
  rows_ = StockList::on(*this, "bagRow.json", {this, &PackageLayer::fillRow});
  rows_->onButton("open", this, &PackageLayer::onOpen);
  rows_->onButton("openSeveral", this, &PackageLayer::onOpenTen);
  rows_->onButton("use", this, &PackageLayer::onUse);
  // Needs rows_, as it registers the sale mode's row buttons there.
  addSaleButtons();
  Property::getInstance()->getPropertysPrice(priceDic_);
  return true;
}

void PackageLayer::onEnter() {
  SubLayer::onEnter();
  // Coming back from another screen keeps the list unless it is empty or onUse() has put it in
  // doubt.
  if (allGoodsArray_.empty() || loadedState_.isOld()) requestPackageList();
}

void PackageLayer::requestPackageList() {
  bag_.ask(this, &PackageLayer::onPackageListCb, &PackageModel::getPackageList);
}

void PackageLayer::onPackageListCb(PackageModel& model) {
  loadedState_.note();
  takeBag(model);
}

void PackageLayer::takeBag(const PackageModel& model) {
  // Must come before the list is replaced: chosen_ and typedFor_ refer to entries of the old list,
  // which would otherwise still be sold.
  dropChoice();
  allGoodsArray_.clear();
  for (auto [place, goods] : model.packageDic) {
    const auto item = make<ConfigGoodsItem>();
    item->goodsVo = goods;
    const PropertyVo* price = priceDic_.at(goods.getGoodsId());
    // The sale status and price are filled in here from the price table; isForSale() and the total
    // in onOk() rely on them.
    if (price && goods.getGoodsType() == goods::kItem) {
      item->goodsVo.setSellStatus(1);
      item->goodsVo.setSellPrice(price->getSellPrice());
    }
    allGoodsArray_.push_back(item);
  }
  showGoods();
}

void PackageLayer::showGoods() {
  // Both lists share the same entries, so a count chosen in a row is also seen through
  // allGoodsArray_. The filter below removes rows, not goods.
  goodsArray_ = allGoodsArray_;
  if (buttons_->isSelling()) std::erase_if(goodsArray_, [](const auto& item) { return !isForSale(*item); });
  rows_->show(goodsArray_.size());
}

void PackageLayer::fillRow(Widget& row, size_t index) {
  if (buttons_->isSelling())
    showBagSaleRow(row, *goodsArray_[index], index, *this);
  else
    showBagRow(row, *goodsArray_[index]);
}

void PackageLayer::onUse(size_t index) {
  // A card doesn't lead to a screen; the bag is requested again through the callback.
  if (goodsArray_[index]->isExpCard()) return expCards_.add({this, &PackageLayer::requestPackageList});
  const ItemUse* use = useOf(*goodsArray_[index]);
  if (!use) return;
  if (user().teamInfo.getLevel() < use->level)
    CommonTip::show(texts::popup("not_opne_tip"));
  else if (openScreen(use->door, use->argument))
    loadedState_.doubt();  // the player may use up items there
}

void PackageLayer::onOpen(size_t index) {
  // A second tap during a request would overwrite openType_, which the pending response still
  // needs.
  if (bag_.waiting()) return;
  const GoodsExVo& package = goodsArray_[index]->goodsVo;
  const int type = package.getGoodsType(), id = package.getGoodsId();
  openType_ = type == goods::kPicture ? kNoPackageType : type;
  if (type == goods::kPicture)
    bag_.send(this, &PackageLayer::onPackageOpenCb, &PackageModel::getGiftBoxOpen, id);
  else if (type == goods::kChoice)
    choosePop_ = PackageChoosePop::show(package, {this, &PackageLayer::openChosen}, this);
  else
    bag_.send(this, &PackageLayer::onPackageOpenCb, &PackageModel::getPackageOpen, type, id);
}

void PackageLayer::onOpenTen(size_t index) {
  if (bag_.waiting()) return;
  const ConfigGoodsItem& package = *goodsArray_[index];
  openType_ = package.goodsVo.getGoodsType();
  // Sends the same count that decided the row's button: 10, or the whole stock if it is from 2 to
  // 9.
  bag_.send(this, &PackageLayer::onPackageOpenTenCb, &PackageModel::getPackageTenOpen, openType_,
            package.goodsVo.getGoodsId(), package.opensAtOnce());
}

void PackageLayer::onOpened(const PackageModel& model, bool several) {
  // After a failure the old list stays, since the response isn't taken as a bag.
  if (CommonTip::showFailure(model)) return;
  if (isTurnedUp(model, several)) {
    RecruitShow::Cards cards;
    for (auto [place, award] : model.awardDic)
      cards.push_back(gained::card(award.getGoodsType(), award.getGoodsId(), true));
    RecruitShow::show(this, cards);
  } else {
    PropertyPop::showWithType(model.awardDic, openType_);
  }
  takeOpening(model);
}

void PackageLayer::openChosen(const PackageChoosePop::Choice& choice) {
  bag_.ask(this, &PackageLayer::onPackageChooseCb, &PackageModel::getPackageChoose, choice.package, choice.optionalId,
           choice.count);
}

void PackageLayer::onPackageChooseCb(PackageModel& model) {
  // The pop is held weakly and may already be gone.
  if (choosePop_) choosePop_->close();
  PropertyPop::show(model.awardDic);
  takeOpening(model);
}

void PackageLayer::takeOpening(const PackageModel& model) {
  // The awards are added to the team's state one by one, whereas the bag's list is replaced as a
  // whole by takeBag().
  for (auto [place, award] : model.awardDic)
    PropertyUtil::updateProperty(award.getGoodsType(), award.getGoodsId(), award.getGoodsNum());
  takeBag(model);
}
