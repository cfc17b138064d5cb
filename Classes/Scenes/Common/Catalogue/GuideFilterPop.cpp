/*
 * Builds the pop for one of six kinds of records and links its check boxes to the criteria. init()
 * picks a build method, which gathers the boxes of each criterion and passes them to connect().
 * From then on onBox() changes the groups in edited_, a copy of the record, and sets the ticks
 * from them. OK copies edited_ back and posts the notification; cancel just closes, which drops
 * the copy.
 */
#include "Scenes/Common/Catalogue/GuideFilterPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/Frame.h"

#include <algorithm>

namespace {

// In the order of GuideFilter::Kind.
constexpr const char* kFilterNotifications[] = {"GuidePlayerPanel", "GuideEquipPanel", "GuideCoachPanel",
                                                "GuideLineupPanel", "GuideClerkPanel", "GuideJerseyPanel"};

ImageView* addWell(Widget& on, Vec place, float height = 131) {
  return on.add(makeFrame({488, height}, "guide_bg1.png"), place);
}

void hideGroup(Widget& root, const char* title, const char* option, int options) {
  root.get(title)->setVisible(false);
  for (int i = 1; i <= options; ++i) root.get(formatted(option, i))->setVisible(false);
}

}  // namespace

GuideFilterPop::GuideFilterPop(GuideFilter& record, bool hideStars)
    : record_(&record), edited_(record), hideStars_(hideStars) {}

bool GuideFilterPop::init() {
  setUp({.board = edited_.kind == GuideFilter::kCoach ? "sx_coach.png" : ""});
  switch (edited_.kind) {
    case GuideFilter::kPlayer:
      buildPlayers("GuidePlayerPop.json");
      break;
    case GuideFilter::kLineupPlayer:
      buildPlayers("GuideLineupPlayerPop.json");
      break;
    case GuideFilter::kEquip:
      buildEquipment();
      break;
    case GuideFilter::kCoach:
      buildCoaches();
      break;
    case GuideFilter::kClerk:
      buildClerks();
      break;
    case GuideFilter::kJersey:
      buildJerseys();
  }
  return true;
}

void GuideFilterPop::buildPlayers(const char* layout) {
  Widget& board = *load(layout)->get("img_pop");
  addWell(board, {0, -58});
  if (edited_.kind == GuideFilter::kLineupPlayer)
    addWell(board, {0, -226}, 165);
  else if (!hideStars_)
    addWell(board, {0, -209});
  connect(groupOf(edited_.clubs, "img_title_bg1", "club%d"));
  connect(groupOf(edited_.positions, "img_title_bg2", "pos_%d"));
  // Hidden stars are not connected, so edited_.stars keeps the choice that the record had, and OK
  // writes it back unchanged.
  if (!hideStars_) return connect(groupOf(edited_.stars, "img_title_bg3", "star_%d"));
  hideGroup(board, "img_title_bg3", "star_%d", edited_.stars.size());
  board.get("bg_club_3")->setVisible(false);
}

void GuideFilterPop::buildEquipment() {
  Widget& board = *load("GuideEquipPop.json")->get("img_pop");
  addWell(board, {0, 264});
  addWell(board, {0, 111});
  connect(groupOf(edited_.positions, "img_title_bg1", "type_%d"));
  connect(groupOf(edited_.stars, "img_title_bg2", "star_%d"));
  EditBox* search = addWell(board, {0, -44})->addNode(make<EditBox>(Size{410, 50}, "friend_editbox.png"), 0, -15);
  search->setName("search");
  search->setFont(16, colors::black);
  search->setPlaceholder(texts::guide("initstr"), 16);
  search->setTouchPriority(buttonPriority());
  search->setDelegate(this);
}

void GuideFilterPop::buildCoaches() {
  const Vec middle = size().middle();
  const float half = board()->height() / 2;
  WidgetLayer* widgets = addWidgets(*this);
  std::vector<CheckBox*> made;
  // Box 0 is "all", the others are the types. They form two columns: with 3 types, boxes 0 and 1
  // share the upper row, 2 and 3 the lower one.
  for (int i = 0; i <= edited_.types.size(); ++i) {
    auto* box = widgets->add(make<CheckBox>(), middle + Vec{i % 2 ? 140.0f : -100.0f, half - (i < 2 ? 100 : 170)});
    box->load("xuanze_1t.png", "xuanze_1t.png", "xuanze_2t.png", "xuanze_2t.png", "xuanze_2t.png");
    box->setName(i == 0 ? "quanxuan" : formatted("type_%d", i));
    made.push_back(box);
  }
  // There is no reset box, so the last value lets "all" be tapped while it is ticked; this is how
  // all types are cleared at once.
  connect({&edited_.types, made[0], nullptr, {made.begin() + 1, made.end()}, true});
  const float centre = board()->width() / 2;
  coachOk_ = board()->add(GmControl::createButton("quding001_1t.png", "quding001_2t.png", "quding001_3t.png",
                                                  {this, &GuideFilterPop::okCallback}, buttonPriority()),
                          centre - 100, 35);
  coachOk_->setName("ok");
  addCancel({this, &GuideFilterPop::close}, {centre + 100, 35});
}

