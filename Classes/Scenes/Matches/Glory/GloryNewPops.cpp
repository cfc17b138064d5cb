/*
 * Builds the pops of the new glory road: the start of a map, the results of a sweep, a road event
 * and the reset question. Each init loads a layout or a board first and then binds the buttons.
 * The first two pops hand the user's choice to callbacks they were given and send nothing
 * themselves. The other two send a request through the pending model they inherit, and onAnswer
 * ends both in the same way.
 */
#include "Scenes/Matches/Glory/GloryNewPops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Shared/SweepList.h"
#include "engine/base/clock.h"

namespace {

constexpr Pop::Kind kLayoutPop{.board = ""};

// Both layout pops show the user's stamina with this label, so that the price of a fight or a
// sweep can be compared with it.
void addOwnStamina(Widget& root, float x, float y) {
  auto* stamina = root.addNode(make<BalanceLabel>("%d", 20.0f, Currency::Stamina), x, y);
  stamina->setColor(colors::yellow);
  stamina->setName("tili");
}

}  // namespace

// ---- start

bool GloryNewStartPop::init() {
  setUp(kLayoutPop);
  Widget& root = *addLayout("GloryStartPop.json");
  root.get<ImageView>("img_title")->load("awaed_popTitle.png");
  auto* challenge = root.get<Button>("btn_tiaozhan");
  challenge->load("tiaozhan001_1t.png", "tiaozhan001_2t.png", "tiaozhan001_1t.png");
  challenge->onTap(this, &GloryNewStartPop::tiaozhanBtnCallback);
  auto* closer = root.get<Button>("btn_close");
  closer->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  closer->onTap(this, &Pop::close);
  showBoss(*root.get("panel_1"), GloryNewAwardDetailVo::BigBoss);
  showBoss(*root.get("panel_2"), GloryNewAwardDetailVo::SmallBoss);
  addOwnStamina(root, 260, 98);
  return true;
}

// Any category other than BigBoss gives the small boss, so a wrong tag would not be noticed here.
const GloryNewRoadAwardDescVo& GloryNewStartPop::boss(int category) const {
  return category == GloryNewAwardDetailVo::BigBoss ? *big_ : *small_;
}

// The category does three jobs: it selects the data, forms part of the picture's name and becomes
// the tag of the sweep button. Through the tag, one callback can serve both panels. With story 2
// and category 1, for example, the picture is "gl_award2_1.png".
void GloryNewStartPop::showBoss(Widget& panel, int category) {
  panel.get<ImageView>("img_icon")->load(formatted("gl_award%d_%d.png", storyId_, category));
  panel.get<TextView>("lab_name")->setText(boss(category).getDesc1());
  panel.get<TextView>("lab_cost")->setText(texts::match("glory_cost_tili", boss(category).getTili()));
  Widget* sweep = panel.get("btn_saodang");
  sweep->setTag(category);
  sweep->onTap(this, &GloryNewStartPop::saodangBtnCallback);
}

// The callback runs while the pop is still open; closing comes last.
void GloryNewStartPop::tiaozhanBtnCallback() {
  enter_();
  close();
}

// Status 0 means that the boss has not been beaten: the user gets a tip and the pop stays open, so
// that the other choices remain. Otherwise the category goes to the sweep callback before the pop
// closes.
void GloryNewStartPop::saodangBtnCallback(Widget* button) {
  if (boss(button->tag()).getMatchStatus() == 0) return void(CommonTip::show(texts::match("glory_not_pass")));
  sweep_(button->tag());
  close();
}

// ---- sweep

