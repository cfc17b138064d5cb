#include "Scenes/Grounds/Advertise/AdvertiseHandPPYXLayer.h"

#include "Data/Names/Currency.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/Advertise/AdvertiseMatch.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// The page is refreshed when a countdown of 180 seconds falls below 0, one second after its end.
constexpr DealKind kMarketingDeal{
    .layout = "AdHandPPYX.json", .rule = 72, .info = &AdvertiseCenterModel::getPPYXInfo, .refreshSeconds = 181};

enum MarketingPage { kDealPage = 1, kDefencePage = 2, kFanEventPage = 3 };

void addPageText(Widget& on, const std::string& text) {
  auto* label = on.addNode(make<Label>(text, 22.0f, Size{500, 0}, Align::Center));
  label->setAnchor(0.5f, 0.5f);
}

}  // namespace

AdvertiseHandPPYXLayer::AdvertiseHandPPYXLayer(int brandId) : DealPage(kMarketingDeal, brandId) {}

bool AdvertiseHandPPYXLayer::init() {
  setUp();
  timeLeft_ = timeBar_->get<TextView>("lab_time");
  timeLeft_->setText("");
  pages_ = root_->get<PageView>("pageView");
  pages_->removeAll();  // the layout's own pages have labels with the names that are looked up below
  pages_->onTurn(this, &AdvertiseHandPPYXLayer::pageScrollCallback);
  for (int i = 1; i <= 7; ++i) labels_[i] = root_->get<TextView>(formatted("lab%d", i));
  for (TextView* label : labels_)
    if (label) label->setVisible(false);
  settle_ = root_->get<Button>("btn_tr");
  giveUp_ = root_->get<Button>("btn_fq");
  claim_ = root_->get<Button>("btn_lq");
  settle_->onTap(this, &AdvertiseHandPPYXLayer::settleOrChallenge);
  giveUp_->onTap(this, &AdvertiseHandPPYXLayer::giveUpOrView);
  claim_->onTap(this, &AdvertiseHandPPYXLayer::signOrClaim);
  for (Widget* button : {settle_, giveUp_, claim_}) offer(*button, false);
  dots_ = root_->addNode(make<CommonTabItem>(), 320, pages_->position().y - 10, 5);
  dots_->setVisible(false);
  const Vec price = settle_->position() + Vec{-22, -41};
  price_ = root_->addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), price.x, price.y, settle_->z());
  price_->setColor(kAdvertiseOrange);
  price_->setVisible(false);
  return true;
}

void AdvertiseHandPPYXLayer::show(Model& model) {
  deal_ = model.ppyxInfo;
  left_ = deal_->getEndTime();
  began_ = serverNow() - deal_->getPassTime();
  timeLeft_->setText(isEnded() ? "" : dayClock(left_));
  showPages();
  showBrand(*card_, *deal_);
  const bool known = deal_->getGainStatus() >= AdPPXYVo::kFree && deal_->getGainStatus() <= AdPPXYVo::kOthers;
  if (known) {
    showButtons();
    showGains();
  }
  schedule(&AdvertiseHandPPYXLayer::updateTime, 1);
}

// ---- the pages

void AdvertiseHandPPYXLayer::showPages() {
  const bool isOwn = deal_->getGainStatus() == AdPPXYVo::kOwn;
  const int count = !isOwn ? 1 : deal_->fanEventDic.empty() ? 2 : 3;
  const int shown = pages_->current();
  pages_->removeAll();
  // A copy of the last page comes before the first one, and a copy of the first page after the last, so that the player
  // can turn on without end.
  if (isOwn) pages_->addPage(makePage(count));
  for (int kind = kDealPage; kind <= count; ++kind) pages_->addPage(makePage(kind));
  if (isOwn) pages_->addPage(makePage(kDealPage));
  dots_->setVisible(isOwn);
  pages_->jumpToPage(isOwn ? std::clamp(shown, 1, count) : 0);
}

void AdvertiseHandPPYXLayer::pageScrollCallback() {
  if (const int page = turnedTo(*pages_)) dots_->refreshTab(pages_->count() - 2, page - 1);
}

Ref<Widget> AdvertiseHandPPYXLayer::makePage(int kind) {
  const Ref<Widget> page = loadLayout("AdPPYXItem.json");
  page->get("node_shouyi")->setVisible(kind == kDealPage);
  if (kind == kDealPage) fillDeal(*page);
  if (kind == kDefencePage) fillDefence(*page);
  if (kind == kFanEventPage) fillFanEvent(*page);
  return page;
}

void AdvertiseHandPPYXLayer::fillDeal(Widget& page) {
  page.get<ImageView>("itemBg")->load("ad_sign_bg1.png");
  page.get<ImageView>("img_title")->load("ad_title13.png");
  auto* holder = page.get<TextView>("lab_name");
  Widget* guard = page.get("lab_protect");
  const bool isHeld = !deal_->getTeamName().empty();
  holder->setText(isHeld ? oneLine(deal_->getTeamName()) : texts::advertise("ad_no_signer"));
  if (!isHeld) holder->setColor(colors::white);
  guard->setVisible(isHeld && deal_->getProtectStatus() == 1);
  guard->setX(holder->position().x + holder->width() + 2);
  AmountBehind().showReward(*page.get("lab1"), deal_->award.get());
  AmountBehind().show(*page.get("lab2"), Currency::Fans, texts::advertise("ad_fensi_speed", deal_->getGainFans()));
}