void GuideFilterPop::buildClerks() {
  addWell(*load("GuideClerkPop.json"), {276, 259}, 135);
  Boxes boxes = groupOf(edited_.departments, "img_title_bg1", "type_%d");
  boxes.allUnticks = true;
  connect(boxes);
}

// Uses the layout for equipment, reduced to its first group.
void GuideFilterPop::buildJerseys() {
  constexpr float kShift = 215;
  // The record for kits has no star options, so edited_.stars.size() is 0 and can't tell how many
  // boxes of this layout to hide.
  constexpr int kStarBoxes = 7;
  auto* board = load("GuideEquipPop.json")->get<ImageView>("img_pop");
  board->setNineSlice({20, 20, 500, 730});
  board->setSize(541, 345);
  addWell(*board, {0, 49});
  const Boxes boxes = groupOf(edited_.positions, "img_title_bg1", "type_%d");
  connect(boxes);
  const auto shift = [](Node* node, float up) { node->setY(node->position().y + up); };
  for (CheckBox* box : boxes.options) shift(box, -kShift);
  // The "all" and reset boxes need no shift of their own, because groupOf() finds them inside the
  // heading.
  for (const char* name : {"img_title", "img_title_bg1"}) shift(board->get(name), -kShift);
  for (const char* name : {"btn_confirm", "btn_cancel"}) shift(root_->get(name), kShift);
  hideGroup(*board, "img_title_bg2", "star_%d", kStarBoxes);
  board->get("img_title_bg3")->setVisible(false);
}

Widget* GuideFilterPop::load(const char* layout) {
  root_ = addLayout(layout);
  auto *ok = root_->get<Button>("btn_confirm"), *cancel = root_->get<Button>("btn_cancel");
  ok->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  ok->onTap(this, &GuideFilterPop::okCallback);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_3t.png");
  cancel->onTap(this, &GuideFilterPop::close);
  ok_ = ok;
  return root_;
}

// Call this after load(), which sets root_. The names "quanxuan" and "chongzhi" occur under each
// heading, so the search for them starts there; the option boxes have numbered names and are
// sought from the root.
GuideFilterPop::Boxes GuideFilterPop::groupOf(FilterGroup& group, const char* title, const char* option) const {
  Widget* heading = root_->get(title);
  Boxes boxes{&group, heading->get<CheckBox>("quanxuan"), heading->get<CheckBox>("chongzhi"), {}};
  for (int i = 1; i <= group.size(); ++i) boxes.options.push_back(root_->get<CheckBox>(formatted(option, i)));
  return boxes;
}

void GuideFilterPop::connect(const Boxes& boxes) {
  for (CheckBox* box : boxes.options) box->onChange(this, &GuideFilterPop::onBox);
  for (CheckBox* box : {boxes.all, boxes.reset})
    if (box) box->onChange(this, &GuideFilterPop::onBox);
  if (boxes.reset) boxes.reset->setSelected(false);
  showBoxes(groups_.emplace_back(boxes));
}

// Finds the group that the box belongs to and changes it. The vector counts from 0 and FilterGroup
// from 1, hence the + 1. Ticking "all" chooses every option; unticking it or tapping reset chooses
// none.
void GuideFilterPop::onBox(Widget* box, CheckBox::Event event) {
  const bool ticked = event == CheckBox::Event::Selected;
  for (const Boxes& boxes : groups_) {
    FilterGroup& group = *boxes.group;
    const auto option = std::ranges::find(boxes.options, box);
    if (option != boxes.options.end())
      group.set(static_cast<int>(option - boxes.options.begin()) + 1, ticked);
    else if (box == boxes.all || box == boxes.reset)
      group.setAll(box == boxes.all && ticked);
    else
      continue;
    // Reset is also ticked when the last option was unticked by hand. If "all" has cleared the
    // group, reset stays unticked and can still be tapped.
    if (boxes.reset) boxes.reset->setSelected(group.none() && box != boxes.all);
    showBoxes(boxes);
  }
  checkQuedingBtn();
}

// The ticks follow the group, not the tap: unticking option 2 of 6 also unticks "all" and makes it
// tappable again.
void GuideFilterPop::showBoxes(const Boxes& boxes) {
  const FilterGroup& group = *boxes.group;
  int option = 0;
  for (CheckBox* box : boxes.options) box->setSelected(group.has(++option));
  boxes.all->setSelected(group.all());
  boxes.all->setTouchable(boxes.allUnticks || !group.all());
  if (boxes.reset) boxes.reset->setTouchable(!boxes.reset->isSelected());
}

// A group with nothing chosen would let nothing pass, so it disables OK. Only one of the two
// buttons exists, depending on the build method that ran.
void GuideFilterPop::checkQuedingBtn() {
  const bool complete = std::ranges::none_of(groups_, [](const Boxes& boxes) { return boxes.group->none(); });
  if (ok_) ok_->setEnabled(complete);
  if (coachOk_) coachOk_->setEnabled(complete);
}

void GuideFilterPop::okCallback() {
  // record_ gives null if the screen's record is gone. The record is written before the
  // notification is posted, so that observers already filter by the new choice.
  if (GuideFilter* record = record_.get()) *record = edited_;
  // The index is the distance from the first kind: kCoach is 102, and 102 - 100 = 2 gives
  // "GuideCoachPanel".
  notifications::post(kFilterNotifications[edited_.kind - GuideFilter::kPlayer]);
  close();
}
