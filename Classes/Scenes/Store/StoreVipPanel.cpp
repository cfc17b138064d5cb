/*
 * Shows the player's VIP level and a page of goods for each level, with a button to get them.
 * Entering requests the list, and the answer fills gifts_, builds the pages if there are none and
 * refreshes buttons and head. A button carries its level as tag, which is also the key in gifts_;
 * bought_ keeps it until the purchase is answered. That answer books diamonds and goods, marks the
 * gift as bought and notifies other screens.
 */
#include "Scenes/Store/StoreVipPanel.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Data/Club/UserVip.h"
#include "Scenes/Common/Goods/GoodsPicture.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kLeft = 200, kRight = 250;  // the arrows' tags
TeamInfoVo& team() { return UserData::getInstance()->teamInfo; }
std::string vipText(const char* key) { return StringHelp::get("store.xml", key); }

}  // namespace

bool StoreVipPanel::init() {
  constexpr float kDiamonds = 35;
  const float low = bottom() + kDiamonds;
  head_ = addLayout("vipHead.json", {0, top()}, {0, 1});
  pages_ = add(make<PageView>(), 0, low);
  pages_->setSize(width(), top() - head_->height() - low);
  for (const int tag : {kLeft, kRight}) {
    auto* arrow = add(make<Button>("ad_arrow1.png", "ad_arrow2.png"),
                      Vec{tag == kLeft ? 34 : width() - 34, low + pages_->height() / 2}, 1, tag);
    if (tag == kLeft) arrow->setScale(-1, 1);
    arrow->setName(tag == kLeft ? "vip left" : "vip right");
    arrow->onTap(this, &StoreVipPanel::turn);
  }
  updateView();
  return true;
}

// After the sheet of a gift, which opens over this screen, everything stands as it did.
void StoreVipPanel::onEnter() {
  ScreenPage::onEnter();
  UserData& user = *UserData::getInstance();
  // With the flag set and pages built, there is neither a new request nor a jump to another page.
  // The flag is cleared in both cases, so it serves for one return only.
  if (user.getEntryInfo() && pages_->count() > 0) return user.setEntryInfo(false);
  user.setEntryInfo(false);
  model_.send(this, &StoreVipPanel::onVipGiftListCb, &NewVipModel::vipGiftInfo);
  resetPageView();
}

void StoreVipPanel::onVipGiftListCb(NewVipModel& model) {
  if (CommonTip::showFailure(model)) return;
  gifts_ = model.vipDic;
  // A later answer finds the pages in place and only refreshes their buttons.
  if (pages_->count() == 0)
    for (auto [level, gifts] : gifts_) addPage(gifts);
  updatePageBtns();
  updateView();
  resetPageView();
}

void StoreVipPanel::updateView() {
  UserVip& levels = *UserVip::getInstance();
  // If a level runs from 300 to 800 diamonds and 450 are paid, shown is 150: the head reads
  // "150/500", the bar stands at 30 and 350 are left to the next level.
  const int vip = team().getVip(), paid = team().getVipDiamond(), begin = levels.getMinDiamondWithLevel(vip),
            next = levels.getMaxDiamondWithLevel(vip), shown = std::max(paid - begin, 0);
  // An empty range means that no level follows; the bar is then simply full, which avoids a
  // division by zero.
  const bool highest = next <= begin;
  head_->get<TextView>("level")->setText(format("VIP %d", vip));
  head_->get<TextView>("next")->setText(highest ? vipText("vipmax") : format(vipText("nextvip"), next - paid, vip + 1));
  head_->get<TextView>("numbers")->setText(highest ? format("%d/M", shown) : format("%d/%d", shown, next - begin));
  head_->get<LoadingBar>("bar")->setPercent(
      highest ? 100 : 100 * static_cast<float>(shown) / static_cast<float>(next - begin));
}

