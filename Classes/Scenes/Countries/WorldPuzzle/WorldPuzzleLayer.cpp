/*
 * Shows the picture as a board of cells together with a list of the club's pieces. requestInfo()
 * leads to enterCb(), which takes over the dictionaries of the response and redraws everything. A
 * tap on a piece asks to colour its cell, and sendIsColoredCb() then changes the two records and
 * their widgets without loading the rest again. The last cell starts the flash and makes the gift
 * ready; collecting that gift greys the board and requests the records afresh.
 */
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Countries/WorldPuzzle/WorldPuzzleExchangeLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kPuzzleRule = 94, kPicture = 100;

const Door puzzleDoor{"WorldPuzzleLayer", [](int id) { return make<WorldPuzzleLayer>(id); }};

// The puzzle as a screen of its own. It needs a back bar and a background, which the activity centre has already.
class WorldPuzzleScreen : public SubLayer {
 public:
  bool init() override {
    add(make<Sprite>("fyg_bg.jpg"), Vec{width() / 2, 0}, -2)->setAnchor(0.5f, 0);
    add(make<Sprite>("wp_img_title_puzzle.png"), width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - 61);
    addBackBar(*this);
    add(make<WorldPuzzleLayer>());
    return true;
  }
};
const Door puzzleScreen{"WorldPuzzleScreen", [](int) { return make<WorldPuzzleScreen>(); }};

act::Any shaking() {
  constexpr float kAngle = 4, kStep = 0.2f;
  return act::forEver(act::sequence({act::rotateTo(kStep, kAngle), act::rotateTo(kStep, -kAngle),
                                     act::rotateTo(kStep, kAngle), act::rotateTo(kStep, 0), act::delay(2 * kStep)}));
}

// Used for a new row and again when a piece has been spent, so that the grey picture and the count
// follow the same record.
void showPiece(Widget& cell, const WorldPuzzleItemVo& piece) {
  auto* picture = cell.get<ImageView>("puzzleImg");
  picture->load(formatted("wp_img_%d.png", piece.getId()));
  picture->setGrey(piece.getNum() < 1);
  cell.get<TextView>("imgId")->setText(piece.getId());
  cell.get<TextView>("num")->setText(piece.getNum());
}

}  // namespace

bool WorldPuzzleLayer::init() {
  constexpr float kHidden = 70, kOverStrip = 2;
  addStandingGround("fyg_bg.jpg");
  auto* glow = add(make<Sprite>("fyg_bg_ani.png"), Vec{width() / 2, top() + kOverStrip}, -1);
  // Leaves out a strip of 70 and shows the rest, with its upper edge 2 above top().
  glow->setPart({0, kHidden, 640, glow->height() - kHidden});
  glow->setAnchor(0.5f, 1);

  auto* scroll = add(make<ScrollView>(), 0, bottom());
  root_ = scroll->add(loadLayout("WorldPuzzle.json"), width() / 2, 0);
  root_->setAnchor(0.5f, 0);
  scroll->setBounces(false);
  // The view is never taller than its content. With a layout of 800, a space of 900 gives a view
  // of 800 with nothing to scroll, and a space of 700 leaves 100 to scroll.
  scroll->setSize({width(), std::min(top() - bottom(), root_->height())});
  scroll->setInnerSize({width(), root_->height()});
  scroll->scrollToTop();

  for (const auto& [widget, picture] : {std::pair{"daojishi_bg", "cr_time_bg.png"},
                                        {"belowBg", "commonpop.png"},
                                        {"zhuliBg", "cr_bg2.png"},
                                        {"listviewBg", "commonpop.png"}})
    root_->get<ImageView>(widget)->load(picture);
  addBoard();
  // The layout's own label only marks the place where the timer goes.
  Widget* place = root_->get("shijian");
  place->setVisible(false);
  root_->get("daojishi")->setVisible(false);
  timer_ = root_->addNode(make<BashenTimer>(), place->position().x, place->position().y + 3);
  timer_->setName("countdown");
  timer_->setColor(colors::yellow);
  timer_->setLabAnchorPoint({0, 0.5f});
  root_->get("dailybtn")->onTap(this, &WorldPuzzleLayer::dailyBtnClick);
  // Stays hidden until enterCb() knows whether a daily gift is due.
  root_->get("dailybtn")->setVisible(false);
  root_->get("zhuliGift")->onTap(this, &WorldPuzzleLayer::zhuliGiftClick);
  addBarButton("jiaohuan", {this, &WorldPuzzleLayer::onJiaohuan});
  addRuleButton({this, &WorldPuzzleLayer::onGuize});
  return true;
}

