#pragma once
#include "Data/Items/SouvenirData.h"

// What the server says of a souvenir that the club owns.
inline constexpr FieldOf<SouvenirVo> kOwnedSouvenir[] = {FIELDS(SouvenirVo, Uid, Id, CommonId, Level),
                                                         {"position", &SouvenirVo::mPosition1},
                                                         {"positionStr", &SouvenirVo::mpositionStr}};
