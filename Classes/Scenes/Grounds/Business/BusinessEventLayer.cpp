/*
 * Lists the open adventures as icons and shows the chosen one in a panel, which is built anew
 * whenever the choice changes. The list is requested on entering; after an accepted request the
 * adventure is taken out locally instead. selected_ links the parts: it is the tag of an icon and
 * the key in adventures_, and 0 means that none is chosen. The adventure and the choice of a
 * request are stored separately, because selected_ can change before the response arrives.
 */
#include "Scenes/Grounds/Business/BusinessEventLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kWithStore = 10;
constexpr float kButtonX = 130, kButtonY = -283;

// Tells how a type of adventure is drawn and which buttons it gets. For example, {8, 1, true, 4}
// shows bp_img1.png with bp_img4.png on top, and the buttons to buy and to give up.
struct Kind {
  int type;
  int picture;
  bool isOffer = false;  // goods to buy or refuse; otherwise goods to take, once or doubled
  int overlay = 0;       // number of a second picture on top of the first; 0: none
} constexpr kKinds[] = {{1, 1, true}, {8, 1, true, 4}, {2, 2}, {4, 2}, {3, 3}, {9, 5}, {kWithStore, 6}};

// Returns null for a type that is not in the table; the panel then shows the description alone.
const Kind* kindOf(int type) {
  for (const Kind& kind : kKinds)
    if (kind.type == type) return &kind;
  return nullptr;
}

}  // namespace

bool BusinessEventLayer::init() {
  setUp("bp_qy_title.png", 35);
  add(make<Sprite>("bp_panel.png"), Vec{width() / 2, middleTop() - 135});
  icons_ = add(make<ListView>(), 5, middleTop() - 175);
  icons_->setDirection(ScrollDirection::Horizontal);
  icons_->setSize(630, 100);
  icons_->setMargin(15);
  icons_->setName("adventures");
  empty_ = add(make<Label>(texts::match("qiyueventlistempty"), 28.0f, colors::red), width() / 2, middleTop() - 270);
  empty_->setAnchor(0.5f, 0.5f);
  empty_->setVisible(false);
  store_ = add(GmControl::createImageUIButton("btn_text_znqsc.png"), 560, barButtonY());
  store_->setZ(2);
  store_->setName("store");
  store_->onTap(this, &BusinessEventLayer::storeBtnCallback);
  // Must follow the creation of store_, which createPanel() shows or hides. As nothing is chosen
  // yet, the panel stays empty and the button hidden.
  createPanel();
  // A mark that is still set would make the first onEnter() return without asking for the list.
  user().setEntryInfo(false);
  return true;
}

void BusinessEventLayer::onEnter() {
  BusinessPage::onEnter();
  if (user().getEntryInfo()) return user().setEntryInfo(false);  // back from the details of the goods
  request_.ask(this, &BusinessEventLayer::listCb, &Model::qiyuList);
}

// ---- the list

void BusinessEventLayer::listCb(Model& model) { updateData(model.qiyuDic); }

void BusinessEventLayer::updateData(const Dictionary<AdventureVo>& adventures) {
  icons_->removeAll();
  adventures_.clear();
  // Reset to 0 so that setSelectedByTag() does not return early when the same adventure is chosen
  // again; the new icons still need their state.
  const int before = std::exchange(selected_, 0);
  createPanel();
  for (auto [place, adventure] : adventures) {
    const int id = adventure.getAdventureId(), type = adventure.getAdventureType();
    // Type 8 shares the icon of type 1. Type 2, for example, gives bp_icon2_1t.png, and
    // bp_icon2_2t.png when chosen.
    const std::string picture = formatted("bp_icon%d_", type == 8 ? 1 : type);
    const std::string plain = picture + "1t.png", chosen = picture + "2t.png";
    const auto icon = make<CheckBox>();
    icon->load(plain, plain, chosen, chosen, chosen);
    icon->setTag(id);
    icon->setName(formatted("adventure %d", id));
    icon->onChange(this, &BusinessEventLayer::selectedStateEvent);
    icons_->append(icon);
    // Stored by id and not by place in the list, since the icons carry the id as their tag.
    adventures_.set(id, Ref<AdventureVo>(&adventure));
  }
  empty_->setVisible(adventures_.empty());
  // Keeps the earlier choice if that adventure is still open, and otherwise takes the first one.
  const AdventureVo* chosen = adventures_.at(before);
  if (!chosen) chosen = adventures_.first();
  if (chosen) setSelectedByTag(chosen->getAdventureId());
}

void BusinessEventLayer::selectedStateEvent(Widget* icon) { setSelectedByTag(icon->tag()); }

void BusinessEventLayer::setSelectedByTag(int id) {
  if (id == selected_) return;
  for (int i = 0; i < icons_->count(); ++i) {
    auto* icon = static_cast<CheckBox*>(icons_->row(i));
    icon->setSelected(icon->tag() == id);
    // The chosen icon ignores taps, because a tap on a checked box would uncheck it.
    icon->setTouchable(icon->tag() != id);
  }
  selected_ = id;
  createPanel();
}

