/*
 * Lets the player trade goods for the packages on offer, and renew the offers. An answer fills
 * offers_ and owned_, from which showOffer draws the rows. A tap on a row's button checks the
 * costs and asks how often to trade; duhuanCb then sends the request, and its answer books costs
 * and gains on the phone before the rows are drawn again. chosen_ is the offer that the pop asks
 * about, sent_ the one whose answer is awaited.
 */
#include "Scenes/Activities/Activity/ActivityExchangeLayer.h"

#include <algorithm>
#include <climits>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Team/UserData.h"

namespace {

const Door exchangeDoor{"ActivityCommonLayer6", [](int activityId) { return make<ActivityExchangeLayer>(activityId); }};

constexpr ClaimButtons kExchangeButtons{"duihuan003_1t.png", "duihuan003_2t.png", "duihuan003_3t.png",
                                        "duihuan003_4t.png"};
constexpr float kOfferHeight = 130, kCostStep = 110, kPackageX = 110;
constexpr int kSkinPackage = 1004, kPackageSkin = 3;

// Wraps the package as a single good that carries its contents along, so that the row can show it,
// and the booking can add it, like other goods.
GoodsList offeredGoods(const ActivityExchangeVo& offer) {
  const auto goods = make<GoodsExVo>(offer.getPackageType(), offer.getPackageId(), offer.getPackageNum());
  goods->setIcon1(offer.getPackageIcon1());
  goods->setIcon2(offer.getPackageIcon2());
  goods->setIcon3(offer.getPackageIcon3());
  goods->setName(offer.getPackageName());
  goods->setDesc(offer.getPackageDesc());
  goods->propList = offer.propDic;
  return goods;
}

// In a cost, getLevel is the number that the player has, and getGoodsNum the number needed for one
// exchange.
bool hasEnough(const GoodsVo& cost) { return cost.getLevel() >= cost.getGoodsNum(); }

// Returns how often an offer can be taken now: as often as it allows, and as the player can pay.
int mostOf(const ActivityExchangeVo& offer) {
  // Starts with what the limit leaves, and each cost can lower it. With 2 of 5 used, 3 remain; if
  // a cost needs 3 and the player has 7, 7 / 3 = 2 is the result. An offer without costs, or with
  // a cost of zero, gives 0.
  long long most = offer.exchangePropDic.empty() ? 0 : 0LL + offer.getCount() - offer.getNewCount();
  for (auto [place, cost] : offer.exchangePropDic)
    most = std::min<long long>(most, cost.getGoodsNum() > 0 ? cost.getLevel() / cost.getGoodsNum() : 0);
  return static_cast<int>(std::clamp<long long>(most, 0, INT_MAX));
}

void showCosts(Widget& row, const ActivityExchangeVo& offer) {
  // The left edge is at minus half the width, as places count from the row's middle. This has to
  // advance by the same step as showGoods, or the numbers would not stand under their icons.
  Vec place{52 - row.width() / 2, 0};
  showGoods(row, offer.exchangePropDic, {.first = place, .step = kCostStep, .origin = "2"});
  for (auto [index, cost] : offer.exchangePropDic) {
    // Half a step back is the middle between this icon and the one before. The first has none
    // before it.
    if (index > 0) row.add(make<ImageView>("model_add.png"), place.x - kCostStep / 2, 0);
    row.add(make<TextView>(texts::activity("commonnum2", cost.getLevel()), 16.0f,
                           hasEnough(cost) ? colors::green : colors::red),
            place.x, 16 - row.height() / 2);
    place.x += kCostStep;
  }
}

}  // namespace

bool ActivityExchangeLayer::init() {
  // The base comes first, since it builds the frame on which the list lies.
  if (!ActivityCommonLayer::init()) return false;
  list_ = add(make<MixedRowList>(listSize(), MixedRowList::Fill(this, &ActivityExchangeLayer::showOffer)), listPlace());
  list_->setName("offers");
  refresh_ = add(GmControl::createImageUIButton("btn_text_shuaxin.png"), inBar(560));
  refresh_->setName("refresh");
  refresh_->onTap(this, &ActivityExchangeLayer::shuaxinBtnCallback);
  refresh_->setVisible(false);
  return true;
}

