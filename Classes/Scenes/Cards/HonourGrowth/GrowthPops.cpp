/*
 * Builds three pops: a comparison of additions before and after a step, a confirmation of the
 * cards to be used up, and a choice of club. The first two draw their own frame with makeFrame(),
 * while the third takes its parts from a layout. The last two report through a callback from their
 * constructor, which runs before the pop closes.
 */
#include "Scenes/Cards/HonourGrowth/GrowthPops.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/TickOnly.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Power/Power.h"

using namespace honourGrowth;

namespace {

// The order ties clubs to the layout's boxes: the first goes to CheckBox_1, the second to
// CheckBox_2. The layout needs one box for each entry.
constexpr int kChoosableClubs[] = {20101, 20508, 20402, 20318, 20506, 20317, 20105,
                                   20120, 20502, 20505, 20504, 20404, 20888, 21000};

struct PopFrame {
  Size outer, inner, bar;
  float innerY, barY;
  const char* title;
};

// Positions in the frame count from its middle.
Ref<Node> makeFrame(const PopFrame& look) {
  const auto frame = make<Node>();
  const auto addPlate = [&](const char* picture, const Rect& middle, Size size, float y) {
    auto* plate = frame->add(make<ImageView>(picture), 0, y);
    plate->setNineSlice(middle);
    plate->setSize(size);
  };
  addPlate("awaed_pop1.png", {20, 20, 479, 665}, look.outer, 0);
  addPlate("awaed_pop2.png", {20, 20, 437, 528}, look.inner, look.innerY);
  addPlate("awaed_popTitle.png", {20, 10, 483, 36}, look.bar, look.barY);
  frame->add(make<Sprite>(look.title), 0, look.barY);
  return frame;
}

}  // namespace

bool HorReinforceAttrPop::init() {
  if (!setUp({.board = ""})) return false;
  setBoard(makeFrame({{545, 612}, {514, 453}, {556, 56}, 0, 280, "hp_ref_attrTitle.png"}));
  float y = 180;
  // Rows go down from y 180 in steps of 50, so the eighth is at -170, still above the button at
  // -265.
  for (const int type : power::kKinds) {
    addText(*board(), numberedText("breach_proptype%d", type), {-197, y});
    addText(*board(), std::to_string(addition(now_, type)), {-100, y});
    auto* arrow = board()->add(make<Sprite>("breach_arrow.png"), 20, y);
    arrow->setAnchor(0, 0.5f);
    addText(*board(), std::to_string(addition(next_, type)), {100 + arrow->width(), y}, {.color = colors::green});
    y -= 50;
  }
  addOk({this, &Pop::close}, {0, -265});
  return true;
}

bool HorRisingStarSurePop::init() {
  constexpr int kAcross = 4;
  if (!setUp({.board = ""})) return false;
  // Ids without a card are dropped first, because the count sets the size of the board and the
  // loop below dereferences cardOf().
  std::erase_if(materials_, [](long long id) { return !cardOf(id); });
  const int count = static_cast<int>(materials_.size());
  // Integer division gives one more row per four cards: 1 to 4 cards add 0, 5 to 8 add 50, and the
  // outer plate then grows from 444 to 544.
  const float grown = 50 * static_cast<float>((count - 1) / kAcross);  // extra height in both directions
  setBoard(
      makeFrame({{557, 444 + 2 * grown}, {514, 250 + 2 * grown}, {564, 70}, 25, 195 + grown, "ta_sure_title.png"}));
  addText(texts::reinforce("hp_ref_sureStarup"), 20, 0, 100 + grown, 400);
  // Up to four cards are centred: two stand at x -60 and 60, four at -180, -60, 60 and 180. With
  // five, the fifth starts a second row at x -180, 120 lower.
  for (int i = 0; i < count; ++i)
    addHead(*board(), *cardOf(materials_[static_cast<size_t>(i)]),
            {60 * static_cast<float>(2 * (i % kAcross) + 1 - std::min(count, kAcross)),
             grown - 120 * static_cast<float>(i / kAcross)});
  addOk({this, &HorRisingStarSurePop::okBtnCallback}, {-140, -155 - grown});
  addCancel({this, &Pop::close}, {140, -155 - grown});
  return true;
}

void HorRisingStarSurePop::okBtnCallback() {
  sure_();
  close();
}

bool HorChooseClubPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("ClubPop.json");
  for (const int club : kChoosableClubs) {
    auto* box = root->get("content")->get<CheckBox>("CheckBox_" + std::to_string(boxes_.size() + 1));
    box->setTag(club);
    box->onChange(this, &HorChooseClubPop::selectedStateEvent);
    boxes_.push_back(box);
  }
  auto *sure = root->get<Button>("sureBtn"), *cancel = root->get<Button>("cancleBtn");
  sure->load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  sure->onTap(this, &HorChooseClubPop::sureBtnCallback);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &Pop::close);
  setCheckBtnState(club_);
  return true;
}

// Serves both the club given at the start and each changed box. club_ holds the choice, and the
// sure button goes by it, not by the state of the boxes.
void HorChooseClubPop::setCheckBtnState(int club) {
  club_ = club;
  tickOnly(boxes_, club);
}

void HorChooseClubPop::sureBtnCallback() {
  const auto box = std::ranges::find(boxes_, club_, &CheckBox::tag);
  // club_ may match no box, for instance when the pop was opened with a club outside the list.
  // Then only the tip appears and the pop stays open.
  if (box == boxes_.end()) return reinforceTip("hp_batch_chooseTip");
  chosen_(club_, (*box)->get<TextView>("Label_7")->text());
  close();
}
