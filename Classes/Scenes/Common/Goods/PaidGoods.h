#pragma once
#include "Scenes/Common/Goods/GoodsList.h"

// The team has what a package for real money brought, once the server's list shows it as sold. Only the next poll
// brings its diamonds, coins, stamina and energy.
void gainPaidGoods(const GoodsList& goods);
