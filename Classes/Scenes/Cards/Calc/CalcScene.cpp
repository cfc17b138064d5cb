/*
 * Shows a form of edit boxes and computes the whole power again after each entry.
 * editBoxReturned() leads to getData(), which reads the player, the potential and the equipment
 * into power_ and then shows what CalcPower makes of it. The boxes are output as well: a number
 * out of range is replaced by the one really used. The order of the steps counts, since the star
 * limits the level, both give the potential points, and the equipment decides which relations are
 * active.
 */
#include "Scenes/Cards/Calc/CalcScene.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Items/Equipment.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/scene/stage.h"
#include "engine/ui/widgets.h"

namespace {

// kItem and kText plus the slot are the tags of a slot's icon and text. kOwner ties the pieces to
// the player: it is his id and their pid.
constexpr int kSlots = 6, kOwner = 1111, kItem = 3000, kText = 4000, kFirstPlayer = 1000;
constexpr Color kPale{226, 241, 249};

// The setter for the potential points in a field, and the index of the attribute beside which the field is shown.
struct Potentials {
  void (PlayerInstanceVo::*set)(int);
  int place;
};
// The index here gives the box's tag, while place gives its row, and the two differ: box Potential
// + 1 belongs to row 2.
constexpr Potentials kPotentials[] = {{&PlayerInstanceVo::setAddShemen, 0},    {&PlayerInstanceVo::setAddChuanqiu, 2},
                                      {&PlayerInstanceVo::setAddGuoren, 1},    {&PlayerInstanceVo::setAddJiewei, 3},
                                      {&PlayerInstanceVo::setAddQiangduan, 5}, {&PlayerInstanceVo::setAddDingren, 4},
                                      {&PlayerInstanceVo::setAddPujiu, 9},     {&PlayerInstanceVo::setAdd1VS1, 10}};
// In the order of the places in CalcPower, since showPower() pairs names and lines by index.
constexpr const char* kNames[CalcPower::kKinds] = {"shemen",  "guoren", "chuanqiu", "jiewei", "dingren", "qiangduan",
                                                   "liliang", "jishu",  "sudu",     "pujiu",  "1vs1",    "zhikong"};

}  // namespace

// The tag is both the key in boxes_ and the tag of the node, by which editBoxReturned() tells a
// relation's box from the others.
EditBox* CalcScene::addBox(int tag, Vec place, Size size, const char* text, const char* picture) {
  auto box = GmControl::createEditBox(size, picture, "", EditBox::Hides::Sensitive, EditBox::Mode::SingleLine, this);
  box->setText(text);
  box->setName("box " + std::to_string(tag));
  boxes_[tag] = add(box, place, 0, tag);
  return boxes_[tag];
}

Label* CalcScene::addLine(const std::string& text, Vec place, float fontSize) {
  Label* line = add(make<Label>(text, fontSize, kPale), place);
  // Anchored at the left edge, so that a line whose text changes later grows to the right only.
  line->setAnchor(0, 0.5f);
  return line;
}

bool CalcScene::init() {
  const float top = height();
  add(make<Sprite>("bkg000.jpg"), width() / 2, top)->setAnchor(0.5f, 1);
  card_ = add(make<CardSmallItem>(), 70, top - 70);
  about_ = addLine("", {140, top - 70}, 18);
  about_->setBox({380, 0});
  add(GmControl::createButton("sd_back.png", "sd_back.png", {this, &CalcScene::replaceCallback}), 570, top - 47)
      ->setName("back");
  const struct {
    int tag;
    const char *label, *text;
  } inputs[] = {{Player, "Pid", "1000"}, {Stadium, "Stadium", "0"}, {Level, "Level", "1"}, {Star, "Star", "1"}};
  float x = 20;
  for (const auto& input : inputs) {
    addLine(input.label, {x, top - 140});
    addBox(input.tag, {x + 60, top - 168}, {120, 30}, input.text);
    x += 150;
  }
  for (int i = 0; i < CalcPower::kKinds; ++i)
    attributes_[i] = addLine("", {100, top - 205 - 27 * static_cast<float>(i)}, 17);
  for (int i = 0; i < static_cast<int>(std::size(kPotentials)); ++i)
    addBox(Potential + i, {50, top - 205 - 27 * static_cast<float>(kPotentials[i].place)}, {60, 26}, "0");
  potentialLeft_ = addLine("", {20, top - 530});
  addSlots();
  relations_ = add(make<Node>(), 20, top - 840);
  power_.player.setPlayerId(kFirstPlayer);
  // All boxes, slots and the relations' node must exist by now: number() and write() use at(),
  // which throws for a tag that is not there.
  getData();
  return true;
}

