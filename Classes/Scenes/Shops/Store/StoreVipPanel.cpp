/*
 * Shows the player's VIP level and progress above a set of pages, one for each level, and hands
 * out or sells the gifts on them. onEnter() requests the gift list; the answer fills gifts_, puts
 * goods and a button on pages that have none yet, and refreshes the labels and buttons. A purchase
 * is marked in gifts_ itself, so the buttons can be redrawn without another request. Pages, gifts_
 * and buttons_ share the VIP level as their index, and level 0 holds the free gift.
 */
#include "Scenes/Shops/Store/StoreVipPanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Data/Club/UserVip.h"
#include "Data/Names/Goods.h"
#include "Data/Records/MallGoodsVo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

namespace {

constexpr int kLeftArrow = 200, kRightArrow = 250, kVipPicture = 400;  // tags

}  // namespace

bool StoreVipPanel::init() {
  const float line = LayoutHelp::getInstance()->getMidLayoutTop() - 60;
  initLayout(line);
  initPageView(line);
  return true;
}

void StoreVipPanel::initLayout(float line) {
  add(make<Sprite>("vipimg_board.png"), 320, line - 101);
  level_ = add(make<BitmapLabel>("0", "level_font.fnt"), 83, line - 107);
  level_->setAnchor(0, 0.5f);
  next_ = add(make<Label>("", 20.0f, Color{255, 0, 0}), 320, line - 155);
  next_->setAnchor(0.5f, 0.5f);
  add(make<Sprite>("progress004_bg.png"), 325, line - 95);
  bar_ = add(make<LoadingBar>("progress004.png"), 325, line - 95);
  bar_->setPercent(0);
  bar_->setName("vip bar");
  numbers_ = add(make<BitmapLabel>("0/0", "progress_font.fnt"), 325, line - 128);
  numbers_->setAnchor(0.5f, 0.5f);
  numbers_->setColor({255, 246, 0});
  numbers_->setName("vip numbers");
}

void StoreVipPanel::initPageView(float line) {
  constexpr Size kPage{640, 533};
  pages_ = add(make<PageView>(), 0, line - 721);
  pages_->setSize(kPage);
  const int highest = UserVip::getInstance()->getMaxVip();
  // Runs up to and including the highest level, because level 0 has a page too: a maximum of 12
  // makes 13 pages.
  for (int level = 0; level <= highest; ++level) {
    const auto page = make<Panel>(kPage.width, kPage.height);
    // The tag lets fillPage() find this picture again once the gifts have arrived.
    page->add(make<ImageView>(formatted("vipimg%d.png", level)), kPage.middle(), 0, kVipPicture);
    pages_->addPage(page);
  }
  for (const int tag : {kLeftArrow, kRightArrow}) {
    // The arrows are children of the panel and not of the page view, so they stay in place while
    // the pages move.
    const Vec place = pages_->position() + kPage.middle() + Vec{tag == kLeftArrow ? -261.0f : 261.0f, 45};
    auto* arrow = add(make<ImageView>("vip_touch_bkg.png"), place, 1, tag);
    arrow->setName(tag == kLeftArrow ? "vip left" : "vip right");
    arrow->onTap(this, &StoreVipPanel::turn);
  }
}

// Changes nothing when the player returns from the description of a gift, which opens above this screen.
void StoreVipPanel::onEnter() {
  ScreenPage::onEnter();
  observe("teaminfo", &StoreVipPanel::followPayment);
  // The flag alone is not enough: without loaded gifts the panel would stay empty, so it then
  // requests them as on a first visit. The flag is cleared in both cases, so that it counts for
  // one entry only.
  const bool backFromInfo = user().getEntryInfo() && !gifts_.empty();
  user().setEntryInfo(false);
  if (backFromInfo) return;
  requestGifts();
  // With gifts from an earlier visit this turns to the right page at once. On a first visit it
  // does nothing, and onVipGiftListCb() turns the page later.
  resetPageView();
}

void StoreVipPanel::requestGifts() {
  if (model_.ask(this, &StoreVipPanel::onVipGiftListCb, &NewVipModel::vipGiftInfo))
    paid_ = user().teamInfo.getVipDiamond();
}

// The store may report a payment to the server long after its window has closed.
void StoreVipPanel::followPayment() {
  if (user().teamInfo.getVipDiamond() != paid_) requestGifts();
}

void StoreVipPanel::onVipGiftListCb(NewVipModel& model) {
  gifts_ = model.vipDic;
  // Each level is filled once, since filling it again would put a second button and second icons
  // on the same picture. Later answers only change the state of the buttons.
  for (auto [level, gifts] : gifts_)
    if (!buttons_.contains(gifts.getVipLevel())) fillPage(gifts);
  updatePageBtns();
  updateView();
  resetPageView();
}

