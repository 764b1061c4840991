import type { Middleware } from '@reduxjs/toolkit'

export const consultationMiddlewares: Middleware[] = []
