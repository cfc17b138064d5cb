/*
 * Describes the way through the settings to AuditResourceUpdateScene, with its preparation.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {.screen = "AuditResourceUpdateScene",
     .taps = "more, SettingLayer, settings>res_tip1, choice 0, ok",
     .before = "club.choosesPictures = true",
     .logsOut = true},
}};
