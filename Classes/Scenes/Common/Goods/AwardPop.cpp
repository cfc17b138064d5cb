#include "Scenes/Common/Goods/AwardPop.h"

#include "Base/StringHelp.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Goods/GoodsPicture.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/PropertyUtil.h"

bool AwardPop::init() {
  if (!setUp({.board = "emailpop002.png"})) return false;
  const Size size = board()->size();
  int place = 0;
  for (const Ref<GoodsVo>& one : goods_) {
    const Ref<TapItem> picture = goodsPicture(*one, 69);
    if (picture->width() <= 0) continue;
    board()->add(picture, 130 + 83 * static_cast<float>(place % 3),
                 size.height - 160 - 81 * static_cast<float>(place / 3));
    ++place;
  }
  addText(text_, 24, size.width / 2, size.height - 55)->setAnchor(0.5f, 1);
  if (status_ == Ready)
    addButton("lingqu003_1t.png", "lingqu003_2t.png", size.width / 2, 55, {this, &AwardPop::take})->setName("take");
  else
    addButton("quding001_1t.png", "quding001_2t.png", size.width / 2, 55, {this, &Pop::close})->setName("ok");
  return true;
}

void AwardPop::taken(const BaseModel& model, const GoodsList& goods, const char* told, const Ref<Object>& object) {
  if (!CommonTip::showFailure(model)) {
    for (const Ref<GoodsVo>& one : goods)
      PropertyUtil::updateProperty(one->getGoodsType(), one->getGoodsId(), one->getGoodsNum());
    CommonTip::show(StringHelp::get("activity.xml", "lingqu"));
    notifications::post(told, object);
  }
  close();
}
