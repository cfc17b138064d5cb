// Turns a piece of equipment into a better one. If several recipes take the chosen piece, the player also chooses the
// result.
#include <algorithm>

#include "Base/Texts.h"
#include "Base/Unfinished.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Model/Trades/JerseyUpgrade/JerseyUpgradeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/FootballPopLayer.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Trades/JerseyUpgrade/JerseyListLayer.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

// Two costs or fewer stand 220 apart, more than two 170; initConsumeView picks the look by their
// number.
constexpr CostLook kTwoCosts{.iconWidth = 0, .step = 220, .count = {0, -72}, .fontSize = 24};
constexpr CostLook kThreeCosts{.iconWidth = 0, .step = 170, .count = {0, -72}, .fontSize = 24};

// The left card opens a list of pieces, and itemSelectCallback stores the pick and works out its
// results. A single result is taken at once; with several, the right card opens a second list.
// itemSelectCallback2 then fixes the recipe, shows its costs and enables the button. exchangeCb
// sends the request, and onExchangeEquipCb books the answer and empties the page.
class JerseyUpgradeLayer : public ActivityPanel, public Choices {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kUnderStrip = 10;
    CommonEquipUpgradeInfo::getInstance()->getAllEquipUpgradeInfo(upgradeInfoDic_);
    addGround("equipUpgrade_Bg.jpg");
    root_ = add(loadLayout("EquipmentUpgrade.json"), width() / 2, top() + kUnderStrip);
    root_->setAnchor(0.5f, 1);
    root_->get("rule")->onTap(this, &JerseyUpgradeLayer::guizeBtnCallback);
    root_->get<ImageView>("Image_bg1")->load("tr_select.png");
    root_->get<ImageView>("arrow")->load("tr_arrow.png");
    consumeBox_ = root_->get("xiaohao");
    timesLabel_ = root_->get<TextView>("timeNumLa");
    timer_ =
        addLeftTimer(*root_, behind(*root_->get("time_left")), {.size = 22, .color = colors::yellow, .inDays = true});
    timer_->setEndText(texts::activity("cc_show_time_0"));
    given_ = addCard("given piece", 170, {this, &JerseyUpgradeLayer::leftEquipSelectCallback}, leftTipImage_);
    result_ = addCard("new piece", 465, {this, &JerseyUpgradeLayer::rightEquipSelectCallback}, rightTipImage_);
    leftTipImage_->load("equipUpgrade_left.png");
    auto* preview = add(
        GmControl::createImageButton("equipUpgrade_yulan.png", {this, &JerseyUpgradeLayer::equipPreview}), inBar(560));
    preview->setName("preview");
    upgrade_ = addBarButton("shengji", {this, &JerseyUpgradeLayer::exchangeCb});
    // Comes last, because it touches both cards, both hints, the cost box and the upgrade button,
    // which must exist by then.
    clearDataAndView();
    return true;
  }

  void onExit() override {
    // Reads the flag and lowers it in one step, so it saves the choice for a single exit. The next
    // exit without a new mark clears the page.
    if (!std::exchange(keepsChoice_, false)) clearDataAndView();
    ActivityPanel::onExit();
  }

  bool isUnfinished() const override { return chosenEquipId_ > 0; }
  bool isUndoneByAnswer() const override { return false; }

 private:
  // Makes a card with a hint picture on top. The hint is returned through the reference, so the
  // caller's member points to it afterwards.
  EquipBigItem* addCard(const char* name, float x, const TapItem::Handler& tap, ImageView*& hint) {
    auto* card = root_->addNode(make<EquipBigItem>(), x, 500);
    card->setName(name);
    card->setSelectorWithTarget(tap);
    hint = card->add(make<ImageView>(), card->size().middle(), 5);
    return card;
  }

  // ---- the activity

  void requestInfo() override {
    model_.ask(this, &JerseyUpgradeLayer::onMainInfoCb, &JerseyUpgradeModel::mianInfo, activityId());
  }
  void onMainInfoCb(JerseyUpgradeModel& model) {
    noteLoaded();
    upgradeTimes_ = model.getRemainNumber();
    timer_->setLeftTime(model.getRemainTime());
    timesLabel_->setText(upgradeTimes_);
  }
  void guizeBtnCallback() { CommonRulePop::show(99); }

  // ---- the choice

  void clearDataAndView() {
    chosenEquipId_ = 0;
    recipeId_ = 0;
    upgradedDic_.clear();
    given_->clearData();
    result_->clearData();
    leftTipImage_->setVisible(true);
    rightTipImage_->load("equipUpgrade_right.png");
    rightTipImage_->setVisible(true);
    upgrade_->setEnabled(false);
    // An empty cost text removes the strip and brings back consumeBox_.
    initConsumeView("");
  }

  void openList(const Ref<JerseyListLayer>& list, void (JerseyUpgradeLayer::*then)(long long)) {
    // Has to be set before the list is pushed, since onExit drops the choice when the flag is
    // down.
    keepsChoice_ = true;
    keepOnReturn();
    list->chooseOne({this, then});
  }

  void leftEquipSelectCallback() {
    const auto list = make<JerseyListLayer>();
    list->setUpgradeList(upgradeInfoDic_, chosenEquipId_);
    openList(list, &JerseyUpgradeLayer::itemSelectCallback);
  }

  void rightEquipSelectCallback() {
    // Without results a tap does nothing. With one there is nothing to choose, so its details
    // open; with two or more the list opens, ticking recipeId_ if one is set.
    if (upgradedDic_.empty()) return;
    if (upgradedDic_.count() > 1) {
      const auto list = make<JerseyListLayer>();
      list->showUpgradedView(upgradedDic_, recipeId_);
      return openList(list, &JerseyUpgradeLayer::itemSelectCallback2);
    }
    keepsChoice_ = true;
    LayerController::getInstance()->pushSubLayer(
        make<GoodsInfoLayer>(*upgradedDic_.first(), GoodsInfoLayer::Wish{.jerseyUpgrade = true}));
  }

  void itemSelectCallback(long long pieceId) {
    const EquipmentInstanceVo* piece = user().equipmentDic.at(pieceId);
    // Checked before anything is cleared, so an id that is no longer in the club's list leaves the
    // former choice as it was.
    if (!piece) return;
    // Must come before the new id is stored, because it sets chosenEquipId_ to 0. It also empties
    // upgradedDic_, to which findUpgradedList only adds.
    clearDataAndView();
    chosenEquipId_ = pieceId;
    const auto item = make<ConfigEquipItem>();
    item->equipVo = *piece;
    given_->setConfigData(item);
    leftTipImage_->setVisible(false);
    findUpgradedList(*piece);
    // With several results the right hint changes to invite a choice. With none, the cleared state
    // stays and the upgrade button remains disabled.
    if (upgradedDic_.count() == 1)
      itemSelectCallback2(upgradedDic_.keys().front());
    else if (!upgradedDic_.empty())
      rightTipImage_->load("equipUpgrade_left.png");
  }

  void itemSelectCallback2(long long recipeId) {
    ConfigEquipItem* result = upgradedDic_.at(recipeId);
    const EquipUpgradeVo* recipe = upgradeInfoDic_.at(recipeId);
    // The id is looked up in both dictionaries, since the result gives the card and the recipe
    // gives the costs. If either is absent, nothing changes.
    if (!result || !recipe) return;
    recipeId_ = static_cast<int>(recipeId);
    rightTipImage_->setVisible(false);
    result_->setConfigData(Ref(result));
    initConsumeView(recipe->getPopStr());
    upgrade_->setEnabled(true);
  }

  // Finds the results of all recipes for a piece. A result keeps the piece's level, identification and soul.
  void findUpgradedList(const EquipmentInstanceVo& piece) {
    for (auto [id, recipe] : upgradeInfoDic_) {
      // The "Out" fields describe the piece that is given up and the "In" fields the one received.
      // A recipe with out star 4 and in star 5 takes the 4-star piece and yields a 5-star one; eid
      // and stars must both match.
      if (recipe.getOutEquip() != piece.getEid() || recipe.getOutStar() != piece.getStar()) continue;
      const auto result = make<ConfigEquipItem>();
      // The general data of the new piece is filled in first, so that it cannot replace the values
      // set after it.
      Equipment::getInstance()->getEquipInfoById(recipe.getInEquip(), result->equipVo);
      takeOver(result->equipVo, piece);
      result->equipVo.setId(piece.getId());
      result->equipVo.setLevel(piece.getLevel());
      result->equipVo.setStar(recipe.getInStar());
      // Keyed by recipe, because the results share the id of the given piece and would overwrite
      // one another under it.
      upgradedDic_.set(id, result);
    }
  }

  // Serves both the preview of a result and the piece in the server's answer, so the two keep the
  // same fields. A field that should survive an upgrade has to be listed in kKept.
  static void takeOver(EquipmentInstanceVo& to, const EquipmentInstanceVo& from) {
    using Piece = EquipmentInstanceVo;
    static constexpr FieldOf<Piece> kKept[] = {
        FIELDS(Piece, AuthCount, AuthType, AuthValue, SoulEquipId, SoulPayerId, SoulPosition)};
    copy(to, from, kKept);
  }

  void initConsumeView(const std::string& costText) {
    // The member becomes null before the strip is removed, so costs_ does not point to a removed
    // node; exchangeCb relies on that null test.
    if (costs_) std::exchange(costs_, nullptr)->remove();
    consumeBox_->setVisible(costText.empty());
    if (costText.empty()) return;
    const std::vector<Cost> costs = costsOf(costText);
    costs_ = root_->addNode(make<CostStrip>(costs.size() > 2 ? kThreeCosts : kTwoCosts), 320, 150);
    costs_->setCosts(costs);
    costs_->askCounts();
  }

  // ---- the upgrade

  void exchangeCb() {
    if (upgradeTimes_ <= 0) return void(CommonTip::show(texts::surpriseconvert("no_shengji_times")));
    // A recipe with an empty cost text has no strip, so this check is skipped for it.
    if (costs_ && !costs_->enough()) {
      costs_->askCounts();  // the club's numbers may not be loaded yet
      return void(CommonTip::show(texts::surpriseconvert("no_enough_props")));
    }
    // While an answer is pending nothing new is sent, so the sent ids below still belong to the
    // request under way.
    if (model_.waiting()) return;
    // Copies are kept because the player can choose another piece or leave the page, which clears
    // the choice, before the answer comes.
    sentEquipId_ = chosenEquipId_;
    sentRecipeId_ = recipeId_;
    model_.ask(this, &JerseyUpgradeLayer::onExchangeEquipCb, &JerseyUpgradeModel::upgradeEquip, activityId(),
               sentEquipId_, sentRecipeId_);
  }

  void onExchangeEquipCb(JerseyUpgradeModel& model) {
    // Works from the sent recipe, not the chosen one, which may have changed or been cleared
    // meanwhile. upgradeInfoDic_ is filled once in init, so the recipe is still there.
    for (const auto& [item, need] : costsOf(upgradeInfoDic_.at(sentRecipeId_)->getPopStr()))
      PropertyUtil::updatePropertyDecrease(goods::kItem, item, need);
    storeDiamonds(model.diamond);
    // The answer also carries the remaining number and time, so the handler of the main request is
    // used again for them.
    onMainInfoCb(model);
    gainGoods(model.propDic);
    if (model.newEquip)
      replacePiece(model.newEquip);
    else
      PropertyUtil::updatePropertyDecrease(goods::kEquipment, 0, 0);
    clearDataAndView();
    AnimateCommon::show({"equipUpgrade_shen.png", "equipUpgrade_ji.png", "promote_cheng.png", "promote_gong.png"});
  }

  // Replaces the piece in the club's list. The mark for an outdated list stays as it was, since nothing else has
  // changed.
  void replacePiece(const Ref<EquipmentInstanceVo>& piece) {
    // The kept fields must be copied before the new piece is set under the same id, because that
    // replaces the old entry.
    if (const EquipmentInstanceVo* before = user().equipmentDic.at(sentEquipId_)) takeOver(*piece, *before);
    user().equipmentDic.set(sentEquipId_, piece);
    const int isOld = user().getEquiptSyncFlag();
    PropertyUtil::updateProperty(goods::kEquipment, piece->getEid(), 1);
    user().setEquiptSyncFlag(isOld);
    soulHasGrown(*piece);
  }

  // ---- all that can be upgraded

  void equipPreview() {
    // Built at the first tap and reused afterwards, as the recipes do not change while the page
    // lives.
    if (preview_.empty()) {
      Dictionary<EquipmentInstanceVo> known;
      Equipment::getInstance()->getAllEquipInfo(known);
      Dictionary<ConfigEquipItem> byIcon;
      for (auto [id, recipe] : upgradeInfoDic_) {
        const EquipmentInstanceVo* piece = known.at(recipe.getOutEquip());
        // Recipes can share an icon; the first one stands for it. Recipes whose piece is unknown
        // are left out.
        if (!piece || byIcon.has(piece->getIcon())) continue;
        ConfigEquipItem& item = byIcon.need(piece->getIcon());
        item.equipVo = *piece;
        // Category 3 with eid 412 gives 300,412. The ascending sort below therefore goes by
        // category, then by eid, as long as eid stays below 100,000.
        item.setScore(piece->getCategory() * 100'000LL + piece->getEid());
      }
      for (auto [icon, item] : byIcon) preview_.push_back(Ref(&item));
      std::ranges::stable_sort(preview_, {}, [](const Ref<ConfigEquipItem>& item) { return item->getScore(); });
    }
    FootballPopLayer::showEquipUpgrade(preview_);
  }

  Dictionary<EquipUpgradeVo> upgradeInfoDic_;  // by id of the recipe
  Dictionary<ConfigEquipItem> upgradedDic_;    // what the chosen piece can become, by id of the recipe
  std::vector<Ref<ConfigEquipItem>> preview_;
  // 0 means that nothing is chosen. The sent ids, here and below, belong to the last request and
  // are not cleared with the choice.
  long long chosenEquipId_ = 0, sentEquipId_ = 0;
  int recipeId_ = 0, sentRecipeId_ = 0, upgradeTimes_ = 0;
  bool keepsChoice_ = false;  // keeps the choice while a screen is open that leads back here
  Widget *root_ = nullptr, *consumeBox_ = nullptr;
  EquipBigItem *given_ = nullptr, *result_ = nullptr;
  ImageView *leftTipImage_ = nullptr, *rightTipImage_ = nullptr;
  TextView* timesLabel_ = nullptr;
  CommonTimer* timer_ = nullptr;
  CostStrip* costs_ = nullptr;
  ControlButton* upgrade_ = nullptr;
  Pending<JerseyUpgradeModel> model_;
};

// The id given to the door reaches the page through the constructor inherited from ActivityPanel.
const Door jerseyUpgradeDoor{"JerseyUpgradeLayer", [](int id) { return make<JerseyUpgradeLayer>(id); }};

}  // namespace
