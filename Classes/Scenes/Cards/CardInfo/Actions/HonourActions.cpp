/*
 * Builds an honour player's buttons and connects them with the screens and requests behind them.
 * init() must run before update(), which sets pictures and visibility through the stored button
 * pointers. Level, star, advance and bind open other screens that report back through callbacks.
 * Synchronising and following share one request object; their answers change the data first, then
 * the display, and last tell the card's owner.
 */
#include "Scenes/Cards/CardInfo/Actions/HonourActions.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kBindsFromLevel = 75, kBindFromCard = 1, kHonourLevelTab = 0, kHonourStarTab = 1;

}  // namespace

bool HonourActions::init() {
  const auto put = [this](const char* name, const char* stem, float x, auto handler) {
    ActionButton* button = add(make<ActionButton>(stem), x, 0);
    button->setName(name);
    button->onTap(this, handler);
    return button;
  };
  // Level and star share one handler, which tells them apart by the tapped button.
  level_ = put("levelUp", "hp_levelup_", 80, &HonourActions::hpReinforceEvent);
  star_ = put("starUp", "hp_starup_", 240, &HonourActions::hpReinforceEvent);
  advance_ = put("advance", "hp_advup_", 400, &HonourActions::hpAdvupEvent);
  // No pointer is kept, because update() leaves this button as it is.
  put("bind", "hp_bind_", 560, &HonourActions::hpBindEvent);

  tongbuBtn_ = screen_.addScreenButton(GmControl::createUIButton("tbsx"), CardScreen::kMiddleButton);
  tongbuBtn_->onTap(this, &HonourActions::tongbuEvent);
  guanzhuBtn_ = screen_.addScreenButton(GmControl::createImageUIButton("btn_text_gz1.png"), CardScreen::kRightButton);
  guanzhuBtn_->setName("follow");
  guanzhuBtn_->setVisible(true);
  guanzhuBtn_->onTap(this, &HonourActions::guanzhuEvent);
  return true;
}

void HonourActions::update() {
  const PlayerInstanceVo* live = screen_.livePlayer();
  // The live record wins over the card's own copy, which is the fallback when there is none.
  const PlayerInstanceVo& player = live ? *live : screen_.card().playerVo;
  PlayerUtil& util = *PlayerUtil::getInstance();
  // Finished training gets Max, so its button shows the mark and is disabled.
  const auto until = [](bool most) { return most ? cardTraining::Offer::Max : cardTraining::Offer::Open; };
  level_->show(until(util.getIsMaxLevelHonor(player.getLevel())));
  star_->show(until(util.getIsMaxStarHonor(player.getStar())));
  advance_->show(until(util.getIsMaxAdvHonor(player.getGradation())));

  const PlayerInstanceVo* honour = screen_.honourPlayer();
  // Without an honour record the player counts as neither bound nor followed, so synchronising is
  // hidden and the button offers to follow.
  const bool bound = honour && honour->getBindStatus() == 1, followed = honour && honour->getFocusStatus() == 1;
  tongbuBtn_->setVisible(bound);
  guanzhuBtn_->get<ImageView>("textImg")->load(followed ? "btn_text_qxgz.png" : "btn_text_gz1.png");
  page_.showBind(bound);
  page_.showActions(true);
}

void HonourActions::hpReinforceEvent(Widget* button) {
  // With status 0 the user gets a tip instead of the screen.
  if (TipUtil::getInstance()->getHonorLevelAndStarStatus() == 0) {
    CommonTip::show(texts::cardinfo("hp_tip"));
    return;
  }
  // The tapped button picks the tab: 0 for level, 1 for star. Changes made there go to the card's
  // owner, and leaving it pops the layer.
  openScreen("HorReinforceLayer", PlayerWish{.id = screen_.honourPlayerId(),
                                             .tab = button == level_ ? kHonourLevelTab : kHonourStarTab,
                                             .changed = {this, &HonourActions::tellOwner},
                                             .left = {this, &HonourActions::removeLayer}});
}

void HonourActions::hpAdvupEvent() {
  openScreen("HorAdvancedLayer",
             PlayerWish{.id = screen_.honourPlayerId(), .changed = {this, &HonourActions::tellOwner}});
}

void HonourActions::hpBindEvent() {
  // A club at level 74 gets the message; from level 75 the screen opens.
  if (user().teamInfo.getLevel() < kBindsFromLevel) {
    CommonTip::show(texts::reinforce("hp_open_level"));
    return;
  }
  openScreen("HorPlayerBindLayer", PlayerWish{.id = screen_.honourPlayerId(),
                                              .tab = kBindFromCard,
                                              .changed = {this, &HonourActions::bindCallback}});
}

void HonourActions::bindCallback() {
  // The honour data is renewed first, so that the relations and the owner's callback work with the
  // new binding.
  screen_.updateHonourData();
  if (screen_.cardId() > 0) screen_.relationsChanged();
  tellOwner();
}

void HonourActions::tongbuEvent() {
  // Without an honour record the tap does nothing.
  if (const PlayerInstanceVo* honour = screen_.honourPlayer())
    request_.ask(this, &HonourActions::getTongBuDataCb, &HonourPlayerModel::getTongBuData, honour->getId());
}

void HonourActions::getTongBuDataCb() {
  screen_.updateHonourData();
  // The response can come after the screen has left the stage. Then there is nothing to redraw,
  // but the owner is still told.
  if (screen_.isOnStage()) screen_.refresh();
  tellOwner();
}

void HonourActions::guanzhuEvent() {
  if (const PlayerInstanceVo* honour = screen_.honourPlayer())
    request_.ask(this, &HonourActions::onFouscPlayerCb, &HonourPlayerModel::focusHonourPlayer, honour->getId());
}

void HonourActions::onFouscPlayerCb() {
  PlayerInstanceVo* honour = screen_.honourPlayer();
  if (!honour) return;
  // The request carries no wanted state, so the new status is worked out here: 0 becomes 1 with
  // the first tip, 1 becomes 0 with the second. Any other value stays as it is, without a tip.
  if (const int before = honour->getFocusStatus(); before == 0 || before == 1) {
    honour->setFocusStatus(1 - before);
    CommonTip::show(texts::cardinfo(before == 0 ? "hp_focus_tip1" : "hp_focus_tip2"));
  }
  // The screen's own player record gets the same status, so that the two do not disagree.
  if (PlayerInstanceVo* bound = screen_.player()) bound->setFocusStatus(honour->getFocusStatus());
  // The honour player's card is rebuilt from this record, so the record needs the new status too.
  if (HonourPlayerVo* record = user().honourRecordDic.at(honour->getId())) record->setFollow(honour->getFocusStatus());
  // Runs after the records have changed, because it picks the button's picture from the honour
  // player's status.
  update();
  tellOwner();
}

void HonourActions::tellOwner() { screen_.card().ownerCallback(); }

void HonourActions::removeLayer() { LayerController::getInstance()->popSubLayer(); }
