#pragma once
#include "Scenes/Common/Goods/GoodsList.h"

// Adds the contents of a package that was bought for real money to the club's data. Call when the server lists the
// package as sold. Diamonds, coins, stamina and energy are left out, since the next poll brings them.
void gainPaidGoods(const GoodsList& goods);
