/*
 * Lists the workspace's devices with their state and lets a person sign out those they may. The
 * panel finds out which device is at hand, and each row then chooses between a remark and a
 * button. Signing out changes the world through a command, and the row follows from the new state
 * of its device. A fixed last entry speaks of the apps and belongs to no device.
 */
import { Button, Panel, Plate, Plates, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { usePerson, useRun } from '../../data/react'
import type { Device } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { deviceAtHand } from '../../data/views/account/devices'
import { accountWords } from './account.i18n'

/** Every device that has been signed in to the workspace. */
export function DevicesPanel({ world }: { readonly world: World }) {
  const t = useWords(accountWords)
  // Rows are compared with this by identity, so it has to be the very object held in
  // `world.devices`. An equal copy would match no row, and the device in use would be offered for
  // signing out.
  const atHand = deviceAtHand(world, usePerson())
  return (
    <Panel className="devices" title={t('devicesTitle')}>
      <Plates list label={t('devicesTitle')}>
        {[...world.devices.values()].map((device) => (
          <DeviceRow key={device.id} device={device} isThis={device === atHand} world={world} />
        ))}
        <Plate item s="unk" title={t('appsTitle')} src={t('appsMeta')}>
          <span className="small muted">{t('appsState')}</span>
        </Plate>
      </Plates>
    </Panel>
  )
}

interface DeviceRowProps {
  readonly device: Device
  readonly isThis: boolean
  readonly world: World
}

/**
 * `isThis` is tested before `isOut`, so the device at hand gets its remark and never a button,
 * even for the owner.
 */
function DeviceRow({ device, isThis, world }: DeviceRowProps) {
  const { t, format } = useTexts(accountWords)
  const me = usePerson()
  const isOut = device.state === 'signedOut'
  // One set of facts serves all the texts of the row. The name is undefined if the person isn't
  // found.
  const facts = {
    name: world.people.get(device.person)?.name,
    since: format.date(device.pairedOn, 'numeric'),
    time: format.time(device.lastAt),
  }
  // The owner may sign out anybody's device, others only their own. With neither right, a device
  // that is signed in shows no remark and no button.
  const maySignOut = !isOut && (me === world.workspace.ownerId || me === device.person)
  return (
    <Plate
      item
      s={isOut ? 'wait' : 'ok'}
      title={format.text(device.name)}
      src={isOut ? t('deviceOut', facts) : t(isThis ? 'deviceThis' : 'deviceSignedIn', facts)}
    >
      {isThis ? (
        <span className="small muted">{t('thisDevice')}</span>
      ) : isOut ? (
        <span className="small muted">{t('signedOutDevice')}</span>
      ) : (
        maySignOut && <SignOutButton device={device} />
      )}
    </Plate>
  )
}

function SignOutButton({ device: { id, name } }: { readonly device: Device }) {
  const { t, format } = useTexts(accountWords)
  const run = useRun()
  // From here on `device` is the name as text and not the record. It goes into the label too,
  // because the visible words are the same in every row.
  const device = format.text(name)
  return (
    <Button
      kind="quiet"
      sm
      aria-label={t('signOutLabel', { device })}
      onClick={() => run(({ commands }) => commands.account.signOutDevice(id), { say: t('signedOutSaid', { device }) })}
    >
      {t('signOut')}
    </Button>
  )
}