// High windows give the gifts and the picture above them more room.
void StoreVipPanel::addPage(const VipListVo& gifts) {
  constexpr float kHeight = 560;
  auto page = make<Panel>(pages_->width(), pages_->height());
  Widget* board = page->add(loadLayout("vipPage.json"), page->size().middle());
  board->setScale(std::min(1.0f, page->height() / kHeight));
  // A page 760 high has 200 to spare: the picture grows to 1.5 and rises by 50, the back gets 200
  // higher, the title moves up by 100 and the button down by 100. Below 560 spare is 0 and the
  // whole board shrinks instead.
  const float spare = std::clamp(page->height() - kHeight, 0.0f, 360.0f);
  board->get("picture")->setScale(1 + spare / 400);
  board->get("picture")->setY(board->get("picture")->position().y + spare / 4);
  board->get("back")->setSize(board->get("back")->width(), board->get("back")->height() + spare);
  board->get("title")->setY(board->get("title")->position().y + spare / 2);
  board->get("buy")->setY(board->get("buy")->position().y - spare / 2);
  const int level = gifts.getVipLevel();
  board->get<TextView>("title")->setText(format(vipText(level ? "vipgift" : "vipfree"), level));
  addGoods(*board, gifts, spare);
  auto* buy = board->get<Button>("buy");
  buy->setTag(level);
  // updatePageBtns finds the button by this name, so both formats must agree.
  buy->setName(format("vip gift %d", level));
  buy->onTap(this, &StoreVipPanel::vipBuyBtnTouchCallback);
  if (level == 0) freeTip_ = buy->add(make<TipItem>(), Vec{buy->width() / 2 - 8, buy->height() / 2 - 8}, 1);
  pages_->addPage(page);
}

// In rows of three round a point below the board's middle.
void StoreVipPanel::addGoods(Widget& board, const VipListVo& gifts, float spare) {
  // Rounded up, so 4 goods need 2 rows.
  const int count = gifts.propDic.count(), rows = (count + 2) / 3;
  const float size = 84 + spare / 10, step = size * 1.32f;
  for (auto [place, goods] : gifts.propDic) {
    // The last row may be shorter and is centred by its own length: of 4 goods, place 3 is alone
    // in row 1, so across is 1 and its x is 0.
    const int row = static_cast<int>(place) / 3, across = std::min(3, count - 3 * row);
    board.addNode(goodsPicture(goods, size, touchPriority() - 1),
                  (static_cast<float>(place % 3) - static_cast<float>(across - 1) / 2) * step,
                  -85 - spare / 8 + (static_cast<float>(rows - 1) / 2 - static_cast<float>(row)) * step * 0.88f);
  }
}

void StoreVipPanel::updatePageBtns() {
  for (auto [level, gifts] : gifts_) {
    auto* buy = pages_->find<Button>(format("vip gift %d", gifts.getVipLevel()));
    if (!buy) continue;
    const bool bought = gifts.getBuyStatus() == 1, reached = team().getVip() >= gifts.getVipLevel();
    const char* kind = level == 0 ? "vip_giftlingqu_%dt.png" : "vip_giftbuy_%dt.png";
    // The third picture is for the disabled button. For a paid level it tells the two reasons
    // apart: number 3 if the level is not reached, number 4 if the gift is bought.
    buy->load(format(kind, 1), format(kind, 2), format(kind, level == 0 || !reached ? 3 : 4));
    buy->setEnabled(!bought && reached);
    if (level == 0 && freeTip_) freeTip_->setShown(!bought);
  }
}

void StoreVipPanel::resetPageView() {
  const VipListVo* first = gifts_.at(0);
  // An untaken gift of level 0 comes first. Otherwise the page after the player's level opens,
  // page 3 for VIP 2, or the last page if there is none.
  if (first) pages_->jumpToPage(first->getBuyStatus() == 0 ? 0 : std::min(team().getVip() + 1, pages_->count() - 1));
}

void StoreVipPanel::turn(Widget* arrow) {
  const int next = pages_->current() + (arrow->tag() == kRight ? 1 : -1);
  // The inner max keeps the upper limit at 0 while there are no pages, since clamp needs limits in
  // order.
  pages_->scrollToPage(std::clamp(next, 0, std::max(0, pages_->count() - 1)));
}

void StoreVipPanel::vipBuyBtnTouchCallback(Widget* button) {
  const VipListVo* gifts = gifts_.at(button->tag());
  // bought_ changes only if send accepts the request, so a refused tap does not redirect an answer
  // still on its way.
  if (gifts && model_.send(this, &StoreVipPanel::onBuyVipGiftCb, &NewVipModel::buyVipGift, gifts->getId()))
    bought_ = button->tag();
}

void StoreVipPanel::onBuyVipGiftCb(NewVipModel& model) {
  if (OutOfMoneyPop::showFailure(model, 9)) return;
  team().setDiamond(model.getDiamond());
  // The level comes from bought_, not from the answer, and its entry must still be in gifts_.
  VipListVo& gifts = gifts_.need(bought_);
  gifts.setBuyStatus(1);
  for (auto [place, goods] : gifts.propDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  PropertyPop::show(gifts.propDic);
  if (bought_ == 0) {
    // Level 0 has its own reminder elsewhere, which is switched off before "tips" is posted.
    TipUtil::getInstance()->setMallVipStatus(0);
    notifications::post("tips");
  }
  notifications::post("diamandupdate");
  updatePageBtns();
}
