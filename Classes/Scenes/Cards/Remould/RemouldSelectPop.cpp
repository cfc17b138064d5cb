/*
 * Lets the player pick one or two candidates for a remould and hands the result to a callback. The
 * constructor cuts the candidates to one box each, init() fills the boxes and ticks what the
 * player has, a tap changes the picks and redraws them, and confirming checks the picks, reports
 * them and closes. Boxes, candidates and picks share one numbering from 0. The two derived pops
 * differ in where the candidates come from and in the rules they hand to the base.
 */
#include "Scenes/Cards/Remould/RemouldSelectPop.h"

#include <set>

#include "Base/Texts.h"
#include "Data/Growth/PlayerDataReformSenior.h"
#include "Model/Cards/Remould/RemouldTree.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr size_t kBoxes = 10;

// The stage lists its ids with dashes and the lookup is given commas: "3-5-8" is passed as
// "3,5,8".
RemouldSelectPop::Candidates candidatesOf(const PlayerReformAddVo& stage) {
  RemouldSelectPop::Candidates names;
  PlayerDataReformSenior::getInstance()->getRemouldItemName(replaceAll(stage.getAddValue4(), "-", ","),
                                                            stage.getMinType(), names);
  return names;
}

}  // namespace

RemouldSelectPop::RemouldSelectPop(const Candidates& candidates, const RemouldHeld& held, const Kind& kind,
                                   const Picked& picked)
    : held_(held), offer_(kind), picked_(picked) {
  std::set<int> values;  // item ids seen so far; equipment of one relation can be listed under several names
  // Ids 4, 4 and 7 give two boxes, the first under the name met first. Once ten boxes are filled,
  // the rest is dropped.
  for (auto [number, candidate] : candidates)
    if (candidates_.size() < kBoxes && values.insert(candidate.getItemId()).second)
      candidates_.push_back(Ref(&candidate));
}

bool RemouldSelectPop::init() {
  setUp({.board = ""});
  root_ = addLayout("NewRemouldSelectPop.json");
  root_->get<ImageView>("bg1")->load("prop_info_board2.png");
  root_->get<ImageView>("bg2")->load("prop_info_board3.png");
  if (*offer_.title) root_->get<ImageView>("bg_title")->load(offer_.title);
  auto *confirm = root_->get<Button>("confirm"), *cancel = root_->get<Button>("cancel");
  confirm->load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  confirm->onTap(this, &RemouldSelectPop::confirmBtnCallback);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &RemouldSelectPop::close);

  for (size_t i = 0; i < kBoxes; ++i) {
    auto* box = root_->get<CheckBox>(formatted("box%d", i + 1));
    box->setVisible(i < candidates_.size());
    box->setTouchable(false);
    // Unused boxes stay hidden and out of boxes_, which keeps its numbering equal to that of
    // candidates_.
    if (i >= candidates_.size()) continue;
    const std::string& name = candidates_[i]->getName();
    box->get<TextView>("lab")->setText(offer_.showsPercent ? remouldTexts::withPercent(name, held_.percent) : name);
    box->onChange(this, &RemouldSelectPop::selectedStateEvent);
    boxes_.push_back(box);
  }
  pickByValue(held_.value);
  // The order matters for confirming: the first pick is compared with value, the last with value2.
  // Equal values must not be added twice, or one box would count as two picks.
  if (offer_.picksTwo && held_.value2 != held_.value) pickByValue(held_.value2);
  // A single pick starts at the first box if the present value isn't offered.
  if (!offer_.picksTwo && picks_.empty() && !boxes_.empty()) picks_ = {0};
  showPicks();
  return true;
}

void RemouldSelectPop::pickByValue(int value) {
  for (size_t i = 0; i < candidates_.size(); ++i)
    if (candidates_[i]->getItemId() == value) return picks_.push_back(i);
}

void RemouldSelectPop::showPicks() {
  for (size_t i = 0; i < boxes_.size(); ++i) {
    const bool picked = std::ranges::count(picks_, i) > 0;
    boxes_[i]->setSelected(picked);
    // In a single pick the ticked box takes no taps, so it can't be unticked and leave nothing
    // picked.
    boxes_[i]->setTouchable(offer_.picksTwo || !picked);
  }
}

