/*
 * Lets the player back one result of a fixture at the cost of props, and later tells him whether
 * he was right. Entering loads the state, and initView() picks one of three views from it: the
 * cheering page before the match, the result after it, or a short text if there is no match. A
 * successful cheer brings the same kind of state and runs through the same path, so the page is
 * redrawn from the server's answer.
 */
#include "Scenes/Leagues/Summit/SummitCheerPop.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"

namespace {

// The order must match the array from shares(), as initCheerBtnView() walks through both together.
constexpr int kChoices[] = {SummitCheerVo::kHome, SummitCheerVo::kVisitors, SummitCheerVo::kDraw};
constexpr Color kEnoughProps{0, 255, 0};
constexpr float kCostFont = 18;

Widget* cheerButton(Widget& page, int choice) { return page.get(formatted("cheerBtn%d", choice)); }

Ref<ImageView> makeProp(int id, float scale) {
  const auto picture = make<ImageView>(formatted("%d.png", id));
  picture->setScale(scale);
  return picture;
}

// The case without a cheer has to come first; otherwise it would count as a wrong guess. A right
// guess has one text for a draw and another for a win by either club.
const char* verdictKey(int choice, int outcome) {
  if (choice == SummitCheerVo::kNone) return "summit_cheerReslut3";
  if (choice != outcome) return "summit_cheerReslut2";
  return outcome == SummitCheerVo::kDraw ? "summit_cheerReslut4" : "summit_cheerReslut1";
}

}  // namespace

bool SummitCheerPop::init() {
  setUp("summitCheerPop.json", "lookbtn");
  closesOutside(true);
  root().get<ImageView>("bg")->load("awaed_pop1.png");
  root().get<ImageView>("titleBg")->load("awaed_popTitle.png");
  for (const int choice : kChoices) {
    Widget* button = cheerButton(root(), choice);
    button->setTag(choice);
    button->onTap(this, &SummitCheerPop::cheerBtnCallback);
    button->setEnabled(false);  // until the price is loaded
  }
  // Prices and remaining props have a container of their own, so initView() can clear them without
  // touching the layout.
  costs_ = root().add(make<Widget>(), Vec{}, 100);
  costs_->setName("costs");
  return true;
}

void SummitCheerPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &SummitCheerPop::onGetMainInfoCb, &SummitMatchModel::getCheerMainInfo);
}

void SummitCheerPop::onGetMainInfoCb(SummitMatchModel& model) {
  cheer_ = model.cheerVo;
  takeMatch(model);
  initView();
}

void SummitCheerPop::cheerBtnCallback(Widget* button) {
  // Having exactly as many props as the price is enough.
  if (cheer_.getPropNum() > cheer_.getPropRemainNum())
    CommonTip::show(texts::reinforce("notEnoughProperty"));
  else
    model_.ask(this, &SummitCheerPop::onCheerMatchCb, &SummitMatchModel::cheerMatch, button->tag());
}

void SummitCheerPop::onCheerMatchCb(SummitMatchModel& model) {
  // Redraws first, which turns the buttons off once the answer contains the player's choice.
  onGetMainInfoCb(model);
  CommonTip::show(texts::match("summit_cheerOk"));
}

void SummitCheerPop::initView() {
  Widget &cheering = *root().get("content1"), &result = *root().get("content2");
  // hasMatch() is asked first, so fixture() is used only when there is a match.
  const bool open = hasMatch() && !fixture().played;
  cheering.setVisible(open);
  result.setVisible(!open);
  (open ? cheering : result).setX(320);
  costs_->removeAll();
  if (open) {
    showSummitClubs(cheering, fixture());
    initCheerBtnView(cheering);
  } else if (hasMatch()) {
    initResultView(result);
  } else {
    // Everything on the result page makes way for the one text.
    result.removeAll();
    result.add(make<TextView>(texts::match("summit_zw"), 28.0f));
  }
}

// Negative counts are taken as 0. The shares of both clubs are cut to whole numbers and the draw
// takes the rest, so the sum is always 100: support of 1, 1 and 1 gives 33, 33 and 34.
std::array<int, 3> SummitCheerPop::shares(const SummitCheerVo& cheer) {
  const auto counted = [](int support) { return static_cast<float>(std::max(0, support)); };
  const float home = counted(cheer.getHomeSupport()), visitors = counted(cheer.getVisitSupport());
  const float all = home + visitors + counted(cheer.getOtherSupport());
  // Without any support the total is 0, and the test prevents a division by it.
  const auto share = [all](float support) { return all > 0 ? static_cast<int>(support / all * 100) : 0; };
  return {share(home), share(visitors), 100 - share(home) - share(visitors)};
}

