export interface RequestMetric {
  /** 0 stands for a failed request. */
  stop(responseCode: number): Promise<void>
}

export interface RequestTiming {
  start(url: string, method: string): Promise<RequestMetric>
}