void CalcScene::addSlots() {
  for (int slot = 1; slot <= kSlots; ++slot) {
    // Two rows of three: slot 5 is in column 1 of row 1, at x = 280 and y = height() - 750.
    const Vec place{80 + 200 * static_cast<float>((slot - 1) % 3),
                    height() - 610 - 140 * static_cast<float>((slot - 1) / 3)};
    add(make<EquipSmallItem>(), place, 0, kItem + slot);
    addBox(Piece + slot, place + Vec{95, 30}, {80, 28}, "0");
    addBox(PieceStar + slot, place + Vec{95, 0}, {80, 28}, "0");
    addBox(PieceLevel + slot, place + Vec{95, -30}, {80, 28}, "0");
    addLine("", place + Vec{-50, -64}, 16)->setTag(kText + slot);
  }
}

int CalcScene::number(int tag) const { return toInt(boxes_.at(tag)->code()); }

void CalcScene::editBoxReturned(EditBox* box) {
  // Only the tag of a relation is found here. Whatever is typed becomes 1 or 0; other boxes are
  // checked in getData().
  if (const auto relation = power_.activeRelations.at(box->tag())) {
    relation->value = toInt(box->code()) != 0;
    box->setText(relation->value ? "1" : "0");
  }
  getData();
}

// A number without a player ends the update at once, so the last result stays on screen.
// calcPlayerDataItem() gets the player with star, level and potential already set, and
// getEquipData() must come before showPower() because it switches relations.
void CalcScene::getData() {
  if (!readPlayer()) return;
  readPotential();
  PlayerUtil::getInstance()->calcPlayerDataItem(power_.player);
  getEquipData();
  showPower();
}

bool CalcScene::readPlayer() {
  const int id = number(Player);
  PlayerInstanceVo row;
  const bool isKnown = PlayerData::getInstance()->getOriginalStar(id) > 0;  // any number can be typed
  if (isKnown) PlayerData::getInstance()->getPlayerInfoById(id, row);
  // Catches both an unknown number, for which row was not filled, and a player without a star.
  if (row.getStar() < 1) {
    // The messages wait for the stage, so the first run from init() shows none.
    if (isOnStage()) CommonTip::show(texts::card("nofind"));
    if (lastPlayer_) write(Player, lastPlayer_);
    return false;
  }
  checkStar(row.getStar());
  checkLevel();
  // Saved because the fresh row overwrites the player. The same player gets his relations back,
  // which keeps them in step with the boxes and marks on screen.
  PlayerRelationDictionary relations = power_.player.relationDic;
  power_.player = row;
  power_.player.setId(kOwner);
  power_.player.setStar(star_);
  power_.player.setLevel(level_);
  if (id == lastPlayer_) {
    power_.player.relationDic = relations;
    return true;
  }
  // Must be set before initRelationNode(), which loads the relations of lastPlayer_. A new player
  // starts with no potential, while the entries for stadium and equipment stay.
  lastPlayer_ = id;
  initRelationNode();
  for (int i = 0; i < static_cast<int>(std::size(kPotentials)); ++i) write(Potential + i, 0);
  return true;
}

// A player with up to three stars keeps them; others can be raised to seven stars.
void CalcScene::checkStar(int own) {
  const int entered = number(Star);
  // With 5 stars of his own, 6 is accepted, while 4 or 8 goes back to 5. With 3 of his own, any
  // entry becomes 3.
  star_ = own >= 4 && entered >= own && entered <= 7 ? entered : own;
  if (own < 4 && entered != own && isOnStage()) CommonTip::show(texts::card("setstar", own));
  write(Star, star_);
}

void CalcScene::checkLevel() {
  level_ = number(Level);
  // Ten levels per star, so checkStar() has to run first: with 5 stars, level 60 becomes 50. A
  // level below 1 becomes 1.
  const int most = star_ * 10;
  if (level_ > most) {
    if (isOnStage()) CommonTip::show(texts::card("setslevel", most));
    level_ = most;
  }
  if (level_ < 1 || level_ > 70) level_ = 1;
  write(Level, level_);
}

void CalcScene::readPotential() {
  // 5 stars at level 11 give 2 * 5 * 10 = 100 points; after an entry of 30, 70 are left. The rest
  // is only shown and does not limit the entries.
  int left = 2 * star_ * (level_ - 1);
  for (int i = 0; i < static_cast<int>(std::size(kPotentials)); ++i) {
    const int points = number(Potential + i);
    const auto set = kPotentials[i].set;
    (power_.player.*set)(points);
    left -= points;
  }
  potentialLeft_->setText(texts::card("qianli") + " " + std::to_string(left));
}

