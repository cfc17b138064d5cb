#include "Scenes/Cards/HonourPlayer/HorPlayerBindLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Growth/BindHonorPlayerCost.h"
#include "Data/Players/PlayerData.h"
#include "Model/Readers/HonourReader.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/HonourPlayer/HorPlayerSelectLayer.h"
#include "Scenes/Cards/HonourPlayer/HorPlayerYulanPop.h"
#include "Scenes/Cards/HonourPlayer/Inheritance.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace {

using Chooser = HorPlayerSelectLayer;

const Door horBindDoor{"HorPlayerBindLayer", [](int) { return make<HorPlayerBindLayer>(); }};
const Door horBindCardDoor{"HorPlayerBindLayer", [](const PlayerWish& wish) { return make<HorPlayerBindLayer>(wish); }};

// Returns the screen's own widget. The relation panel on the screen also has a "tip1" and a "tip2".
Node* ownTip(Widget& root, const char* name) {
  for (const auto& child : root.children())
    if (child->name() == name) return child.get();
  return root.get(name);
}

int growTypeOf(const PlayerInstanceVo& player) {
  if (player.getAcademyId() > 0) return player.getGrowType();
  IntDictionary types;
  PlayerData::getInstance()->getGrowTypeByIdStr(std::to_string(player.getPlayerId()), types);
  const Box<int>* type = types.at(player.getPlayerId());
  return type ? type->value : 0;
}

// Returns whether the player's record now has the requested state. If not, a toast shows the reason.
bool tookPlace(const HonourPlayerModel& model, long long honourId, int bind) {
  if (CommonTip::showFailure(model)) return false;
  const HonourPlayerVo* record = user().honourRecordDic.at(honourId);
  if (record && record->getBind() == bind) return true;
  CommonTip::show("data error");
  return false;
}

}  // namespace

bool HorPlayerBindLayer::init() {
  constexpr int kRule = 134;
  setUp("rl_bkg.jpg", "ryqybd");
  const Ref<ControlButton> bind = GmControl::createTextButton("band", {this, &HorPlayerBindLayer::bindBtnCallback});
  honourGrowth::addBarButtons(*this, bind, kRule);
  bind_ = bind.get();
  unbind_ =
      add(GmControl::createTextButton("jiechu", {this, &HorPlayerBindLayer::cancelBtnCallback}), bind_->position());
  addBoard();
  updateRightCard(wish_.id);
  return true;
}

void HorPlayerBindLayer::addBoard() {
  using Self = HorPlayerBindLayer;
  root_ = addSheetWith(*this, "HonourPlayerTransform.json", {width() / 2, top()});
  root_->get<ImageView>("img1")->load("awaed_pop1.png");
  for (const char* well : {"img2", "img3"}) root_->get<ImageView>(well)->load("fierce_bg2.png");
  root_->get("btn_yulan")->onTap(this, &Self::yulanBtnCallback);
  root_->get("btn_clear")->onTap(this, &Self::clearBtnCallback);
  equipBox_ = root_->get<CheckBox>("box1");
  relationBox_ = root_->get<CheckBox>("box2");
  for (CheckBox* box : {equipBox_, relationBox_}) box->onChange(this, &Self::checkBoxEvent);
  const auto addSlot = [&](const char* name, const char* sign, void (Self::*tap)(), float x) {
    auto* slot =
        root_->add(make<CardSlot<CardItem>>(TapItem::Handler(this, tap), CardSlotLook{.sign = sign, .pulses = false}),
                   Vec{x, 788}, 2);
    slot->card().setName(name);
    return slot;
  };
  left_ = addSlot("squad player", "hp_select1.png", &Self::leftCardCallback, 146);
  right_ = addSlot("honour player", "hp_select2.png", &Self::rightCardCallback, 503);
  costs_ = root_->get("panel3")->add(make<CostStrip>(CostLook{.tooFew = colors::white, .waits = true}), 320, 65);
}

void HorPlayerBindLayer::onEnter() {
  SubLayer::onEnter();
  if (isBound() != unbind_->isVisible())
    showPair();  // the pair was bound or unbound by a request whose response was lost
  else if (!isBound())
    updateCost();
}

