export { AddPetImage } from './add-pet-image'
export { WelcomeBackground } from './welcome-background'
export { WelcomeLogo } from './welcome-logo'
