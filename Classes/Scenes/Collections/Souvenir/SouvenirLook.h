/*
 * Gives tiles, popup and draw results one common way to find a souvenir's large picture.
 */
#pragma once
#include "Base/Texts.h"
#include "Data/Items/SouvenirData.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

inline std::string largePicture(const SouvenirVo& souvenir) {
  return AuditUtil::getInstance()->getSouvenirIcon(souvenir.getPic(), true);
}
