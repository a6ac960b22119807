const fs = require('node:fs')
const path = require('node:path')
const { setTimeout: sleep } = require('node:timers/promises')

const isRunning = (pid) => {
  try {
    process.kill(pid, 0)
    return true
  } catch (error) {
    return error.code === 'EPERM'
  }
}

const ownerOf = (file) => {
  try {
    return Number(fs.readFileSync(file, 'utf8'))
  } catch {
    return null
  }
}

/** Runs `work` while no other command in this working copy holds the lock of that name. */
exports.withLock = async (name, work) => {
  const file = path.join(__dirname, '..', '.cache', `${name}.lock`)
  const mine = `${file}.${process.pid}`
  fs.mkdirSync(path.dirname(file), { recursive: true })
  fs.writeFileSync(mine, String(process.pid))
  for (;;) {
    try {
      // Created as a hard link, so that the lock file has its owner's process id from the start.
      fs.linkSync(mine, file)
      break
    } catch (error) {
      if (error.code !== 'EEXIST') throw error
    }
    const owner = ownerOf(file)
    if (owner !== null && !isRunning(owner)) fs.rmSync(file, { force: true })
    else await sleep(200)
  }
  fs.rmSync(mine)
  try {
    return await work()
  } finally {
    fs.rmSync(file, { force: true })
  }
}
