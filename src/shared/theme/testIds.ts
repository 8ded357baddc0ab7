/** The identifier by which UI automation finds a control on every platform. */
export function testId(name: string) {
  return `com.kestrane.payments.app:id/${name}`;
}

export function getTestIdProps(testID: string) {
  return { testID };
}
