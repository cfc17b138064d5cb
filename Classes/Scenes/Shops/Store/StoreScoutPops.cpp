/*
 * Builds two small dialogs for the store's scout: a receipt that shows bought goods, and an
 * invitation to his shop. Neither changes any data itself. Their main buttons post a notification
 * and then close the dialog, so the work is left to whatever screen observes that name.
 */
#include "Scenes/Shops/Store/StoreScoutPops.h"

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"

bool StoreScoutPropPop::init() {
  if (!setUp({.board = "emailpop002.png"})) return false;
  const Vec middle = board()->size().middle();
  addText(texts::store("buysuccess"), 24, middle.x, board()->height() - 55);
  // If no icon can be added, the receipt still opens with its text and button.
  if (auto* icon = board()->add(goodsIcon(*goods_, {.counts = true}), middle + Vec{0, 20})) icon->setScale(0.8f);
  addOk({this, &StoreScoutPropPop::okBtnCallback}, {middle.x, 85});
  return true;
}

void StoreScoutPropPop::okBtnCallback() {
  notifications::post("StoreScoutRefresh");
  close();
}

StoreScoutPop* StoreScoutPop::show(Node* screen) {
  return screen ? over(screen, make<StoreScoutPop>(), 1000) : Pop::show<StoreScoutPop>();
}

bool StoreScoutPop::init() {
  if (!setUp({.board = "scout_pop_bkg1.png"})) return false;
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("scout_pop_img1.png"), middle + Vec{-10, 11});
  addButton("qianwang001_1t.png", "qianwang001_2t.png", middle.x - 85, middle.y - 117,
            {this, &StoreScoutPop::goBtnCallback})
      ->setName("go");
  addButton("gaunglin000_1t.png", "gaunglin000_2t.png", middle.x + 85, middle.y - 117, {this, &Pop::close})
      ->setName("close");
  return true;
}

void StoreScoutPop::goBtnCallback() {
  // Keeps this pop alive until the method ends, since an observer may switch screens and release
  // it before close() runs.
  const Ref<Pop> held(this);
  notifications::post("jumpToStoreScout");
  close();
}
