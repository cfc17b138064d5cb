/*
 * Gives the routes to a task and its award; the award's task is first given an end in the past.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"AppointTask", "StadiumSceneModify, club, appointments, task 1/cellbg"},
    {"PlayerAppointAwardPop", "StadiumSceneModify, club, appointments, task 1/cellbg, Btn_finsh",
     "merge(club.appointments.tasks[1], {players = {(next(club.cards))}, ends = now() - 1})"},
}};
