/*
 * Lists the logged API requests and redraws when the log reports a change. Each row keeps its own
 * open or closed state, and pressing its heading shows or hides the request's headers, body and
 * answer. Nothing is fetched or changed here: the rows only read what the request log holds.
 */
import { useState, useSyncExternalStore } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import { requestLog, type LoggedRequest } from '@/core/api/request-log';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

function Details({ headers, body, answer }: LoggedRequest) {
  // The keys serve as headings and as React keys, and their order here is the order on the screen.
  // A part with an empty text is left out, heading included.
  const parts = { Headers: headers, Body: body, Answer: answer };
  return Object.entries(parts).map(
    ([title, text]) =>
      text !== '' && (
        <View key={title} style={styles.part}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.code} selectable>
            {text}
          </Text>
        </View>
      ),
  );
}

function Row({ request }: { request: LoggedRequest }) {
  const [isOpen, setOpen] = useState(false);
  const { method, url, status, startedAt, duration } = request;
  // Only 200 to 299 counts as success. A status of 0 is below 200, so it is coloured as failed
  // too, and its heading reads "no answer" in place of the number.
  const failed = status < 200 || status >= 300;
  const time = new Date(startedAt).toLocaleTimeString();
  return (
    <View style={styles.row}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text style={[styles.title, failed && styles.failed]}>
          {`${method} ${status || 'no answer'} · ${duration} ms · ${time}`}
        </Text>
        <Text style={styles.code}>{url}</Text>
      </Pressable>
      {isOpen && <Details {...request} />}
    </View>
  );
}

/** What the app sent and got, the latest first. Secrets have been taken out before. */
export function RequestViewer() {
  // React compares the snapshots by identity, so requests() has to return the same array until the
  // log changes; a new array on each call would make it render again and again.
  const requests = useSyncExternalStore(requestLog.subscribe, requestLog.requests);
  return (
    <FlatList
      data={requests}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Row request={item} />}
      ListEmptyComponent={<Text style={styles.row}>No requests yet</Text>}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
  },
  title: typography.title2Default,
  failed: { color: theme['color-text-error'] },
  code: typography.captionSecondary,
  part: { marginTop: 12 },
});
