/*
 * Gives findConflicts the manifests of two plugins that want the same package by different rules,
 * and checks whether it finds a version for both.
 */
import { expect, it } from 'vitest';
import { findConflicts } from './swiftPackages';

/**
 * The shell package has the same rule in both manifests, so only kit.git can be in conflict.
 */
const manifest = (rule: string) => `
    dependencies: [
        .package(url: "https://example.org/shell.git", from: "8.0.0"),
        .package(url: "https://example.org/kit.git", ${rule})
    ],`;

it.each([
  ['"11.6.0"..<"12.0.0"', '.upToNextMajor(from: "12.7.0")', false],
  ['"11.6.0"..."12.7.0"', '.upToNextMajor(from: "12.7.0")', true],
  ['from: "12.0.0"', '.upToNextMajor(from: "12.7.0")', true],
  ['from: "11.9.9"', 'from: "12.0.0"', false],
  ['exact: "2.0.1"', 'from: "2.0.2"', false],
  ['exact: "2.0.1"', '.upToNextMinor(from: "2.0.0")', true],
  ['from: "2.1.0"', '.upToNextMinor(from: "2.0.0")', false],
])('plugins that want a package as %s and %s: %s', (one, other, isPossible) => {
  const conflicts = findConflicts({ one: manifest(one), other: manifest(other) });
  expect(conflicts).toEqual(isPossible ? [] : [expect.stringMatching(/kit\.git.*one: .*other: /s)]);
});