PlayerInstanceVo* HorPlayerBindLayer::squadPlayer() const { return user().playerDic.at(shown_.squad); }
PlayerInstanceVo* HorPlayerBindLayer::honourPlayer() const { return user().honourCardDic.at(shown_.honour); }
bool HorPlayerBindLayer::isBound() const { return hasPair() && honourPlayer()->getBindStatus() == 1; }

// A bound honour player takes part in the lineup through his card in the squad.
bool HorPlayerBindLayer::anyInLineup() const {
  for (auto [id, player] : user().playerDic)
    if (player.getPosition() > 0 && (id == shown_.squad || player.getHonorId() == shown_.honour)) return true;
  return honourPlayer()->getPosition() > 0;
}

void HorPlayerBindLayer::leftCardCallback() {
  Chooser::Wish wish{.side = Chooser::Side::Squad, .chosen = shown_.squad};
  const PlayerInstanceVo* honour = honourPlayer();
  if (honour && honourFixed_ && !isBound() && PlayerUtil::getInstance()->getBindBasePlayerId(shown_.honour) <= 0) {
    wish.line = Chooser::lineOfPosition(honour->getSelfPosition());
    wish.club = honour->getClubAdd();
    wish.country = honour->getCountry();
  } else {
    wish.fitsSomeHonour = true;
  }
  LayerController::getInstance()->pushSubLayer(
      make<Chooser>(wish, Call<long long>(this, &HorPlayerBindLayer::updateLeftCard)));
}

void HorPlayerBindLayer::rightCardCallback() {
  if (isBound()) return reinforceTip("honour_bind_tip3");
  const PlayerInstanceVo* squad = squadPlayer();
  if (!squad || honourFixed_) return reinforceTip("hp_select_tip");
  Chooser::Wish wish{.side = Chooser::Side::Honour, .chosen = shown_.honour, .youth = squad->getAcademyId() != 0};
  if (PlayerUtil::getInstance()->getBindHonourPlayerId(shown_.squad) <= 0) {
    wish.line = Chooser::lineOf(*squad);
    wish.club = squad->getClubAdd();
    wish.country = squad->getCountry();
  }
  LayerController::getInstance()->pushSubLayer(
      make<Chooser>(wish, Call<long long>(this, &HorPlayerBindLayer::updateRightCard)));
}

void HorPlayerBindLayer::updateLeftCard(long long id) {
  if (!honourFixed_ || isBound()) {
    shown_.honour = 0;
    honourFixed_ = false;
  }
  shown_.squad = id;
  if (const long long his = PlayerUtil::getInstance()->getBindHonourPlayerId(id); user().honourCardDic.at(his))
    shown_.honour = his;
  showPair();
}

void HorPlayerBindLayer::updateRightCard(long long id) {
  shown_.honour = id;
  if (const long long his = PlayerUtil::getInstance()->getBindBasePlayerId(id); user().playerDic.at(his))
    shown_.squad = his;
  showPair();
}

void HorPlayerBindLayer::clearBtnCallback() {
  if (!squadPlayer() && !honourPlayer()) return reinforceTip("honour_remove_tip");
  shown_ = {};
  honourFixed_ = false;
  showPair();
}

void HorPlayerBindLayer::yulanBtnCallback() {
  if (!hasPair()) return reinforceTip("honour_show_tip");
  Pop::overScreen(this, make<HorPlayerYulanPop>(*squadPlayer(), *honourPlayer()));
}

void HorPlayerBindLayer::showPair() {
  for (const auto& [slot, player] : {std::pair{left_, squadPlayer()}, {right_, honourPlayer()}})
    player ? slot->show(make<ConfigCardItem>(*player)) : slot->clear();
  const bool bound = isBound();
  bind_->setVisible(!bound);
  bind_->setEnabled(hasPair() && !bound);
  unbind_->setVisible(bound);
  const HonourPlayerVo* record = bound ? user().honourRecordDic.at(shown_.honour) : nullptr;
  equipBox_->setSelected(record && record->getEquipStatus() == 1);
  relationBox_->setSelected(record && record->getRelationStatus() == 1);
  for (CheckBox* box : {equipBox_, relationBox_}) box->setTouchable(hasPair() && !bound);
  updateRelation();
  updateCost();
}

