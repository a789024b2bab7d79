/*
 * Tells the user where a code was sent. The exported variants for text message and mail fix the
 * method and name the value that goes into the translated body; one shared alert does the rest.
 */
import { VoxAlert } from 'vox-design-system/react';
import { Markup } from '../components/Markup';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';

interface Props {
  method: 'sms' | 'email';
  /**
   * The keys have to match the placeholders in the text: phoneNumber for sms, emailAddress for
   * email.
   */
  values: Record<string, string>;
  previousMethodVerified?: boolean;
}

const SentCodeAlert = ({ method, values, previousMethodVerified }: Props) => {
  // A previously verified method gets the same title for sms and email; the body always follows
  // the method.
  const { t } = useTwoFactorTranslation();
  return (
    <VoxAlert type="info">
      {t(previousMethodVerified ? 'verify.confirmMessageTitle' : `verify.${method}.confirmMessageTitle`)}
      <Markup slot="body" html={t(`verify.${method}.confirmMessageBody`, values)} />
    </VoxAlert>
  );
};

interface SmsProps {
  phoneNumber: string;
  previousMethodVerified?: boolean;
}

export const SmsConfirmAlert = ({ phoneNumber, ...rest }: SmsProps) => (
  <SentCodeAlert method="sms" values={{ phoneNumber }} {...rest} />
);

interface EmailProps {
  emailAddress: string;
  previousMethodVerified?: boolean;
}

export const EmailConfirmAlert = ({ emailAddress, ...rest }: EmailProps) => (
  <SentCodeAlert method="email" values={{ emailAddress }} {...rest} />
);
