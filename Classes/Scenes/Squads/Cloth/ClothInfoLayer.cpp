/*
 * Shows one kit and carries out making, evolving and wearing it. A bag record comes in through
 * setConfigData, which draws everything and is called again after each server answer; a plain item
 * comes in through setConfigItem and is only displayed. Requests go out from evlove and use, and
 * their callbacks change the record or the squad before redrawing. A finished evolution also opens
 * ClothEvlovePop, which compares the new level with the one before.
 */
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"

#include <array>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Squads/Cloth/KitView.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

const Door clothInfoDoor{"ClothInfoLayer", [](Object* shown) {
                           auto screen = make<ClothInfoLayer>();
                           if (const auto* kit = as<ConfigClothItem>(shown)) screen->setConfigItem(*kit);
                           return Ref<Layer>(screen);
                         }};

// Tags of the widgets in teamCloth_5.json, so the numbers must follow that layout. The gaps at 8
// and 11 are deliberate positions in the numbering, and shifting them would address other widgets.
enum DetailTag {
  kBoard = 0,
  kPicture,
  kCount,
  kRoad,
  kName = 5,
  kLevelMark,
  kBonus,
  kDescription = 9,
  kEvolve,
  kGrowth = 12
};

void loadPictures(Button& button, const char* normal, const char* pressed) { button.load(normal, pressed, normal); }

}  // namespace

bool ClothInfoLayer::init() {
  setUp("info_bkg_new.jpg", "qyxq");
  root_ = addLayout("teamCloth_5.json", {width() / 2, top()}, {0.5f, 1});
  root_->get<ImageView>(kBoard)->load("info_bkg1.png");
  auto* road = root_->get<Button>(kRoad);
  loadPictures(*road, "newcard_info_chanchu_1t.png", "newcard_info_chanchu_2t.png");
  road->setName("road");
  road->onTap(this, &ClothInfoLayer::roadCallback);
  evolve_ = root_->get<Button>(kEvolve);
  evolve_->setName("evolve");
  evolve_->onTap(this, &ClothInfoLayer::evlove);
  topMark_ = evolve_->add(make<ImageView>("coach_info_max.png"), -68, 30);
  topMark_->setAnchor(0, 0);
  progress_ = evolve_->add(make<PictureTextView>("0/0", "progress_fnt.fnt"), 65, 24);
  progress_->setAnchor(1, 0.5f);
  readyMark_ = evolve_->add(make<ImageView>("ke_jinjie.png"), 44, 40);
  // showEvolve later decides which of the three marks appears; until then none may show.
  for (Widget* mark : std::array<Widget*, 3>{topMark_, progress_, readyMark_}) mark->setVisible(false);
  action_ = add(GmControl::createUIButton("shiyong"), width() / 2, bottom() - 48);
  action_->setName("action");
  action_->onTap(this, &ClothInfoLayer::actionCallback);
  return true;
}

void ClothInfoLayer::onEnter() {
  SubLayer::onEnter();
  // The kit has to be set before the screen is entered. Without one, as after setConfigItem, there
  // is nothing to reload.
  if (kit_ && loadedState_.isOld()) bag_.ask(this, &ClothInfoLayer::onBag, mode_.bag);
}

void ClothInfoLayer::onBag(ClothModel& model) {
  loadedState_.note();
  mode_.takeBag(model);
  // Switches to the loaded bag's record with the same id, so that later changes reach the bag and
  // not a stale record. If no id matches, the screen keeps the old record.
  for (auto [place, kit] : mode_.kits())
    if (kit.getDebrisId() == kit_->getDebrisId()) return setConfigData(Ref(&kit));
}

void ClothInfoLayer::setConfigData(const Ref<ClothInfoVo>& kit) {
  if (!kit) return;
  kit_ = kit;
  const KitView view(*kit, mode_);
  showTexts(view);
  root_->get<TextView>(kCount)->setText(texts::cloth("count", view.pieces, view.need));
  root_->get<TextView>(kBonus)->setText(view.bonusText());
  // bonus(1) is the bonus one level higher; a need below 1 means that there is no further level to
  // show.
  root_->get<TextView>(kGrowth)->setText(
      view.need < 1 ? texts::cloth("max") : KitView::percent(view.bonus()) + "->" + KitView::percent(view.bonus(1)));
  showEvolve(view);
  showAction(view);
}

