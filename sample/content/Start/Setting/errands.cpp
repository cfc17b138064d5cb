#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ResourcesDownloadLayer", "more, SettingLayer, download, ok"},
}};
