/*
 * Loads the details and the identifier of the device once after mounting and joins them into one
 * object.
 */
import { useEffect, useState } from 'react';
import { device } from '@/app/platform/device';

const getDevice = async () => {
  // Both are asked for at the same time; if either fails, the device stays undefined and the error
  // is logged.
  const [{ model, platform, operatingSystem, osVersion, manufacturer }, { identifier }] = await Promise.all([
    device.getInfo(),
    device.getId(),
  ]);
  return { uuid: identifier, model, platform, os: operatingSystem, version: osVersion, manufacturer };
};

type Device = Awaited<ReturnType<typeof getDevice>>;

/** The phone the app runs on; nothing until it is known. */
export const useDevice = () => {
  const [known, setKnown] = useState<Device>();
  useEffect(() => {
    getDevice().then(setKnown, (error) => console.error('The device is unknown', error));
  }, []);
  return known;
};
