/*
 * Shows what relations between players give: a pop-up with the members in the lineup, and a
 * one-line text of a bonus. The pop-up builds its content first and hangs it into an animation
 * when it enters the scene, and the end of that animation closes it. The line consists of five
 * labels for the name, the base and three additions, which are placed again after each change of
 * text because their widths decide the positions. It also remembers the attribute and the base, so
 * that showNone() can tell whether a bonus is there.
 */
#include "Scenes/Common/Cards/RelationWidgets.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Util/Team/Squad.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

constexpr Color kGold{255, 200, 0};

// Returns null for a player outside the lineup. Ids below 1 match nobody, so unused member slots
// of a relation can be passed in.
PlayerInstanceVo* starter(int playerId) {
  for (auto [position, player] : clubSquad().lineup())
    if (playerId > 0 && player.getPlayerId() == playerId) return &player;
  return nullptr;
}

std::string baseText(int tenths) { return formatted("+%.1f%%", tenths / 10.0); }
// The divisor turns the value into percent: 125 with the default 10 gives "(+12.5%)", and 5 with a
// share of 1 gives "(+5.0%)". Values below 1 give no text.
std::string additionText(int value, double share = 10) {
  return value < 1 ? "" : formatted("(+%.1f%%)", value / share);
}

void addBonus(Node& content, int attribute, int value, Vec place) {
  if (attribute <= 0) return;
  auto name = make<Label>(PlayerDataItem::getInstance()->nameOf(attribute) + "+", 20.0f);
  auto percent = make<Label>(formatted("%d%%", value), 20.0f, kGold);
  // The name ends at the given place and the percentage begins there, so the pair stays joined
  // whatever the length of the name.
  name->setAnchor(1, 0.5f);
  percent->setAnchor(0, 0.5f);
  content.add(name, place);
  content.add(percent, place);
}

void addHead(Node& content, PlayerInstanceVo& player, float x) {
  auto head = make<CardSmallItem>();
  head->setConfigData(make<ConfigCardItem>(player));
  head->setScale(93 / head->width());
  content.add(head, x, 10);

  PlayerRelationVo own;
  // Each head shows the bonus of that player's own relation at index 0, so the members of one
  // relation can show different bonuses.
  const int id = PlayerData::getInstance()->getPlayerRelationIdbyIndex(player.getPlayerId(), 0);
  PlayerRelation::getInstance()->getInfoByRelationId(id, own);
  // A single bonus sits at -65; with a second one the first moves up to -50 to make room for the
  // other at -70.
  addBonus(content, own.getAddType1(), own.getAddValue1(), {x + 15, own.getAddType2() > 0 ? -50.0f : -65.0f});
  addBonus(content, own.getAddType2(), own.getAddValue2(), {x + 15, -70});
}

}  // namespace

void RelationActivePop::show(int playerId, const Dictionary<PlayerRelationVo>& relations, Node* parent) {
  // Only the relation under key 1 is shown, and without it no pop-up opens.
  const PlayerRelationVo* relation = relations.at(1);
  if (playerId <= 0 || !relation) return;
  auto pop = make<RelationActivePop>();
  // The content has to exist before the pop-up enters the scene, because onEnter() hands it to the
  // animation.
  pop->setConfigData(playerId, *relation);
  Pop::overScreen(parent, pop);
}

void RelationActivePop::setConfigData(int playerId, const PlayerRelationVo& relation) {
  content_ = make<Node>();
  content_->add(make<Label>(relation.getName(), 25.0f, kGold), 0, 85)->setAnchor(0.5f, 0.5f);
  std::vector<PlayerInstanceVo*> members;
  for (const int id : {playerId, relation.getRelation1Id(), relation.getRelation2Id(), relation.getRelation3Id(),
                       relation.getRelation4Id(), relation.getRelation5Id()})
    if (PlayerInstanceVo* member = starter(id)) members.push_back(member);
  // Centres the row of heads around 0: two members stand at -60 and 60, three at -100, 0 and 100.
  const float step = members.size() == 2 ? 120 : 100;
  float x = -step * (static_cast<float>(members.size()) - 1) / 2;
  for (PlayerInstanceVo* member : members) {
    addHead(*content_, *member, x);
    x += step;
  }
}

void RelationActivePop::onEnter() {
  Pop::onEnter();
  constexpr const char* kFile = "relationEft/relationEft.ExportJson";
  Armature::removeFile(kFile);
  Armature::addFile(kFile);
  auto* effect = add(make<Armature>("relationEft"), size().middle());
  // The content replaces the display of this bone and so follows its movement. If the animation
  // has no such bone, it plays without the content.
  if (Bone* place = effect->bone("content")) place->setDisplay(content_);
  effect->onMovement({this, &RelationActivePop::showEnd});
  effect->play("anim");
}

void RelationActivePop::showEnd(const MovementEvent& event) {
  // The start of the animation is reported here as well, and closing on it would end the pop-up at
  // once.
  if (event.kind != MovementEvent::Start) close();
}

SelfRelationValue::SelfRelationValue(float fontSize, const Colors& colors) {
  for (size_t i = 0; i < parts_.size(); ++i) {
    parts_[i] = add(make<Label>("", fontSize, colors[i]));
    parts_[i]->setAnchor(0, 0.5f);
  }
}

// Has to follow every change of a part's text, since each part begins where the one before it
// ends. The height is that of the base label.
void SelfRelationValue::layOut() {
  float x = 0;
  for (Label* part : parts_) {
    part->setPosition(x, 0);
    x += part->width();
  }
  setSize(x, parts_[1]->height());
}

void SelfRelationValue::updateValue(int attribute, int base, int addition1, int addition2, int addition3,
                                    bool animate) {
  attribute_ = attribute;
  base_ = base;
  const std::string name = PlayerDataItem::getInstance()->nameOf(attribute);
  const std::string texts[] = {name, baseText(base), additionText(addition1), additionText(addition2),
                               additionText(addition3, 1)};
  // An attribute without a name blanks all five parts, so no percentage stands there alone.
  for (size_t i = 0; i < parts_.size(); ++i) parts_[i]->setText(name.empty() ? "" : texts[i]);
  layOut();
  if (!animate) return;
  // Starts at double size and shrinks to normal within 0.3 seconds.
  setScale(2);
  run(act::scaleTo(0.3f, 1));
}

void SelfRelationValue::write(size_t part, const std::string& text) {
  parts_[part]->setText(text);
  layOut();
}

void SelfRelationValue::updateAddValue(int base) {
  // Kept in step with the text because showNone() tests it.
  base_ = base;
  write(1, baseText(base));
}

void SelfRelationValue::updateAddEx(int addition) { write(2, additionText(addition)); }
void SelfRelationValue::updateClubAddEx(int addition) { write(3, additionText(addition)); }

void SelfRelationValue::clearText() {
  attribute_ = base_ = 0;
  for (Label* part : parts_) part->setText("");
  layOut();
}

void SelfRelationValue::showNone() {
  // A bonus needs both an attribute and a base of at least 1. Otherwise the old parts are cleared
  // first, so that no earlier percentage follows the message, and the line is laid out again for
  // the new text.
  if (attribute_ >= 1 && base_ >= 1) return;
  clearText();
  parts_[0]->setText(texts::reinforce("relationwash6"));
  layOut();
}