// Adds the cells row by row, from the upper left. All are grey at first.
void WorldPuzzleLayer::addBoard() {
  panel_ = root_->get("puzzlePanel");
  // In eighths of the panel, the odd multiples are the centres of four columns and four rows. Cell
  // 7 has i = 6, so x is 2 * 2 + 1 = 5 eighths and y is 7 - 2 * 1 = 5 eighths: third column,
  // second row from the top.
  const float column = panel_->width() / 8, row = panel_->height() / 8;
  for (int i = 0; i < kCells; ++i) {
    auto* cell = panel_->add(make<ImageView>(formatted("wp_img_%d.png", i + 1)),
                             column * static_cast<float>(2 * (i % 4) + 1), row * static_cast<float>(7 - 2 * (i / 4)));
    cell->setName(formatted("img_%d", i + 1));
    cell->setGrey(true);
  }
}

// Relies on the names that addBoard() gives, so the numbers run from 1 to kCells. Callers check
// for null, because the positions in the records come from a response.
ImageView* WorldPuzzleLayer::cellPicture(int number) const {
  return panel_->find<ImageView>(formatted("img_%d", number));
}

void WorldPuzzleLayer::requestInfo() { request_.ask(this, &WorldPuzzleLayer::enterCb, &WorldPuzzleModel::getMainInfo); }

void WorldPuzzleLayer::enterCb(WorldPuzzleModel& model) {
  infoDic_ = model.infoDic;
  itemDic_ = model.itemDic;
  zhuliPackageDic_ = model.zhuliPackageDic;
  timer_->start(model.getCountDown());
  refreshPuzzleView();
  // The daily gift is due at status 1 only, the other one at any status but 0. Without a daily
  // gift its button disappears, while zhuliGift stays, since a tap on it can also show what the
  // gift contains.
  const bool hasDaily = model.getDayPackageStatus() == 1;
  root_->get("dailybtn")->setVisible(hasDaily);
  setGift("dailybtn", hasDaily);
  hasZhuliGift_ = model.getZhuliPackageStatus() != 0;
  setGift("zhuliGift", hasZhuliGift_);
  refreshView();
}

void WorldPuzzleLayer::refreshPuzzleView() {
  for (auto [place, cell] : infoDic_)
    if (auto* picture = cellPicture(cell.getposition())) picture->setGrey(cell.getisColor() == 0);
  showColorBg();
}

void WorldPuzzleLayer::refreshView() {
  auto* list = root_->get<ListView>("listview");
  list->removeAll();
  for (auto [place, piece] : itemDic_) {
    Widget* cell = list->append(loadLayout("WorldPuzzleItem.json"));
    cell->setName(formatted("piece %d", piece.getId()));
    // The row carries its record: the tap reads the piece from it, and sendIsColoredCb() finds the
    // row by comparing the pointers.
    cell->setUserObject(Ref(&piece));
    cell->onTap(this, &WorldPuzzleLayer::listViewItemTouchCallback);
    showPiece(*cell, piece);
  }
}

int WorldPuzzleLayer::countColored() const {
  int count = 0;
  for (auto [place, cell] : infoDic_) count += cell.getisColor() != 0;
  return count;
}

// Works in both directions: with fewer than kCells coloured cells it takes the finished picture
// away, so callers need no check of their own. The tag prevents a second picture if it is called
// again.
void WorldPuzzleLayer::showColorBg() {
  if (countColored() < kCells) return hideColorBg();
  if (!root_->child(kPicture))
    root_->add(make<ImageView>("wp_img_puzzlebg_cai.png"), root_->get("puzzleBg")->position(), 0, kPicture)
        ->setName("finished picture");
}

void WorldPuzzleLayer::hideColorBg() { root_->removeByTag(kPicture); }

void WorldPuzzleLayer::setGift(const char* button, bool shakes) {
  Widget* gift = root_->get(button);
  // A shake that is stopped midway leaves the button tilted, hence the reset of the rotation.
  // Without the stop, repeated calls would pile up shakes.
  gift->stopActions();
  gift->setRotation(0);
  if (shakes) gift->run(shaking());
}

