/*
 * Gives four routes from the lineup; those to awakening and breach also set the player's level to
 * 70.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"DevelopPop", "lineup001, 顾长风, infoSheet>develop, develop 1"},
    {"SkillBreakLayer", "lineup001, 陈啸天, skillBreak"},
    {"AwakenLayer", "lineup001, 陈啸天, awaken", "club.cards[9000000010].level = 70"},
    {"BreachLayer", "lineup001, 陈啸天, infoSheet>breach", "club.cards[9000000010].level = 70"},
}};
