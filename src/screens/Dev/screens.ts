export { ComingSoon as Dev } from '@/components/ComingSoon/ComingSoon';