// ---- putting a piece into its cell

void WorldPuzzleLayer::listViewItemTouchCallback(Widget* tapped) {
  const Ref piece(as<WorldPuzzleItemVo>(tapped->userObject()));
  if (piece->getNum() < 1) return;
  for (auto [place, cell] : infoDic_) {
    // A piece belongs in the cell whose position equals its id. If that cell is coloured already,
    // the loop runs out and the tap does nothing.
    if (cell.getisColor() != 0 || cell.getposition() != piece->getId()) continue;
    if (!coloring_.ask(this, &WorldPuzzleLayer::sendIsColoredCb, &WorldPuzzleModel::sendIsColored, cell.getposition()))
      return;
    // Set only after ask() has accepted the request. A tap that it turns down must not replace the
    // pair, because sendIsColoredCb() knows from these members alone what to change.
    piece_ = piece;
    cell_ = Ref(&cell);
    return;
  }
}

void WorldPuzzleLayer::sendIsColoredCb(WorldPuzzleModel&) {
  piece_->setNum(piece_->getNum() - 1);
  cell_->setisColor(1);
  const auto* list = root_->get<ListView>("listview");
  for (int i = 0; i < list->count(); ++i)
    if (list->row(i)->userObject() == piece_.get()) showPiece(*list->row(i), *piece_);
  if (auto* picture = cellPicture(cell_->getposition())) picture->setGrey(false);
  // With 15 coloured cells the work ends here; the sixteenth goes on to the flash and the gift.
  if (countColored() < kCells) return;
  flash();
  // Set here because no new information is requested at this point, and zhuliGiftClick() decides
  // by this flag.
  hasZhuliGift_ = true;
  setGift("zhuliGift", true);
}

// Covers the picture with white for half a second, puts the finished picture in place while the
// white is at its fullest, and fades out again. The light lies at level 1, above the finished
// picture at level 0, and removes itself at the end.
void WorldPuzzleLayer::flash() {
  const Widget* ground = root_->get("puzzleBg");
  const auto light = make<ColorLayer>(colors::white, ground->width(), ground->height());
  light->setPlacedByAnchor(true);
  light->setAnchor(0.5f, 0.5f);
  light->setOpacity(0);
  root_->addNode(light, ground->position().x, ground->position().y, 1);
  light->run(act::sequence(
      {act::fadeIn(0.5f), act::call(this, &WorldPuzzleLayer::showColorBg), act::fadeOut(0.5f), act::removeSelf()}));
}

// ---- gifts

void WorldPuzzleLayer::dailyBtnClick() {
  gift_.ask(this, &WorldPuzzleLayer::dailyGiftCb, &WorldPuzzleModel::getDailyGiftInfo);
}

void WorldPuzzleLayer::dailyGiftCb(WorldPuzzleModel& model) {
  gain(model.awardDic);
  setGift("dailybtn", false);
  // Hidden at once, without waiting for the answer to requestInfo().
  root_->get("dailybtn")->setVisible(false);
  requestInfo();
}

void WorldPuzzleLayer::zhuliGiftClick() {
  // The same button collects a gift that is ready and otherwise only shows its contents.
  if (hasZhuliGift_)
    gift_.ask(this, &WorldPuzzleLayer::zhuliGiftCb, &WorldPuzzleModel::getZhuliGiftInfo);
  else
    PropertyPop::showProperty(texts::popup("libao"), zhuliPackageDic_);
}

void WorldPuzzleLayer::zhuliGiftCb(WorldPuzzleModel& model) {
  gain(model.awardDic);
  // The records have to be cleared before refreshPuzzleView(), which takes the grey state from
  // them. The board is thus empty before the new records arrive.
  for (auto [place, cell] : infoDic_) cell.setisColor(0);
  refreshPuzzleView();
  hideColorBg();
  hasZhuliGift_ = false;
  setGift("zhuliGift", false);
  requestInfo();
}

void WorldPuzzleLayer::onJiaohuan() {
  LayerController::getInstance()->pushSubLayer(make<WorldPuzzleExchangeLayer>(itemDic_, infoDic_));
}

void WorldPuzzleLayer::onGuize() { CommonRulePop::show(kPuzzleRule); }
