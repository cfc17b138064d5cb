#include "Scenes/Cards/HonourPlayer/HorPlayerListLayer.h"

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/HonourGrowth/HorBatchStarUpLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

const Door horListDoor{"HorPlayerListLayer", [](int) { return make<HorPlayerListLayer>(); }};

bool standsAlone(const PlayerInstanceVo& player) { return player.getFocusStatus() != 0 || player.getBindStatus() != 0; }

}  // namespace

bool HorPlayerListLayer::init() {
  using List = HorPlayerListLayer;
  setUp("ryqy", 0);
  const auto addToTitle = [&](const char* picture, void (List::*tap)(), float x, float anchorX) {
    ControlButton* button = add(GmControl::createButton(picture, picture, {this, tap}),
                                Vec{x, LayoutHelp::getInstance()->getMidLayoutTop() - 34}, 2);
    button->setAnchor(anchorX, 0.5f);
    return button;
  };
  addToTitle("hp_focusBtn.png", &List::focusBtnCallback, 20, 0)->setName("follow");
  switch_ = addToTitle("hp_switch_btn.png", &List::switchBtnCallback, 620, 1);
  batch_ = addBarButton(*this, GmControl::createTextButton("plsx", {this, &List::batchBtnCallback}), 320);
  confirm_ = addBarButton(*this, GmControl::createTextButton("qdgz", {this, &List::conFoucsBtnCallback}), 320);
  filterButton_ =
      addBarButton(*this, GmControl::createImageButton("btn_text_sx.png", {this, &List::shaixuanCallback}), 560);
  redrawn();
  return true;
}

void HorPlayerListLayer::gather() {
  twins_.clear();
  for (auto [id, player] : user().honourCardDic) {
    if (!standsAlone(player)) {
      Ids& twins = twins_[honourGrowth::twinKeyOf(player)];
      twins.push_back(id);
      if (twins.size() > 1) continue;
    }
    offer(player);
    all_.back()->setSelected(following_ && player.getFocusStatus() != 0);
  }
}

HorPlayerListLayer::Ids HorPlayerListLayer::idsOf(const PlayerInstanceVo& player) const {
  return standsAlone(player) ? Ids{player.getId()} : twins_.at(honourGrowth::twinKeyOf(player));
}

void HorPlayerListLayer::redrawn() {
  for (Node* button : {batch_, switch_, filterButton_}) button->setVisible(!following_);
  confirm_->setVisible(following_);
  batch_->setEnabled(!all_.empty());
}

void HorPlayerListLayer::fillCell(Node& cell, const Ref<ConfigCardItem>& entry) {
  const PlayerInstanceVo& player = entry->playerVo;
  const int count = static_cast<int>(idsOf(player).size());
  if (showsLargeCards()) {
    CardItem* card = cell.add(make<CardItem>(), 0, 162);
    card->setConfigData(entry);
    card->refuseTouches();
    card->setScale(std::min(160 / card->width(), 220 / card->height()));
    const int bound = player.getBindStatus() != 0;
    cell.add(make<Sprite>(formatted("hp_bind_bg%d.png", bound)), 0, 32);
    addText(cell, honourGrowth::numberedText("honour_bind%d", bound), {0, 32}, {.size = 18, .anchor = 0.5f});
    addText(cell, formatted("x%d", count), {0, 10}, {.size = 18, .color = kGold, .anchor = 0.5f});
  } else {
    HonourGrid::fillCell(cell, entry);
    if (count > 1) addText(cell, formatted("x%d", count), {43, 118}, {.size = 18, .anchor = 1});
  }
  if (player.getFocusStatus() != 0 && !following_)
    cell.add(make<Sprite>("hp_focus.png"), large_ ? Vec{60, 32} : Vec{50, 70});
}

void HorPlayerListLayer::tapped(ConfigCardItem& entry) {
  if (following_) {
    entry.setSelected(!entry.getSelected());
    return redraw();
  }
  const Ref<ShownCard> card = ShownCard::owned(entry.playerVo);
  card->fromPage = ShownCard::kFromHonourList;
  openScreen("NewCardInfoLayer", card);
}

void HorPlayerListLayer::switchBtnCallback() {
  if (all_.empty()) return reinforceTip("honour_no_player");
  large_ = !large_;
  narrow();
  showFirst();
}

void HorPlayerListLayer::batchBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<HorBatchStarUpLayer>());
}

void HorPlayerListLayer::setFollowing(bool following) {
  following_ = following;
  rebuild();
  showFirst();
}

void HorPlayerListLayer::focusBtnCallback() {
  if (all_.empty()) return reinforceTip("honour_no_player");
  if (!following_) setFollowing(true);
}

void HorPlayerListLayer::leftItemCb(Object* sender) {
  if (following_) return setFollowing(false);
  HonourGrid::leftItemCb(sender);
}

void HorPlayerListLayer::conFoucsBtnCallback() {
  Ids ids;
  for (const Ref<ConfigCardItem>& entry : shown_) {
    if (entry->getSelected() == (entry->playerVo.getFocusStatus() != 0)) continue;
    for (const long long id : idsOf(entry->playerVo)) ids.push_back(id);
  }
  if (ids.empty()) return setFollowing(false);
  if (request_.ask(this, &HorPlayerListLayer::focusSomePlayerCb, &HonourPlayerModel::focusSomePlayer,
                   honourGrowth::joined(ids)))
    focusIds_ = ids;
}

void HorPlayerListLayer::focusSomePlayerCb() {
  for (const long long id : focusIds_) {
    PlayerInstanceVo* card = user().honourCardDic.at(id);
    if (!card) continue;
    const int followed = card->getFocusStatus() == 0;
    card->setFocusStatus(followed);
    if (HonourPlayerVo* record = user().honourRecordDic.at(id)) record->setFollow(followed);
    for (auto [key, player] : user().playerDic)
      if (player.getHonorId() == id) player.setFocusStatus(followed);
  }
  setFollowing(false);
}
