import type { ReactNode } from 'react'
import { AppColors } from '../../colors'
import { Box } from '../content/Box'

/** The outer container of a screen. */
export const BaseScreen = ({ children }: { children: ReactNode }) => (
  <Box flex={1} bgColor={AppColors.white}>
    {children}
  </Box>
)
