import { ThemeProvider } from '@mui/material/styles';
import MuiTextField, { type TextFieldProps as MuiTextFieldProps } from '@mui/material/TextField';
import { useAppTheme } from '@/app/theme/themeContext';

export type TextFieldProps = MuiTextFieldProps;

/** The widget kit's text field. It is heavy: pages that show one load it with their own code. */
export const TextField = (props: TextFieldProps) => {
  const theme = useAppTheme();
  return (
    <ThemeProvider theme={theme}>
      <MuiTextField
        {...props}
        sx={[
          { '& .MuiInputLabel-root.Mui-focused': { color: 'text.primary' } },
          ...(Array.isArray(props.sx) ? props.sx : [props.sx]),
        ]}
      />
    </ThemeProvider>
  );
};