void ActivityExchangeLayer::showInfo(ActivityCommonModel& model) {
  // Only the activity's info decides this. The answers to an exchange or a refresh leave the
  // button as it is.
  refresh_->setVisible(model.getRefreshStatus() == 1);
  takeNewOffers(model);
}

// For offers that come with fresh counts: owned_ is rebuilt before the rows that read it. After an
// exchange takeOffers is called alone, so that the counts corrected by countOwned remain.
void ActivityExchangeLayer::takeNewOffers(const ActivityCommonModel& model) {
  refreshPrice_ = model.getRefeshDiamond();
  owned_.clear();
  for (auto [id, offer] : model.exchangeDic) owned_[offer.getId()] = offer.getNewPackageNum();
  takeOffers(model);
}

void ActivityExchangeLayer::takeOffers(const ActivityCommonModel& model) {
  exchangeStatus_ = model.getExchangeStatus();
  offers_.clear();
  // The offers are held by reference, because rows and buttons use them after this answer has been
  // handled.
  for (auto [id, offer] : model.exchangeDic) offers_.emplace_back(&offer);
  list_->setRows(offers_.size(), kOfferHeight);
  showDiamonds("activity_totle_diamond", user().teamInfo.getDiamond(), 60);
}

void ActivityExchangeLayer::showOffer(Widget& line, size_t index) {
  ActivityExchangeVo& offer = *offers_[index];
  auto* row = line.add(make<ImageView>("model_line.png"), line.size().middle());
  const char* limit = offer.getRandStatus() ? "commonexchange1" : "commonexchange2";
  row->add(make<TextView>(texts::activity(limit, offer.getNewCount(), offer.getCount()), 18.0f), -row->width() / 2,
           row->height() / 2 - 16)
      ->setAnchor(0, 0.5f);
  showCosts(*row, offer);
  row->add(make<ImageView>("model_deng.png"), 54, 0);
  showPackage(*row, offer);
  auto* button = row->add(make<Button>(), row->width() / 2 - 53, 0);
  button->setName(formatted("exchange %d", offer.getId()));
  // The button carries the offer itself and not its index, which would point to another one once
  // offers_ is replaced.
  button->setUserObject(offers_[index]);
  button->onTap(this, &ActivityExchangeLayer::duihuanBtnCallback);
  showClaimButton(*button, ClaimNumbers().stateOf(offer.getAwardStatus()), false, kExchangeButtons);
}

void ActivityExchangeLayer::showPackage(Widget& row, ActivityExchangeVo& offer) {
  const int type = offer.getPackageType();
  const GoodsRow look{.origin = "2"};
  if (type == goods::kPackage) {
    auto* frame = row.add(make<ImageView>("propertybkg000.png"), kPackageX, 0);
    // Only a package gets this frame, scaled to the width of the icon that comes on top of it.
    scaleToWidth(*frame, look.width);
  }
  for (TapItem* icon : showGoods(*row.add(make<Node>(), kPackageX, 0), offeredGoods(offer), look)) {
    // A tap on a package opens the list of its contents; the icons of other goods keep their own
    // behaviour.
    if (type != goods::kPackage) continue;
    icon->setUserObject(Ref<Object>(&offer));
    icon->onTap(this, &ActivityExchangeLayer::showPackageInfo);
  }
  // Only goods of these types show how many the player has.
  if (type == goods::kItem || type == goods::kPlayerDebris || type == goods::kEquipmentDebris)
    row.add(make<TextView>(texts::activity("commonnum", owned_[offer.getId()]), 16.0f, colors::green), kPackageX,
            16 - row.height() / 2);
}

void ActivityExchangeLayer::showPackageInfo(Node* icon) {
  const auto& contents = as<ActivityExchangeVo>(icon->userObject())->propDic;
  if (!contents.empty()) PropertyPop::showProperty(texts::popup("libao"), contents, nullptr, true);
}

