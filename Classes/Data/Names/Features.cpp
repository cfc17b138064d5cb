#include "Data/Names/Features.h"

#include "Data/Club/CommonOpenLevel.h"

int openingLevel(Feature feature) {
  return CommonOpenLevel::getInstance()->getOpenLevelByType(static_cast<int>(feature));
}

bool isOpen(Feature feature) {
  int level = 0;
  return CommonOpenLevel::getInstance()->checkOpen(static_cast<int>(feature), level);
}
