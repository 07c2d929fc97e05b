/*
 * Stands in for the benefit page with still shapes laid out like its top part: title, benefit
 * name, balance, bar and one more block. It takes no props and reads no data.
 */
import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

/** Grey shapes for the page until the benefits are known. */
export const BenefitSkeleton = () => (
  <Page contentStyle={styles.page}>
    <SkeletonGroup>
      <Bone style={styles.title} />
      <Bone style={styles.name} />
      <Bone style={styles.balance}>
        <Bone style={styles.label} />
        <Bone style={styles.amount} />
      </Bone>
      <Bone style={styles.bar} />
      <Bone style={styles.next} />
    </SkeletonGroup>
  </Page>
);

/**
 * The page has no padding, so the title brings its own margin and the wide shapes are centred at
 * 90%. In the balance, 60 high, the shapes of 20 and 30 leave a gap of 10 between them.
 */
const styles = StyleSheet.create({
  page: { padding: 0 },
  title: { width: 88, height: 14, marginTop: 24, marginLeft: 24 },
  name: { width: '90%', height: 72, marginTop: 24, borderRadius: 16, alignSelf: 'center' },
  balance: { height: 60, marginTop: 24, alignItems: 'center', justifyContent: 'space-between' },
  label: { width: '20%', height: 20 },
  amount: { width: '40%', height: 30 },
  bar: { width: '90%', height: 6, marginVertical: 32, alignSelf: 'center' },
  next: { width: '90%', height: 48, marginBottom: 24, borderRadius: 16, alignSelf: 'center' },
});