void HorPlayerBindLayer::updateCost() {
  std::vector<Cost> costs;
  if (const PlayerInstanceVo* squad = squadPlayer()) {
    if (const int growth = growTypeOf(*squad); growth > 0)
      costs = costsOf(BindHonorPlayerCost::getInstance()->getCostDicByGrowType(growth, squad->getBindCount()));
  }
  if (isBound())
    for (Cost& cost : costs) {
      cost.need = 0;
      costs_->setCount(cost.item, 0);
    }
  costs_->setCosts(costs);
  if (!isBound() && isOnStage()) costs_->askCounts();
}

void HorPlayerBindLayer::updateRelation() {
  const bool equipment = hasPair() && equipBox_->isSelected(), relations = hasPair() && relationBox_->isSelected();
  Widget &equipPanel = *root_->get("panel1"), &relationPanel = *root_->get("panel2");
  equipPanel.setVisible(equipment);
  relationPanel.setVisible(relations);
  ownTip(*root_, "tip1")->setVisible(!equipment);
  ownTip(*root_, "tip2")->setVisible(!relations);
  if (equipment) inheritance::showEquipment(equipPanel, *squadPlayer(), *honourPlayer());
  if (relations) inheritance::showRelations(relationPanel, isBound() ? *honourPlayer() : *squadPlayer(), isBound());
}

void HorPlayerBindLayer::checkBoxEvent(Widget* box) {
  if (box == relationBox_ && hasPair()) {
    if (const auto state = inheritance::relationStateOf(*squadPlayer(), *honourPlayer());
        state != inheritance::kPossible) {
      relationBox_->setSelected(false);
      return void(CommonTip::show(honourGrowth::numberedText("hp_relation_tip%d", state)));
    }
  }
  updateRelation();
}

void HorPlayerBindLayer::bindBtnCallback() {
  if (!hasPair()) return;
  if (anyInLineup()) return reinforceTip("honour_bind_tip1");
  if (costs_->costs().empty() || !costs_->enough()) return reinforceTip("notEnoughProperty");
  if (request_.send(this, &HorPlayerBindLayer::bindCb, &HonourPlayerModel::getHonourPlayerBind, shown_.squad,
                    shown_.honour, int{equipBox_->isSelected()}, int{relationBox_->isSelected()}))
    sent_ = shown_;
}

void HorPlayerBindLayer::bindCb(HonourPlayerModel& model) {
  if (!tookPlace(model, sent_.honour, 1)) return;
  PlayerInstanceVo* squad = user().playerDic.at(sent_.squad);
  if (squad) squad->setBindCount(1);
  renewHonourCard(squad ? squad->getPlayerId() : 0);
  for (auto [key, goods] : model.awardDic) costs_->setCount(goods.getGoodsId(), static_cast<int>(goods.getGoodsNum()));
  AnimateCommon::show({"hp_ban.png", "hp_ding.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}

void HorPlayerBindLayer::cancelBtnCallback() {
  if (!isBound()) return;
  if (anyInLineup()) return reinforceTip("honour_bind_tip2");
  CsCommonPop::show("", texts::reinforce("hp_remove_band_tip"), {this, &HorPlayerBindLayer::requestRemove});
}

void HorPlayerBindLayer::requestRemove() {
  if (request_.send(this, &HorPlayerBindLayer::removeCb, &HonourPlayerModel::getRemoveBind, shown_.honour))
    sent_ = shown_;
}

void HorPlayerBindLayer::removeCb(HonourPlayerModel& model) {
  if (!tookPlace(model, sent_.honour, 0)) return;
  long long squadForm = 0;
  for (auto [id, player] : user().playerDic)
    if (player.getHonorId() == sent_.honour) squadForm = id;
  removePlayer(squadForm);
  renewHonourCard(0);
  reinforceTip("hp_remove_band");
}

// Builds the honour player's card again from his updated record, as loading the list would do.
void HorPlayerBindLayer::renewHonourCard(int boundPlayerId) {
  if (HonourPlayerVo* record = user().honourRecordDic.at(sent_.honour)) {
    record->setOldPlayerId(boundPlayerId);
    user().honourCardDic.set(sent_.honour, makeHonourCard(*record, HonourSource::OwnList));
  }
  shown_ = sent_;
  honourFixed_ = false;
  showPair();
  const auto done = make<Box<int>>(1);
  wish_.changed(done.get());
}
