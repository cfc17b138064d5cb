/*
 * Opens a slot's piece or a picker, sends the chosen piece to be worn, and updates the local store
 * when the answer comes. A tap or a lesson step leads to openSlot(), the choice to replaceEquip(),
 * and the answer to onReplaceEquip(). Wearing one piece and using the wardrobe both end in
 * outfitChanged(), which redraws the page and the screen's values.
 */
#include "Scenes/Cards/CardInfo/WearPage.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobePop.h"

WearPage::WearPage(CardScreen& screen, const GearMode& mode)
    : EquipPage(screen, {.store = mode.store, .dataType = mode.dataType}), mode_(mode), sets_(screen.cardId(), mode) {}

bool WearPage::init() {
  EquipPage::init();
  if (isOpen()) board().onSlot({this, &WearPage::showEquipInfo});
  Button* keep = screen().addPageButton(GmControl::createUIButton("bczyk"), CardScreen::kMiddleButton);
  keep->onTap(this, &WearPage::keepWardrobe);
  Button* open =
      screen().addPageButton(GmControl::createImageUIButton("wardrobe_openBtn.png"), CardScreen::kRightButton);
  open->setName("wardrobe");
  open->onTap(this, &WearPage::openWardrobe);
  setButtons_ = {keep, open};
  return true;
}

void WearPage::onEnter() {
  EquipPage::onEnter();
  observe("cardinfo", &WearPage::onLesson);
}

// The set buttons belong to the screen, not to this page, so they must be shown and hidden as the
// page is turned to or away.
void WearPage::turned(bool current) {
  if (!isOpen() || !screen().card().canManage) return;
  for (Button* button : setButtons_) button->setVisible(current);
  screen().coverScreenButtons(current);
}

void WearPage::refresh() {
  if (mode_.ownPieces)
    fresh_.need(this, &WearPage::fill);
  else
    fill();
}

void WearPage::fill() {
  EquipPage::refresh();
  guideToSlot();
}

void WearPage::onLesson(int tap) {
  if (tap == kTapsSlot) openSlot(kGuideSlot, false);
  if (tap == kTapsBack) LayerController::getInstance()->popSubLayer();
}

void WearPage::openSlot(int category, bool training) {
  const PlayerInstanceVo* player = mode_.store().players.at(cardId());
  if (!player) return;
  const ConfigEquipItem* worn = board().slot(category).item();
  // Noted before the request, because onReplaceEquip() runs after the slot has been filled and
  // could no longer tell.
  intoEmptySlot_ = !worn;
  const Call<long long> chosen{this, &WearPage::replaceEquip};
  const int skillId = player->getSkillId1();
  Ref<Layer> next;
  if (worn)
    next = make<GoodsInfoLayer>(
        *worn, GoodsInfoLayer::Wish{
                   .mode = &mode_, .slot = category, .training = training, .skillId = skillId, .replace = chosen});
  else
    next = mode_.picker({.slot = category, .skillId = skillId, .chosen = chosen});
  if (next) LayerController::getInstance()->pushSubLayer(next);
}

void WearPage::replaceEquip(long long equipId) {
  // A choice made during a pending request is dropped, so replaceEquipId_ still names the piece
  // that the answer is about.
  if (equipId <= 0 || cardId() == 0 || wear_.waiting()) return;
  replaceEquipId_ = equipId;
  wear_.ask(this, &WearPage::onReplaceEquip, mode_.wear, cardId(), equipId);
}

void WearPage::onReplaceEquip(EquipmentModel& model) {
  const GearStore store = mode_.store();
  store.wear(cardId(), replaceEquipId_, mode_.ownPieces);
  // With own pieces, playerDic is looked up by position: a player at position 3 is reported only
  // if it has the key 3.
  for (auto [id, player] : store.players)
    if (player.getPosition() > 0 && (!mode_.ownPieces || model.playerDic.has(player.getPosition())))
      store.changed(player);
  outfitChanged();
  if (intoEmptySlot_) guideBack({65, barButtonY()});
}

void WearPage::outfitChanged() {
  // The base refresh is called directly, so neither the loading in refresh() nor the guide step in
  // fill() runs again.
  EquipPage::refresh();
  screen().valuesChanged();
}

void WearPage::keepWardrobe() { sets_.saveNew(board().ids(), {}); }

void WearPage::openWardrobe() {
  Pop::overScreen(&screen(), make<WardrobePop>(cardId(), mode_, Call<>(this, &WearPage::outfitChanged)));
}