void CalcScene::initRelationNode() {
  // These boxes are children of the scene, not of relations_, so removeAll() below would not reach
  // them. The loop needs the old ids and has to run before activeRelations is cleared.
  for (auto [id, on] : power_.activeRelations)
    if (const auto box = boxes_.find(static_cast<int>(id)); box != boxes_.end()) {
      box->second->remove();
      boxes_.erase(box);
    }
  power_.activeRelations.clear();
  // The marks belong to relations_, so the pointers to them are dropped before the nodes go.
  relationMarks_.clear();
  relations_->removeAll();
  PlayerUtil::getInstance()->getPlayerRelation(lastPlayer_, power_.player);
  float y = 0;
  for (auto [id, relation] : power_.player.relationDic) {
    power_.activeRelations.set(id, make<Box<int>>(0));
    std::string bonus =
        formatted("%s：%s +%d%%", relation.getName(), relation.getAddType1Name(), relation.getAddValue1());
    if (relation.getAddType2() > 0)
      bonus += formatted("，%s +%d%%", relation.getAddType2Name(), relation.getAddValue2());
    relations_->add(make<Label>(bonus, 15.0f, kPale), 40, y)->setAnchor(0, 0.5f);
    // Type 1 is switched by hand in a box. The others get a mark instead, and getEquipData() sets
    // them by what is worn.
    if (relation.getType() == 1) {
      // The box is added to the scene, so it needs the node's position on top of y, unlike the
      // labels.
      addBox(static_cast<int>(id), relations_->position() + Vec{12, y}, {30, 24}, "0", "calc2.png");
    } else {
      Label* mark = relations_->add(make<Label>(texts::card("weijihuo"), 15.0f, colors::orange), 590, y);
      mark->setAnchor(1, 0.5f);
      relationMarks_[static_cast<int>(id)] = mark;
    }
    y -= 26;
  }
}

void CalcScene::getEquipData() {
  power_.equipment.clear();
  for (int slot = 1; slot <= kSlots; ++slot) {
    auto item = make<ConfigEquipItem>();
    // A reference into item, so the star and level corrected below also reach the icon.
    EquipmentInstanceVo& piece = item->equipVo;
    const int id = number(Piece + slot);
    Equipment::getInstance()->getEquipInfoById(id, piece);
    const int own = piece.getInitStar(), star = id ? number(PieceStar + slot) : 0,
              level = id ? number(PieceLevel + slot) : 0;
    // For a piece with 3 stars of its own, 1 becomes 3 and 9 becomes 7.
    piece.setStar(own > 0 && star < own ? own : star < 0 ? 1 : std::min(star, 7));
    // Read after the star is set: no star means level 0. Otherwise a piece with 3 stars of its own
    // can have levels 1 to 30.
    piece.setLevel(piece.getStar() == 0 ? 0 : std::clamp(level, 1, std::max(own * 10, 1)));
    piece.setPid(kOwner);
    write(PieceStar + slot, piece.getStar());
    write(PieceLevel + slot, piece.getLevel());
    child<EquipSmallItem>(kItem + slot)->setConfigData(id && own ? item : Ref<ConfigEquipItem>(), true);
    std::string texts;
    for (const int which : {1, 2})
      if (const int value = CalcPower::valueOf(piece, which))
        texts += formatted(
            "%s:+%d  ", PlayerDataItem::getInstance()->nameOf(which == 1 ? piece.getAddType1() : piece.getAddType2()),
            value);
    child<Label>(kText + slot)->setText(texts);
    // Only a piece with a star of its own counts towards the power; an empty slot has no entry.
    if (own) power_.equipment.set(slot, make<EquipmentInstanceVo>(piece));
  }
  // Needs all slots read. One worn piece with the relation's id is enough, and taking it off
  // switches the relation off again.
  for (const auto& [id, mark] : relationMarks_) {
    bool isWorn = false;
    for (auto [slot, piece] : power_.equipment)
      isWorn |= piece.getRelationId() == power_.player.relationDic.at(id)->getRelation1Id();
    power_.activeRelations.at(id)->value = isWorn;
    mark->setText(texts::card(isWorn ? "jihuo" : "weijihuo"));
  }
}

void CalcScene::showPower() {
  power_.stadiumLevel = number(Stadium);
  std::array<CalcPower::Line, CalcPower::kKinds> lines;
  PlayerInstanceVo& player = power_.player;
  // Stored first, since the text and the card below both show it.
  player.setZhanLi(power_.total(lines));
  for (int i = 0; i < CalcPower::kKinds; ++i) {
    const CalcPower::Line& line = lines[i];
    // The example in CalcPower reads "200->255   *(1+ 10%+2.5%)+30=255".
    attributes_[i]->setText(texts::card(kNames[i]) + formatted("  %d->%d   *(1+ %d%%+%.1f%%)+%d=%d", line.attribute,
                                                               line.power, line.relations, line.stadium, line.equipment,
                                                               line.power));
  }
  const auto entry = [](const char* key, int value) { return texts::card(key) + " " + std::to_string(value) + "   "; };
  about_->setText(player.getName() + "   " + entry("playerid", player.getPlayerId()) + entry("star", star_) +
                  entry("level", level_) + entry("zongping", player.getCommentBase()) +
                  entry("zhanli", player.getZhanLi()));
  card_->setConfigData(make<ConfigCardItem>(player));
}

void CalcScene::replaceCallback() {
  LayerController& layers = *LayerController::getInstance();
  // As a sub layer it is closed by the controller. Otherwise its scene is popped, but only when
  // another one lies beneath it.
  if (layers.getCurSubLayer() == this) return layers.popSubLayer();
  if (stage::depth() > 1) stage::pop();  // opened as a scene of its own
}
