/** What kind of device the browser's name gives away. */
export interface Device {
  isMobile: boolean;
  detectDevice: 'windows' | 'Android' | 'IOS';
}

export function getMobileOperatingSystem(userAgent: string): Device {
  // Only the browsers of Apple's devices call themselves Safari without also being Chrome.
  const isSafari = userAgent.includes('Safari') && !userAgent.includes('Chrome');
  const isApple = /iPad|iPhone|iPod/.test(userAgent);
  const isAndroid = /android/i.test(userAgent);
  return {
    isMobile: isSafari || isAndroid || /iphone|ipad|ipod/i.test(userAgent),
    detectDevice: isApple ? 'IOS' : isAndroid ? 'Android' : isSafari ? 'IOS' : 'windows',
  };
}
