/*
 * Reads the item's record into a local copy, whose click status decides whether the pop opens.
 */
#include "Scenes/Festivals/Anniversary/CelebrationPrize.h"

#include "Data/Items/Property.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"

void showWhereFrom(int item) {
  PropertyVo prize;
  Property::getInstance()->getPropertyByType(item, prize);
  if (prize.getClickStatus() == 1) CardPackageInfo::show(item);
}
