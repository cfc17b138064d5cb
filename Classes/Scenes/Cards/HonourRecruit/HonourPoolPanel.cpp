/*
 * Runs the page of one recruiting pool, with all differences between the pools held in an
 * HonourPool. Each entry asks for the main info, and its answer replaces state_ and refreshes
 * counts, prices, lucky bar and awards. A draw goes from onOffer() or recruitAgain() through the
 * checks in askFor() to recruit(), and onRecruitCb() books the goods, shows the cards and asks for
 * the info again. Until that answer arrives isStateCurrent_ is false, and a tap fetches the info
 * instead of drawing.
 */
#include "Scenes/Cards/HonourRecruit/HonourPoolPanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Scenes/Cards/HonourRecruit/JackpotPops.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Scenes/Shops/Recruit/RecruitBar.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Scenes/Shops/Recruit/RecruitTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kPriceBelow = 45;  // distance from the button's middle

constexpr HonourPool::Holding kOrdinaryHoldings[] = {{&HorRecruitMainVo::mDiamondNum, "cost_diamond.png", 1}};
constexpr HonourPool::Holding kLimitedHoldings[] = {{&HorRecruitMainVo::mLegendNum, "luckyTree_chuanqi.png", 0.7f},
                                                    {&HorRecruitMainVo::mCouponNum, "1135.png", 0.3f}};

}  // namespace

// Without tickets hasTicketsFor() is false for both offers, and with Currency::None no money label
// is made. showPrices() therefore leaves this pool alone, and the ticket label keeps showing the
// number of cards.
const HonourPool kOrdinaryPool{.type = HorPlayerRecruitModel::Ordinary,
                               .title = "hp_re_title1.png",
                               .icon = "hp_re_icon1.png",
                               .holdings = kOrdinaryHoldings,
                               .money = &HorRecruitMainVo::mDiamondNum,
                               .moneyIcon = Currency::None,
                               .ticketIcon = Currency::HonourRecruitTicket,
                               .tickets = nullptr,
                               .shortage = "hp_qianyuetip3",
                               .asks = {"OrdinaryRecruitOne", "OrdinaryRecruitTen"}};
// The keys in asks stay null here, so an ordinary draw starts without a question.
const HonourPool kLimitedPool{.type = HorPlayerRecruitModel::Limited,
                              .title = "hp_re_title2.png",
                              .icon = "hp_re_icon2.png",
                              .holdings = kLimitedHoldings,
                              .money = &HorRecruitMainVo::mLegendNum,
                              .moneyIcon = Currency::LegendSoul,
                              .ticketIcon = Currency::RecruitCoupon,
                              .tickets = &HorRecruitMainVo::mCouponNum,
                              .shortage = "hp_qianyuetip4"};

bool HonourPoolPanel::init() {
  constexpr float kBottomBar = 50;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float upper = layout.getMidLayoutTop() - 65, lower = layout.getMidLayoutBottom();
  root_ = addLayout("HorRecruit.json", {width() / 2, upper}, {0.5f, 1});
  // In a short window the prices below the buttons would cover the bottom bar, so the layout shrinks.
  const float lowest = std::min(root_->shownBox().y, root_->get(offers_[0].button)->position().y - kPriceBelow);
  // The layout hangs from its top edge, so depth is what it takes up downwards. With upper 900 and
  // lower 100 the room is 750; a depth of 800 gives the scale 0.9375.
  const float depth = root_->height() - lowest, room = upper - lower - kBottomBar;
  if (depth > room) root_->setScale(room / depth);
  root_->get<ImageView>("title")->load(pool_.title);
  root_->get<ImageView>("icon")->load(pool_.icon);
  root_->get("desireBtn")->onTap(this, &HonourPoolPanel::desireBtnCallback);
  root_->get("yulanBtn")->onTap(this, &HonourPoolPanel::yulanBtnCallback);
  bar_ = root_->addNode(make<RecruitBar>("progress004_bg.png", "progress004.png", "progress004_anim.png"), 310, 907);
  returnAwards_ = root_->addNode(make<Node>(), 0, 190);
  for (Offer& offer : offers_) addOffer(offer);
  // Runs before the first answer, on the default state_, because the ticket and money labels of an
  // offer lie on the same spot and one of them must be hidden.
  showPrices();
  addBottomBar(lower + kBottomBar / 2);
  return true;
}

