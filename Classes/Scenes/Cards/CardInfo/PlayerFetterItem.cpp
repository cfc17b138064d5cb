/*
 * Shows a favour level with its bonuses. setData() stores the values and draws them; when the node
 * has left the stage and comes back, onEnter() reads favour and skill type again, so that changes
 * made on another screen appear. updateUI() redraws from the fields and empties lines_ each time,
 * so nothing lasting may be put into that node.
 */
#include "Scenes/Cards/CardInfo/PlayerFetterItem.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Features.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/CardInfo/CardLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr float kBondLeft = 56;
constexpr int kBondShownFrom = 40, kLastNamedStage = 6;

}  // namespace

// Turns the two values into bonuses by attribute. With preferred 6, all 10 and single 5, the group
// 5, 6, 7 gives +15 to 6, then +10 each to 5 and 7. If all is 0, the preferred type alone gets
// single, whatever its group; if all is above 0, a type outside the groups gives an empty list.
std::vector<PlayerFetterItem::Bonus> PlayerFetterItem::bonusesOf(int preferred, int all, int single) {
  if (all <= 0) return single > 0 ? std::vector<Bonus>{{preferred, single + all}} : std::vector<Bonus>{};
  for (const std::vector<int>& group : {std::vector{5, 6, 7}, {8, 9, 10}, {14, 15}}) {
    if (std::ranges::find(group, preferred) == group.end()) continue;
    std::vector<Bonus> bonuses{{preferred, all + single}};
    for (const int kind : group)
      if (kind != preferred) bonuses.push_back({kind, all});
    return bonuses;
  }
  return {};
}

PlayerFetterItem::PlayerFetterItem() {
  icon_ = add(make<Sprite>("propertybkg000.png"), 0, -5);
  scaleToWidth(*icon_, 92);
  stage_ = addText(*this, "", {rightOf(*addText(*this, texts::cardinfo("pf_fetterLevel"), {kBondLeft, 32})) + 5, 32},
                   {.color = kCardOrange});
  favour_ = addText(*this, "", {rightOf(*addText(*this, texts::cardinfo("pf_goodfeel"), {220, 32})) + 5, 32},
                    {.color = kCardOrange});
  lines_ = add(make<Node>());
  button_ = add(GmControl::createButton("fl_btn_1t.png", "fl_btn_2t.png", "fl_btn_3t.png"));
  button_->setName("fetter");
  button_->setAnchor(0, 0);
  button_->setPosition(582 - button_->width() - 35, -10);
  button_->setVisible(false);
}

void PlayerFetterItem::setData(const PlayerFetterVo& fetter, const PlayerInstanceVo& player, int propType,
                               bool ownPlayer, bool selfPlayer, bool fullView) {
  fetter_ = fetter;
  id_ = player.getId();
  playerId_ = player.getPlayerId();
  propType_ = propType;
  own_ = ownPlayer, self_ = selfPlayer, fullView_ = fullView;
  // Fresh data need no reload, so onEnter() leaves them alone until the node has been off the
  // stage.
  reentered_ = false;
  updateUI();
}

void PlayerFetterItem::onEnter() {
  Node::onEnter();
  // Only a full view follows the user's own records; other views keep what setData() gave them.
  if (!reentered_ || id_ <= 0 || !fullView_) return;
  if (const PlayerInstanceVo* owned = user().playerDic.at(id_))
    propType_ = SkillData::getInstance()->getSkillAddTypeById(owned->getSkillId1());
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(playerId_);
  if (!favour) return;
  FetterGiftData::getInstance()->getPlayerFetterDataByLevel(favour->getLevel(), fetter_);
  updateUI();
}

void PlayerFetterItem::onExit() {
  reentered_ = true;
  Node::onExit();
}

void PlayerFetterItem::updateUI() {
  const int stage = fetter_.getFetterLevel(), teamLevel = user().teamInfo.getLevel();
  // Stages 0 to 6 have a text of their own; any other number falls back on the key without a
  // number.
  stage_->setText(texts::cardinfo(stage >= 0 && stage <= kLastNamedStage ? formatted("pf_leve%d", stage) : "pf_leve"));
  icon_->load(formatted("fl_leve%d.png", stage));
  favour_->setText(formatted("Lv%d", fetter_.getLevel()));

  const bool ours = fullView_ && (own_ || self_);
  button_->setVisible(ours && own_ && teamLevel >= kBondShownFrom && isOpen(Feature::Bond));
  lines_->removeAll();
  // For a player of ours the team's level counts, and below 40 a notice replaces the bonuses; for
  // others the favour level must be above 0. A full view of a player who isn't ours then leaves
  // out the attributes and shows just the other bonuses.
  if (ours ? teamLevel < kBondShownFrom : fetter_.getLevel() <= 0) {
    addText(*lines_, texts::cardinfo(ours ? "pf_lowerLevel" : "pf_haveplayer"), {kBondLeft, 0});
    return;
  }
  if (ours || !fullView_) addAttributes(*lines_);
  addOtherBonuses(*lines_);
}

void PlayerFetterItem::addAttributes(Node& lines) const {
  float x = rightOf(*addText(lines, texts::cardinfo("pf_addition"), {kBondLeft, 0})) + 5;
  const std::vector<Bonus> bonuses = bonusesOf(propType_, fetter_.getPropBonusAll(), fetter_.getPropBonusSingle());
  if (bonuses.empty()) addText(lines, texts::cardinfo("pf_otheraddition0"), {x, 0});
  for (const Bonus& bonus : bonuses) {
    addText(lines, texts::cardinfo(formatted("pf_proptype%d", bonus.type)), {x, 0});
    addText(lines, formatted("+%d", bonus.score), {x + 45, 0}, {.color = kCardGreen});
    x += 100;
  }
}

// The bonuses are unlocked in order, each by the next bit.
void PlayerFetterItem::addOtherBonuses(Node& lines) const {
  constexpr float kY = -32;
  const float x = rightOf(*addText(lines, texts::cardinfo("pf_otheraddition"), {kBondLeft, kY})) + 5;
  const int bits = fetter_.getOtherBonus();
  if (bits == 0) addText(lines, texts::cardinfo("pf_otheraddition0"), {x, kY});
  // One to four bonuses need at least 1, 3, 7 and 15: a value of 7 passes for n = 3 but not for n
  // = 4, so three labels appear, 96 apart. The comparison relies on the bits being filled from the
  // lowest up.
  for (int n = 1; n <= 4 && bits >= (1 << n) - 1; ++n)
    addText(lines, texts::cardinfo(formatted("pf_otheraddition%d", n)), {x + 96 * static_cast<float>(n - 1), kY},
            {.color = kCardGreen});
}
