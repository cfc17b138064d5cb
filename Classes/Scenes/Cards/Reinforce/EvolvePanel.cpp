/*
 * Raises a player by one star in exchange for coins, gems and up to two copies of him. redraw
 * rebuilds the page for the current player and empties the slots; each change of the slots ends in
 * showCost, which derives the gems from the number of filled ones. A tap on the main button leads,
 * with a confirmation if a material would lose something, to requestPlayerStarUp. That keeps the
 * ids it sends, because the answer clears the page before it looks the player up again.
 */
#include "Scenes/Cards/Reinforce/EvolvePanel.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Growth/PlayerStarupCost.h"
#include "Data/Names/Items.h"
#include "Model/Cards/Transfer/PlayerTransfer.h"
#include "Scenes/Cards/Reinforce/EvolveMaterialListLayer.h"
#include "Scenes/Cards/Reinforce/HeadSlot.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kLeastEvolvingStar = 4, kMostEvolvingStar = 6;
// Training that is lost when a player is used up as a material.
constexpr int kLostTraining = playerTransfer::kGradation | playerTransfer::kTraining | playerTransfer::kSkillBreak |
                              playerTransfer::kRemould | playerTransfer::kNewRemould | playerTransfer::kSublimation |
                              playerTransfer::kBreach;
constexpr int kEvolveRule = 14, kEvolveGuide = 2, kEvolveEffectTag = 100;

}  // namespace

// With "20|50", one material leaves 20 gems to pay, none leaves 50 and two leave 0; a plain "20"
// gives 0 too. Empty text or more than two parts gives no value, and showCost then keeps the
// number it had.
std::optional<int> gemsForStar(std::string_view prop, int materials) {
  const std::vector<std::string> pieces = Util::split(prop, "|");
  if (prop.empty() || pieces.size() > 2) return {};
  if (pieces.size() == 1 || materials >= 2) return 0;
  return toInt(pieces[materials == 1 ? 0 : 1]);
}

void EvolvePanel::fill() {
  card_ = addCard({}, {this, &EvolvePanel::leftCardCallback});
  const float cards = kContentTop - card_->card().height() / 2 - 20;
  card_->setPosition(165, cards);
  next_ = addCard({475, cards}, {}, {.sign = ""});
  next_->card().setName("next card");

  Node& board = *addBoard();
  board.add(make<Sprite>("re_panel3.png"), 0, 105);
  attributes_ = board.add(make<AttributeGains>(AttributeGains::rows(-240, {171, 127, 83})));
  followBalance(*addCoins(board, "coins held", {-171, 0}), Currency::Coin);
  cost_ = addCoins(board, "coin cost", {156, 0});
  board.add(make<Sprite>("re_evo_desc.png"), 0, -55);
  sentence_ = addLabel(board, "jinhuabaoshi", {0, -93}, 20, {255, 234, 0}, 0.5f);
  gems_ = board.add(make<CostStrip>(CostLook{.iconWidth = 82, .enough = kEnough, .over = "5"}), -224, -158);
  const TapItem::Handler tap(this, &EvolvePanel::sameCardCallback);
  slots_ = {board.add(make<HeadSlot>("material 1", 0.8f, tap), 42, -158),
            board.add(make<HeadSlot>("material 2", 0.8f, tap), 228, -158)};
  for (HeadSlot* slot : slots_) slot->find<Node>("choose")->setScale(0.8f);

  addSideButton("btn_text_gzjs.png", {this, &EvolvePanel::guizeCallback});
  evolve_ = addMainButton("jinhua", {this, &EvolvePanel::ptEvolveCallback});
}

void EvolvePanel::onEnter() {
  TrainingPage::onEnter();
  gemCount_.ask(this, &EvolvePanel::onGetPropertyNum, &PropertyModel::getGemNum);
}

// Players with four to six stars can evolve, so seven is the highest star that is reached here.
bool EvolvePanel::suits(const PlayerInstanceVo& player) const {
  return player.getStar() >= kLeastEvolvingStar && player.getStar() <= kMostEvolvingStar;
}