void HonourPoolPanel::addOffer(Offer& offer) {
  Widget* button = root_->get(offer.button);
  button->onTap(this, &HonourPoolPanel::onOffer);
  // Every label starts with the number of cards, which is right for tickets; showPrices()
  // overwrites it on the money label.
  const auto addPrice = [&](Currency currency, const char* name) {
    auto* label = root_->add(make<LabelCoin>(std::to_string(offer.cards), 22.0f, currency),
                             button->position() - Vec{0, kPriceBelow});
    label->setColor(colors::white);
    label->setAnchor(0.5f, 0);
    label->setName(formatted("%s %s", offer.button, name));
    return label;
  };
  offer.ticketLabel = addPrice(pool_.ticketIcon, "tickets");
  if (pool_.moneyIcon != Currency::None) offer.moneyLabel = addPrice(pool_.moneyIcon, "price");
}

void HonourPoolPanel::addBottomBar(float y) {
  // Each holding takes 130: the icons stand at 35 and 165, and their counts end at 135 and 265.
  float left = 35;
  for (const HonourPool::Holding& holding : pool_.holdings) {
    holdings_.push_back(addCount("hp_re_numBox2.png", {left + 55, y}, left + 100));
    add(make<Sprite>(holding.icon), left, y)->setScale(holding.scale);
    left += 130;
  }
  add(make<TextView>(texts::card("hp_sycs"), 20.0f), 495, y);
  drawsLeft_ = addCount("hp_re_numBox1.png", {595, y}, 623);
  drawsLeft_->setName("draws left");
}

TextView* HonourPoolPanel::addCount(const char* box, Vec middle, float end) {
  add(make<Sprite>(box), middle);
  auto* count = add(make<TextView>("0", 20.0f, Color{0, 255, 0}), end, middle.y);
  // Anchored at the right end, so longer numbers grow to the left and stay clear of what follows.
  count->setAnchor(1, 0.5f);
  return count;
}

void HonourPoolPanel::onEnter() {
  ScreenPage::onEnter();
  getMainInfo();
}

void HonourPoolPanel::getMainInfo() {
  request_.ask(this, &HonourPoolPanel::onGetMainInfoCb, &Model::getMainInfo, pool_.type);
}

void HonourPoolPanel::onGetMainInfoCb(Model& model) {
  isStateCurrent_ = true;
  state_ = model.mainInfo;
  if (state_->getDesireTip() == 0 && isOnStage()) NewbieHelperPop::show(texts::card("hp_desire_tip"));
  // holdings_ was filled in the order of pool_.holdings, so one index serves both.
  for (size_t i = 0; i < holdings_.size(); ++i) holdings_[i]->setText((*state_).*pool_.holdings[i].amount);
  drawsLeft_->setText(state_->getSurplus());
  showLuckyBar();
  showPrices();
  showReturnAwards();
}

void HonourPoolPanel::showPrices() {
  for (const Offer& offer : offers_) {
    if (!offer.moneyLabel) continue;
    offer.moneyLabel->setText(std::to_string((*state_).*offer.price));
    // With 4 tickets the single draw shows its ticket label, and the draw of ten shows its price.
    offer.moneyLabel->setVisible(!hasTicketsFor(offer));
    offer.ticketLabel->setVisible(hasTicketsFor(offer));
  }
}

void HonourPoolPanel::showLuckyBar() {
  const int value = state_->getCurProgress(), most = state_->getMaxProgress();
  bar_->show(value, most);
  root_->get<TextView>("jinduLa")->setText(formatted("%d/%d", value, most));
  for (TapItem* icon : showGoods(*root_, state_->luckyAward, {.first = {575, 915}})) {
    icon->setName("lucky prize");
    // Below the maximum the prize neither swings nor can be claimed. The four turns add up to 0,
    // so the endless swing does not drift.
    if (value < most) continue;
    icon->run(act::forEver(act::sequence(
        {act::rotateBy(0.2f, 10), act::rotateBy(0.2f, -10), act::rotateBy(0.2f, -10), act::rotateBy(0.2f, 10)})));
    // For these two kinds a tap claims the prize; icons of other kinds do not get this handler.
    const int type = state_->luckyAward->getGoodsType();
    if (type == goods::kItem || type == goods::kCardPackage) icon->onTap(this, &HonourPoolPanel::getTimesPrize);
  }
}

void HonourPoolPanel::showReturnAwards() {
  constexpr GoodsRow kRow{.first = {320, 80}, .step = 150, .centred = true, .counts = false};
  // Called again after each answer, so the old awards have to go first.
  returnAwards_->removeAll();
  const GoodsList awards = state_->returnAward;
  for (size_t i = 0; i < awards.size(); ++i) {
    Node* place = returnAwards_->add(make<Node>(), kRow.place(i, awards.size()));
    showGoods(*place, awards[i], {.counts = false});
    place->add(make<TextView>(std::to_string(awards[i]->getGoodsNum()), 20.0f), 0, -50);
  }
}

