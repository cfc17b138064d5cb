#pragma once
#include <vector>

#include "Scenes/Grounds/Stadium/Site.h"

// Makes coach hall, infirmary, advertising centre, fan shop and office, in this order.
std::vector<Ref<Site>> makeFacilitySites(StadiumSceneModify& grounds);
