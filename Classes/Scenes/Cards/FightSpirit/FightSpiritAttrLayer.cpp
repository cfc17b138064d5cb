/*
 * Shows which spirits a player wears, sums up their bonuses and changes what he wears. A tap on
 * the hexagon becomes a slot number, which opens either the worn spirit or a list to choose from.
 * Requests for wearing and unloading go through request_; their answers change the wearer with
 * spirits::hand, and showSlots then redraws slots and bonuses from worn(), so the layer keeps no
 * list of its own.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritAttrLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/FightSpirit/FightSpiritInfoLayer.h"
#include "Scenes/Cards/FightSpirit/FightSpiritListLayer.h"
#include "Scenes/Cards/FightSpirit/SuitPops.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

bool FightSpiritAttrLayer::init() {
  setUp("bkg024.png", "qydh");
  root_ = spirits::addPage(*this, "FSEquipInfoLayer.json", 68);
  hexagon_ = root_->get("bg");
  hexagon_->onTap(this, &FightSpiritAttrLayer::onHexagon);
  root_->get("btn1")->onTap(this, &FightSpiritAttrLayer::recommend);
  root_->get("btn2")->onTap(this, &FightSpiritAttrLayer::oneKeyUnload);
  root_->get("btn3")->onTap(this, &FightSpiritAttrLayer::oneKeyWear);
  spirits::addHeading(*root_, "dhsx", 388);
  spirits::addHeading(*root_, "dhtz", 199);
  return true;
}

// Slots are drawn on entering rather than in init, so a later entry shows what has changed in the
// meantime.
void FightSpiritAttrLayer::onEnter() {
  SubLayer::onEnter();
  showSlots();
}

int FightSpiritAttrLayer::slotAt(Vec fromMiddle) {
  if (std::hypot(fromMiddle.x, fromMiddle.y) < 10) return 0;
  const float degrees = std::atan2(fromMiddle.y, fromMiddle.x) * 180 / 3.14159265f;
  // Adding 300 makes the angle positive and lets slot 1 begin at 60 degrees. Straight up, 90 gives
  // 390 / 60 = 6, which wraps to slot 1; 180 gives 8 and slot 3; 0 gives 5 and slot 6.
  return static_cast<int>((degrees + 300) / 60) % kSpiritSlots + 1;
}

void FightSpiritAttrLayer::showSlots() {
  const auto wearDic = worn();
  // The stars inside a slot have the same names as the slots, so only the hexagon's own children count.
  for (const Ref<Node>& child : hexagon_->children())
    for (int slot = 1; slot <= kSpiritSlots; ++slot) {
      const FightSpiritVo* spirit = wearDic.at(slot);
      if (child->name() == formatted("d_%d", slot)) child->setVisible(!spirit);
      auto* picture = as<ImageView>(child.get());
      // A worn spirit is drawn in the image named with the bare number, while the child named d_
      // plus the number stands for the empty slot.
      if (!picture || child->name() != std::to_string(slot)) continue;
      picture->setVisible(spirit);
      if (!spirit) continue;
      picture->load(formatted("fs_%d_%d.png", spirit->getType(), slot));
      picture->get<ImageView>("di")->load(formatted("fs_d_%d.png", spirit->getQuality()));
      picture->get<ImageView>("line")->load(formatted("fs_t_%d.png", spirit->getQuality()));
      picture->get("star_bg")->setVisible(spirit->getStar() > 0);
      spirits::showStars(*picture->get("star_bg"), spirit->getStar(), 0, 36);
    }
  updateWearInfo();
}

void FightSpiritAttrLayer::updateWearInfo() {
  constexpr int kLinesInColumn = 4;
  const auto wearDic = worn();
  FightSpiritData& tables = *FightSpiritData::getInstance();
  FightSpiritData::Adds adds;
  for (int slot = 1; slot <= kSpiritSlots; ++slot) {
    const FightSpiritVo* spirit = wearDic.at(slot);
    if (!spirit || spirit->getType() < 1) continue;
    tables.getProDetal(spirit->getInitial(), adds, 1, true);
    tables.getProDetal(spirit->getEvolution(), adds, spirit->getStar(), true);
    // Bonuses unlocked by stars are added one star at a time from the second: a spirit with 3
    // stars adds those of 2 and 3, as far as kLastBonusStar reaches.
    for (int star = 2; star <= std::min(spirit->getStar(), spirits::kLastBonusStar); ++star)
      tables.getProDetal(spirits::unlockedAt(*spirit, star), adds, 1, true);
  }
  std::string columns[3];
  int line = 0;
  for (auto [key, add] : adds)
    columns[std::min(line++ / kLinesInColumn, 2)] +=
        spirits::bonus(add.getAddName(), add.getAddValue(), add.getAddValueType()) + "\n";
  if (line == 0) columns[0] = texts::fightSpirit("no_pro_add");
  for (int column = 0; column < 3; ++column) {
    auto* label = root_->get<TextView>(formatted("add%d", column + 1));
    label->setText(columns[column]);
    label->setVisible(!columns[column].empty());
  }
  const std::string suits = suitTextOf(wearDic);
  root_->get<TextView>("suit_add")->setText(suits.empty() ? texts::fightSpirit("no_suit_add") : suits);
  root_->get("suit_add")->setX(suits.empty() ? 40 : 30);
}

void FightSpiritAttrLayer::onHexagon() {
  const int slot = slotAt(hexagon_->touchNow() - hexagon_->toWorld(hexagon_->size().middle()));
  if (slot == 0) return;
  LayerController& layers = *LayerController::getInstance();
  if (const FightSpiritVo* spirit = worn().at(slot)) {
    layers.pushSubLayer(make<FightSpiritInfoLayer>(*spirit, wearer_.layerType, true));
    return;
  }
  const FightSpiritListLayer::Wish wish{wearer_.layerType, slot, 0, {this, &FightSpiritAttrLayer::requestWear}};
  layers.pushSubLayer(make<FightSpiritListLayer>(wish));
}

void FightSpiritAttrLayer::recommend() { Pop::show<FightSpiritRecommendPop>(); }

void FightSpiritAttrLayer::requestWear(long long id) {
  request_.ask(this, &FightSpiritAttrLayer::wearCb, &FightSpititModel::wearFightSpirit, id, wearer_.playerId,
               FightSpititModel::One, wearer_.layerType);
}

void FightSpiritAttrLayer::oneKeyWear() {
  // For the club with the sync flag at 1, the list of spirits is fetched first, since wearCb
  // passes over ids that it can't find among the spirits.
  if (wearer_.layerType == spirits::kClub && user().getFsSyncFlag() == 1)
    request_.ask(this, &FightSpiritAttrLayer::listInfoCb, &FightSpititModel::getFightSpiritList);
  else
    requestOneKey();
}

void FightSpiritAttrLayer::listInfoCb() { requestOneKey(); }

void FightSpiritAttrLayer::requestOneKey() {
  request_.ask(this, &FightSpiritAttrLayer::oneKeyCb, &FightSpititModel::wearFightSpirit, 0, wearer_.playerId,
               FightSpititModel::OneKey, wearer_.layerType);
}

void FightSpiritAttrLayer::oneKeyCb(FightSpititModel& model) {
  // The club has no spirits to choose from, so the player wore none before either.
  if (model.getWearIds().empty()) return;
  // What the player wore is released first; in the other order unloadCb would also take off the
  // spirits just put on.
  unloadCb(model);
  wearCb(model);
}

void FightSpiritAttrLayer::wearCb(FightSpititModel& model) {
  // Ids come joined by hyphens, such as 12-34, and are handed over one by one.
  for (const std::string& id : Util::split(model.getWearIds(), "-"))
    if (FightSpiritVo* spirit = spirits::of(wearer_.layerType).at(std::strtoll(id.c_str(), nullptr, 10)))
      spirits::hand(wearer_.layerType, *spirit, wearer_.playerId);
  showSlots();
}

void FightSpiritAttrLayer::oneKeyUnload() {
  if (worn().count() == 0) return;
  request_.ask(this, &FightSpiritAttrLayer::unloadCb, &FightSpititModel::unload, 0, wearer_.playerId,
               FightSpititModel::OneKey, wearer_.layerType);
}

void FightSpiritAttrLayer::unloadCb(FightSpititModel&) {
  // Wearer 0 stands for nobody, so a released spirit no longer counts as worn by this player.
  for (auto [id, spirit] : spirits::of(wearer_.layerType))
    if (spirit.getPlayerId() == wearer_.playerId) spirits::hand(wearer_.layerType, spirit, 0);
  showSlots();
}