// True while materials are chosen, or while the player who has just evolved is still shown.
bool EvolvePanel::isUnfinished() const { return !materials().empty() || (playerId_ == 0 && next_->card().item()); }

void EvolvePanel::redraw() {
  const PlayerInstanceVo* chosen = player();
  evolve_->setEnabled(playerId_ != 0);
  // Must come before updateMaterial, which runs showCost: if the cost text gives no value, the
  // need of the previous player would stay.
  needGemNum_ = 0;
  updateMaterial({});
  attributes_->setValues(chosen ? trainedValues(*chosen) : EightValues{});
  attributes_->clearPreview();
  attributes_->stopGains();
  next_->clear();
  next_->card().setGrayEnabled(false);
  if (!chosen) return;

  const auto next = make<ConfigCardItem>(*chosen);
  next->playerVo.setStar(chosen->getStar() + 1);
  if (chosen->getStar() <= kMostEvolvingStar) recomputeCard(next->playerVo);
  next_->show(next);
  // Grey sets the preview apart from a result: showResult puts the evolved card into the same slot
  // without greying it.
  next_->card().setGrayEnabled(true);
  attributes_->preview(gainsBetween(*chosen, next->playerVo));
}

// Empty slots are skipped, so positions in the list need not match the slots: a card in the second
// slot alone gives a list of one id.
EvolvePanel::Ids EvolvePanel::materials() const {
  Ids ids;
  for (const HeadSlot* slot : slots_)
    if (const long long id = slot->playerId()) ids.push_back(id);
  return ids;
}

void EvolvePanel::showCost() {
  PlayerStarupCostVo cost;
  if (const PlayerInstanceVo* chosen = player())
    PlayerStarupCost::getInstance()->getPlayerStarupCost(0, chosen->getStar(), cost);
  cost_->setText(std::to_string(cost.getGoldNum()));
  needGemNum_ = gemsForStar(cost.getProp(), static_cast<int>(materials().size())).value_or(needGemNum_);
  showGems();
}

void EvolvePanel::showGems() {
  gems_->setCosts({{item::kGem, needGemNum_}});
  // Of two slots with one filled, one copy is still lacking; the sentence names this number beside
  // the gems needed and held.
  const int lacking = static_cast<int>(slots_.size() - materials().size());
  sentence_->setText(player() ? texts::reinforce("jinhuabaoshi", lacking, needGemNum_, gems_->count(item::kGem)) : "");
}

// The strip gets the new count before showGems runs, because the sentence reads the number of held
// gems back from the strip.
void EvolvePanel::takeGemCount(int count) {
  user().teamInfo.setGem(count);
  gems_->setCount(item::kGem, count);
  showGems();
}

void EvolvePanel::onGetPropertyNum(PropertyModel& model) {
  takeGemCount(model.getPropNum());
  if (model.getGuideStatus() == 0) NewbieHelper::getInstance()->checkEnterGuide(kEvolveGuide);
}

// With no player on the page, the list receives the one who evolved last, or 0 if there is none or
// he cannot evolve further here.
void EvolvePanel::leftCardCallback() {
  auto list = make<ReinforceListLayer>();
  list->setEvolveCradList(playerId_ ? playerId_ : sentPlayerId_);
  list->chooseOne({this, &EvolvePanel::showPlayer});
}

// The handler receives the tapped card, whose parent is the slot. A filled slot is emptied and the
// cost worked out anew; an empty one opens the list, with the materials already placed as its
// preset.
void EvolvePanel::sameCardCallback(Node* card) {
  HeadSlot& slot = *as<HeadSlot>(card->parent());
  if (slot.playerId() != 0) {
    slot.clear();
    return showCost();
  }
  const PlayerInstanceVo* chosen = player();
  if (!chosen) return;
  LayerController::getInstance()->pushSubLayer(
      make<EvolveMaterialListLayer>(*chosen, materials(), Call<const Ids&>(this, &EvolvePanel::updateMaterial)));
  // NewReinforceLayer binds this to keepPage, because its entered can otherwise clear the page and
  // the chosen copies with it.
  materialsOpened();
}

