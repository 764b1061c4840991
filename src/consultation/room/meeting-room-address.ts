/** Where the consultation goes on in a browser. */
export const meetingRoomAddress = (webApplication: string, regionCode: string, appointmentId: number) => {
  const market = regionCode.toLowerCase()
  return `${webApplication}/${market === 'gb' ? 'uk' : market}/appointments/${appointmentId}/meeting-room`
}
