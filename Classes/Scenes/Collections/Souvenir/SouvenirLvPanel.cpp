/*
 * Lets the player choose a souvenir and pay material to raise its level. The panel stores only the
 * id; refresh() looks the souvenir up again and redraws slot, levels, costs and held amount from
 * it. An upgrade is checked locally, sent, and then applied to the shared collection by
 * souvenirLevelupCb(), which also updates held_ and posts kLevelChanged for SouvenirLayer.
 */
#include "Scenes/Collections/Souvenir/SouvenirLvPanel.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

bool SouvenirLvPanel::init() {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop() - 65, plate = head - 400;
  maxLevel_ = SouvenirData::getInstance()->getMaxLevel();
  sheet_ = addSheet(*this, 965);
  slot_ = sheet_->add(make<CardSlot<SouvenirBigItem>>(TapItem::Handler(this, &SouvenirLvPanel::equipSelectCallback),
                                                      CardSlotLook{.sign = "s_cho_sou.png"}));
  slot_->setPosition(320, head - slot_->card().height() / 2 - 40);
  sheet_->add(make<Sprite>("re_panel.png"), 320, plate)->setAnchor(0.5f, 1);
  track_ = sheet_->add(make<Sprite>("progress005_bg.png"), 320, plate - 90);
  bar_ = sheet_->add(make<ProgressBar>(make<Sprite>("progress005.png")), 320, plate - 90);
  maxSign_ = sheet_->add(make<Sprite>("lvlmax.png"), 320, plate - 90);
  maxSign_->setName("max");
  now_ = addLevel("level", plate - 60);
  // Both level groups are built alike at x 0. The next one gets its fixed place here, while
  // showLevels() moves the present one.
  next_ = addLevel("next level", plate - 60);
  next_.sign->setX(493);
  next_.number->setX(517);
  next_.addition->setX(505);
  steps_ = {addStep(1, "rl_btn", "up1ji", {165, plate - 290}), addStep(5, "re_btn", "up5ji", {475, plate - 290})};
  material_ = SouvenirMaterialLabel::addHeld(*sheet_, texts::equip("curSou"));
  // Comes last because it writes to the slot, the labels, the steps and the material label made
  // above.
  refresh();
  return true;
}

SouvenirLvPanel::Level SouvenirLvPanel::addLevel(const char* name, float y) {
  const Level level{sheet_->add(make<Sprite>("lv004.png"), 0, y),
                    sheet_->add(make<AtlasLabel>("0", "num004.png", 41.0f, 56.0f), 0, y),
                    sheet_->add(make<Label>("", 20.0f), 0, y - 68)};
  level.number->setName(name);
  level.number->setAnchor(0, 0.5f);
  level.number->setScale(0.5f);
  level.addition->setAnchor(0.5f, 0.5f);
  return level;
}

// The number of levels becomes the button's tag, from which equipUpgradeCallback() learns whether
// one or five levels were asked for.
SouvenirLvPanel::Step SouvenirLvPanel::addStep(int levels, const std::string& picture, const char* caption, Vec place) {
  auto* button = sheet_->add(GmControl::createButton(picture + "_1t.png", picture + "_2t.png", picture + "_3t.png",
                                                     {this, &SouvenirLvPanel::equipUpgradeCallback}),
                             place, 0, levels);
  button->setName(caption);
  button->add(make<Label>(texts::equip(caption), 25.0f), button->size().middle(), 1)->setAnchor(0.5f, 0.5f);
  return {levels, button,
          sheet_->add(make<SouvenirMaterialLabel>(formatted("cost of %d", levels).c_str()), place.x, place.y - 50)};
}

void SouvenirLvPanel::onEnter() {
  ScreenPage::onEnter();
  refresh();
  // Runs also when a list above closes, so the amount is fetched only if it is out of date.
  // autoOnEnter() asks in any case.
  if (held_.areOld()) askMaterial();
}

void SouvenirLvPanel::autoOnEnter() {
  refresh();
  askMaterial();
}

void SouvenirLvPanel::askMaterial() { held_.askOne(item::kSouvenirMaterial, {this, &SouvenirLvPanel::refresh}); }

void SouvenirLvPanel::equipSelectCallback() {
  // The present id is passed along so that the list opens with that souvenir ticked.
  SouvenirListLayer::open({SouvenirListLayer::Mode::LevelUp, {id_}}, {this, &SouvenirLvPanel::choose});
}

void SouvenirLvPanel::choose(const std::vector<long long>& ids) {
  // Needs a list that is not empty; SouvenirListLayer reports no empty choice in the LevelUp mode.
  id_ = static_cast<int>(ids.front());
  refresh();
}

