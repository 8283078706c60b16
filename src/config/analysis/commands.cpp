#include "config/command.h"

namespace Quorin {

QUORIN_LIST(Command, AnalysisCommands,
            AnalysisCapsCommands,
            CalibrationCommands,
            CountCommands,
            DiagnosisProfileCommands,
            DiagnosisProjectCommands,
            DiagnosisStateCommands,
            DiagnosisTaskCommands,
            GlobalCommands,
            ModuleCommands,
            SourceCommands,
            TrackSceneCommands,
            VideoInRuleCommands);

}  // namespace Quorin
