interface Props {
  viewBox: string
  /** The colour of shapes without one of their own. */
  fill?: string
  markup: string
}

/** The browser draws the shapes itself: the library that phones need would be a burden on its first script. */
export const Markup = ({ viewBox, fill, markup }: Props) => (
  <svg
    viewBox={viewBox}
    width="100%"
    height="100%"
    fill={fill}
    color={fill}
    dangerouslySetInnerHTML={{ __html: markup }}
  />
)