bool GloryNewSaodangPop::init() {
  setUp(kLayoutPop);
  Widget& root = *addLayout("GlorySaodangPop.json");
  root.get<ImageView>("img_title_bg")->load("awaed_popTitle.png");
  auto* title = root.get<ImageView>("img_title");
  title->load("img_title2.png");
  root.get("btn_saodang")->onTap(this, &GloryNewSaodangPop::saodangBtnCallback);
  root.get("btn_close")->onTap(this, &Pop::close);
  addOwnStamina(root, 280, 135);
  // The list has to be stored before reveal is called, because pushOneItem adds its rows through
  // sweeps_.
  sweeps_ = add(make<SweepList>(root.get<ListView>("listView"), title,
                                SweepList::MakeRow{this, &GloryNewSaodangPop::pushOneItem}));
  sweeps_->reveal(static_cast<size_t>(results_.count()));
  return true;
}

// Makes the row for one index of the list. An index without a result adds no row. The text is
// drawn at random and independently of the result, so two rows may show the same one; if none is
// found, the row has an empty text.
void GloryNewSaodangPop::pushOneItem(size_t index) {
  const GloryNewSaodangVo* result = results_.at(static_cast<long long>(index));
  if (!result) return;
  Widget* row = sweeps_->appendRow({480, 194}, 170, "current_level", result->getId());
  const Box<std::string>* text = texts_.at(randomNumber(texts_.count()));
  auto* story = row->add(make<TextView>(text ? text->value : ""), 240, 120);
  story->setArea({460, 0});
  story->setAlign(Align::Left, VAlign::Center);
  SweepList::addGoods(*row, GoodsList(result->awardDic));
}

// Uses remove instead of close: close is overridden to pass on afterClose_, which belongs to
// leaving the results, not to another sweep.
void GloryNewSaodangPop::saodangBtnCallback() {
  again_();
  remove();
}

void GloryNewSaodangPop::close() { closeThen(afterClose_); }

// ---- event and reset

void GloryAskingPop::addMessage(const std::string& text, float fontSize, float depth, float width, Align align) {
  addText(text, fontSize, board()->width() / 2, board()->height() - depth, width, align)->setAnchor(0.5f, 1);
}

// The pop closes after a failure too, but changed_ is then left out, as there is nothing new to
// show.
void GloryAskingPop::onAnswer(GloryNewModel& model) {
  if (!CommonTip::showFailure(model)) changed_();
  close();
}

bool GloryNewRoadPop::init() {
  setUp({.board = "emailpop002.png", .closesOutside = true});
  addMessage(event_->getDesc(), 20, 50, 380, Align::Left);
  addChoice(event_->getGloryName1(), -100, "keep", {this, &GloryNewRoadPop::keepLineUp});
  addChoice(event_->getGloryName2(), 100, "exchange", {this, &GloryNewRoadPop::exchangeLineUp});
  return true;
}

// A picture number outside 1 to 6 gives no button, so an event can offer fewer than two choices.
// The number selects both the normal and the pressed picture.
void GloryNewRoadPop::addChoice(int picture, float x, const char* name, Tap tap) {
  constexpr int kPictures = 6;
  if (picture < 1 || picture > kPictures) return;
  const Vec place = answerPlace(x);
  addButton(formatted("gl_btn%d_1.png", picture), formatted("gl_btn%d_2.png", picture), place.x, place.y, tap)
      ->setName(name);
}

// Both choices end here and differ just in the status they send. The pop stays open until onAnswer
// gets the response.
void GloryNewRoadPop::requestExchageLineup(int status) {
  request_.send(this, &GloryNewRoadPop::onAnswer, &GloryNewModel::glotyNewExchageLineup, status);
}

bool GloryNewTipPop::init() {
  setUp({.board = "commonpop.png"});
  addMessage(texts::match("whetherOrNot_reset_match"), 24, 100, 400, Align::Center);
  addOk({this, &GloryNewTipPop::requestGloryResetMatch}, answerPlace(-100));
  addCancel({this, &Pop::close}, answerPlace(100));
  return true;
}

void GloryNewTipPop::requestGloryResetMatch() {
  request_.send(this, &GloryNewTipPop::onAnswer, &GloryNewModel::gloryNewResetMatch);
}
