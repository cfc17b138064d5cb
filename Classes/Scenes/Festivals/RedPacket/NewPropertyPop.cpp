/*
 * Builds the pop from its text, goods and type, which chooses the pair of buttons; both buttons
 * end in answer.
 */
#include "Scenes/Festivals/RedPacket/NewPropertyPop.h"

#include "Scenes/Common/Goods/GoodsRow.h"

bool NewPropertyPop::init() {
  if (!setUp({})) return false;
  const Size size = board()->size();
  const Label* message = addText(text_, 20, size.width / 2, size.height - 55);
  const size_t count = goods_.size();
  // One item sits in the middle. Two start 50 left of it and step 100, so they lie evenly around
  // it; more start at 130.
  const float x = count == 1 ? size.width / 2 : count == 2 ? size.width / 2 - 50 : 130;
  showGoods(*board(), goods_,
            {.first = {x, size.height - message->height() - 110},
             .width = 69,
             .step = count == 2 ? 100.0f : 84.0f,
             .across = 3,
             .down = 80,
             .tappable = false});
  const float left = size.width / 4, right = 3 * left, foot = 55;
  if (type_ == OkAndCancel) {
    addOk({this, &NewPropertyPop::leftCallback}, {left, foot});
    addCancel({this, &NewPropertyPop::rightCallback}, {right, foot});
  } else {
    addButton("chongzhi002_1t.png", "chongzhi002_2t.png", left, foot, {this, &NewPropertyPop::leftCallback})
        ->setName("recharge");
    addOk({this, &NewPropertyPop::rightCallback}, {right, foot});
  }
  return true;
}

// The parameter hides the method's name, so answer() runs the callback, while the pop is still
// open.
void NewPropertyPop::answer(const PopCallback& answer) {
  answer();
  close();
}
