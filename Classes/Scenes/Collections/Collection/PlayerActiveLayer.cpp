/*
 * Shows the player collection and sends the activations and raises that the user confirms in pops.
 * Entering the page requests the whole state if the loaded one is old. Each of the three response
 * handlers goes through takeAnswer, which stores the numbers, merges the players into the team
 * state and redraws. The redraw computes outlook_, on which the red dots, the one-key buttons and
 * the scroll target depend. All requests share request_, and levelType_ keeps the kind of the last
 * change for the success message.
 */
#include "Scenes/Collections/Collection/PlayerActiveLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Collections/Collection/CollectionPops.h"
#include "Scenes/Collections/Collection/CollectionTexts.h"
#include "Scenes/Collections/Collection/PlayerActiveList.h"
#include "Scenes/Collections/Collection/PlayerActiveRankLayer.h"
#include "Scenes/Collections/Collection/PlayerLevelUpPop.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

bool PlayerActiveLayer::init() {
  constexpr float kAboveList = 315;
  setUp("esr_bg.jpg", "qytjsj");
  // The list gets what the 315 units above it leave of the middle layout, and it grows from the
  // bottom edge.
  const Size view{640, LayoutHelp::getInstance()->getMidLayoutSize().height - kAboveList};
  list_ = add(make<PlayerActiveList>(view, collection_, PlayerActiveList::Choose(this, &PlayerActiveLayer::openPlayer)),
              0, bottom());
  addHeader();
  addFoot();
  return true;
}

void PlayerActiveLayer::addHeader() {
  root_ = addLayout("PlayerActiveLayer.json", {width() / 2, top()}, {0.5f, 1});
  root_->get<ImageView>("Image_3")->load("hs_bg2.png");
  root_->get("btn_view")->onTouch(this, &PlayerActiveLayer::levelBtnCallback);
  Widget& select = *root_->get("select");
  select.onTap(this, &PlayerActiveLayer::filterBtnCallback);
  // The dot is a child of root_, not of the select button, so the button's corner has to be
  // converted through world coordinates.
  const Vec corner = select.toWorld({select.width() - 6, select.height() - 6});
  tip_ = root_->addNode(make<TipItem>(1), 0, 0, 10);
  tip_->setPosition(root_->toOwn(corner));
}

void PlayerActiveLayer::addFoot() {
  add(make<Sprite>("pc_mask.png"), 0, bottom())->setAnchor(0, 0);
  add(make<Sprite>("1156.png"), 36, bottom() + 20)->setScale(0.4f);
  propLabel_ = add(make<Label>("0", 24), 64, bottom() + 15);
  propLabel_->setAnchor(0, 0.5f);
  propLabel_->setName("props");

  const float y = barButtonY();
  // Both one-key buttons share one place and one callback, which tells them apart by pointer. They
  // stay hidden until the first accepted answer, when reload() shows exactly one of them.
  const Tap oneKey{this, &PlayerActiveLayer::onekeyBtnCallback};
  activateAll_ = add(GmControl::createTextButton("yjjh", oneKey), Vec{320, y}, 2);
  raiseAll_ = add(GmControl::createTextButton("yjsj", oneKey), Vec{320, y}, 2);
  for (ControlButton* button : {activateAll_, raiseAll_}) button->setVisible(false);
  add(GmControl::createImageButton("btn_text_phb.png", {this, &PlayerActiveLayer::rankBtnCallback}), Vec{560, y}, 2);
}

void PlayerActiveLayer::onEnter() {
  SubLayer::onEnter();
  observe("PlayerShowType", &PlayerActiveLayer::showTypeCb);
  // The stamp is noted in onState only after an accepted answer, so a failed load doesn't mark the
  // collection as current.
  if (loadedState_.isOld()) request_.send(this, &PlayerActiveLayer::onState, &PlayerAchieveModle::getMainInfo);
}

// ---- what is shown