void ActivityExchangeLayer::duihuanBtnCallback(Widget* button) {
  const Ref<ActivityExchangeVo> offer(as<ActivityExchangeVo>(button->userObject()));
  // A single cost that falls short ends it here, before an offer is chosen or a pop opened.
  for (auto [index, cost] : offer->exchangePropDic)
    if (!hasEnough(cost)) return void(CommonTip::show(texts::activity("not_enought_pro")));
  chosen_ = offer;
  keepPop(ActivityComForGiftPop::show({this, &ActivityExchangeLayer::duhuanCb}, mostOf(*offer), offer->exchangePropDic,
                                      parent()));
}

void ActivityExchangeLayer::duhuanCb(int count) {
  // Without a chosen offer, with a count below 1 or when the request is not accepted, nothing
  // moves to sent_, and an awaited answer keeps its offer and count.
  if (!chosen_ || count < 1 ||
      !model_.ask(this, &ActivityExchangeLayer::onActivityDuihuanCb, &ActivityCommonModel::getActivityDuihuan,
                  activityId(), chosen_->getId(), count))
    return;
  sent_ = std::move(chosen_);
  sentCount_ = count;
}

// Adds new goods to the numbers that the offers show, since each offer shows how many of its goods the player has.
void ActivityExchangeLayer::countOwned(const GoodsList& goods, int times) {
  // Several offers can hold the same good, so all that match in type and id change. Costs come
  // with negative times: 2 pieces at -3 take 6 away.
  for (const Ref<GoodsVo>& one : goods)
    for (const Ref<ActivityExchangeVo>& offer : offers_)
      if (offer->getPackageType() == one->getGoodsType() && offer->getPackageId() == one->getGoodsId())
        owned_[offer->getId()] += 1LL * one->getGoodsNum() * times;
}

void ActivityExchangeLayer::onActivityDuihuanCb(ActivityCommonModel& model) {
  // A package counts as its contents; an offer without contents counts as the good itself.
  const GoodsList gained = sent_->propDic.empty() ? offeredGoods(*sent_) : GoodsList(sent_->propDic);
  spendGoods(sent_->exchangePropDic, sentCount_);
  gainGoods(gained, sentCount_);
  countOwned(sent_->exchangePropDic, -sentCount_);
  countOwned(gained, sentCount_);
  if (sent_->getPackageId() == kSkinPackage)
    skin_.ask(this, &ActivityExchangeLayer::updateSkin, &SettingModel::getSkinSelect, kPackageSkin);
  // Must precede takeOffers, which shows the diamonds from the player's data.
  storeDiamonds(model.diamondsLeft);
  // An answer without offers would empty the list, so the whole info is asked for again instead.
  model.exchangeDic.empty() ? requestInfo() : takeOffers(model);
  CommonTip::show(texts::activity("commonexchangesuccess"));
}

void ActivityExchangeLayer::updateSkin(SettingModel& model) {
  // The player's data changes only if the answer confirms this very skin.
  if (model.getNewSkinType() == kPackageSkin) user().setNewSkinType(kPackageSkin);
}

void ActivityExchangeLayer::shuaxinBtnCallback() {
  // A price of zero or less asks the question for a free refresh. Otherwise the exchange status
  // from the last answer picks the wording.
  const char* question = refreshPrice_ <= 0    ? "activity_free_refesh"
                         : exchangeStatus_ > 0 ? "activity_refesh_exchange"
                                               : "activity_refesh_cost";
  CsCommonPop::show("", texts::activity(question, refreshPrice_), {this, &ActivityExchangeLayer::requestRefeshList});
}

void ActivityExchangeLayer::requestRefeshList() {
  if (!affords(refreshPrice_)) return;
  // The answer goes to takeNewOffers, since new offers need their own counts and the next price.
  model_.ask(this, &ActivityExchangeLayer::takeNewOffers, &ActivityCommonModel::getActivityRefeshList, activityId());
}