void AdvertiseHandPPYXLayer::fillDefence(Widget& page) {
  page.get<ImageView>("itemBg")->load("ad_sign_bg4.png");
  page.get<ImageView>("img_title")->load("ad_title14.png");
  Widget& board = *page.get("img_desBg");
  if (deal_->getMatchStatus() == 0) return addPageText(board, texts::advertise("ad_default_defensive"));
  constexpr Size kBox{500, 132};
  const auto story = RichStringParser::parseRichString3(deal_->getDefDesc(), kBox, true, false);
  const auto* wrapped = as<Box<float>>(story->userObject());
  const float line = measureText(deal_->getDefDesc(), 20).height;
  const int lines = wrapped && line > 0 ? static_cast<int>(wrapped->value / line) : 1;
  // The position is that of the box's middle, while the text begins at the box's top.
  board.addNode(story, 0, static_cast<float>(lines - 2) * line / 2 - 50 + kBox.height / 2);
}

void AdvertiseHandPPYXLayer::fillFanEvent(Widget& page) {
  const AdFensiVo* event = deal_->fanEventDic.at(0);
  if (!event) return;
  page.get<ImageView>("itemBg")->load(formatted("ad_fensi_%d.png", event->getType()));
  page.get<ImageView>("img_title")->load("ad_title15.png");
  addPageText(*page.get("img_desBg"), event->getDesc());
}

// ---- gains and buttons below the pages

void AdvertiseHandPPYXLayer::showButtons() {
  const int holder = deal_->getGainStatus();
  const bool isRunning = holder == AdPPXYVo::kOthers || (holder == AdPPXYVo::kOwn && !isEnded());
  const bool isOwn = holder == AdPPXYVo::kOwn;
  offer(*settle_, isRunning, isOwn ? "ad_btn_js" : "ad_btn_tz");
  if (isOwn && deal_->getProtectStatus() != 0) settle_->setEnabled(false);
  offer(*giveUp_, isRunning, isOwn ? "ad_btn_fq" : "ad_btn_ck");
  offer(*claim_, !isRunning, isOwn ? "ad_btn_lq" : "ad_btn_qy");
  showEnded(isOwn && isEnded());
}

void AdvertiseHandPPYXLayer::showGains() {
  const int holder = deal_->getGainStatus();
  const bool isSigned = holder != AdPPXYVo::kFree, isOwn = holder == AdPPXYVo::kOwn;
  for (int i = 1; i <= 6; ++i) labels_[i]->setVisible(isSigned);
  labels_[7]->setVisible(!isSigned);
  gained_.hide();
  reward_.hide();
  price_->setVisible(isOwn && deal_->getProtectDiamond() > 0 && deal_->getStatus() == 1);
  price_->setText(std::to_string(deal_->getProtectDiamond()));
  if (!isSigned) return;
  labels_[1]->setText(texts::advertise(isOwn ? "ad_curr_gain" : "ad_other_gain"));
  labels_[4]->setText("");
  labels_[5]->setText("");
  gained_.show(*labels_[1], Currency::Fans, std::to_string(deal_->getCurrentGainFans()));
  reward_.showReward(*labels_[6], deal_->award.get());
  labels_[3]->setText(dayClock(serverNow() - began_));
  if (isOwn && deal_->getStatus() == AdPPXYVo::kSettled) timeLeft_->setText("");
}

void AdvertiseHandPPYXLayer::updateTime() {
  if (left_ >= 0) {
    timeLeft_->setText(dayClock(left_));
  } else {
    unschedule(&AdvertiseHandPPYXLayer::updateTime);
    refreshEvery(0);
    if (deal_->getGainStatus() != AdPPXYVo::kOwn) return close();
    // If the last response already had no time left, the next one would be the same.
    if (deal_->getStatus() != AdPPXYVo::kSettled && !isEnded()) refresh();
  }
  if (deal_->getGainStatus() > AdPPXYVo::kFree && deal_->getStatus() != AdPPXYVo::kSettled)
    labels_[3]->setText(dayClock(serverNow() - began_));
}

// ---- the buttons

void AdvertiseHandPPYXLayer::settleOrChallenge() {
  if (deal_->getGainStatus() == AdPPXYVo::kOthers)
    startAdPPYXPvpMatch(this, brandId_, {this, &AdvertiseHandPPYXLayer::challenged});
  else if (affordsDiamonds(deal_->getProtectDiamond(), OutOfMoneyPop::Advertising))
    CsCommonPop::show("", texts::advertise("ad_jieusan_tip", deal_->getProtectDiamond()),
                      {this, &AdvertiseHandPPYXLayer::requestJieSuan, brandId_});
}

void AdvertiseHandPPYXLayer::giveUpOrView() {
  if (deal_->getGainStatus() == AdPPXYVo::kOthers)
    viewClub(deal_->getUid());
  else
    askToGiveUp(brandId_, left_);
}

void AdvertiseHandPPYXLayer::signOrClaim() {
  if (deal_->getGainStatus() == AdPPXYVo::kFree)
    sign();
  else if (isEnded())
    claim(brandId_);
}

void AdvertiseHandPPYXLayer::requestJieSuan(int brandId) {
  if (left_ > 0 && request_.send(this, &AdvertiseHandPPYXLayer::onJieSuanCb, &Model::getJieSuan, brandId))
    settledFor_ = deal_->getProtectDiamond();
}

void AdvertiseHandPPYXLayer::onJieSuanCb(Model& model) {
  if (model.getCode() == Model::kVipNeeded) return void(CsCommonPop::offerRecharge(texts::advertise("ad_vip_tip")));
  if (CommonTip::showFailure(model)) return;
  PropertyUtil::updatePropertyDecrease(goods::kItem, item::kDiamond, settledFor_);  // the response has no balance
  takeAwards(model);
}
