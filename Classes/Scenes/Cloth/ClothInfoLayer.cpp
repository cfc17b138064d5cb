/*
 * Shows one kit with its level, bonus and pieces, and lets the player make, evolve or wear it.
 * setConfigData() stores the kit in kit_, on which the buttons and the reply callbacks work.
 * setConfigItem() shows a kit that comes as goods, leaves kit_ alone and turns the buttons off. A
 * successful reply is written into kit_ and drawn through setConfigData(), and refreshTeam() then
 * brings the player's data up to date.
 */
#include "Scenes/Cloth/ClothInfoLayer.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Cloth/KitView.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

const Door clothInfoDoor{"ClothInfoLayer", [](Object* shown) {
                           auto screen = make<ClothInfoLayer>();
                           if (const auto* kit = as<ConfigClothItem>(shown)) screen->setConfigItem(*kit);
                           return Ref<Layer>(screen);
                         }};

}  // namespace

bool ClothInfoLayer::init() {
  setUp("info_bkg_new.jpg", "qyxq");
  root_ = addLayout("teamCloth_5.json", {width() / 2, top()}, {0.5f, 1});
  evolve_ = root_->get<Button>("evolve");
  evolve_->onTap(this, &ClothInfoLayer::evlove);
  root_->get<Button>("road")->onTap(this, &ClothInfoLayer::roadCallback);
  action_ = add(GmControl::createUIButton("shiyong"), width() / 2, bottom() - 48);
  action_->setName("action");
  action_->onTap(this, &ClothInfoLayer::actionCallback);
  return true;
}

// Compares ids rather than objects, because UserData keeps its own copy of the worn kit. Needs
// kit_ to be set.
bool ClothInfoLayer::isWorn() const { return kit_->getDebrisId() == UserData::getInstance()->clothInfo.getDebrisId(); }

// Keeps a reference to the caller's kit, so later replies change that same object. A null kit is
// ignored and the screen stays as it is.
void ClothInfoLayer::setConfigData(const Ref<ClothInfoVo>& kit) {
  if (!kit) return;
  kit_ = kit;
  const KitView view(*kit);
  showTexts(view);
  root_->get<TextView>("count")->setText(format(StringHelp::get("cloth.xml", "count"), view.pieces, view.need));
  root_->get<TextView>("bonus")->setText(view.bonusText());
  // A need below 1 means there is no next level, so a text replaces the "now->next" pair of
  // percentages.
  root_->get<TextView>("growth")->setText(view.need < 1 ? StringHelp::get("cloth.xml", "max")
                                                        : KitView::percent(view.bonus()) + "->" +
                                                              KitView::percent(view.bonus(1)));
  showEvolve(view);
  showAction(view);
}

void ClothInfoLayer::setConfigItem(const ConfigClothItem& goods) {
  ClothInfoVo none;
  // Level -1 stands for a kit that is not made yet, so the growth line below runs from 0 to the
  // bonus one level up.
  none.setLevel(-1);
  KitView view(none);
  // The empty kit has no texts or picture of its own, so the view gets its row from the goods
  // before anything is shown.
  view.row = goods.clothVo;
  showTexts(view);
  root_->get("count")->setVisible(false);
  root_->get<TextView>("bonus")->setText(view.bonusText());
  root_->get<TextView>("growth")->setText(KitView::percent(0) + "->" + KitView::percent(view.bonus(1)));
  // Both buttons act on kit_, which is not set here, so they are hidden and also refuse touches.
  for (Button* button : {evolve_, action_}) {
    button->setVisible(false);
    button->setTouchable(false);
  }
}

void ClothInfoLayer::showTexts(const KitView& view) {
  root_->get<ImageView>("picture")->load(view.picture());
  view.showName(*root_->get<TextView>("name"), *root_->get("level"));
  root_->get<TextView>("desc")->setText(view.row.getDesc());
  road_ = view.row.getRoad();
}

