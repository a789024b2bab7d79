/** Marks what the page translator does. */
export const GoogleTranslateLogo = () => (
  <svg width="20" height="20" viewBox="0 0 24 24" aria-hidden="true" style={{ verticalAlign: 'middle' }}>
    <path fill="#4285f4" d="M2 2h11l4 16H4a2 2 0 0 1-2-2z" />
    <path fill="#e0e0e0" d="M13.8 5H20a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2h-9l3.2-4H17z" />
    <path fill="none" stroke="#fff" strokeWidth="1.5" d="M11 8.2A3.3 3.3 0 1 0 11.4 11H8.5" />
    <path
      fill="none"
      stroke="#5f6368"
      strokeWidth="1.2"
      d="M16.5 10.5h4.5M18.7 9v1.500c0 2-1 4-2 5M17.300 12c.6 1.500 1.700 2.700 3 3.500"
    />
  </svg>
);