void ClothInfoLayer::setConfigItem(const ConfigClothItem& goods) {
  ClothInfoVo none;
  // Level -1 stands for a kit not made yet, so bonus(1) below is the bonus at level 0, the first
  // one the kit would give.
  none.setLevel(-1);
  KitView view(none);
  view.row = goods.clothVo;
  showTexts(view);
  root_->get(kCount)->setVisible(false);
  root_->get<TextView>(kBonus)->setText(view.bonusText());
  root_->get<TextView>(kGrowth)->setText(KitView::percent(0) + "->" + KitView::percent(view.bonus(1)));
  // kit_ is still null here and both button callbacks use it, so the buttons must be untouchable
  // as well as hidden.
  for (Button* button : {evolve_, action_}) {
    button->setVisible(false);
    button->setTouchable(false);
  }
}

void ClothInfoLayer::showTexts(const KitView& view) {
  root_->get<ImageView>(kPicture)->load(view.picture());
  Widget* level = root_->get(kLevelMark);
  view.showName(*root_->get<TextView>(kName), *level, *level->get<PictureTextView>(1), 1);
  auto text = make<TextView>(view.row.getDesc(), 20.0f);
  text->setArea({620, 0});
  text->setAnchor(0, 0);
  auto* description = root_->get<ListView>(kDescription);
  // showTexts runs on every redraw; without this the descriptions would pile up. The text has a
  // fixed width and a free height, and its panel takes the resulting size so that the list can
  // scroll it.
  description->removeAll();
  description->append(make<Panel>(text->width(), text->height()))->add(text);
  road_ = view.row.getRoad();
}

// The marks exclude each other: ready, pieces still missing, or highest level. An unmade kit shows
// none of them, since the action button makes it.
void ClothInfoLayer::showEvolve(const KitView& view) {
  const bool ready = view.made() && kit_->getLevelStatus() != 0;
  evolve_->setEnabled(ready && mode_.evolves());
  // Depends on readiness alone, so that in a mode without evolving a tap still reaches evlove and
  // brings up the tip.
  evolve_->setTouchable(ready);
  progress_->setVisible(view.made() && !ready && view.need > 0);
  progress_->setText(formatted("%d/%d", view.pieces, view.need));
  topMark_->setVisible(view.made() && !ready && view.need == 0);
  // Ends the pulse of an earlier redraw; otherwise another endless one would be added each time.
  readyMark_->stopActions();
  readyMark_->setVisible(ready);
  if (ready) readyMark_->run(act::forEver(act::sequence({act::scaleTo(1, 1.1f), act::scaleTo(1, 1)})));
}

void ClothInfoLayer::showAction(const KitView& view) {
  if (!view.made())
    setAction("hecheng", kit_->getLevelStatus() != 0);
  else
    setAction(isWorn() ? "shiyongzhong" : "shiyong", !isWorn());
}

void ClothInfoLayer::setAction(const std::string& key, bool enabled) {
  GmControl::grayUIButton(action_, 0, key);
  action_->setEnabled(enabled);
}

// Mirrors showAction: the same button makes an unmade kit and puts on a made one, so both must
// split at the same level.
void ClothInfoLayer::actionCallback() { kit_->getLevel() < 0 ? evlove() : use(); }
void ClothInfoLayer::roadCallback() { PlayerOutPutPop::show(texts::card("chanchu"), road_); }

// Making and evolving use the same request; the level in the answer tells them apart.
void ClothInfoLayer::evlove() {
  if (!mode_.evolves()) return void(CommonTip::show(mode_.noEvolving.text()));
  request_.ask(this, &ClothInfoLayer::onEvloveCb, &ClothModel::evlove, kit_->getDebrisId());
}
void ClothInfoLayer::use() { request_.ask(this, &ClothInfoLayer::onUseCb, mode_.use, kit_->getDebrisId()); }

