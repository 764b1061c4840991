export { AddPetImage } from './add-pet-image'
export { TreatmentCardIcon } from './treatment-card-icon'
export { WelcomeBackground } from './welcome-background'
export { WelcomeLogo } from './welcome-logo'
