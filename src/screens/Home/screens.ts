export { ComingSoon as Home } from '@/components/ComingSoon/ComingSoon';
