#include "config/command.h"

namespace Quorin {

QUORIN_LIST(Command, AnalysisCommands,
            AnalysisCapsCommands,
            CalibrationCommands,
            DiagnosisProfileCommands,
            DiagnosisProjectCommands,
            DiagnosisTaskCommands,
            GlobalCommands,
            ModuleCommands,
            SourceCommands,
            TrackSceneCommands,
            VideoInRuleCommands);

}  // namespace Quorin
