import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { useTuner } from './useTuner.ts'

/** Browsers list the system's choice once more under these names. */
const ofSystem = ['', 'default', 'communications']

/** Which microphone the tuner listens to. One that is gone is not forgotten: it may come back. */
export function MicrophoneSetting() {
  const t = useMessages()
  const { setTunerInputDevice } = useTuner()
  const chosen = usePreference('tunerInputDevice')
  const microphones = useMicrophones()
  const value = microphones?.some(({ deviceId }) => deviceId === chosen) ? chosen! : ''
  return (
    <SettingRow label={t('Microphone')}>
      {microphones?.length === 0 ? (
        t('No input devices reported (using system default)')
      ) : (
        <Select
          label={t('Microphone')}
          options={[
            { value: '', label: t('System default', 'general') },
            ...(microphones ?? []).map(({ deviceId, label }) => ({ value: deviceId, label })),
          ]}
          value={value}
          onChange={(device) => setTunerInputDevice(device || null)}
        />
      )}
    </SettingRow>
  )
}

/** They have names only once the musician has let the app listen. */
function useMicrophones(): readonly MediaDeviceInfo[] | undefined {
  const [found, setFound] = useState<readonly MediaDeviceInfo[]>()
  useEffect(() => {
    const { mediaDevices } = navigator
    const list = async () => {
      // Without a secure address there are none.
      const devices = (await mediaDevices?.enumerateDevices().catch(() => [])) ?? []
      setFound(devices.filter(({ kind, deviceId }) => kind === 'audioinput' && !ofSystem.includes(deviceId)))
    }
    void list()
    mediaDevices?.addEventListener('devicechange', list)
    return () => mediaDevices?.removeEventListener('devicechange', list)
  }, [])
  return found
}
