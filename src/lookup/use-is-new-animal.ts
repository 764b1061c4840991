let isNew = false

const setIsNewAnimal = (value: boolean) => void (isNew = value)

/** Whether the pet is only being added. The insurer list says so to the screens that it leads to. */
export const useIsNewAnimal = () => ({ isNewAnimal: isNew, setIsNewAnimal })