void StoreVipPanel::updateView() {
  UserVip& levels = *UserVip::getInstance();
  const int vip = user().teamInfo.getVip(), paid = user().teamInfo.getVipDiamond(),
            begin = levels.getMinDiamondWithLevel(vip), next = levels.getMaxDiamondWithLevel(vip),
            shown = std::max(paid - begin, 0);
  // The last level has no range to fill. As gifts_ counts level 0, 13 entries end at level 12. The
  // second test also keeps the division below from a divisor of zero or less.
  const bool highest = vip >= gifts_.count() - 1 || next <= begin;
  level_->setText(std::to_string(vip));
  next_->setText(highest ? texts::store("vipmax") : texts::store("nextvip", next - paid, vip + 1));
  // With begin 100, next 300 and paid 150, the label reads "50/200", the bar stands at 25 percent,
  // and 150 are still missing. On the highest level the label would be "50/M" with a full bar.
  numbers_->setText(highest ? formatted("%d/M", shown) : formatted("%d/%d", shown, next - begin));
  bar_->setPercent(highest ? 100 : 100 * static_cast<float>(shown) / static_cast<float>(next - begin));
}

void StoreVipPanel::fillPage(const VipListVo& gifts) {
  const int level = gifts.getVipLevel();
  Widget* page = pages_->page(level);
  // The list may name a level that has no page. Returning here also keeps it out of buttons_.
  if (!page) return;
  Widget& picture = *page->get(kVipPicture);
  // The level is also the button's tag, from which vipBuyBtnTouchCallback() learns what to buy.
  auto* buy = buttons_[level] = picture.add(make<Button>(), Vec{205, -185}, 0, level);
  buy->setName(formatted("vip gift %d", level));
  buy->onTap(this, &StoreVipPanel::vipBuyBtnTouchCallback);
  if (level == 0) {
    buy->load("vip_giftlingqu_1t.png", "vip_giftlingqu_2t.png", "vip_giftlingqu_3t.png");
    // Made together with the button of level 0, so updatePageBtns() can rely on freeTip_ whenever
    // buttons_ holds that level.
    freeTip_ = buy->addNode(make<TipItem>(), buy->width() / 2 - 8, buy->height() / 2 - 8);
  }
  for (auto [place, goods] : gifts.propDic) {
    const Ref<TapItem> icon = goodsIcon(goods, {.counts = true, .tells = true});
    if (!icon) continue;
    icon->setScale(0.6f);
    if (goods.getGoodsType() == goods::kChoice) icon->onTap(this, &StoreVipPanel::choosePackageCallback);
    // Three icons make a row: place 4 is in column 1 of row 1, so x is 70 - 230 = -160 and y is
    // -65 - 155 = -220.
    picture.addNode(icon, static_cast<float>(place % 3 * 70 - 230), static_cast<float>(-(place / 3) * 65 - 155));
  }
}

void StoreVipPanel::choosePackageCallback(Node* icon) {
  if (const auto* package = as<GoodsExVo>(icon->userObject())) PackagePreviewPop::show(package->propList);
}

void StoreVipPanel::updatePageBtns() {
  for (const auto& [level, buy] : buttons_) {
    const VipListVo* gifts = gifts_.at(level);
    // Gifts are open while they are listed with status 0. The button also needs the player to have
    // reached the level; its third picture tells a level he has reached from one he has not.
    const bool open = gifts && gifts->getBuyStatus() == 0, reached = user().teamInfo.getVip() >= level;
    if (level == 0)
      freeTip_->setShown(open);
    else
      buy->load("vip_giftbuy_1t.png", "vip_giftbuy_2t.png", reached ? "vip_giftbuy_4t.png" : "vip_giftbuy_3t.png");
    buy->setEnabled(open && reached);
  }
}

void StoreVipPanel::resetPageView() {
  const VipListVo* free = gifts_.at(0);
  if (!free) return;
  // Keeps the target within the gifts and the pages: at level 12, with 13 of each, min(13, 12, 12)
  // stays on page 12.
  const int next = std::min({user().teamInfo.getVip() + 1, gifts_.count() - 1, pages_->count() - 1});
  pages_->scrollToPage(free->getBuyStatus() == 0 ? 0 : next);
}

void StoreVipPanel::turn(Widget* arrow) { heading_.turn(*pages_, arrow->tag() == kRightArrow ? 1 : -1); }

void StoreVipPanel::vipBuyBtnTouchCallback(Widget* button) {
  const VipListVo* gifts = gifts_.at(button->tag());
  // The level is only remembered if the request was accepted, so a refused tap cannot change
  // bought_ while another purchase waits for its answer.
  if (gifts && model_.send(this, &StoreVipPanel::onBuyVipGiftCb, &NewVipModel::buyVipGift, gifts->getId()))
    bought_ = button->tag();
}

void StoreVipPanel::onBuyVipGiftCb(NewVipModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::VipScreen)) return;
  VipListVo& gifts = gifts_.need(bought_);
  gifts.setBuyStatus(1);
  // The goods are booked from the list loaded earlier, not read from the answer to the purchase.
  for (auto [place, goods] : gifts.propDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  PropertyPop::show(gifts.propDic);
  if (bought_ == 0) TipUtil::getInstance()->setMallVipStatus(0);
  updatePageBtns();
}
