export { ComingSoon as Login } from '@/components/ComingSoon/ComingSoon';