void PlayerActiveLayer::updateTopInfo() {
  CommonPlayerCollectData& tables = *CommonPlayerCollectData::getInstance();
  float percent = 100;
  if (level_ == tables.getMaxLevel()) {
    for (const char* label : {"cur", "title"}) root_->get<TextView>(label)->setText("");
  } else {
    // The bar shows the progress between two level thresholds: with thresholds 100 and 300, a
    // value of 150 gives 50 * 100 / 200 = 25 percent. The top level has no next threshold to look
    // up, so it keeps the full bar and empties the labels. A span of zero also leaves the bar
    // full, which avoids a division by zero.
    const long long low = tables.getColNumByLevel(level_), span = tables.getColNumByLevel(level_ + 1) - low;
    root_->get<TextView>("cur")->setText(formatted("%d/%d", collect_ - low, span));
    if (span > 0) percent = static_cast<float>(std::clamp((collect_ - low) * 100 / span, 0LL, 100LL));
  }
  root_->get<LoadingBar>("ProgressBar")->setPercent(percent);
  root_->get<TextView>("collect")->setText(collect_);
  propLabel_->setText(std::to_string(props_));
}

void PlayerActiveLayer::updatePerNum() {
  const auto [collected, total] = collection_.share(filter_);
  auto *counts = root_->get<TextView>("show2"), *percent = root_->get<TextView>("show3");
  counts->setText(formatted("%d/%d", collected, total));
  percent->setText(formatted("(%.1f%%)", total > 0 ? 100.0 * collected / total : 0.0));
  const Widget& caption = *root_->get("show1");
  // Each label is placed at the right end of the one before it, so the texts must be set before
  // the positions are computed.
  counts->setX(caption.position().x + caption.width() + 2);
  percent->setX(counts->position().x + counts->width());
}

// Rebuilds everything that depends on the filter, the stars or the props. The outlook reads the
// stars from the team state and takes props_ as an argument, so both must be up to date before
// this call.
void PlayerActiveLayer::reload() {
  list_->show(filter_);
  updatePerNum();
  outlook_ = collection_.outlook(filter_, props_);
  // Activation takes precedence: raising is offered only when the filter holds nobody to activate.
  // If neither is possible, the activation button stays visible but disabled. The marks cover the
  // main and the other clubs, whatever the filter.
  const bool marked = outlook_.mainMark || outlook_.otherMark, raises = !outlook_.canActivate && outlook_.canRaise;
  TipUtil::getInstance()->setPlayerAchieveTip(marked);
  tip_->setShown(marked);
  raiseAll_->setVisible(raises);
  activateAll_->setVisible(!raises);
  activateAll_->setEnabled(outlook_.canActivate);
}

// ---- taps

void PlayerActiveLayer::levelBtnCallback(Widget* button, TouchEvent event) {
  if (event != TouchEvent::Moved) button->setScale(event == TouchEvent::Began ? 1.1f : 1);
  if (event == TouchEvent::Ended) Pop::show<PlayerLevelPop>(collect_);
}

void PlayerActiveLayer::filterBtnCallback(Widget* button) {
  constexpr int kOverAll = 1000;
  root_->get<ImageView>("select_0")->load("pc_btn1_2t.png");
  // The world position of the button's anchor point, from which the pop can be placed
  // independently of this layer's nodes.
  const Vec place = button->toWorld({button->anchor().x * button->width(), button->anchor().y * button->height()});
  Pop::over(this, make<PlayerShowItemPop>(filter_, place, outlook_.mainMark, outlook_.otherMark), kOverAll);
}

void PlayerActiveLayer::rankBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<PlayerActiveRankLayer>());
}

void PlayerActiveLayer::onekeyBtnCallback(Control* button) {
  const bool raises = button == raiseAll_;
  // The estimate for raising ignores the filter, whereas the one for activating respects it.
  // Accordingly the offer's type is 0 for raising and the number of the filter, 1 to 3, for
  // activating.
  const auto [gain, cost] =
      raises ? collection_.calMacLevelUpPlayers(props_) : collection_.calMaxActivePlayers(filter_, props_);
  Pop::show<PlayerOneKeyUpPop>(Call<int>(this, &PlayerActiveLayer::activeOnekeyCb),
                               PlayerOneKeyUpPop::Offer{.curCol = collect_,
                                                        .nextCol = collect_ + gain,
                                                        .proNum = props_,
                                                        .cost = cost,
                                                        .minCost = collection_.activationPrice(),
                                                        .type = raises ? 0 : static_cast<int>(filter_)});
}

