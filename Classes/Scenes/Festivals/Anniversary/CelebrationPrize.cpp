#include "Scenes/Festivals/Anniversary/CelebrationPrize.h"

#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"

void showWhereFrom(int item) {
  PropertyVo shown;
  Property::getInstance()->getPropertyByType(item, shown);
  if (shown.getClickStatus() != 1) return;
  shown.setPropNum(0);
  shown.setPropId(item);
  shown.setPropType(goods::kItem);
  CardPackageInfo::show(shown);
}
