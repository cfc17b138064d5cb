/*
 * Runs the anchor room as a page with two faces, one for the running event and one for the settled
 * one. A room answer enters through infoCb, which stores its records and anchor, and logicPanel
 * then builds, keeps or removes the view to suit the status. Taps in the panels come back as
 * callbacks and go out through the same request_, once isTurning has found nothing waiting. Their
 * answers pass isRefused before they touch the view. curAnchorId_ belongs to the last good room
 * answer, switchAnchorId_ to the anchor being asked for.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorMainLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorChatPanel.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorGiftPanel.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorPanel.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorPraisePanel.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorRankLayer.h"
#include "Util/Helpers/Util.h"
#include "engine/base/settings.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kAnchorRule = 79;
// The seconds until the next request, if the time is over but the event has not ended yet.
constexpr float kAskAgainAfter = 10;
constexpr const char* kSwitchSetting = "WorldCupUserSwitchSavedStatus";  // 1: the same picture for all anchors

const Door anchorDoor{"WorldCupAnchorMainLayer", [](int) { return make<WorldCupAnchorMainLayer>(); }};

void openAnchorRanks(int anchorId) {
  LayerController::getInstance()->pushSubLayer(make<WorldCupAnchorRankLayer>(anchorId));
}

}  // namespace

bool WorldCupAnchorMainLayer::init() {
  constexpr int kOverView = 1;
  auto* ground = add(make<ImageView>("wc_anchor_bkg1.jpg"), Vec{320, bottom()}, -2);
  ground->setAnchor(0.5f, 0);
  add(GmControl::createImageButton("btn_text_gz.png", {this, &WorldCupAnchorMainLayer::guizeBtnCb}),
      Vec{560, barButtonY()}, kOverView);
  addBackBar(*this);
  return true;
}

// The room is loaded at each entry, so a return from another page also brings fresh numbers.
void WorldCupAnchorMainLayer::onEnter() {
  SubLayer::onEnter();
  reload();
}

// Returns whether the request was sent; switchAnchor relies on this to decide whether to turn the
// page back.
bool WorldCupAnchorMainLayer::requestInfo(int anchorId, bool showLoading) {
  return request_.send(this, &WorldCupAnchorMainLayer::infoCb, &WorldCupAnchorModel::getAnchorInfo, anchorId,
                       showLoading);
}

void WorldCupAnchorMainLayer::infoCb(WorldCupAnchorModel& model) {
  if (CommonTip::showFailure(model)) {
    // The wanted anchor is given up and the page turns back to the last one that loaded, so that
    // praise and gifts go to the anchor on screen. Before the first good answer there is no
    // anchors_ panel to turn.
    switchAnchorId_ = curAnchorId_;
    if (anchors_) anchors_->showAnchor(curAnchorId_);
    return;
  }
  anchorStatus_ = model.getAnchorStatus();
  // Without a chosen anchor, the first one in the answer is taken. With an empty list the id stays
  // below 1, and the next answer tries again.
  if (switchAnchorId_ < 1 && !model.anchorInfoDic.empty()) switchAnchorId_ = model.anchorInfoDic.first()->getAnchorId();
  curAnchorId_ = switchAnchorId_;
  settleInfoDic_ = model.settleInfoDic;
  anchorInfoDic_ = model.anchorInfoDic;
  // The lock marks must be in the records before logicPanel hands them to the panels.
  updateAnchorListStatus();
  logicPanel(model);
}

// Chooses the view for the event's status. The view is rebuilt only when the status changes;
// further answers with the same status just refresh it, so an open gift panel stays open.
void WorldCupAnchorMainLayer::logicPanel(const WorldCupAnchorModel& room) {
  const int status = room.getActivityStatus();
  // Drops a pending repeat, so that answers in quick succession leave at most one timer.
  unschedule(&WorldCupAnchorMainLayer::reload);
  // The event counts as running although its time is up: with 0 seconds left the room is asked for
  // again in 10 seconds, while with 30 left the clock's own callback does it.
  if (status == WorldCupAnchorModel::kRunning && room.getDownCount() <= 0)
    scheduleOnce(&WorldCupAnchorMainLayer::reload, kAskAgainAfter);
  if (view_ && status != activityStatus_) {
    view_->remove();
    view_ = nullptr;
    // The panel went with its parent. A null here also tells infoCb and the picture switch that
    // the main panel is not shown.
    anchors_ = nullptr;
  }
  activityStatus_ = status;
  // Other statuses have no view, so clock_ and switch_ must not be used beyond this point.
  if (status != WorldCupAnchorModel::kRunning && status != WorldCupAnchorModel::kSettled) return;
  if (!view_) {
    view_ = add(make<Panel>(width(), height()));
    status == WorldCupAnchorModel::kRunning ? createMainPanel() : createSettlePanel();
  }
  clock_->setLeftTime(room.getDownCount());
  // At status 1 the pictures are hidden for everyone, and the player's own choice has no effect.
  switch_->setEnabled(anchorStatus_ != 1);
  status == WorldCupAnchorModel::kRunning ? updateMainPanel(room) : updateSettlePanel();
}

void WorldCupAnchorMainLayer::addSwitch() {
  switch_ = view_->add(make<WorldCupAnchorSwitchItem>(), 60, LayoutHelp::getInstance()->getMidLayoutTop() + 30);
  switch_->setName("pictures");
  switch_->onSwitch = {this, &WorldCupAnchorMainLayer::switchItemChangeEventCb};
}

DownCountLabel* WorldCupAnchorMainLayer::addClock(const char* key, float y) {
  view_->add(make<ImageView>("cr_time_bg.png"), 320, y);
  return view_->addNode(make<DownCountLabel>(texts::worldcup2018(key), 18.0f, colors::white, colors::yellow), 320, y);
}

// ---- during the event

void WorldCupAnchorMainLayer::createMainPanel() {
  using Self = WorldCupAnchorMainLayer;
  // Parts are placed from the upper or the lower edge, so a taller window widens the gap between
  // the two groups and keeps each together.
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop(), lower = bottom();
  anchors_ = view_->add(make<WorldCupAnchorPanel>(), 0, lower);
  anchors_->onSwitch = {this, &Self::switchAnchor};
  auto* ranks = view_->add(make<Button>("wc_anchor_rank_1t.png", "wc_anchor_rank_2t.png", "wc_anchor_rank_1t.png"), 556,
                           upper - 50);
  ranks->setName("ranks");
  ranks->onTap(this, &Self::rankEnterTouchCb);
  ranks->add(make<ImageView>("wc_anchor_rank1.png"), 10, 0);
  clock_ = addClock("downCount1", upper - 110);
  // Loads the room when the time is over, which brings the new status and with it the other view.
  // The clock of the settled view has no such callback.
  clock_->onRunOut({this, &Self::reload});
  bags_ = view_->add(make<WorldCupAnchorPackagePanel>(), 560, upper - 164);
  bags_->onOpen = {this, &Self::requestGetGiftPkg};
  chat_ = view_->add(make<WorldCupAnchorChatPanel>(), 240, lower + 145);
  chat_->onSend = {this, &Self::requestAnchorChat};
  praise_ = view_->add(make<WorldCupAnchorPraisePanel>(), 570, lower + 70);
  praise_->onPraise = {this, &Self::requestPraiseAnchor};
  gifts_ = view_->add(make<WorldCupAnchorGiftPanel>(), 320, lower + 140);
  gifts_->onGift = {this, &Self::requestRewardGift};
  giftBtn_ = view_->add(GmControl::createUIButton("songliwu"), 320, barButtonY());
  giftBtn_->onTap(this, &Self::giftCallback);
  closeBtn_ = view_->add(GmControl::createUIButton("close"), 320, barButtonY());
  closeBtn_->onTap(this, &Self::closeCallback);
  // Gifts and chat share the same space, so one group has to be hidden from the start.
  showGifts(false);
  addSwitch();
}

// Shows either the gifts with their close button, or chat, praise and the button that opens the
// gifts.
void WorldCupAnchorMainLayer::showGifts(bool shown) {
  for (Widget* part : std::initializer_list<Widget*>{gifts_, closeBtn_}) part->setVisible(shown);
  for (Widget* part : std::initializer_list<Widget*>{chat_, praise_, giftBtn_}) part->setVisible(!shown);
}

void WorldCupAnchorMainLayer::updateMainPanel(const WorldCupAnchorModel& room) {
  anchors_->updateData(anchorInfoDic_);
  anchors_->showAnchor(curAnchorId_);  // the player may have turned to another anchor meanwhile
  bags_->updateInfo(room.getHighPkgNum(), room.getMiddlePkgNum(), room.getNormalPkgNum());
  chat_->updateInfo(room.chatInfoDic);
  praise_->updatePraiseLabel(room.getAnchorPraiseNum());
  gifts_->updateInfo(room.giftInfoDic);
}

void WorldCupAnchorMainLayer::rankEnterTouchCb() { openAnchorRanks(curAnchorId_); }

// If the request for an anchor cannot be sent or fails, the page turns back, since gifts go to the anchor who is shown.
void WorldCupAnchorMainLayer::switchAnchor(int anchorId) {
  // The id is stored only once the request is out; curAnchorId_ follows when the answer succeeds.
  if (requestInfo(anchorId, false))
    switchAnchorId_ = anchorId;
  else
    anchors_->showAnchor(curAnchorId_);
}

// ---- after the event

void WorldCupAnchorMainLayer::createSettlePanel() {
  constexpr float kHalf = 375;  // height of the upper two of the four items
  constexpr int kItems = 4;
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop(), middle = height() / 2;
  view_->add(make<ImageView>("wc_anchor_titleimg.png"), 320, upper - 60);
  clock_ = addClock("downCount2", upper - 130);
  auto* items = view_->add(make<Widget>(), 320, middle);
  // With the upper edge at 900 and the middle at 480, 270 is left for 375, so the items shrink to
  // 0.72. They are not enlarged when there is more room.
  items->setScale(std::min(1.0f, (upper - 150 - middle) / kHalf));  // smaller in a low window
  // Only places that the records hold get an item, and this happens once, when the view is built.
  for (int place = 0; place < kItems; ++place)
    if (settleInfoDic_.has(place)) createSettleItem(*items, place);
  addSwitch();
}

void WorldCupAnchorMainLayer::createSettleItem(Widget& items, int place) {
  // Places 0 and 1 form the upper row and 2 and 3 the lower one, with even places on the left.
  auto* item = items.add(make<Widget>(), place % 2 ? 160 : -160, place < 2 ? 190 : -190);
  item->setName(formatted("settled %d", place));
  auto* button = item->add(make<Button>(), 0, 0);
  button->setName("anchor");
  button->onTap(this, &WorldCupAnchorMainLayer::settleBtnCb);
  auto* club = item->add(make<TextView>("", 20.0f), 130, -154);
  club->setName("club");
  club->setAnchor(1, 0.5f);
  auto* mark = item->add(make<ImageView>("wc_anchor_img1.png"), 130, -154);
  mark->setName("mark");
  mark->setAnchor(1, 0.5f);
}

void WorldCupAnchorMainLayer::updateSettlePanel() {
  constexpr float kNameRoom = 240;
  for (auto [place, settled] : settleInfoDic_) {
    auto* item = view_->find<Widget>(formatted("settled %lld", place));
    // A place that came with a later answer has no item in this view, so it is skipped.
    if (!item) continue;
    auto* button = item->get<Button>("anchor");
    // Picture 0 is the one shared by all anchors. The record set on the button below keeps the
    // real id, so a tap still opens that anchor's ranks.
    const int shown = hidesAnchors() ? 0 : settled.getAnchorId();
    const std::string normal = formatted("wc_anchor_settle_g%d_1t.png", shown);
    button->load(normal, formatted("wc_anchor_settle_g%d_2t.png", shown), normal);
    button->setUserObject(Ref(&settled));
    auto* club = item->get<TextView>("club");
    putName(*club, Util::getStrBySid(settled.getTeamName(), settled.getChannelId(), settled.getSid()), kNameRoom);
    // The name is aligned to the right and varies in width, so the mark is moved to its left end:
    // a name 90 wide ending at 130 puts the mark's right edge at 40. This needs the name set
    // first.
    item->get("mark")->setX(club->position().x - club->width());
  }
}

void WorldCupAnchorMainLayer::settleBtnCb(Widget* button) {
  if (const auto* settled = as<WorldCupAnchorSettleInfoVo>(button->userObject()))
    openAnchorRanks(settled->getAnchorId());
}

// ---- the anchors' own pictures, or one picture for all

bool WorldCupAnchorMainLayer::hidesAnchors() const {
  return anchorStatus_ == 1 || settings::getInt(kSwitchSetting) == 1;
}

// Writes the current choice into the records, from which the anchors panel takes it. It has to run
// again after new records arrive and after the setting changes.
void WorldCupAnchorMainLayer::updateAnchorListStatus() {
  for (auto [place, anchor] : anchorInfoDic_) anchor.setLockStatus(hidesAnchors());
}

void WorldCupAnchorMainLayer::switchItemChangeEventCb() {
  if (anchorStatus_ == 1) return;
  // Flips the setting: 0 or less becomes 1, and 1 becomes 0.
  settings::setInt(kSwitchSetting, settings::getInt(kSwitchSetting) <= 0);
  settings::flush();
  updateAnchorListStatus();
  // The switch exists in both views; a null anchors_ means that the settled one is shown.
  anchors_ ? anchors_->updateData(anchorInfoDic_) : updateSettlePanel();
}

// ---- praise, chat and gifts

bool WorldCupAnchorMainLayer::isRefused(const WorldCupAnchorModel& model) {
  if (model.getCode() != WorldCupAnchorModel::kRoomChanged) return CommonTip::showFailure(model);
  reload();
  return true;
}

// Returns whether another anchor is still being loaded, which happens without a loading sign. If so, the tap loads the
// room again, this time with the sign.
bool WorldCupAnchorMainLayer::isTurning() {
  // Any waiting request counts, as loading and the player's actions share request_. Praise, chat,
  // gifts and bags ask here first, and the tap that finds one waiting is not carried out itself.
  if (!request_.waiting()) return false;
  request_.drop();
  reload();
  return true;
}

// Used by the answers to praise and gifts. The new records replace the old ones, so the lock marks
// are set again before the panel reads them.
void WorldCupAnchorMainLayer::takeAnchors(const WorldCupAnchorModel& model) {
  anchorInfoDic_ = model.anchorInfoDic;
  updateAnchorListStatus();
  anchors_->updateData(anchorInfoDic_);
  chat_->updateInfo(model.chatInfoDic);
}

void WorldCupAnchorMainLayer::requestPraiseAnchor() {
  if (isTurning()) return;
  request_.send(this, &WorldCupAnchorMainLayer::praiseAnchorCb, &WorldCupAnchorModel::praiseAnchor, curAnchorId_);
}

void WorldCupAnchorMainLayer::praiseAnchorCb(WorldCupAnchorModel& model) {
  if (isRefused(model)) return;
  takeAnchors(model);
  praise_->updatePraiseLabel(model.getAnchorPraiseNum());
  praise_->showPraiseAnim();
  showAnchorWordsAnim(model);
}

void WorldCupAnchorMainLayer::requestAnchorChat(const std::string& text) {
  if (isTurning()) return;
  request_.send(this, &WorldCupAnchorMainLayer::anchorChatCb, &WorldCupAnchorModel::sendChatToAnchor, curAnchorId_,
                text);
}

void WorldCupAnchorMainLayer::anchorChatCb(WorldCupAnchorModel& model) {
  if (isRefused(model)) return;
  // Reached only when the line was accepted, so after a refusal the text is still in the box.
  chat_->lineArrived();
  chat_->updateInfo(model.chatInfoDic);
}

void WorldCupAnchorMainLayer::requestRewardGift(int giftId) {
  if (isTurning()) return;
  request_.send(this, &WorldCupAnchorMainLayer::rewardGiftCb, &WorldCupAnchorModel::givePresent, curAnchorId_, giftId,
                1);
}

void WorldCupAnchorMainLayer::rewardGiftCb(WorldCupAnchorModel& model) {
  if (isRefused(model)) return;
  // A gift can change the anchors, the chat, the stock and the bags, so all of them are refreshed
  // from this one answer.
  takeAnchors(model);
  gifts_->updateInfo(model.giftInfoDic);
  gifts_->showAddScoreAnim(model.getAddScore());
  bags_->updateInfo(model.getHighPkgNum(), model.getMiddlePkgNum(), model.getNormalPkgNum());
  showAnchorWordsAnim(model);
  // Other shapes leave the figure as it is.
  if (model.getAnchorShape() == 2 || model.getAnchorShape() == 3) anchors_->switchAnchorType(model.getAnchorShape());
}

void WorldCupAnchorMainLayer::requestGetGiftPkg() {
  if (isTurning()) return;
  request_.send(this, &WorldCupAnchorMainLayer::getGiftPkgCb, &WorldCupAnchorModel::getGiftBag, curAnchorId_);
}

void WorldCupAnchorMainLayer::getGiftPkgCb(WorldCupAnchorModel& model) {
  if (isRefused(model)) return;
  // The count on the bag is corrected before the gains are shown over the page.
  bags_->updateInfo(model.getHighPkgNum(), model.getMiddlePkgNum(), model.getNormalPkgNum());
  gainAndShow(model.giftBagDic);
}

// Shows the anchor's words for 2 seconds if the answer asks for it with a status of 1.
void WorldCupAnchorMainLayer::showAnchorWordsAnim(const WorldCupAnchorModel& model) {
  if (model.getChatTouchStatus() != 1) return;
  // Quick gifts or praise may bring new words within that time, so the earlier ones are removed
  // instead of being covered.
  if (Node* before = words_.get()) before->remove();
  words_ = view_->add(make<WorldCupAnchorWordsItem>(model.getChatDesc()), 320, bottom() + 300);
  words_->run(act::sequence({act::delay(2), act::removeSelf()}));
}

void WorldCupAnchorMainLayer::guizeBtnCb() { CommonRulePop::show(kAnchorRule); }
