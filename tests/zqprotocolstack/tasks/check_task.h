// What the tests of analysis tasks share.
#pragma once
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/tasks/task.h"

template <class Task> Json::Value Params(const Task& task) {
  Json::Value params;
  PacketTask(task, params);
  return params["Task"];
}