void ClothInfoLayer::onEvloveCb(ClothModel& model) {
  kit_->setNum(model.getNum());
  kit_->setLevel(model.getLevel());
  // Read after the new count and level are stored, because the need belongs to the next level.
  // With 30 pieces left and 40 needed the status becomes 0 and the button is switched off; a need
  // of 0 also gives 0.
  const int need = KitView(*kit_).need;
  kit_->setLevelStatus(need > 0 && kit_->getNum() >= need);
  setConfigData(kit_);
  // A level of 0 or less after the answer means that the kit was just made, not evolved.
  Pop::show<ClothEvlovePop>(kit_, kit_->getLevel() <= 0);
  // Makes the club's bag and piece lists ask the server again when next entered.
  user().setClothSyncFlag(1);
  // clothInfo is a separate copy of the worn kit, so it has to be updated too, before the bonuses
  // are recalculated.
  if (isWorn()) user().clothInfo = *kit_;
  user().calcClothAddValue();
  clubChanged();
}

void ClothInfoLayer::onUseCb() {
  // Where the answer itself dresses the squad, only its values are recomputed; otherwise the kit
  // is put on here.
  if (mode_.squad && mode_.answerDresses)
    mode_.squad().recompute();
  else
    mode_.dress(*kit_);
  setConfigData(kit_);
}

bool ClothEvlovePop::init() {
  enum { kPopBoard = 1, kTitle, kKit, kKitName, kKind = 7, kFirstBonus, kOk = 11 };
  setUp({.board = ""});
  Widget* root = addLayout(first_ ? "teamCloth_7.json" : "teamCloth_6.json");
  const KitView view(*kit_);
  root->get<ImageView>(kPopBoard)->load("prop_info_board2.png");
  root->get<ImageView>(kTitle)->load(first_ ? "cloth_pop_title2.png" : "cloth_pop_title1.png");
  root->get<ImageView>(kKit)->load(view.picture());
  root->get<TextView>(kKind)->setText(texts::cloth(formatted("add_type%d", view.row.getAddType())));
  auto* bonus = root->get<TextView>(kFirstBonus);
  // A new kit shows its current bonus. An evolved one shows the previous level's here, and
  // showRise adds the current one beside it.
  bonus->setText(KitView::percent(view.bonus(first_ ? 0 : -1)));
  if (first_)
    root->get<TextView>(kKitName)->setText(view.name());
  else
    showRise(*root, view, bonus->position().x + bonus->width());
  auto* ok = root->get<Button>(kOk);
  loadPictures(*ok, "ok_1t.png", "ok_2t.png");
  ok->setName("close");
  ok->onTap(this, &Pop::close);
  return true;
}

void ClothEvlovePop::showRise(Widget& root, const KitView& view, float oldBonusEnd) {
  // These tags belong to teamCloth_6.json. Tag 4 is the old level there but the kit's name in
  // teamCloth_7.json, so this must not run on the layout for a new kit.
  enum { kOldLevel = 4, kLevelArrow, kNewLevel, kBonusArrow = 9, kNewBonus };
  root.get(kOldLevel)->get<PictureTextView>(1)->setText(formatted("/%d", view.level - 1));
  root.get<ImageView>(kLevelArrow)->load("jiantou4.png");
  root.get(kNewLevel)->get<PictureTextView>(1)->setText(formatted("/%d", view.level));
  auto* arrow = root.get<ImageView>(kBonusArrow);
  arrow->load("jiantou2.png");
  // Lines up the arrow and the new bonus behind the old one, whatever its width. If the old bonus
  // ends at 300, the arrow is at 305, and with an arrow 40 wide the new bonus is at 330.
  arrow->setX(oldBonusEnd + 5);
  auto* bonus = root.get<TextView>(kNewBonus);
  bonus->setText(KitView::percent(view.bonus()));
  bonus->setX(arrow->position().x + arrow->width() / 2 + 5);
}