// Before the player has cheered, the buttons work and the percentages are hidden. Afterwards it is
// the other way round, and his choice is marked.
void SummitCheerPop::initCheerBtnView(Widget& page) {
  const bool cheered = cheer_.getCheerType() != SummitCheerVo::kNone;
  const std::array<int, 3> percent = shares(cheer_);
  for (size_t place = 0; const int choice : kChoices) {
    Widget& button = *cheerButton(page, choice);
    button.setEnabled(!cheered);
    button.get<TextView>("num")->setText(formatted("%d%%", percent[place++]));
    button.get("num")->setVisible(cheered);
    button.get("Label_33")->setVisible(cheered);
    button.get("chooseSp")->setVisible(choice == cheer_.getCheerType());
  }
  // The price and the remaining props matter only to someone who can still cheer.
  if (cheered) return;
  showCosts();
  showPropsLeft();
}

void SummitCheerPop::showCosts() {
  const Color color = cheer_.getPropRemainNum() > cheer_.getPropNum() ? kEnoughProps : colors::red;
  // One price for each button. The prop's picture follows at half the text's width plus 25, so the
  // label has to exist before the picture can be placed.
  for (const float x : {150.0f, 310.0f, 470.0f}) {
    auto* cost = costs_->add(make<TextView>(std::to_string(cheer_.getPropNum()), kCostFont, color), x, 117);
    cost->setName("cost");
    costs_->add(makeProp(cheer_.getPropId(), 0.3f), x + cost->width() / 2 + 25, 117);
  }
}

// Lays out a line of text, number, picture and text. All parts start at x = 0, because their
// places depend on widths known only after they are made.
void SummitCheerPop::showPropsLeft() {
  constexpr float kY = 75, kScale = 0.2f;
  const auto addText = [this](const std::string& words, Color color) {
    auto* label = costs_->add(make<TextView>(words, kCostFont, color), 0, kY);
    label->setAnchor(0, 0.5f);
    return label;
  };
  TextView* before = addText(texts::match("summit_shenyu"), colors::white);
  TextView* left = addText(std::to_string(cheer_.getPropRemainNum()), kEnoughProps);
  ImageView* prop = costs_->add(makeProp(cheer_.getPropId(), kScale), 0, kY);
  TextView* after = addText(texts::match("summit_shenyu2"), colors::white);
  left->setName("props left");
  // The 40 is the sum of the distances 25 and 15 around the picture. With texts 60, 30 and 40 wide
  // and a picture of 100, scaled to 20, the length is 190, and the parts go to 225, 285, 340 and
  // 355.
  const float length = before->width() + left->width() + after->width() + kScale * prop->width() + 40;
  // Cutting off the fraction keeps the start of the line on a whole number.
  before->setX(320 - std::trunc(length / 2));
  left->setX(before->position().x + before->width());
  prop->setX(left->position().x + left->width() + 25);
  after->setX(prop->position().x + 15);
}

void SummitCheerPop::initResultView(Widget& page) {
  using enum SummitCheerVo::Choice;
  const Fixture& match = fixture();
  // The result is derived from the scores alone: 2 to 1 is kHome, 1 to 1 is kDraw.
  const int outcome = match.home.score > match.away.score   ? kHome
                      : match.home.score < match.away.score ? kVisitors
                                                            : kDraw;
  // After a win only the winner's parts are visible, at their places from the layout. After a draw
  // both clubs are visible and move to -150 and 150, so that they stand side by side.
  const auto showSide = [&](const std::string& prefix, const Fixture::Side& side, int wins, float besideOther) {
    page.get<ImageView>(prefix + "Icon")->load(crestOf(side));
    putName(*page.get<TextView>(prefix + "Name"), taggedName(side));
    for (const char* name : {"Sp", "Icon", "Name"}) {
      Widget* part = page.get(prefix + name);
      part->setVisible(outcome == wins || outcome == kDraw);
      if (outcome == kDraw) part->setX(besideOther);
    }
  };
  showSide("zhu", match.home, kHome, -150);
  showSide("ke", match.away, kVisitors, 150);
  // The layout's own heading stays unless the match was drawn.
  if (outcome == kDraw) page.get<TextView>("Label_73")->setText(texts::match("summit_cheertitle"));
  page.get<TextView>("Label_6")->setText(texts::match(verdictKey(cheer_.getCheerType(), outcome)));
}
