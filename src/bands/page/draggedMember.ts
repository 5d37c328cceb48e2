import { payloadWith } from '../../ui/page/drag/payloadWith.ts'

/** Somebody on her way to another place in the roster of her band. */
export interface DraggedMember {
  readonly memberId: string
  readonly bandId: string
}

export const isDraggedMember = payloadWith<DraggedMember>('memberId')
