let wasAsked = false

/** The owner was led through the system's questions. */
export const noteAskedForPermissions = () => {
  wasAsked = true
}

/** Whether that was just before. Who asks for it must not send the owner there again at once. */
export const takeAskedForPermissions = () => {
  const wasJustAsked = wasAsked
  wasAsked = false
  return wasJustAsked
}
