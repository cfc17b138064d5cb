#pragma once
#include "Data/Records/PeakRankVo.h"

// A band of ranks or a level, with what it wins, in the euro cup, the stars league and the team league.
using CseuAwardVo = PeakAwardVo;
using CsfuAwardVo = PeakAwardVo;
using TeamAwardVo = PeakAwardVo;
