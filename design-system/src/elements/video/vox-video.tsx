import { Component, Element, h, Method, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { localeService } from '../../locales/localeService';

/** Addresses come from editors: in a frame, any other scheme could run a script with the app's rights. */
const isWebAddress = (address: string) => {
  try {
    return /^https?:$/.test(new URL(address, document.baseURI).protocol);
  } catch {
    return false;
  }
};

/** A film, in the player of the site it comes from or in the platform's own. */
@Component({ tag: 'vox-video', styleUrl: 'vox-video.scss', shadow: true })
export class VoxVideo {
  private player?: HTMLIFrameElement | HTMLVideoElement;
  private wrapper?: HTMLElement;
  private intersectionObserver?: IntersectionObserver;

  @Element() host: HTMLVoxVideoElement;

  /** "iframe" for the page of a player, "video" for a film itself. An address with "embed" in it is always a page. */
  @Prop() type = 'iframe';

  @Prop() url?: string;

  @Prop() videoTitle?: string;

  /** Picture to show as long as the film does not run. */
  @Prop() poster?: string;

  @Prop() autoplay = false;

  @Prop() muted = true;

  /** Shows the controls of the platform. */
  @Prop() controls = true;

  @Prop() allowFullscreen = false;

  /** Covers the player with the poster until it is ready and wholly in view. */
  @Prop() renderOnIntersection = false;

  @State() loaded = false;
  @State() playing = false;
  @State() isIntersecting = false;

  /** The frame or the video element itself. */
  @Method()
  async getVideoInstance(): Promise<HTMLIFrameElement | HTMLVideoElement | undefined> {
    return this.player;
  }

  connectedCallback() {
    if (this.wrapper) this.observeView();
  }

  disconnectedCallback() {
    this.intersectionObserver?.disconnect();
  }

  componentDidLoad() {
    if (this.poster) this.loaded = true;
    this.observeView();
  }

  private get isPage() {
    return this.type === 'iframe' || Boolean(this.url?.includes('embed'));
  }

  private observeView() {
    if (!this.renderOnIntersection || !this.wrapper) return;
    this.intersectionObserver = new IntersectionObserver(
      (records) => {
        this.isIntersecting = Boolean(records.at(-1)?.isIntersecting);
      },
      // Fractions of a pixel can keep a film in full view just below 1.
      { threshold: 0.99 },
    );
    this.intersectionObserver.observe(this.wrapper);
  }

  private onReady = () => {
    this.loaded = true;
  };

  private setPlayer = (element?: HTMLIFrameElement | HTMLVideoElement) => {
    this.player = element;
  };

  private play = () => {
    // The platform may refuse, and then its button is still there.
    if (this.player instanceof HTMLVideoElement) this.player.play().catch(() => undefined);
  };

  private renderPage() {
    if (this.url && !isWebAddress(this.url)) return null;
    return (
      <iframe
        title={this.videoTitle}
        frameBorder="0"
        allow="autoplay"
        // Whatever page it is, it can't take the place of the one around it.
        sandbox="allow-forms allow-scripts allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        allowFullScreen={this.allowFullscreen}
        src={this.url}
        onLoad={this.onReady}
        ref={this.setPlayer}
      />
    );
  }

  private renderFilm() {
    const { playing } = this;
    return [
      <video
        autoplay={this.autoplay}
        muted={this.muted}
        controls={this.controls}
        playsInline
        src={this.url}
        poster={this.poster}
        onCanPlay={this.onReady}
        onPlaying={() => {
          this.playing = true;
        }}
        onPause={() => {
          this.playing = false;
        }}
        ref={this.setPlayer}
      />,
      <div class={generateCssClasses('vox-video__title', { playing })}>{this.videoTitle}</div>,
      <vox-button
        class={generateCssClasses('vox-video__button', { playing })}
        variant="outlined"
        aspectSquare
        inputAria={{ label: localeService.t('voxVideo.playLabel') }}
        onVoxClick={this.play}
      >
        <vox-icon name="play" library="fa-solid" />
      </vox-button>,
    ];
  }

  render() {
    const { isPage, loaded } = this;
    return (
      <div
        class={generateCssClasses('vox-video', { iframe: isPage })}
        ref={(element) => {
          this.wrapper = element;
        }}
      >
        {this.renderOnIntersection && (
          <div
            class="vox-video__thumbnail"
            style={{
              backgroundImage: this.poster ? `url(${JSON.stringify(this.poster)})` : '',
              opacity: this.isIntersecting && loaded ? '0' : '1',
            }}
          />
        )}
        {isPage ? this.renderPage() : this.renderFilm()}
        <div class={generateCssClasses('vox-video__overlay', { loaded })} />
      </div>
    );
  }
}
