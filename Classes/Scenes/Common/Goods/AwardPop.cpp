/*
 * Lays out the goods, the text and one button, whose action depends on the status. A derived class
 * sends its request in take() and passes the response to taken(), which hands out the goods and
 * closes the pop.
 */
#include "Scenes/Common/Goods/AwardPop.h"

#include "Base/Texts.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool AwardPop::init() {
  if (!setUp({.board = "emailpop002.png"})) return false;
  const Size size = board()->size();
  showGoods(*board(), goods_,
            {.first = {130, size.height - 160},
             .width = 69,
             .step = 83,
             .across = 3,
             .down = 81,
             .tappable = describesGoods_,
             .origin = describesGoods_ ? "2" : "0-0"});
  addText(text_, 24, size.width / 2, size.height - 55, 340, Align::Left)->setAnchor(0.5f, 1);
  // Closed and Taken both get the button that merely closes.
  if (status_ == Ready)
    addButton("lingqu003_1t.png", "lingqu003_2t.png", size.width / 2, 55, {this, &AwardPop::take})->setName("take");
  else
    addButton("quding001_1t.png", "quding001_2t.png", size.width / 2, 55, {this, &Pop::close})->setName("ok");
  return true;
}

void AwardPop::taken(const BaseModel& model, const GoodsList& goods, const char* notification,
                     const Ref<Object>& object) {
  // After a failure nothing is gained or posted. After a success the goods are added first, so
  // that listeners find the club's data up to date.
  if (!CommonTip::showFailure(model)) {
    gainGoods(goods);
    CommonTip::show(texts::activity("lingqu"));
    notifications::post(notification, object);
  }
  close();
}
