#pragma once
#include "Data/Items/SouvenirData.h"

// The members of a souvenir that the club owns, as the server sends them.
inline constexpr FieldOf<SouvenirVo> kOwnedSouvenir[] = {FIELDS(SouvenirVo, Uid, Id, CommonId, Level),
                                                         {"position", &SouvenirVo::mPosition1},
                                                         {"positionStr", &SouvenirVo::mpositionStr}};
