/*
 * Sells single and tenfold souvenir draws and shows what was drawn. A tap sets single_, and
 * requestRecruit() then picks a free draw, one ticket or ten draws. The reply updates the tickets
 * and pushes SouvenirShowLayer with the drawn souvenirs. Its "again" button closes it and calls
 * requestRecruit() once more, so single_ must keep its value between the two.
 */
#include "Scenes/Collections/Souvenir/SouvenirShopLayer.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/taps.h"

namespace {

constexpr int kSingleDrawTag = 1;

// Shared by the draw screen and the result screen, so both have the same background and back bar.
void addDrawGround(SubLayer& screen) {
  screen.add(make<Sprite>("s_bg.jpg"), screen.size().middle(), -1);
  addBackBar(screen);
}

Ref<ImageView> drawnCard(const SouvenirVo& drawn) {
  const auto card = make<ImageView>("s_show_bg.png");
  card->setName("drawn");
  auto* picture = card->add(make<ImageView>(largePicture(drawn)), 0, 18);
  // Souvenirs of more than one cell in either direction are shrunk to 80 percent.
  if (drawn.getWidth() > 1 || drawn.getHeight() > 1) picture->setScale(0.8f);
  card->add(make<TextView>(drawn.getName(), 20.0f), 0, -80);
  return card;
}

}  // namespace

bool SouvenirShopLayer::init() {
  addDrawGround(*this);
  Widget* layout = addLayout("SouvenirShop.json", size().middle());
  one_ = setUpOffer(*layout->get("btn1"));
  ten_ = setUpOffer(*layout->get("btn2"));
  return true;
}

SouvenirShopLayer::Offer SouvenirShopLayer::setUpOffer(Widget& button) {
  // Both offers share one handler, which tells them apart by the tag that the layout gives the
  // button.
  button.onTap(this, &SouvenirShopLayer::buyBtnEvent);
  return {button.get<TextView>("lab_cnt"),
          button.addNode(make<TipItem>(1), button.width() / 2 - 8, button.height() / 2 - 6)};
}

void SouvenirShopLayer::onEnter() {
  SubLayer::onEnter();
  // Shows the numbers passed in by the opening screen at once, before any reply arrives.
  updateBtn();
  if (loadedState_.isOld()) request_.ask(this, &SouvenirShopLayer::onMainInfoCb, &SouvenirModle::getMainInfo);
}

void SouvenirShopLayer::onMainInfoCb(SouvenirModle& model) {
  // Notes the load, so that coming back from a result asks again only when isOld() says so.
  loadedState_.note();
  propNum_ = model.getPropNum();
  freeStatus_ = model.getfreeStatus();
  updateBtn();
}

// Prices read as held/needed: with 3 tickets a single draw shows "3/1". A free draw replaces that
// text and lights the dot; the dot for ten draws depends on the tickets alone.
void SouvenirShopLayer::updateBtn() {
  const bool free = freeStatus_ == 1;
  one_.count->setText(free ? texts::souvenir("free") : formatted("%d/%d", propNum_, 1));
  one_.dot->setShown(free);
  ten_.count->setText(formatted("%d/%d", propNum_, souvenir::kTenDraws));
  ten_.dot->setShown(propNum_ >= souvenir::kTenDraws);
}

void SouvenirShopLayer::buyBtnEvent(Widget* button) {
  // The guard stands before single_ is changed, since a tap during a pending draw would otherwise
  // alter what the "again" button repeats.
  if (request_.waiting()) return;
  single_ = button->tag() == kSingleDrawTag;
  requestRecruit();
}

void SouvenirShopLayer::requestRecruit() {
  // Only a single draw can be free, and then no tickets are needed. With 0 tickets and no free
  // draw, 0 < 1 leads to the tip and nothing is sent.
  const bool free = single_ && freeStatus_ != 0;
  if (!free && propNum_ < (single_ ? 1 : souvenir::kTenDraws))
    return void(CommonTip::show(texts::souvenir("pro_not_enought")));
  const int type = free ? SouvenirModle::FreeDraw : single_ ? SouvenirModle::OneDraw : SouvenirModle::TenDraws;
  request_.ask(this, &SouvenirShopLayer::onRecruitCb, &SouvenirModle::getRecruit, type);
}

// Tickets and free status are taken over even if the player has left the screen; only the result
// display depends on being on stage.
void SouvenirShopLayer::onRecruitCb(SouvenirModle& model) {
  propNum_ = model.getPropNum();
  freeStatus_ = model.getfreeStatus();
  updateBtn();
  // Has to happen before the list is handed to the result screen, which reads names, sizes and
  // pictures from it.
  for (auto [place, drawn] : model.addList) souvenir::complete(drawn);
  if (isOnStage())
    LayerController::getInstance()->pushSubLayer(
        make<SouvenirShowLayer>(model.addList, Call<>(this, &SouvenirShopLayer::requestRecruit), ten_.count));
}

// ---- the result

bool SouvenirShowLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  addDrawGround(*this);
  add(make<Sprite>("pop_title.png"), 320, layout.getMidLayoutTop() - 30)->setScale(0.5f);
  ControlButton* again = add(GmControl::createTextButton("zaichou", {this, &SouvenirShowLayer::againBtCallback}),
                             Vec{320, layout.getOffsetBottom() + 32}, 3);
  // Ten draws change the number of tickets left, so this number counts as the price: the button ignores hasty taps for
  // a second after a change, and the player sees what was drawn.
  if (drawn_.count() > 1) taps::markPrice(*again, true, tickets_);
  showDrawn();
  return true;
}

void SouvenirShowLayer::showDrawn() {
  constexpr int kAcross = 3;
  // A single souvenir stands in the middle of the screen and needs no sheet to scroll.
  if (drawn_.count() == 1) return void(add(drawnCard(*drawn_.first()), size().middle()));
  Widget* sheet = addSheet(*this, 970);
  const float firstRow = LayoutHelp::getInstance()->getMidLayoutTop() - 200;
  for (int i = 0; auto [place, drawn] : drawn_) {
    // Three columns are centred at 1/6, 3/6 and 5/6 of the width. The fifth card has i = 4: column
    // 1 and row 1, so it stands in the middle, 220 below the first row.
    sheet->add(drawnCard(drawn), width() / 6 + static_cast<float>(i % kAcross) * width() / 3,
               firstRow - static_cast<float>(i / kAcross) * 220);
    // Advances the index for the next card and stops at kTenDraws, however long the list is.
    if (++i == souvenir::kTenDraws) break;
  }
}

// Closes this screen before drawing, since the draw screen shows a result only while it is on stage.
void SouvenirShowLayer::againBtCallback() {
  LayerController::getInstance()->popSubLayer();
  again_();
}
