/*
 * Shows one building as a set of child images that init() creates up front and later calls show,
 * hide, reload or move. updateBuilding() turns a level and a state into the right pictures and
 * ends in showBoard(), while updateTime() drives the countdown on the scaffold separately. The
 * offer, lock, scaffold and board stay hidden until the first updateBuilding().
 */
#include "Scenes/Grounds/Stadium/BuildingNode.h"

#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "engine/draw/sprite.h"

bool BuildingNode::init() {
  const BuildingKind::Look& look = kind_.look;
  plot_ = add(make<ImageView>(look.plot));
  picture_ = add(make<ImageView>(look.empty));
  picture_->setName(kind_.name);
  for (Node* turned : {plot_, picture_}) turned->setRotation(look.rotation);
  offer_ = add(make<ImageView>(look.offer), 0, -14);
  locked_ = add(make<ImageView>(look.locked), 0, -20);
  offer_->setName(formatted("%s offer", kind_.name));
  locked_->setName(formatted("%s lock", kind_.name));
  addScaffold();
  addBoard();
  for (Node* later : {offer_, locked_, scaffold_, board_}) later->setVisible(false);
  return true;
}

// The armature is generic: its bone "sp" gets this building's own offer picture before the
// animation starts.
void BuildingNode::addOffer() {
  Armature* beckoning = offer_->addNode(freshArmature("createAnim"));
  if (Bone* bone = beckoning->bone("sp")) {
    bone->setDisplay(make<Sprite>(kind_.look.offer));
    bone->show(0);
  }
  beckoning->play("anim");
}

void BuildingNode::addScaffold() {
  scaffold_ = add(make<ImageView>("sd_building.png"), 0, -30);
  scaffold_->setScale(kind_.look.scaffoldScale);
  scaffold_->setName(formatted("%s scaffold", kind_.name));
  Vec place = kind_.look.bar;
  // A bar height of 0 in the look stands for half the scaffold's height, so a scaffold 80 high
  // gets its bar at 40.
  if (place.y == 0) place.y = scaffold_->height() / 2;
  scaffold_->add(make<ImageView>("sd_progress_1.png"), place);
  bar_ = scaffold_->add(make<LoadingBar>("sd_progress_2.png"), place);
  bar_->setPercent(0);
  bar_->setName(formatted("%s bar", kind_.name));
  scaffold_->add(make<ImageView>("sd_progress_0.png"), place + Vec{-100, 10});
  time_ = scaffold_->addNode(make<Label>("", 16.0f), place.x, place.y);
  time_->setAnchor(0.5f, 0.5f);
  time_->setName(formatted("%s time", kind_.name));
}

void BuildingNode::addBoard() {
  board_ = add(make<ImageView>("sd_board2.png"), kind_.look.emptyBoardAt, 1);
  levelIcon_ = board_->add(make<ImageView>("sd_lv.png"));
  number_ = board_->addNode(make<AtlasLabel>("", "sd_num.png", 16.0f, 29.0f));
  number_->setAnchor(0, 0.5f);
  number_->setName(formatted("%s level", kind_.name));
  title_ = board_->add(make<ImageView>(kind_.look.title));
  title_->setAnchor(0, 0.5f);
}

void BuildingNode::updateBuilding(int level, State state) {
  const BuildingKind::Look& look = kind_.look;
  const bool upgrading = state == State::Upgrading || state == State::Finishing;
  plot_->load(level > 0 || upgrading ? look.builtPlot : look.plot);
  // level_ starts at 0, which matches the empty picture loaded in init(), so the picture is
  // reloaded only on a real change of level.
  if (level != level_) picture_->load(level > 0 ? formatted(look.levelPicture, kind_.level(level).icon) : look.empty);
  level_ = level;
  // The child test keeps repeated updates from stacking a second animation on the offer.
  if (state == State::Offered && offer_->children().empty()) addOffer();
  offer_->setVisible(state == State::Offered);
  locked_->setVisible(state == State::Locked);
  scaffold_->setVisible(upgrading);
  showBoard(level, upgrading);
}

void BuildingNode::showBoard(int level, bool upgrading) {
  const BuildingKind::Look& look = kind_.look;
  const bool built = level > 0;
  board_->setVisible(true);
  // The board's picture must be loaded before its width is read below, because the two pictures
  // may differ in size.
  board_->load(built || upgrading ? look.builtBoard : "sd_board2.png");
  board_->setPosition(upgrading ? look.upgradingBoardAt : built ? look.builtBoardAt : look.emptyBoardAt);
  const float left = -board_->width() / 2;
  levelIcon_->setVisible(built);
  levelIcon_->setPosition(left + 20, -3);
  number_->setVisible(built);
  number_->setText(std::to_string(level));
  number_->setPosition(left + 40, -3);
  // On a built board 200 wide, left is -100, so the icon sits at -80, the number at -60 and the
  // title starts at -30. Without a level, a title 90 wide starts at -45 and is thus centred.
  title_->setPosition(built ? left + 70 : -title_->width() / 2, -5);
}

void BuildingNode::updateTime(long long secondsLeft, long long wholeSeconds) {
  time_->setText(buildingTimeText("time2", secondsLeft));
  time_->setVisible(secondsLeft > 0);
  if (secondsLeft < 1) return;
  // With 30 of 120 seconds left the bar stands at 75. A total of 0 would divide by zero, so it
  // gives an empty bar.
  bar_->setPercent(wholeSeconds > 0 ? static_cast<float>(100 - secondsLeft * 100.0 / wholeSeconds) : 0);
}