// Everything is drawn from one copy taken at the start. If the club lacks the souvenir, item is
// null, and the null pointer passed on puts levels and costs into their unselected state.
void SouvenirLvPanel::refresh() {
  const Ref<ConfigSouvenirItem> item = ConfigSouvenirItem::ofOwned(id_);
  const SouvenirVo* shown = item ? &item->souvenirVo : nullptr;
  slot_->show(item);
  showLevels(shown);
  for (const Step& step : steps_) showStep(step, shown);
  material_->setText(std::to_string(held_[item::kSouvenirMaterial]));
}

void SouvenirLvPanel::showLevels(const SouvenirVo* shown) {
  // Writes one side, "above" levels over the present one: at level 7 the sides show 7 and 8. With
  // no souvenir both show 0 and no bonus.
  const auto fill = [shown](const Level& side, int above) {
    const int level = shown ? shown->getLevel() + above : 0;
    side.number->setText(std::to_string(level));
    side.addition->setText(shown ? texts::souvenir("addValue2", souvenir::levelRow(*shown, level).getAddValue()) : "");
  };
  fill(now_, 0);
  fill(next_, 1);
  // At the maximum level there is no next one, so the present level moves towards the middle, and
  // the "max" sign replaces the bar and the right side.
  const bool highest = shown && shown->getLevel() >= maxLevel_;
  now_.sign->setX(highest ? 290 : 125);
  now_.number->setX(highest ? 320 : 150);
  now_.addition->setX(highest ? 320 : 136);
  maxSign_->setVisible(highest);
  for (Node* part : std::initializer_list<Node*>{next_.sign, next_.number, next_.addition, track_, bar_})
    part->setVisible(!highest);
}

// There are three states. A souvenir that can grow has an active button and its cost, one at the
// maximum has a disabled button and no cost, and with none chosen the button is disabled beside a
// cost of 0.
void SouvenirLvPanel::showStep(const Step& step, const SouvenirVo* shown) {
  const bool grows = shown && shown->getLevel() < maxLevel_;
  const int cost = grows ? souvenir::levelUpCost(*shown, step.levels, maxLevel_) : 0;
  step.button->setEnabled(grows);
  step.cost->setVisible(grows || !shown);
  step.cost->setText(std::to_string(cost));
  // Must follow setText(), because the width depends on the digits. A cost 40 wide under the
  // button at 165 goes to x 145.
  step.cost->setX(step.button->position().x - step.cost->width() / 2);
  step.cost->setColor(held_[item::kSouvenirMaterial] < cost ? colors::red : SouvenirMaterialLabel::kColor);
}

void SouvenirLvPanel::equipUpgradeCallback(Control* button) {
  const SouvenirVo* shown = user().souvenirDic.at(id_);
  if (!shown) return void(CommonTip::show(texts::souvenir("please_select")));
  const int levels = button->tag();
  // Compares the same amount and cost as showStep(), so the tip appears exactly when the cost is
  // red.
  if (held_[item::kSouvenirMaterial] < souvenir::levelUpCost(*shown, levels, maxLevel_))
    return void(CommonTip::show(texts::souvenir("out_of_pro")));
  // The player may choose another souvenir before the reply comes. sentId_ keeps the one that was
  // paid for, and it is set only if the request really went out.
  if (request_.send(this, &SouvenirLvPanel::souvenirLevelupCb, &SouvenirModle::getLevelUp, id_, levels)) sentId_ = id_;
}

void SouvenirLvPanel::souvenirLevelupCb(SouvenirModle& model) {
  // On failure neither the level nor the held amount is touched.
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Training));
  SouvenirVo* raised = user().souvenirDic.at(sentId_);
  if (!raised) return;
  // A level of 0 or less in the reply leaves the old one in place.
  if (model.getCurLevel() > 0) raised->setLevel(model.getCurLevel());
  // Runs after setLevel() so that it works with the new level.
  souvenir::complete(*raised);
  // Has to precede refresh(), which shows this amount and colours the costs by it.
  held_.set(item::kSouvenirMaterial, model.getPropNum2());
  refresh();
  // Ends an animation from an earlier upgrade, so that two sequences do not move the bar at once.
  // The new one waits 0.1 seconds, fills the bar in 0.4 and lets it fall back to 1 in 0.2.
  bar_->stopActions();
  bar_->run(act::sequence({act::delay(0.1f), act::progressFromTo(0.4f, 0, 100), act::progressTo(0.2f, 1)}));
  notifications::post(SouvenirLayer::kLevelChanged);
}
