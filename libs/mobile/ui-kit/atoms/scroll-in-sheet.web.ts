export { FlatList as FlatListInSheet, ScrollView as ScrollViewInSheet } from 'react-native';