void RemouldSelectPop::selectedStateEvent(Widget* box) {
  const auto index = static_cast<size_t>(std::ranges::find(boxes_, box) - boxes_.begin());
  if (!offer_.picksTwo) {
    picks_ = {index};
  } else if (std::erase(picks_, index) == 0) {
    if (picks_.size() < 2)
      picks_.push_back(index);
    else
      CommonTip::show(texts::reinforce("remould_skin_tip"));
  }
  // Also sets the box back if a third pick was refused, as the picks haven't changed then.
  showPicks();
}

void RemouldSelectPop::confirmBtnCallback() {
  if (offer_.picksTwo && picks_.size() < 2) return void(CommonTip::show(texts::reinforce("remould_skin_tip1")));
  if (picks_.empty()) return;
  const ReformItemVo &first = *candidates_[picks_.front()], &last = *candidates_[picks_.back()];
  // Order counts: with 3 and 5 held, picking 5 and then 3 is a change. For a single pick, first
  // and last are the same candidate.
  const bool unchanged = first.getItemId() == held_.value && (!offer_.picksTwo || last.getItemId() == held_.value2);
  if (unchanged && !offer_.takesHeld) return void(CommonTip::show(texts::reinforce(offer_.unchangedTip)));
  if (offer_.picksTwo)
    picked_({first.getItemId(), last.getItemId(), first.getName(), last.getName()});
  else
    picked_({.value = first.getItemId(), .name = first.getName()});
  close();
}

NewRemouldSelectPop::NewRemouldSelectPop(const RemouldOption& option, const RemouldHeld& held, const Picked& picked)
    : RemouldSelectPop(option.candidates(), held, kindOf(option), picked) {}

RemouldSelectPop::Kind NewRemouldSelectPop::kindOf(const RemouldOption& option) {
  using enum RemouldTag;
  // The tag's number is the index, so the titles have to keep the order of the tags.
  constexpr const char* kTitles[] = {"",
                                     "",
                                     "nr_title2.png",
                                     "nr_title3.png",
                                     "nr_title2.png",
                                     "nr_pop_title2.png",
                                     "nr_pop_title1.png",
                                     "nr_title7.png",
                                     "nr_title8.png",
                                     "nr_title8.png",
                                     ""};
  // The first remould of an equipment bonus raises it, so it is worth picking the same attribute again.
  const bool equipBonus = option.tag == FirstEquipBonus || option.tag == SecondEquipBonus;
  return {.unchangedTip = "remould_select_tip",
          .title = kTitles[static_cast<size_t>(option.tag)],
          .picksTwo = option.tag == Skin || option.tag == SkinBonus,
          .showsPercent = equipBonus || option.tag == RelationBonus,
          .takesHeld = equipBonus && !option.done};
}

PlayerRemouldSelectPop::PlayerRemouldSelectPop(const PlayerReformAddVo& stage, const RemouldHeld& held,
                                               const Picked& picked)
    : RemouldSelectPop(candidatesOf(stage), held, kindOf(stage.getMinType(), held), picked) {}

RemouldSelectPop::Kind PlayerRemouldSelectPop::kindOf(int change, const RemouldHeld& held) {
  // With a held value below 1 there is nothing to repeat, so no pick is refused as unchanged.
  // heldAt() returns 0 for an equipment bonus that hasn't been remoulded yet.
  Kind kind{.unchangedTip = "remould_repeat_tip", .takesHeld = held.value < 1};
  switch (change) {
    case RemouldTree::kFirstEquipAttribute:
    case RemouldTree::kSecondEquipAttribute:
      kind.title = "nr_title2.png";
      kind.showsPercent = true;
      break;
    case RemouldTree::kSecondEquip:
      kind.title = "nr_title3.png";
      break;
    case RemouldTree::kSeniorSkill:
      kind.title = "nr_pop_title2.png";
      break;
    case RemouldTree::kPlayersAttribute:
      kind.title = "nr_title7.png";
      kind.showsPercent = true;
      break;
    case RemouldTree::kSkinAttributes:
      kind.title = "nr_title8.png";
      kind.picksTwo = true;
      break;
  }
  return kind;
}

// The base sets root_, so it has to run before the title is swapped.
bool PlayerRemouldSelectPop::init() {
  RemouldSelectPop::init();
  root_->get("Image_28")->setVisible(false);
  root_->addNode(make<BitmapLabel>(texts::title("gjjj"), "title_font.fnt"), 320, 406, 1)->setAnchor(0.5f, 0.5f);
  return true;
}
