// What each feature declares in its `model/feature.ts`: its preferences, its tables, its areas of the log. They are
// complete once this file is loaded, so each side loads it first.
//
// The order is that of the folders: a feature imports only from those above its line, and from the ground that they all
// stand on (`lint/folderOrder.ts`).
import '../../state/model/feature.ts'
import '../../fonts/model/feature.ts'
import '../../chords/model/feature.ts'
import '../../song/model/feature.ts'
import '../../sheet/model/feature.ts'
import '../../chart/model/feature.ts'
import '../../viewer/model/feature.ts'
import '../../look/model/feature.ts'
import '../../editor/model/feature.ts'
import '../../library/model/feature.ts'
import '../../notes/model/feature.ts'
import '../../setlists/model/feature.ts'
import '../../transfer/model/feature.ts'
import '../../chordbook/model/feature.ts'
import '../../print/model/feature.ts'
import '../../audio/model/feature.ts'
import '../../stage/model/feature.ts'
import '../../account/model/feature.ts'
import '../../sync/model/feature.ts'
import '../../backup/model/feature.ts'
import '../../people/model/feature.ts'
import '../../bands/model/feature.ts'
import '../../lan/model/feature.ts'
import '../../help/model/feature.ts'