void BusinessEventLayer::removeDataWithId(int id) {
  int place = 0;
  while (place < icons_->count() && icons_->row(place)->tag() != id) ++place;
  if (place == icons_->count()) return;
  // The neighbour is looked up before the row is removed, while the places still hold. Of three
  // icons, removing place 2 chooses place 1, and removing place 0 chooses place 1 as well. If the
  // icon was the last one, chosen becomes 0, which leaves an empty panel.
  const Widget* next = icons_->row(place > 0 ? place - 1 : 1);
  const int chosen = next ? next->tag() : 0;
  icons_->removeRow(place);
  adventures_.remove(id);
  setSelectedByTag(chosen);
  empty_->setVisible(adventures_.empty());
  if (adventures_.empty()) notifications::post("UpdateQiYuTip", 0);
}

// ---- the chosen adventure

void BusinessEventLayer::createPanel() {
  if (panel_) panel_->remove();
  // A new panel is made even if nothing is chosen, so that panel_ does not keep pointing to the
  // removed one.
  panel_ = add(make<Widget>(), width() / 2, height() / 2 - 60);
  updateStoreBtn();
  const AdventureVo* adventure = adventures_.at(selected_);
  if (!adventure) return;
  if (const Kind* kind = kindOf(adventure->getAdventureType())) {
    auto* picture = panel_->add(make<ImageView>(formatted("bp_img%d.png", kind->picture)), 0, 73);
    if (kind->overlay) picture->add(make<ImageView>(formatted("bp_img%d.png", kind->overlay)), -178, 164);
    kind->isOffer ? addGoods(*adventure) : addPrice(*adventure);
  }
  auto* text = panel_->add(make<TextView>(adventure->getAdventureDesc(), 20.0f), 0, -207);
  text->setArea({560, 0});
  text->setAlign(Align::Center);
}

void BusinessEventLayer::addGoods(const AdventureVo& adventure) {
  addButton("bp_btn1_%dt.png", -kButtonX, "buy", &BusinessEventLayer::buyBtnEvent);
  addButton("bp_btn4_%dt.png", kButtonX, "give up", &BusinessEventLayer::quitBtnEvent);
  const Ref<TapItem> goods = goodsCard(adventure.getPropId(), adventure.getPropType(), true);
  // Also keeps the division below from getting a width of 0.
  if (!goods || goods->width() <= 0) return;
  // Brings the card to a width of 200: one of 160 is scaled by 1.25, one of 400 by 0.5.
  goods->setScale(200 / goods->width());
  panel_->addNode(goods, 0, 127);
}

void BusinessEventLayer::addPrice(const AdventureVo& adventure) {
  addButton("bp_btn2_%dt.png", -kButtonX, "take", &BusinessEventLayer::awardBtnEvent);
  addButton("bp_btn3_%dt.png", kButtonX, "double", &BusinessEventLayer::awardDoubleBtnEvent);
  if (adventure.getAdventureType() == kWithStore) {
    // The right edge of the button, which has to exist by now and is found by its name. A button
    // 200 wide would end at -130 + 100 = -30, and the price would start at -27.
    const float end = -kButtonX + panel_->get("take")->width() / 2;
    panel_->addNode(make<LabelCoin>(std::to_string(adventure.getPropNum()), 20.0f, Currency::AnniversaryBadge), end + 3,
                    kButtonY);
  }
  auto* diamond = panel_->add(make<ImageView>("bp_diamond.png"), 254, kButtonY);
  diamond->add(make<TextView>(std::to_string(adventure.getDiamond()), 18.0f), -20, 0);
}

void BusinessEventLayer::addButton(const char* picture, float x, const char* name,
                                   void (BusinessEventLayer::*tapped)()) {
  // The pattern is filled in twice: "bp_btn1_%dt.png" gives bp_btn1_1t.png for the normal state
  // and bp_btn1_2t.png for the pressed one.
  auto* button = panel_->add(make<Button>(formatted(picture, 1), formatted(picture, 2)), x, kButtonY);
  button->setName(name);
  button->onTap(this, tapped);
}

void BusinessEventLayer::updateStoreBtn() {
  const AdventureVo* adventure = adventures_.at(selected_);
  const bool isOpen = adventure && adventure->getAdventureType() == kWithStore;
  store_->setVisible(isOpen);
  store_->setTouchable(isOpen);
}

void BusinessEventLayer::storeBtnCallback() { openScreen("FourYearStoreLayer"); }

// ---- buying, taking and refusing

void BusinessEventLayer::ask(Model::Choice choice, const char* question) {
  // Only the choice is bound to the question. The adventure is read from selected_ when
  // requestQiyuResolve() runs.
  CsCommonPop::show({}, texts::match(question), {this, &BusinessEventLayer::requestQiyuResolve, choice});
}

void BusinessEventLayer::requestQiyuResolve(int choice) {
  if (request_.waiting()) return;
  requestedAdventure_ = selected_;
  choice_ = choice;
  request_.send(this, &BusinessEventLayer::qiyuResolveCb, &Model::qiyuLingqu, choice, requestedAdventure_);
}

void BusinessEventLayer::qiyuResolveCb(Model& model) {
  // Any failure returns before the removal below, so the adventure stays in the list and can be
  // tried again.
  if (isExplainedRefusal(model.getCode())) return void(CommonPop::show(model.getMsg()));
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Matches));
  if (choice_ != Model::kGiveUp) gainAndShow(model.propDic);
  // Uses the id of the request, since another icon may have been chosen in the meantime.
  removeDataWithId(requestedAdventure_);
}
