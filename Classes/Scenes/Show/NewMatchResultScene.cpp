/*
 * Builds the result panel from the model and the gains that the base class provides. init() lays
 * down the score, the part that depends on the kind of match, and the goods. Without cards the
 * buttons follow at once. With cards they wait: a timer starts showCards(), and its callback
 * onCardsShown() adds the buttons and calls finish(). Positions made with at() count downwards
 * from the panel's top edge, so panel_ has to exist before any of the add methods run.
 */
#include "Scenes/Show/NewMatchResultScene.h"

#include "Base/StringHelp.h"
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Show/MatchCommon.h"
#include "engine/ui/layout.h"

bool NewMatchResultScene::init() {
  const bool played = begin();
  add(make<ColorLayer>());
  panel_ = add(make<Sprite>("showpannel.png"), size().middle());
  if (!played) return true;
  addScore();
  const char* result = lead() > 0 ? "showwin.png" : lead() == 0 ? "pingju.png" : "showfail.png";
  // For type 11 hasWon() picks the picture, and the choice made from lead() is dropped.
  if (type() == 11) result = hasWon() ? "bp_success.png" : "bp_fail.png";
  panel_->add(make<Sprite>(result), at(320, 205));
  addMode();
  takeGains();
  // The goods get a node of their own so that showCards() can hide them together.
  drops_ = panel_->add(make<Node>());
  addDrops();
  if (hasCards()) {
    scheduleOnce(&NewMatchResultScene::showCards, 2);
  } else {
    addButtons();
    finish();
  }
  return true;
}

// The score is counted from the goals in the statistics, where types 1 and 2 are the two sides and
// other types are passed over. Goals of types 1, 1 and 2 give 2:1; without statistics it stays
// 0:0.
void NewMatchResultScene::addScore() {
  int shown[2] = {};
  if (model().statistics)
    for (const Ref<MatchJinqiuVo>& goal : model().statistics->goals)
      if (goal->getType() == 1 || goal->getType() == 2) ++shown[goal->getType() - 1];
  addText(*panel_, model().home.name, 24, at(165, 112), {1, 0.5f});
  addText(*panel_, model().away.name, 24, at(475, 112), {0, 0.5f});
  for (int i = 0; i < 2; ++i) {
    auto* digits = panel_->add(make<AtlasLabel>(std::to_string(shown[i]), "score002.png", 22.0f, 39.0f, '/'),
                               at(i == 0 ? 275.0f : 365.0f, 112));
    digits->setAnchor(0.5f, 0.5f);
    digits->setScale(1.3f);
  }
  addText(*panel_, ":", 40, at(320, 108));
  addPenalties(*panel_, shown[0], shown[1], at(320, 154));
}

// The same fields of gains() are shown under different captions depending on the type, so a new
// type needs its own case unless stars and experience suit it.
void NewMatchResultScene::addMode() {
  switch (type()) {
    case 2:
      addCount("hdjf001.png", 250, gains().points);
      addText(*panel_, activityText(), 20, at(320, 318));
      return;
    case 9:
    case 11:
    case 17:
      return;
    case 10:
      addCount("hdjf002.png", 250, gains().points);
      return;
    // Type 14 shows its props only when there are some, then goes on to the points it shares with
    // 13, 18 and 20.
    case 14:
      if (gains().props > 0) addCount("hdgx001.png", 250, gains().props, 318);
      [[fallthrough]];
    case 13:
    case 18:
    case 20:
      addCount("hdjf001.png", 250, gains().points);
      return;
    case 16:
      addLine(format(StringHelp::get("matchresult.xml", "peakjifen"), gains().points), 330);
      return addLine(format(StringHelp::get("matchresult.xml", "peakjinqiu"), gains().props), 430);
    case 19:
      // Zero is a count worth showing here; only a negative number hides the line.
      if (gains().props >= 0)
        addText(*panel_, format(StringHelp::get("cseurocup.xml", "historyCount"), gains().props), 32, at(320, 295));
      return;
    case 21:
      addStars();
      return addReview();
    case 22:
      if (!gains().drops.empty()) panel_->add(make<Sprite>("legend_story_zi8.png"), at(143, 400));
      return addStars();
    case 23:
      // The sign only chooses the sentence. The number is passed on as it is, minus included.
      addLine(format(StringHelp::get("ladder.xml", gains().points < 0 ? "get_score2" : "get_score1"), gains().points),
              330);
      return addLine(format(StringHelp::get("ladder.xml", "get_Prop"), gains().props), 430);
    default:
      addStars();
      return addExperience();
  }
}

// Three empty stars are laid out, and the earned ones grow over them in turn, starting after 0.6,
// 1.1 and 1.6 seconds. The row sits at -23, which is above the panel's top edge.
void NewMatchResultScene::addStars() {
  auto* row = panel_->add(make<Sprite>("starbkg.png"), at(panel_->width() / 2, -23));
  for (int i = 0; i < 3; ++i) {
    const Vec place{165.5f + 80 * static_cast<float>(i), 65.5f};
    row->add(make<Sprite>("star002_1t.png"), place);
    if (i >= gains().stars) continue;
    auto* star = row->add(make<Sprite>("star002_2t.png"), place, 2);
    star->setScale(0.01f);
    star->run(act::sequence(
        {act::delay(0.6f + 0.5f * static_cast<float>(i)), act::scaleTo(0.4f, 1.2f), act::scaleTo(0.6f, 1)}));
  }
}

