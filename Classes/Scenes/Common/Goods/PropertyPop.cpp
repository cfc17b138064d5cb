/*
 * Shows goods on a board that grows out of a light animation. With goods to show, show() and
 * setContent() call addGoods(), which places the icons and starts reveal(); the events of the
 * animation then lead to grow(), which scales up the board and the icons. For one package type,
 * showWithType() hides all this behind a hatching egg. The callback given to show() waits in done_
 * until close().
 */
#include "Scenes/Common/Goods/PropertyPop.h"

#include <algorithm>

#include "Control/TapItem.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kEgg = 9;
constexpr float kTop = 55, kButtons = 95, kSide = 69, kRow = 81;

// Up to three things are in a row in the middle; more of them begin at the top.
Vec placeOf(int index, int count, int across, Size board, float top) {
  // With three across, index 4 is in column 1 of row 1, so from four things on its place is {130 +
  // 83, top - 81}.
  const auto column = static_cast<float>(index % across), row = static_cast<float>(index / across);
  if (count == 1) return board.middle() + Vec{0, 15};
  if (count == 2) return board.middle() + Vec{-50 + 100 * column, 15};
  if (count == 3) return {130 + 83 * column, board.height / 2 + 15};
  return across == 3 ? Vec{130 + 83 * column, top - kRow * row} : Vec{65 + 74 * column, top - kRow * row};
}

}  // namespace

bool PropertyPop::init() {
  if (!setUp({.board = "emailpop002.png"})) return false;
  addOk({this, &Pop::close});
  return true;
}

PropertyPop* PropertyPop::show(const GoodsList& goods, const Call<>& done) {
  auto* pop = Pop::show<PropertyPop>();
  if (!pop) return nullptr;
  pop->done_ = done;
  const Size size = pop->board()->size();
  auto* title = pop->board()->add(make<Sprite>("pop_title.png"), size.width / 2, size.height - 40);
  title->setScale(0.5f);
  if (goods.empty()) {
    title->setPosition(size.middle());
    return pop;
  }
  title->setAnchor(0.5f, 1);
  // There is no caption here, so the height of a space stands in for one line of text.
  pop->addGoods(goods, false, measureText(" ", 24).height, false);
  return pop;
}

PropertyPop* PropertyPop::showWithType(const GoodsList& goods, int packageType) {
  auto* pop = show(goods);
  if (pop && packageType == kEgg) pop->hatch();
  return pop;
}

PropertyPop* PropertyPop::showProperty(const std::string& text, const GoodsList& goods, Node* screen, bool tapForInfo) {
  auto* pop = Pop::overScreen(screen, make<PropertyPop>());
  if (pop) pop->setContent(text, goods, tapForInfo);
  return pop;
}

void PropertyPop::setContent(const std::string& text, const GoodsList& goods, bool tapForInfo) {
  const Size size = board()->size();
  Label* caption = addText(text, 24, size.width / 2, size.height - kTop);
  if (goods.empty()) return caption->setPosition(size.middle());
  caption->setAnchor(0.5f, 1);
  addGoods(goods, tapForInfo, caption->height(), true);
}

// If there are too many rows for the room above the button, they are drawn closer together.
void PropertyPop::addGoods(const GoodsList& goods, bool tapForInfo, float captionHeight, bool captioned) {
  const auto count = static_cast<int>(goods.size());
  // Without a caption, seven or more goods go five to a row; under a caption there are three to a
  // row for any number.
  const int across = captioned || count <= 6 ? 3 : 5;
  const Size size = board()->size();
  const float top = size.height - captionHeight - 2 * kTop, rows = static_cast<float>((count + across - 1) / across);
  // Both heights start at the upper edge of the first row. Seven goods, three across, make three
  // rows and need 81 * 2 + 69 = 231; with a room of 200, share is about 0.87.
  const float room = top + kSide / 2 - kButtons, needed = kRow * (rows - 1) + kSide;
  const float share = count > 3 ? std::min(1.0f, room / needed) : 1;
  int index = 0;
  for (const Ref<GoodsVo>& one : goods) {
    const Ref<TapItem> icon =
        goodsIcon(*one, {.counts = true, .tells = tapForInfo, .priority = tapForInfo ? buttonPriority() : 0});
    if (!icon) continue;
    // Only goods with an icon take an index, so a missing picture leaves no hole between the
    // others.
    Vec place = placeOf(index++, count, across, size, top);
    if (captioned && count == 1) place.y = top + 5;
    // Shrinks the distance from the upper edge of the first row. That edge stays where it was,
    // since the icons shrink by the same share.
    if (share < 1) place.y = top + kSide / 2 - (top + kSide / 2 - place.y) * share;
    scaleToWidth(*icon, kSide * share);
    board()->add(icon, place);
    icons_.push_back(icon);
  }
  reveal();
}

void PropertyPop::reveal() {
  isGrown_ = false;
  board()->setScale(0);
  light_ = add(freshArmature("poplingqu"), size().middle());
  // The handlers are set before play(), so that they are in place for its first event.
  light_->onFrame({this, &PropertyPop::onFrame});
  light_->onMovement({this, &PropertyPop::onRevealed});
  light_->play("anim");
}

void PropertyPop::onFrame(const FrameEvent& event) {
  if (event.name == "frameEvent") grow();
}

// Also shows the content if the animation is missing, or has no "frameEvent".
void PropertyPop::onRevealed(const MovementEvent& event) {
  if (event.kind != MovementEvent::Start) grow();
}

void PropertyPop::grow() {
  // Both the frame event and the end of the animation lead here. A second run would read icon
  // scales that are 0 or half grown and take them as the final size.
  if (std::exchange(isGrown_, true)) return;
  board()->run(act::scaleTo(0.2f, 1));
  float wait = 0.1f;  // the goods appear one after the other
  for (const Ref<TapItem>& icon : icons_) {
    // The scale that addGoods() set is the one to grow back to. The icons start after 0.1, 0.15,
    // 0.2 seconds and so on, the first ones while the board is still growing.
    const float scale = icon->scaleX();
    icon->setScale(0);
    icon->run(act::sequence({act::delay(wait), act::backOut(act::scaleTo(0.25f, scale))}));
    wait += 0.05f;
  }
}

void PropertyPop::showContent(bool shown) {
  board()->setVisible(shown);
  if (light_) light_->setVisible(shown);
}

void PropertyPop::hatch() {
  // show() has already started the reveal, which is only hidden while the egg plays. Without goods
  // there is no light, hence the check in showContent().
  showContent(false);
  auto* egg = add(freshArmature("egg"), size().middle());
  egg->onMovement({this, &PropertyPop::onHatched});
  egg->play("egg");
}

void PropertyPop::onHatched(const MovementEvent& event) {
  if (event.kind != MovementEvent::Start) showContent(true);
}

// Empties done_ as it is handed over, so a second close() cannot pass the callback on again.
void PropertyPop::close() { closeThen(std::exchange(done_, {})); }

void gainAndShow(const GoodsList& goods, const Call<>& done) {
  gainGoods(goods);
  // If there is nothing to show or no pop could be made, "done" is called at once, so the caller
  // goes on in these cases too.
  if (goods.empty() || !PropertyPop::show(goods, done)) done();
}