void PlayerActiveLayer::openPlayer(const PlayerInstanceVo& player) {
  Pop::show<PlayerLevelUpPop>(Call<int>(this, &PlayerActiveLayer::activeOrLevelUpCb), player, props_);
}

// ---- callbacks of the pops

void PlayerActiveLayer::showTypeCb(Object* filter) {
  // The select image is reset before the null check, because a null filter means that there is no
  // new choice while the image still has to change back.
  root_->get<ImageView>("select_0")->load("pc_btn1_1t.png");
  if (!filter) return;
  // The number serves both as the value of Filter and as the suffix of the text keys, so the
  // enum's values, which start at 1, must not be renumbered without the texts.
  const int number = numberIn(filter);
  filter_ = static_cast<PlayerCollection::Filter>(number);
  root_->get<TextView>("show")->setText(texts::guide(formatted("player_item_type_%d", number)));
  root_->get<TextView>("show1")->setText(texts::guide(formatted("player_per%d", number)));
  root_->get<TextView>("show4")->setText(texts::guide(formatted("player_tip%d", number)));
  reload();
  list_->scrollToPlayer(outlook_.tipPlayer);
}

void PlayerActiveLayer::activeOrLevelUpCb(int playerId) {
  constexpr int kOnePlayer = 1;
  // A second request is dropped while one is under way. Otherwise levelType_ would change before
  // the first answer has used it for its message.
  if (request_.waiting()) return;
  levelType_ = PlayerCollection::starOf(playerId) == 0 ? PlayerAchieveModle::kActivate : PlayerAchieveModle::kRaise;
  request_.send(this, &PlayerActiveLayer::onSingle, &PlayerAchieveModle::activeOrLevelUp, kOnePlayer, levelType_,
                playerId);
}

void PlayerActiveLayer::activeOnekeyCb(int levelType) {
  using enum PlayerCollection::Filter;
  if (request_.waiting()) return;
  levelType_ = levelType;
  // The server's numbers for the clubs differ from those of Filter: All is sent as 3, Main as 1
  // and Others as 2. The player id is 0, since no single player is meant.
  const int clubs = filter_ == All ? 3 : filter_ == Main ? 1 : 2;
  request_.send(this, &PlayerActiveLayer::onOneKey, &PlayerAchieveModle::activeOrLevelUp, clubs, levelType_, 0);
}

// ---- responses of the server

bool PlayerActiveLayer::takeAnswer(const PlayerAchieveModle& model, bool replaces) {
  // A failure returns before any state changes, so the page keeps showing the last accepted
  // numbers.
  if (CommonTip::showFailure(model)) return false;
  level_ = model.getLevel();
  collect_ = model.getCollect();
  props_ = model.getProNum();
  user().teamInfo.setPlayerColLevel(level_);
  user().teamInfo.setPlayerColPro(props_);
  // Merging only adds or overwrites records. A full state therefore clears them first, or players
  // that the server no longer reports would remain.
  if (replaces) user().playerCollectDic.clear();
  collection_.merge(model.playerDic);
  reload();
  updateTopInfo();
  return true;
}

void PlayerActiveLayer::onState(PlayerAchieveModle& model) {
  if (!takeAnswer(model, true)) return;
  loadedState_.note();
  list_->scrollToPlayer(outlook_.tipPlayer);
}

void PlayerActiveLayer::onSingle(PlayerAchieveModle& model) {
  if (!takeAnswer(model, false)) return;
  notifications::post("PlayerActiveOrLevelUpFinish", props_);
  announceSuccess();
}

void PlayerActiveLayer::onOneKey(PlayerAchieveModle& model) {
  if (!takeAnswer(model, false)) return;
  // Without this check, an id of 0 would send the list to its top. Here it stays where it is when
  // nobody is left to activate or raise.
  if (outlook_.tipPlayer > 0) list_->scrollToPlayer(outlook_.tipPlayer);
  announceSuccess();
}

void PlayerActiveLayer::announceSuccess() {
  // The opener is called only after takeAnswer has merged the new stars, so it can compute from
  // the updated team state.
  changed_(nullptr);
  CommonTip::show(texts::guide(formatted("player_succeed%d", levelType_)));
}
