#include "Scenes/Home/HomeScreen/BottomMenuLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Home/HomeScreen/HomeTips.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

struct BottomMenuLayer::Entry {
  int twelfth;  // horizontal position of the middle, in twelfths of the window's width
  const char* picture;
  const char* label;
  int tag;  // of the main tab that the entry opens; -1: it has none
  TipItem* BottomMenuLayer::*tip;
  void (BottomMenuLayer::*open)() = nullptr;  // opens a screen, for entries without a tab
};

// A button of the menu. A finger can slide over the buttons: the one below it looks pressed, and the one on which it is
// lifted is chosen.
class BottomMenuLayer::Tab : public ControlButton {
 public:
  using ControlButton::ControlButton;
  void setLit(bool lit) {
    setSelected(lit);
    setPicture(name() + (lit ? "_2t.png" : "_1t.png"));
  }
  void touchMoved(const Touch& touch) override { pressAt(touch.now); }
  void touchEnded(const Touch& touch) override {
    if (Tab* tab = pressAt(touch.now)) tab->ControlButton::touchEnded(touch);
  }
  void touchCancelled(const Touch& touch) override {
    if (Tab* tab = pressAt(touch.now)) tab->ControlButton::touchCancelled(touch);
  }

 private:
  Tab* pressAt(Vec place) {
    Tab* found = nullptr;
    for (const Ref<Node>& button : parent()->children())
      if (Tab* tab = as<Tab>(button.get())) {
        tab->setHighlighted(!found && tab->hit(place));
        if (tab->isHighlighted()) found = tab;
      }
    return found;
  }
};

namespace {

std::string panelPicture(int skin) {
  return skin == 2 || skin == 3 ? "menupanel1.png" : skin == 4 ? "menupanel2.png" : "menupanel0.png";
}

}  // namespace

bool BottomMenuLayer::init() {
  setSize(LayoutHelp::getInstance()->getWinWidth(), 80);
  bkgType_ = user().getNewSkinType();
  panel_ = add(make<Sprite>(panelPicture(bkgType_)), Vec{0, -60}, 10);
  panel_->setAnchor(0, 0);
  menu_ = add(make<Node>(), Vec{}, 11, 1000);
  const Entry entries[] = {
      {-1, "home001", "", tab::kHome, nullptr},
      {1, "career001", "career001.png", tab::kCareer, &BottomMenuLayer::careerTip_},
      {3, "match001", "match001.png", tab::kMatches, &BottomMenuLayer::matchTip_},
      {5, "cup001", "cup001.png", -1, &BottomMenuLayer::cupTip_, &BottomMenuLayer::cupCallback},
      {7, "audit_stadium001", "audit_stadium001.png", -1, nullptr, &BottomMenuLayer::stadiumCallback},
      {9, "lineup001", "lineup001.png", tab::kLineup, &BottomMenuLayer::lineupTip_},
      {11, "zhaomu_icon", "zhaomu_zi.png", tab::kRecruit, &BottomMenuLayer::recruitTip_}};
  for (const Entry& entry : entries) addEntry(entry);
  select(tab::kHome);
  notifications::add("bottommenu", {this, &BottomMenuLayer::goTo});
  return true;
}

BottomMenuLayer::Tab* BottomMenuLayer::item(int tag) const { return menu_->child<Tab>(tag); }

void BottomMenuLayer::addEntry(const Entry& entry) {
  const float x = width() / 12 * static_cast<float>(entry.twelfth);
  const std::string normal = std::string(entry.picture) + "_1t.png", chosen = std::string(entry.picture) + "_2t.png";
  Ref<ControlButton> button;
  if (entry.open)
    button = GmControl::createButton(normal, chosen, "", {this, entry.open}, touchlevel::kFront);
  else
    (button = make<Tab>(normal, chosen))->onTap(chosen_);
  menu_->add(button, Vec{x, 15}, 10000, entry.tag);
  button->setAnchor(0.5f, 0);
  button->setName(entry.picture);
  if (entry.open == &BottomMenuLayer::stadiumCallback) clanButton_ = button.get();
  if (entry.tip) this->*entry.tip = TipItem::on(*button);
  if (*entry.label) add(make<Sprite>(entry.label), Vec{x, 2}, 11)->setAnchor(0.5f, 0);
}

void BottomMenuLayer::onEnter() {
  Layer::onEnter();
  observe("tips", &BottomMenuLayer::updateTip);
  observe("BottomMenuStadiumBtn", &BottomMenuLayer::stadiumCallback);
  updateTip();
  select(LayerController::getInstance()->getCurTag());
}

void BottomMenuLayer::setBkgType(int skin) {
  if (skin == bkgType_) return;
  panel_->load(panelPicture(skin));
  bkgType_ = skin;
}

void BottomMenuLayer::updateClanBtn() {
  const bool isOpen = user().teamInfo.getLevel() >= ClanEntry::kOpenLevel;
  clanButton_->setPicture(isOpen ? "audit_stadium001_1t.png" : "audit_stadium001_3t.png", ControlState::Normal);
  clanButton_->setPicture(isOpen ? "audit_stadium001_2t.png" : "audit_stadium001_3t.png", ControlState::Highlighted);
}

void BottomMenuLayer::select(int tag) {
  if (Tab* last = item(lastSelectTag_)) last->setLit(false);
  if (Tab* now = item(tag)) now->setLit(true);
  lastSelectTag_ = tag;
}

void BottomMenuLayer::goTo(int tab) {
  switch (tab) {
    case tab::kRecharge:
    case tab::kVip:
      user().setEntryInfo(false);
      LayerController::getInstance()->jumpToMainLayerByTag(tab::kVip);
      notifications::post("rechargenotify", tab);
      break;
    case tab::kScoutShop:
      openScreen("StoreScoutPanel");
      break;
    case tab::kNobleOffer:
      openScreen("ActivityGuizuLayer");
      break;
    case tab::kHelp:
      select(tab::kHome);
      LayerController::getInstance()->jumpToMainLayerByTag(tab::kHome);
      openScreen("NewHelpPop", HelpWish{});
      break;
    default:
      chooseTab(tab);
  }
}

void BottomMenuLayer::chooseTab(int tag) {
  if (!item(tag)) return;
  select(tag);
  if (tag == tab::kLineup) user().setNeedResetLineup(1);
  if (tag == tab::kMatches) TipUtil::getInstance()->setDuikangCount(0);
  LayerController::getInstance()->jumpToMainLayerByTag(tag);
}

void BottomMenuLayer::cupCallback() {
  if (isUnderReview()) {
    CommonTip::show(texts::clanNew("clan_not_open_tip"));
    return;
  }
  TipUtil::getInstance()->setSaishiCount(0);
  openScreen("MatchCupLayer");
}

void BottomMenuLayer::updateTip() {
  const TipUtil& tips = *TipUtil::getInstance();
  recruitTip_->setShown(tips.getRecruitCount() >= 1);
  careerTip_->setShown(tips.getCareerStatus() >= 1);
  matchTip_->setShown(homeTips::ofMatches() > 0);
  cupTip_->setShown(!isUnderReview() && tips.getSaishiCount() >= 1);
  lineupTip_->setShown(tips.getLevelStatus() + tips.getStadiumCheerStatus() + tips.getSenoriCoachStatus() +
                           tips.getCheerleadersTip() >=
                       1);
}
