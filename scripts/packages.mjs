// Installs the packages when they are missing or older than the lock file. Uses nothing that has to be installed.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Runs a command in the project's folder and ends this process when it fails. */
export function run(command, args, env = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } })
  if (error) console.error(`${command}: ${error.message}`)
  if (status !== 0) process.exit(status ?? 1)
}

/** Runs a program that a package brings. */
export const bin = (name, args, env) => run(process.execPath, [binPath(name), ...args], env)

function binPath(name) {
  const home = `${root}node_modules/${name}`
  const { bin: bins } = JSON.parse(readFileSync(`${home}/package.json`, 'utf8'))
  return `${home}/${typeof bins === 'string' ? bins : Object.values(bins)[0]}`
}

export function ensurePackages() {
  const mark = `${root}node_modules/.installed-lock`
  const lock = readFileSync(`${root}package-lock.json`, 'utf8')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return
  run('npm', ['ci', '--no-audit', '--no-fund'])
  writeFileSync(mark, lock)
}
