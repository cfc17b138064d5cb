/*
 * Switches one screen between two panels, the VIP privileges on page 0 and the diamond packages on
 * page 1. Tabs, notices and the door all go through jumpToTag, which takes one panel off, puts the
 * other on and ends in refreshTip. The panels are held by Refs, so they outlive being removed from
 * the layer and are reused on the next switch.
 */
#include "Scenes/Home/Vip/VipLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Shops/Store/StoreRechargePanel.h"
#include "Scenes/Shops/Store/StoreVipPanel.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"

namespace {

// Page 0 or 1 opens the screen over another one, at this page. A page below 0 creates it as a main tab.
const Door door{"VipLayer", [](int page) {
                  auto layer = make<VipLayer>(page >= 0);
                  // The comparison turns any page but 1 into 0, so a main tab created with -1
                  // starts on the privileges.
                  layer->jumpToTag(page == 1);
                  return Ref<Layer>(layer);
                }};

constexpr int kServiceVip = 8;  // players above this level have their own customer service
int vip() { return user().teamInfo.getVip(); }

template <class T>
void putOn(Node& layer, Ref<T>& panel) {
  if (!panel) panel = make<T>();
  layer.add(panel);
}

}  // namespace

VipLayer::VipLayer(int enterType) : MainTab(5), enterType_(enterType) {}

bool VipLayer::init() {
  addBars("");
  const float edge = top() + 68;
  add(make<Sprite>("title_bg_1.png"), width() / 2, edge + 6 + 45);
  const char* keys[] = {"viptq", "cz"};
  for (int i = 0; i < 2; ++i) {
    // The tag is the page number that panelCallback passes on to jumpToTag.
    tabs_[i] = add(GmControl::createTitleButton(keys[i], 2, {this, &VipLayer::panelCallback}), Vec{}, 0, i);
    tabs_[i]->setPosition(width() * (i ? 0.75f : 0.25f), edge - tabs_[i]->height() / 2);
  }
  const auto tipOn = [](Node& button) {
    return button.add(make<TipItem>(), Vec{button.width() - 13, button.height() - 13}, 1);
  };
  tabTip_ = tipOn(*tabs_[0]);
  service_ = add(GmControl::createImageButton("btn_text_zskf.png", {this, &VipLayer::kefuBtnCallback}),
                 Vec{width() - 80, bottom() - 48}, 2);
  serviceTip_ = tipOn(*service_);
  addDiamonds();
  // Comes last because jumpToTag uses the tabs, and the refreshTip it ends in uses the service
  // button and both tips.
  jumpToTag(0);
  return true;
}

void VipLayer::onEnter() {
  MainTab::onEnter();
  observe("rechargenotify", &VipLayer::jumpByNotice);
  observe("tips", &VipLayer::refreshTip);
  refreshTip();
}

void VipLayer::leftItemCb(Object* sender) {
  if (privileges_) privileges_->resetPageView();
  if (enterType_)
    LayerController::getInstance()->popSubLayer();
  else
    MainTab::leftItemCb(sender);
}

void VipLayer::panelCallback(Control* tab) { jumpToTag(tab->tag()); }

void VipLayer::jumpByNotice(int code) {
  // 27 leads to the diamonds and 28 to the privileges; other codes leave the page alone.
  if (code == 27 || code == 28) jumpToTag(code == 27);
}

void VipLayer::jumpToTag(int page) {
  if (page == page_) return;
  page_ = page;
  if (page != 0 && page != 1) return;
  for (int i = 0; i < 2; ++i) {
    // The open page's tab is disabled, so only the other one can be tapped.
    tabs_[i]->setEnabled(i != page);
    tabs_[i]->setHighlighted(i == page);
  }
  if (page) {
    if (privileges_) {
      privileges_->resetPageView();
      privileges_->remove();
    }
    putOn(*this, recharge_);
  } else {
    if (recharge_) recharge_->remove();
    putOn(*this, privileges_);
  }
  refreshTip();
}

void VipLayer::kefuBtnCallback() {
  serviceTip_->hide();
  // refreshTip shows this tip only at 1, so storing 0 keeps it off on later visits too.
  settings::setInt("vipTipStatus", 0);
  settings::flush();
  openScreen("KefuPop");
}

void VipLayer::refreshTip() {
  // The button needs both the privileges page and a level above 8: level 8 does not see it, level
  // 9 does.
  service_->setVisible(page_ == 0 && vip() > kServiceVip);
  tabTip_->setShown(TipUtil::getInstance()->getMallVipStatus() == 1);
  serviceTip_->setShown(settings::getInt("vipTipStatus", -1) == 1);
}
