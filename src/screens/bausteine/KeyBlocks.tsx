/*
 * Shows the command bar and the round, a series of items answered one after the other, with sample
 * data. The command bar reports choices and questions as toasts. The round gets its position and
 * answers from useRound, and its markup switches from the current item to a closing notice once
 * the round is finished.
 */
import {
  Board,
  BoardHead,
  BoardRows,
  Button,
  CommandBar,
  type CommandOption,
  Notice,
  Panel,
  RoundAnswers,
  RoundHead,
  RoundItem,
  RoundKeys,
  RoundOk,
  Row,
  useRound,
  useToast,
  useWords,
} from '@kavold/ui'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

export function CommandBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const toast = useToast()
  // One option for each of the three groups go, do and find. Choosing one shows its title, while
  // asking hands the typed text straight to toast.
  const options: CommandOption[] = [
    { id: 'go', group: 'go', icon: 'invoice', title: t('tabOne'), tag: b('area'), preview: b('goDoes') },
    { id: 'do', group: 'do', icon: 'offer', title: b('newOffer'), tag: b('action'), preview: b('newOfferDoes') },
    {
      id: 'find',
      group: 'find',
      icon: 'users',
      title: t('gridRow'),
      sub: t('rowTwoMeta'),
      tag: b('client2'),
      preview: b('clientDoes'),
    },
  ]
  return (
    <Panel title={b('command')}>
      <CommandBar options={options} onChoose={(option) => toast(option.title)} onAsk={toast} />
    </Panel>
  )
}

export function RoundBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const titles = [t('rowTwo'), t('rowOne'), t('rowThree')]
  // The arguments go by position, so their order matters. The length and the titles must describe
  // the same list, and the callbacks are empty because the sample has nothing to store.
  const round = useRound(
    titles.length,
    () => {},
    () => {},
    useToast(),
    titles,
    [],
    () => true,
  )
  // The fallback covers an index without a title, which reading an array past its end would give.
  const title = titles[round.index] ?? ''
  const amount = '1.284,01 €'
  // The key on RoundItem remounts it for each index, so local state from one item does not carry
  // over to the next. Only the first item, index 0, asks for a hold and shows the match wording;
  // the later ones take a plain confirmation. The digits in the kbd elements are labels, and the
  // buttons act through round.answer.
  return (
    <div className="round" data-round="">
      <RoundHead
        {...round}
        leave={
          <Button sm kind="quiet" icon="x" to="/">
            {b('leave')}
          </Button>
        }
      />
      {round.finished ? (
        <Notice
          s="ok"
          title={b('finished')}
          actions={
            <Button kind="primary" onClick={round.again}>
              {b('again')}
            </Button>
          }
        />
      ) : (
        <RoundItem key={round.index} {...round} title={title} amount={amount}>
          <Board>
            <BoardHead title={title} no={amount} />
            <BoardRows>
              <Row s="sug" title="R-2026-0147" meta={t('plateRefState')} val={amount} />
            </BoardRows>
            <div className="decide">
              <RoundAnswers>
                <RoundOk round={round} hold={round.index === 0}>
                  <kbd>1</kbd> {round.index === 0 ? b('match') : t('chipOk')}
                </RoundOk>
                <Button onClick={() => round.answer('stop')}>
                  <kbd>2</kbd> {b('notThis')}
                </Button>
                <Button kind="quiet" onClick={() => round.answer('later')}>
                  <kbd>3</kbd> {b('skip')}
                </Button>
                <Button kind="quiet" onClick={() => round.answer('hand')}>
                  <kbd>4</kbd> {b('handOver')}
                </Button>
              </RoundAnswers>
            </div>
          </Board>
        </RoundItem>
      )}
      <RoundKeys />
    </div>
  )
}