// For a made kit one of three things is shown. With a level status other than 0 the button is
// enabled and the mark pulses. With status 0, a need of 10 and 4 pieces, it is disabled and reads
// "4/10". With status 0 and a need of 0, "top" appears. A kit not yet made shows none of them, as
// it is made with the action button.
void ClothInfoLayer::showEvolve(const KitView& view) {
  const bool ready = view.made() && kit_->getLevelStatus() != 0;
  evolve_->setEnabled(ready);
  auto* progress = evolve_->get<TextView>("progress");
  progress->setVisible(view.made() && !ready && view.need > 0);
  progress->setText(format("%d/%d", view.pieces, view.need));
  evolve_->get("top")->setVisible(view.made() && !ready && view.need == 0);
  Widget* mark = evolve_->get("ready");
  // This runs again after each successful reply, so the old endless pulse is stopped before
  // another may start.
  mark->stopActions();
  mark->setVisible(ready);
  if (ready) mark->run(act::forEver(act::sequence({act::scaleTo(1, 1.1f), act::scaleTo(1, 1)})));
}

// A kit not yet made offers "hecheng", enabled by its level status; a made one offers "shiyong",
// or a disabled "shiyongzhong" if it is already worn.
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

// Making a kit uses the same request as evolving it, so a level below 0 leads to evlove() and any
// other level to use().
void ClothInfoLayer::actionCallback() { kit_->getLevel() < 0 ? evlove() : use(); }
void ClothInfoLayer::roadCallback() { PlayerOutPutPop::show(StringHelp::get("card.xml", "chanchu"), road_); }

void ClothInfoLayer::evlove() {
  request_.send(this, &ClothInfoLayer::onEvloveCb, &ClothModel::evlove, kit_->getDebrisId());
}
void ClothInfoLayer::use() { request_.send(this, &ClothInfoLayer::onUseCb, &ClothModel::use, kit_->getDebrisId()); }

void ClothInfoLayer::refreshTeam() {
  UserData& user = *UserData::getInstance();
  // The worn kit in UserData is a copy, so it must take over the new level before the values are
  // calculated from it.
  if (isWorn()) user.clothInfo = *kit_;
  user.calcClothAddValue();
  user.updateBattlePlayerZonghe();
}

void ClothInfoLayer::onEvloveCb(ClothModel& model) {
  if (CommonTip::showFailure(model)) return;
  kit_->setNum(model.getNum());
  kit_->setLevel(model.getLevel());
  // Needs the new level to be set already, since the need is read from the updated kit. With 12
  // pieces and a need of 10 the status becomes 1; a need of 0 gives 0, however many pieces are
  // left.
  const int need = KitView(*kit_).need;
  kit_->setLevelStatus(need > 0 && kit_->getNum() >= need);
  setConfigData(kit_);
  // A level of 0 after the reply means the kit has just been made, which selects the pop's layout
  // without a comparison of levels.
  Pop::show<ClothEvlovePop>(kit_, kit_->getLevel() <= 0);
  UserData::getInstance()->setClothSyncFlag(1);
  refreshTeam();
}

void ClothInfoLayer::onUseCb(ClothModel& model) {
  if (CommonTip::showFailure(model)) return;
  // All marks in the bag are cleared before this kit gets its own; the other way round, its mark
  // would be lost if it is in the bag.
  for (auto [place, kit] : UserData::getInstance()->clothBagDic) kit.setUserStatus(0);
  kit_->setUserStatus(1);
  // Must come before the redraw, because isWorn() compares with this copy and the button would
  // otherwise still offer to wear the kit.
  UserData::getInstance()->clothInfo = *kit_;
  setConfigData(kit_);
  refreshTeam();
}

bool ClothEvlovePop::init() {
  setUp({.board = "", .priority = -130, .closesAnywhere = true});
  Widget* root = addLayout(first_ ? "teamCloth_7.json" : "teamCloth_6.json");
  const KitView view(*kit_);
  root->get<ImageView>("picture")->load(view.picture());
  root->get<TextView>("bonus")->setText(StringHelp::get("cloth.xml", format("add_type%d", view.row.getAddType())));
  root->get<TextView>("now")->setText(KitView::percent(view.bonus()));
  if (first_) {
    root->get<TextView>("name")->setText(view.name());
  } else {
    // The kit already has its new level here, so the old values are one step back: at level 3 the
    // two labels get "/2" and "/3".
    root->get<TextView>("before")->setText(KitView::percent(view.bonus(-1)));
    root->get<PictureTextView>("oldLevel")->setText(format("/%d", view.level - 1));
    root->get<PictureTextView>("newLevel")->setText(format("/%d", view.level));
  }
  root->get<Button>("close")->onTap(this, &Pop::close);
  return true;
}
