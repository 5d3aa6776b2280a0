export { ComingSoon as Home } from '@/components/frame/ComingSoon/ComingSoon';
