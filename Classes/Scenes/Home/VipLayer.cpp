/*
 * Fills one list with either the VIP levels or the diamond packages, chosen by two tabs. Every
 * change of page goes through jumpToTag, which marks the tab, empties rows_ and calls fillLevels
 * or fillPackages. The balance and the tips do not depend on the page: they are refreshed on
 * entering and by notices.
 */
#include "Scenes/Home/VipLayer.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/UserVip.h"
#include "Scenes/Common/CoinLabels.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Common/TipItem.h"
#include "Scenes/Home/BackfroundController.h"
#include "Util/LayoutHelp.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "engine/base/settings.h"

namespace {

// Over another screen, at a page; below 0 it is the main tab.
const Door door{"VipLayer", [](int page) {
                  // Any page from 0 up counts as opened over another screen, which later decides
                  // where leftItemCb leads.
                  auto layer = make<VipLayer>(page >= 0);
                  layer->jumpToTag(page == 1);
                  return Ref<Layer>(layer);
                }};

constexpr int kServiceVip = 8;
int vip() { return UserData::getInstance()->teamInfo.getVip(); }
std::string word(const char* key) { return StringHelp::get("store.xml", key); }

}  // namespace

bool VipLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop(), low = layout.getOffsetBottom();
  add(make<Sprite>("title_bg_1.png"), width() / 2, top + 6 + 45);
  const char* keys[] = {"viptq", "cz"};
  for (int i = 0; i < 2; ++i) {
    tabs_[i] = add(GmControl::createTitleButton(keys[i], 2, {this, &VipLayer::panelCallback}), Vec{}, 0, i);
    tabs_[i]->setPosition(width() * (i ? 0.75f : 0.25f), top - tabs_[i]->height() / 2);
  }
  tabTip_ = tabs_[0]->add(make<TipItem>(), Vec{tabs_[0]->width() - 13, tabs_[0]->height() - 13}, 1);
  service_ = add(GmControl::createImageButton("btn_text_zskf.png", {this, &VipLayer::kefuBtnCallback}),
                 Vec{width() - 80, low + 32}, 2);
  service_->setVisible(false);
  serviceTip_ = service_->add(make<TipItem>(), Vec{service_->width() - 13, service_->height() - 13}, 1);
  diamonds_ = add(make<LabelCoin>("", 20.0f, 1), Vec{10, low + 95}, 2);
  diamonds_->setColor(colors::yellow);
  rows_ = add(make<ListView>(), 0, low + 115);
  // Starting at low + 115 with 120 taken off the height, the list ends 5 below the tabs.
  rows_->setSize(width(), top - tabs_[0]->height() - low - 120);
  rows_->setMargin(6);
  add(BottomPanel::createWithType(this), Vec{width() / 2, low + 40}, -1);
  // The tabs, the service button and rows_ must exist by now, since jumpToTag uses them all.
  jumpToTag(0);
  return true;
}

void VipLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(5);
  observe("rechargenotify", &VipLayer::jumpByNotice);
  observe("diamandupdate", &VipLayer::showDiamonds);
  observe("tips", &VipLayer::refreshTip);
  // Notices only tell of later changes, so the balance and the tips are brought up to date once by
  // hand.
  showDiamonds();
  refreshTip();
}

// Opened over another screen, the layer is popped to uncover it. As a main tab it is not popped,
// and the bottom menu is sent 1 instead.
void VipLayer::leftItemCb(Object*) {
  if (enterType_)
    LayerController::getInstance()->popSubLayer();
  else
    notifications::post("bottommenu", make<Box<int>>(1));
}

void VipLayer::panelCallback(Control* tab) { jumpToTag(tab->tag()); }

void VipLayer::jumpByNotice(Object* code) {
  const auto* value = as<Box<int>>(code);
  // 27 opens the packages and 28 the levels. Other codes, or a notice without a number, change
  // nothing.
  if (value && (value->value == 27 || value->value == 28)) jumpToTag(value->value == 27);
}

void VipLayer::jumpToTag(int page) {
  if (page == page_) return;
  page_ = page;
  if (page != 0 && page != 1) return;
  for (int i = 0; i < 2; ++i) {
    tabs_[i]->setEnabled(i != page);
    tabs_[i]->setHighlighted(i == page);
  }
  // Both pages share this list, so the old rows must go before the new ones are added.
  rows_->removeAll();
  page ? fillPackages() : fillLevels();
  // The button belongs to the levels page, so it is decided again at each switch; a player at
  // level 8 does not get it, one at 9 does.
  service_->setVisible(page == 0 && vip() > kServiceVip);
}

void VipLayer::kefuBtnCallback() {
  serviceTip_->hide();
  // refreshTip shows the tip only at 1, so the stored 0 keeps it hidden from now on.
  settings::setInt("vipTipStatus", 0);
  settings::flush();
  openScreen("KefuPop");
}

void VipLayer::showDiamonds() {
  diamonds_->setText(word("zuanshinum") + std::to_string(UserData::getInstance()->teamInfo.getDiamond()));
}

void VipLayer::refreshTip() {
  tabTip_->setShown(TipUtil::getInstance()->getMallVipStatus() == 1);
  // A setting that was never stored reads as -1 and shows no tip.
  serviceTip_->setShown(settings::getInt("vipTipStatus", -1) == 1 && vip() > kServiceVip);
}

void VipLayer::fillLevels() {
  Dictionary<VipInfoVo> levels;
  UserVip::getInstance()->getVipInfoDic(levels);
  for (auto [key, level] : levels) {
    Widget* row =
        addRow("vip_crown.png", format("VIP %d", level.getLevel()), format(word("vipneed"), level.getDiamond()));
    // Levels are only listed here, so the row's button is hidden. For a player at VIP 3, levels
    // from 4 up show the lock, level 3 carries the "vipnow" text and lower ones an empty text.
    row->get("go")->setVisible(false);
    row->get("locked")->setVisible(level.getLevel() > vip());
    row->get<TextView>("level")->setText(level.getLevel() == vip() ? word("vipnow") : "");
  }
}

void VipLayer::fillPackages() {
  constexpr int kPrices[] = {6, 30, 68, 128, 328, 648};
  for (const int price : kPrices) {
    // Each unit of price gives ten diamonds: 6 is shown with 60, and 648 with 6480.
    Widget* row = addRow("recharge_gems.png", format(word("gems"), price * 10), format(word("price"), price));
    row->get("locked")->setVisible(false);
    auto* button = row->get<Button>("go");
    button->load("recharge_buy.png");
    button->onTap(this, &VipLayer::buy);
  }
}

// The button of each package ends here, with a message and no purchase.
void VipLayer::buy(Widget*) { CommonTip::show(word("nopay")); }
