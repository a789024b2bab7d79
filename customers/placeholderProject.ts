/** Stands in for a Firebase project file that a customer's folder doesn't hold yet. */
export const placeholderProject = (customer: string, environment: string, appId: string) => {
  const name = `${customer}-${environment}`;
  return {
    project_info: {
      project_number: '000000000000',
      project_id: name,
      storage_bucket: `${name}.example.org`,
    },
    client: [
      {
        client_info: {
          mobilesdk_app_id: '1:000000000000:android:0000000000000000',
          android_client_info: { package_name: appId },
        },
        oauth_client: [],
        api_key: [{ current_key: 'set-by-the-build' }],
        services: { appinvite_service: { other_platform_oauth_client: [] } },
      },
    ],
    configuration_version: '1',
  };
};
