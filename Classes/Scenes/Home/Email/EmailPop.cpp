/*
 * Shows a mail's text, with its goods if there are any, or a question, on a board chosen by the
 * tag. show() puts the pop-up on the running scene, and the caller then fills it with
 * setViewContent() or setGetContent(). If goods are shown, the board starts at scale 0 and grows
 * during an animation. Its confirming or closing button runs the caller's callback and then closes
 * the pop-up.
 */
#include "Scenes/Home/Email/EmailPop.h"

#include <algorithm>
#include <utility>

#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "engine/scene/actions.h"
#include "engine/ui/table.h"

namespace {

constexpr const char* kIndent = "  ";
constexpr int kGoodsAcross = 3;
constexpr float kGoodsSide = 69, kGoodsStep = 83, kGoodsRow = 81;

}  // namespace

Ref<EmailPop> EmailPop::show(Tag tag, const PopCallback& ok) {
  const auto pop = make<EmailPop>(tag, ok);
  over(stage::running(), pop);
  return pop;
}

bool EmailPop::init() {
  setUp({.board = ""});
  setBoard(make<NineSlice>(popTag_ == kOpened     ? "emailpop002.png"
                           : popTag_ == kLongText ? "ls_pop.png"
                                                  : "emailpop001.png"));
  board()->setAnchor(0.5f, 0.5f);
  const Tap ok{this, &EmailPop::okBtnCallback};
  if (popTag_ == kQuestion)
    addOkAndCancel(ok, {this, &Pop::close});
  else if (popTag_ == kLongText)
    addButton("close01_1t.png", "close01_2t.png", board()->width() / 2, 35, ok)->setName("close");
  else
    addOk(ok);
  return true;
}

void EmailPop::okBtnCallback() {
  ok_();
  close();
}

void EmailPop::setViewContent(const std::string& text) {
  if (popTag_ == kLongText) return addLongText(text);
  addLetter(text, board()->height())->setY(board()->height() - 85);
}

// Adds the text of a mail. A text that is too high is cut, so that the button stays in the window.
Label* EmailPop::addLetter(const std::string& text, float room) {
  Label* label = addText(kIndent + text, 20, board()->width() / 2, 0, 340, Align::Left);
  label->setAnchor(0.5f, 1);
  if (label->height() > room) label->setBox({label->width(), room});
  return label;
}

void EmailPop::addLongText(const std::string& text) {
  constexpr Size kView{462, 400};
  const auto label = make<Label>(kIndent + text, 20.0f, Size{kView.width, 0});
  auto* view = board()->add(make<OffsetScroll>(kView, label), 23, board()->height() - 480);
  view->setName("long text");
  view->setTouchPriority(buttonPriority());
  // Starts at the top of the text: one 1000 high in the view of 400 gets the offset -600, which
  // puts its upper edge at the view's.
  view->setOffset({0, kView.height - label->height()});
}

void EmailPop::setGetContent(const std::string& text, const GoodsList& goods) {
  constexpr float kAround = 146, kAbove = 40, kLeastText = 60;
  // The whole list is added to the club, before the icons are limited to those that fit.
  if (popTag_ == kClaimed || popTag_ == kClaimedShared) gainGoods(goods);

  // With a height of 960, (960 - 146 - 60) / 81 gives 9 full rows, so at most 27 goods are shown.
  const auto mostRows = static_cast<size_t>((height() - kAround - kLeastText) / kGoodsRow);
  GoodsList shown = goods;
  shown.resize(std::min(goods.size(), mostRows * kGoodsAcross));
  // Rounds the rows up: 4 goods need (4 + 2) / 3 = 2 rows, so 146 + 162 = 308 is kept free of
  // text.
  const float rest = kAround + kGoodsRow * static_cast<float>((shown.size() + kGoodsAcross - 1) / kGoodsAcross);
  Label* label = addLetter(text, height() - rest);
  board()->setSize(board()->width(), std::max(board()->height(), label->height() + rest));
  // Has to follow setSize(), since the text hangs from the top of the board, which may have grown.
  label->setY(board()->height() - kAbove);
  if (addGoods(shown, label->position().y - label->height())) reveal();
}

bool EmailPop::addGoods(const GoodsList& goods, float textBottom) {
  const int across = std::min(kGoodsAcross, static_cast<int>(goods.size()));
  const Vec first{(board()->width() - kGoodsStep * static_cast<float>(across - 1)) / 2, textBottom - 55};
  int placed = 0;
  // placed counts only goods that have an icon, so a missing one leaves no gap. Of 4 icons the
  // last has placed = 3: column 0, one row lower.
  for (const Ref<GoodsVo>& one : goods) {
    const Ref<TapItem> icon = goodsIcon(*one, {.counts = true});
    if (!icon) continue;
    scaleToWidth(*icon, kGoodsSide);
    board()->add(icon, first + Vec{kGoodsStep * static_cast<float>(placed % across),
                                   -kGoodsRow * static_cast<float>(placed / across)});
    ++placed;
  }
  return placed > 0;
}

void EmailPop::reveal() {
  isGrown_ = false;
  board()->setScale(0);
  auto* light = add(freshArmature("poplingqu"), size().middle());
  light->onFrame({this, &EmailPop::onFrame});
  light->onMovement({this, &EmailPop::onMovement});
  light->play("anim");
}

void EmailPop::onFrame(const FrameEvent& event) {
  if (event.name == "frameEvent") grow();
}

// Opens the board even if the animation lacks the frame event, or is missing.
void EmailPop::onMovement(const MovementEvent& event) {
  if (event.kind != MovementEvent::Start) grow();
}

void EmailPop::grow() {
  // The frame event and the animation's end can both call this; only the first call starts the
  // growth.
  if (!std::exchange(isGrown_, true)) board()->run(act::scaleTo(0.2f, 1));
}