// Fills the slots from the first one on and empties the rest: one id leaves the second slot empty.
// An id that the club does not own gives null and empties its slot as well.
void EvolvePanel::updateMaterial(const Ids& ids) {
  for (size_t i = 0; i < slots_.size(); ++i) slots_[i]->show(i < ids.size() ? user().playerDic.at(ids[i]) : nullptr);
  showCost();
}

void EvolvePanel::guizeCallback() { CommonRulePop::show(kEvolveRule); }

void EvolvePanel::ptEvolveCallback() {
  if (!gems_->enough()) return reinforceTip("none_stargem");
  const PlayerInstanceVo* chosen = player();
  if (!chosen) return reinforceTip("bigFirst");
  // While an answer is awaited, the tap ends here, before a confirmation could open for nothing.
  if (starUp_.waiting()) return;
  // Two losses call for a confirmation: a copy of a higher level, such as 40 against 30, and a
  // copy with training from kLostTraining. If both apply, the training text is shown, since it
  // mentions the level as well.
  bool losesLevels = false, losesTraining = false;
  for (const long long id : materials()) {
    const PlayerInstanceVo* material = user().playerDic.at(id);
    if (!material || material->getPlayerId() != chosen->getPlayerId()) return;
    losesLevels |= material->getLevel() > chosen->getLevel();
    losesTraining |= playerTransfer::viable(kLostTraining, *material) != 0;
  }
  if (!losesLevels && !losesTraining) return requestPlayerStarUp();
  // An empty title still takes up its space.
  CsCommonPop::show("",
                    losesTraining ? "材料球员经过培养，他的等级和培养成果不会保留。确定要进化吗？"
                                  : texts::reinforce("evolvewithuppermateriallevel"),
                    {this, &EvolvePanel::requestPlayerStarUp}, Align::Left);
}

void EvolvePanel::requestPlayerStarUp() {
  // Checked once more, because the confirmation may be answered some time after the tap, when the
  // state can have changed.
  if (starUp_.waiting() || !player()) return;
  sentPlayerId_ = playerId_;
  sentMaterials_ = materials();
  // An empty slot sends 0 as its id.
  starUp_.send(this, &EvolvePanel::onPlayerStarupCb, &PlayerStarupModel::playerStarup, playerId_, slots_[0]->playerId(),
               slots_[1]->playerId());
}

// A failed answer returns at once and leaves the player and his materials chosen. On success the
// materials leave the club first, then the page is cleared, and only then is the result drawn, so
// that clearing does not wipe it.
void EvolvePanel::onPlayerStarupCb(PlayerStarupModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  takeGemCount(model.getPropNum());
  user().setStarNumStatus(model.getStarNum());
  removePlayers(sentMaterials_);
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  clearAllInfo();

  const PlayerInstanceVo* owned = user().playerDic.at(sentPlayerId_);
  // This has to be a copy: playerChanged takes over the new values, and the gains are the
  // difference between the old record and the new one.
  const PlayerInstanceVo before = owned ? *owned : PlayerInstanceVo();
  PlayerInstanceVo* evolved = model.takePlayer();
  // Without a player in the answer there is no result to show; the sync flag is set instead.
  if (!evolved) return user().setPlayerSyncFlag(1);
  evolved->setZhuangTai(1);
  playerChanged(*evolved);
  showResult(before, *evolved);
  // At seven stars he no longer suits this page, so leftCardCallback must not pass him to the
  // list.
  if (!suits(*evolved)) sentPlayerId_ = 0;
}

void EvolvePanel::showResult(const PlayerInstanceVo& before, const PlayerInstanceVo& after) {
  next_->show(make<ConfigCardItem>(after));
  attributes_->setValues(trainedValues(after));
  attributes_->playGains(gainsBetween(before, after));
  Armature::addFile("upgrade_001/upgrade_001.ExportJson");
  // Removes the effect of an earlier evolution, so that two never play on top of each other.
  sheet_->removeByTag(kEvolveEffectTag);
  sheet_->add(make<Armature>("upgrade_001"), Vec{320, -437}, 10, kEvolveEffectTag)->play(0);
}
