/*
 * Shows either a short text that closes by itself, or an item with its description and a list of
 * the places it comes from. For an item, setContent() builds one cell for each source, and the
 * cell's button carries the tag that jumpBtnCallback() needs to lead the player there.
 */
#include "Scenes/Common/Goods/CardPackageInfo.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/scroll.h"

CardPackageInfo* CardPackageInfo::show(const std::string& title, const std::string& text, float seconds) {
  auto* pop = Pop::show<CardPackageInfo>("cpinfo.png");
  if (!pop) return nullptr;
  pop->setContent(title, text);
  pop->closeAfter(seconds);
  return pop;
}

CardPackageInfo* CardPackageInfo::show(const PropertyVo& item) {
  auto* pop = Pop::show<CardPackageInfo>("prop_info_board2.png");
  if (pop) pop->setContent(item);
  return pop;
}

// Looks the item up by its number. The count, id and type are set after the lookup, so they
// replace whatever it has filled in.
CardPackageInfo* CardPackageInfo::show(int item) {
  PropertyVo shown;
  Property::getInstance()->getPropertyByType(item, shown);
  shown.setPropNum(0);
  shown.setPropId(item);
  shown.setPropType(goods::kItem);
  return show(shown);
}

void CardPackageInfo::setContent(const std::string& title, const std::string& text) {
  const Vec middle = board()->size().middle();
  const float width = board()->width() - 40;
  // A title without a text stands in the middle; otherwise it moves up by 40 to make room.
  addText(title, 20, middle.x, middle.y + (text.empty() ? 0.0f : 40.0f), width);
  if (text.empty()) return;
  // A text that fits on one line is centred, a longer one is aligned left.
  const bool fits = measureText(text, 20).width < width;
  addText(text, 20, middle.x, middle.y - (title.empty() ? 0.0f : 10.0f), width, fits ? Align::Center : Align::Left);
}

void CardPackageInfo::setContent(const PropertyVo& item) {
  // Kept for jumpBtnCallback(), which runs when the item is no longer at hand.
  parentTag_ = item.getParentTag();
  childTag_ = item.getChildTag();
  const Size size = board()->size();
  addText(item.getName(), 25, size.width / 2, size.height - 40, size.width - 70);
  if (!item.getDesc().empty())
    addText(item.getDesc(), 20, size.width / 2, size.height - 110, size.width - 70, Align::Left);

  auto* sources = board()->add(make<Sprite>("prop_info_board3.png"));
  sources->setPosition(size.width / 2, sources->height() / 2 + 30);
  sources->add(make<Label>(texts::card("chanchu"), 20.0f), sources->width() / 2, sources->height() - 20)
      ->setAnchor(0.5f, 0.5f);
  auto* list = addWidgets(*sources)->add(make<ListView>(), 0, 5);
  list->setSize(sources->width(), sources->height() - 40);
  list->setMargin(10);
  if (item.getOutPut().empty() || item.getJumpTag().empty()) return;
  const std::vector<std::string> names = Util::split(item.getOutPut(), "@"), tags = Util::split(item.getJumpTag(), "@");
  // Names and tags belong together by position. With "A@B@C" and "x@y", the third source still
  // gets a cell, but with an empty tag.
  for (size_t i = 0; i < names.size(); ++i) list->append(createCell(names[i], i < tags.size() ? tags[i] : ""));
}

Ref<Widget> CardPackageInfo::createCell(const std::string& source, const std::string& jumpTag) {
  auto cell = make<Panel>(505.0f, 69.0f);
  cell->setBackground("prop_info_board1.png");
  cell->add(make<TextView>(source, 20.0f), 100, 35)->setAnchor(0, 0.5f);
  auto* button =
      cell->add(make<Button>("prop_info_jumpto.png", "prop_info_jumpto.png", "prop_info_notopen.png"), 365, 35);
  button->setName(source);
  // The tag travels with the button, so one callback can serve all cells.
  button->setUserObject(make<Box<std::string>>(jumpTag));
  button->onTap(this, &CardPackageInfo::jumpBtnCallback);
  button->setEnabled(goodsSources::isOpen(jumpTag));
  return cell;
}

void CardPackageInfo::jumpBtnCallback(Widget* button) {
  const auto* tag = as<Box<std::string>>(button->userObject());
  // Jumps before closing, as the jump still reads the tags from this pop. Without a stored tag the
  // pop just closes.
  if (tag) goodsSources::jump(tag->value, {parentTag_, childTag_});
  close();
}