void HonourPoolPanel::getTimesPrize() {
  request_.ask(this, &HonourPoolPanel::onGetTimesPrizeCb, &Model::getTimesPrize);
}

void HonourPoolPanel::onGetTimesPrizeCb(Model& model) {
  // Only the lucky bar's part is taken from this answer; getMainInfo() at the end brings the rest
  // up to date.
  state_->setCurProgress(model.mainInfo->getCurProgress());
  state_->setMaxProgress(model.mainInfo->getMaxProgress());
  state_->luckyAward = model.mainInfo->luckyAward;
  showLuckyBar();
  gainGoods(model.goodsDic);
  PropertyPop::show(model.goodsDic);
  getMainInfo();
}

bool HonourPoolPanel::hasTicketsFor(const Offer& offer) const {
  // Tickets pay for a whole draw or not at all: 7 tickets do not cover a draw of ten, which then
  // costs its full price in money.
  return pool_.tickets && (*state_).*pool_.tickets >= offer.cards;
}

// The result of the search is used unchecked, so the names of the buttons in the layout must equal
// those in offers_.
void HonourPoolPanel::onOffer(Widget* button) { askFor(*std::ranges::find(offers_, button->name(), &Offer::button)); }

// Reached from the show that onRecruitCb() opens, so a draw has already set requestedOffer_.
void HonourPoolPanel::recruitAgain() { askFor(*requestedOffer_, true); }

void HonourPoolPanel::askFor(const Offer& offer, bool again) {
  // This tap is spent on fetching the info; the checks below would otherwise use outdated counts.
  if (!isStateCurrent_) return getMainInfo();
  if (state_->getSurplus() < offer.cards) return void(CommonTip::show(texts::card("hp_zm_tip")));
  if (!hasTicketsFor(offer) && (*state_).*pool_.money < (*state_).*offer.price) {
    if (auto* pop = CsCommonPop::show(
            "", texts::card(pool_.shortage), +[] { openScreen("VipLayer", 1); }))
      pop->setDescLabelOffset({0, 30});
    return;
  }
  // Must be set before the branches below, because recruit() takes no argument and may run later
  // from a pop.
  requestedOffer_ = &offer;
  // Turns the kind of draw into an index from 0; asks has two entries, so Ten has to follow One
  // directly.
  const char* key = pool_.asks[offer.draw - Model::One];
  if (key && TipUtil::getInstance()->getStatus(key))
    Pop::show<RecruitConfirmPop>(drawQuestion(texts::card, offer.draw), key, Call<>(this, &HonourPoolPanel::recruit));
  else if (again && tookTickets_ && !hasTicketsFor(offer))
    // The button "again" shows no price, so ask before money is spent instead of tickets.
    CsCommonPop::show("", formatted("招募券不足，花费 %d 传奇点再招 %d 次？", (*state_).*offer.price, offer.cards),
                      {this, &HonourPoolPanel::recruit});
  else
    recruit();
}

void HonourPoolPanel::recruit() {
  // Noted before the request, while state_ still holds the tickets from before the draw.
  tookTickets_ = hasTicketsFor(*requestedOffer_);
  request_.ask(this, &HonourPoolPanel::onRecruitCb, &Model::recruitCard, pool_.type, requestedOffer_->draw);
}

void HonourPoolPanel::onRecruitCb(Model& model) {
  gainGoods(model.goodsDic);
  RecruitShow::Cards cards;
  for (auto [place, result] : model.playerArray) {
    // drawn() can give null, and such a result adds no card to the show. The check for collectable
    // players below is separate and looks at each result that is a player.
    if (const Ref<PlayerInstanceVo> player = jackpot::drawn(result)) cards.push_back(gained::card(*player));
    if (!jackpot::isPlayer(result)) continue;
    if (const int collectable = user().checkPlayerActive(result.getPlayerId(), 0, 1); collectable > 0)
      TipUtil::getInstance()->setPlayerAchieveTip(collectable);
  }
  RecruitShow::show2(parent(), cards, {this, &HonourPoolPanel::recruitAgain}, model.goodsDic);
  isStateCurrent_ = false;  // the draw may have used the last tickets
  getMainInfo();
}

void HonourPoolPanel::desireBtnCallback() { Pop::overScreen(parent(), make<DesirePop>(jackpot_)); }

void HonourPoolPanel::yulanBtnCallback() { Pop::overScreen(parent(), make<YulanPop>(jackpot_, pool_.type)); }
