#pragma once
#include "Data/Records/PeakRankVo.h"

// The awards for a band of ranks or a level, in the euro cup, the stars league and the team league.
using CseuAwardVo = PeakAwardVo;
using CsfuAwardVo = PeakAwardVo;
using TeamAwardVo = PeakAwardVo;
