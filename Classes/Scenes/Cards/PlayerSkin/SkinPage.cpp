/*
 * Lays out a page around one selected skin and redraws its card, name, bonuses and description.
 * init builds the empty widgets; the derived page then calls setSkins, which fills skins_ and
 * curIndex_, and draws through showSkin. A selection in the row changes curIndex_ and calls
 * updateSkinInfo, where the derived page gathers what showSkin needs. setSkins has to come first,
 * as the drawing steps read the current skin.
 */
#include "Scenes/Cards/PlayerSkin/SkinPage.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinItemPanel.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "engine/ui/layout.h"

bool SkinPage::init() {
  constexpr float kDescriptionTop = 759, kLeastDescription = 56, kTitle = 68;
  setUp("cardskin_bkg.png", "qiuyhz", {.strip = true});
  Widget* sheet = addSheet(*this, kTitle + kDescriptionTop + kLeastDescription, kTitle, 90);
  content_ = sheet->add(loadLayout("skinPage.json"), 0, top());
  card_ = content_->add(make<CardItem>(), 135, -172);
  card_->refuseTouches();
  panel_ = content_->add(make<PlayerSkinItemPanel>(), 320, -492);
  panel_->onSelect = {this, &SkinPage::skinItemSelectChangeCb};

  // The description takes what is left below the fixed part: if top() - bottom() is 960, that is
  // 960 - 759 - 10 = 191. It never gets less than 56, and the sheet's 68 + 759 + 56 = 883 counts
  // on that least height.
  const float room = std::max(kLeastDescription, top() - kDescriptionTop - bottom() - 10);
  description_ = content_->add(make<ScrollView>(), 10, -kDescriptionTop - room);
  description_->setSize(620, room);
  description_->setName("description");
  return true;
}

void SkinPage::setSkins(const PlayerInstanceVo& player) {
  skins_ = skins::of(player);
  // If the worn skin is not in the list, the first one is selected.
  const auto worn = std::ranges::find(skins_, player.getSkinId(), [](const auto& one) { return one->getId(); });
  curIndex_ = worn == skins_.end() ? 0 : static_cast<size_t>(worn - skins_.begin());
  updateAttribute(player.getSkinAttr());
}

void SkinPage::updateAttribute(std::string_view skinAttr) {
  const SkinAttr chosen = SkinAttr::parse(skinAttr);
  showAttribute("zhuAttribute", chosen.main);
  showAttribute("fuAttribute", chosen.second);
}

// The text is left as it was if the chosen skin is not in skins_, so setSkins must fill the list
// before it calls updateAttribute. An empty choice has skin id 0; it shows "noAttribute" if the
// list holds an entry with that id.
void SkinPage::showAttribute(const char* captionKey, const SkinSlot& chosen) {
  const auto source = std::ranges::find(skins_, chosen.skinId, [](const auto& one) { return one->getId(); });
  if (source == skins_.end()) return;
  const SkinBonus bonus = SkinBonus::of(**source, chosen.slot);
  const std::string value = chosen.skinId && chosen.slot ? attributeName(bonus) + formatted("+%d%% ", bonus.percent)
                                                         : texts::popup("noAttribute");
  content_->get<TextView>(captionKey)->setText(texts::popup(captionKey) + value);
}

void SkinPage::skinItemSelectChangeCb(size_t index) {
  // Skips a needless redraw for the same card and guards skins_ against an index past its end.
  if (index == curIndex_ || index >= skins_.size()) return;
  curIndex_ = index;
  updateSkinInfo();
}

void SkinPage::showSkin(const PlayerInstanceVo& card, const std::string& name, const Possession& possession) {
  card_->setConfigData(make<ConfigCardItem>(card));
  panel_->setSelectIndex(curIndex_);
  showName(name, possession);
  updateAddInfoNew();
  showDescription();
}

// With 12 of 30 fragments the line ends in "(12/30)" with the number in red, and from 30 on in
// green. An owned skin shows its state in the brackets instead. The old line is removed by its
// tag, or the lines would pile up.
void SkinPage::showName(const std::string& name, const Possession& possession) {
  constexpr Color kGreen{0, 255, 0}, kRed{255, 0, 0};
  constexpr int kLine = 1;
  const auto [owned, worn, fragments] = possession;
  const int needed = skin().getNeedNum();
  const std::string state = owned ? texts::popup(worn ? "xuanzhong" : "hecheng") : std::to_string(fragments);
  const TipColors colors{.number = owned || fragments >= needed ? kGreen : kRed};
  Widget* place = content_->get("skinName");
  place->removeByTag(kLine);
  place->add(make<TipNumLabel>(name + "(", state, owned ? ")" : formatted("/%d)", needed), colors, 20.0f), Vec{}, 0,
             kLine);
}

void SkinPage::updateAddInfoNew() {
  constexpr int kLine = 1;
  Widget* place = content_->get("bonuses");
  place->removeByTag(kLine);
  Node* line = place->add(make<Node>(), Vec{}, 0, kLine);
  const SkinBonus first = SkinBonus::of(skin(), 1), second = SkinBonus::of(skin(), 2);
  // If either bonus has no type, a single centred text replaces both.
  if (!first.type || !second.type) return line->add(make<Label>(texts::popup("noAttribute")))->setAnchor(0.5f, 0.5f);
  constexpr float kSpace = 6;  // width of the space behind the percent sign, which labels don't measure
  // addSkinBonus returns where the bonus ends, which places the next one and then centres the
  // line. If the first ends at 100, the second starts at 106; if that ends at 220, the line moves
  // to -110. Cutting off the fraction keeps it on a whole coordinate.
  const float middle = addSkinBonus(*line, first, {});
  line->setX(std::trunc(-addSkinBonus(*line, second, {middle + kSpace, 0}) / 2));
}

void SkinPage::showDescription() {
  description_->removeAll();
  const auto text = make<TextView>(skin().getDesc(), 22.0f);
  text->setArea({600, 0});
  text->setAnchor(0, 1);
  // The inner size has to be set before the text is placed, since the text hangs by its top edge
  // from the inner height. Reading that height back keeps the text at the top even if the view
  // makes its inner area taller than the text.
  description_->setInnerSize({620, text->height()});
  description_->add(text, 10, description_->innerSize().height);
  description_->scrollToTop();
}
