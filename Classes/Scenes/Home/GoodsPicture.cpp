/*
 * Makes pictures of goods in a wanted width, and starts or stops the rocking of a box.
 */
#include "Scenes/Home/GoodsPicture.h"

#include "Util/PropertyUtil.h"
#include "engine/scene/actions.h"

Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority) {
  Ref<TapItem> item = PropertyUtil::getInstance()->CreateProperty2(goods, true, priority != 0, priority, "0-0");
  // Callers get an item even if no picture could be made. Such an item may have no width, hence
  // the test before the division. A picture 144 wide becomes 72 wide with a scale of 0.5.
  if (!item) item = make<TapItem>();
  if (item->width() > 0) item->setScale(width / item->width());
  return item;
}

void rock(Node& box, bool rocks) {
  // A box stopped in mid-swing would stay tilted, so its rotation is reset as well. Stopping first
  // also keeps repeated calls from piling up movements.
  box.stopActions();
  box.setRotation(0);
  if (rocks)
    box.run(act::forEver(act::sequence({act::rotateTo(0.2f, 4), act::rotateTo(0.2f, -4), act::rotateTo(0.2f, 4),
                                        act::rotateTo(0.2f, 0), act::delay(0.4f)})));
}