// The number counts up from 0 to the value within a second. It is anchored on its left, so it
// grows to the right and away from the caption.
AtlasLabel* NewMatchResultScene::addCount(const char* caption, float x, int value, float below) {
  panel_->add(make<Sprite>(caption), at(x, below));
  auto* count = panel_->add(make<AtlasLabel>("0", "num003.png", 35.0f, 62.0f), at(x + 66, below));
  count->setAnchor(0, 0.5f);
  count->setScale(0.5f);
  count->run(make<CountEffect>(1.0f, 0, value));
  return count;
}

void NewMatchResultScene::addExperience() {
  const struct {
    const char* caption;
    float x;
    int value, bit;
  } counts[] = {{"hdjy001.png", 125, gains().experience, 1}, {"hdjb001.png", 385, gains().coin, 2}};
  for (const auto& count : counts) {
    addCount(count.caption, count.x, count.value);
    // The label still reads "0" here, so its final width is worked out from the digits: 35 wide at
    // half scale is 17.5 each. A value of 250 takes 52.5, which puts the experience marks at 125 +
    // 71 + 52.5 = 248.5.
    const float width = 17.5f * static_cast<float>(std::to_string(count.value).size());
    addMarks(*panel_, at(count.x + 71 + width, 268), count.bit, "jiantou.png", "fanbei.png");
  }
  addText(*panel_, StringHelp::get("matchresult.xml", "guizu2"), 20, at(320, 352), {0.5f, 0.5f}, colors::orange);
  if (gains().newLevel <= 0) return;
  addText(*panel_, format("Lv%d", gains().newLevel), 22, at(92, 318), {0.5f, 0.5f}, colors::yellow);
  addLevelBar(*panel_, "progress003.png", "progress003_bg.png", at(354, 318));
}

// The tip and the board depend on separate flags, so either can appear without the other.
void NewMatchResultScene::addReview() {
  const ReviewAwardVo& review = gains().review;
  if (review.getIsFirst() == 1) CommonTip::show(StringHelp::get("stars.xml", "lr_open_sweep_tip"));
  if (review.getFall() != 1) return;
  const Ref<Widget> board = loadLayout("ResultPop.json");
  // The order has to match the text fields 1001 to 1005 of the layout. The multiple is kept in
  // hundredths: 150 is shown as 1.5.
  const std::string texts[] = {format("%d", review.getSuccessNum()), format("%.1f", review.getMultiple() / 100.0),
                               format("x%d", review.getOneAward()), format("x%d", review.getAllNum()),
                               format("x%d", review.getZnbAward())};
  for (int i = 0; i < 5; ++i)
    if (auto* line = board->child<TextView>(1001 + i)) line->setText(texts[i]);
  board->setAnchor(0.5f, 0.5f);
  panel_->add(board, at(320, panel_->height() / 2 - 30));
}

void NewMatchResultScene::addLine(const std::string& text, float below) {
  auto* strip = panel_->add(make<Sprite>("df_img12.png"), at(320, below));
  addText(*strip, text, 28, strip->size().middle());
}

void NewMatchResultScene::addDrops() {
  std::vector<Ref<GoodsExVo>> goods = gains().drops;
  if (type() == 20) {  // one kind of goods, by its number
    auto item = make<GoodsExVo>();
    item->setGoodsId(1001);
    item->setGoodsType(3);
    item->setGoodsNum(gains().props);
    goods = {item};
  }
  if (isForWinner() && !hasWon()) return;
  const std::vector<Ref<Node>> icons = dropIcons(goods);
  // Up to four icons stand in a centred row, 112 apart: three are at 208, 320 and 432. More go
  // into rows of five that run downwards and ignore y: the seventh is in column 1, row 1, at 230,
  // 210. These heights count from the bottom, unlike those of at().
  const bool few = icons.size() <= 4;
  const float y = hasWon() ? 265 : 345,
              left = 320 - 56 * (static_cast<float>(icons.size()) - 1);  // a loss has its advice below
  float place = 0;
  for (const Ref<Node>& icon : icons) {
    if (icon->width() > 0) icon->setScale(80 / icon->width());
    const int column = static_cast<int>(place) % 5, row = static_cast<int>(place) / 5;
    drops_->add(icon, few ? Vec{left + 112 * place, y}
                          : Vec{140 + 90 * static_cast<float>(column), 300 - 90 * static_cast<float>(row)});
    ++place;
  }
}

void NewMatchResultScene::showCards() {
  drops_->setVisible(false);
  addCards(*panel_, {0, 253}, {this, &NewMatchResultScene::onCardsShown});
}

void NewMatchResultScene::onCardsShown() {
  addButtons();
  finish();
}

// The picture's name serves three times: with two endings for the button's images, and after
// "result " as the name of the node.
void NewMatchResultScene::addButton(const char* picture, float x, void (NewMatchResultScene::*handler)()) {
  const std::string name = picture;
  panel_->add(GmControl::createButton(name + "_1t.png", name + "_2t.png", "", {this, handler}, kPriority - 1), x, 80)
      ->setName("result " + name);
}

void NewMatchResultScene::addButtons() {
  if (!hasWon()) addAdvice(*panel_, {320, 220});
  addButton("bsck000", 120, &NewMatchResultScene::chakanCallback);
  addButton("bstj000", 320, &NewMatchResultScene::tongjiCallback);
  addButton("jieshu000", 520, &NewMatchResultScene::fanhuiCallback);
}

// The listener gets the button's number before the scene goes, and nothing touches this object
// after remove().
void NewMatchResultScene::answer(int button) {
  notifications::post("bisaitongji", button);
  remove();
}
